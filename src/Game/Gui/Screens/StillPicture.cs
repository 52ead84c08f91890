using System.Collections;

namespace Quorvin.GUI;

/// The window keeps its last picture while workers draw what comes next, so that nobody appears late.
public static class StillPicture
{
    const float Longest = 2;

    public static IEnumerator Until(params IEnumerable<SceneObject?> drawn) => Until(() => drawn.Select(part => HeadStart.DrawPictures(part)));

    /// The same for a scene that still sleeps.
    public static IEnumerator UntilReady(SceneObject asleep) => Until(() => [HeadStart.DrawPictures(asleep, inactive: true)]);

    /// <param name="longest">In seconds.</param>
    public static IEnumerator Until(Func<IEnumerable<Task>> draw, float longest = Longest)
    {
        var world = World.Current;
        if (!world.Drawn) yield break;
        var pictures = Task.WhenAll(draw());
        for (world.StillUntil = world.RealTime + longest; !pictures.IsCompleted && world.StillUntil > world.RealTime;) yield return null;
        world.StillUntil = 0;
    }
}
