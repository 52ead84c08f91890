using R3;

namespace Quorvin;

/// Counts living objects, to find out whether any were left behind.
static class Living
{
    public static IEnumerable<SceneObject> Roots(TestHost host) => host.World.Scenes.Loaded.Append(host.World.Scenes.Lasting).SelectMany(scene => scene.Roots);

    public static (int Objects, int Subscriptions) Count(TestHost host)
    {
        GC.Collect();       // unreferenced objects don't count
        int subscriptions = 0;
        ObservableTracker.ForEachActiveTask(_ => subscriptions++);
        return (Roots(host).Sum(Size), subscriptions);
    }

    static int Size(SceneObject thing) => 1 + thing.Children.Sum(Size);
}
