namespace Quorvin.Scene.OrderFormation.UI;

/// The top layer, to which icons are moved while they are dragged. Each line-up screen has its own; the one of the front screen is used.
public sealed class DragDropBase : Component
{
    static readonly PerWorld<List<DragDropBase>> Registered = new(() => []);

    public static DragDropBase? I => Registered.Value.LastOrDefault();
    public static SceneObject? Base => I?.Object;

    protected override void OnCreated() => Registered.Value.Add(this);

    protected override void OnDestroyed() => Registered.Value.Remove(this);
}
