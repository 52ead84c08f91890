using System.Collections;

namespace Quorvin.GUI;

/// Keeps the last picture in the window while workers draw the next one, so that no figure appears late.
public static class StillPicture
{
    /// In seconds. A slow machine needs some time to draw two faces.
    public const float Longest = 4;

    public static IEnumerator Until(params IEnumerable<SceneObject?> drawn) => Until(() => drawn.Select(part => HeadStart.DrawPictures(part)));

    /// The same for a scene that is still inactive.
    public static IEnumerator UntilReady(SceneObject asleep) => Until(() => [HeadStart.DrawPictures(asleep, inactive: true)]);

    public static IEnumerator Until(Func<IEnumerable<Task>> draw)
    {
        var world = World.Current;
        if (!world.Drawn) yield break;
        var pictures = Task.WhenAll(draw());
        for (world.StillUntil = world.RealTime + Longest; !pictures.IsCompleted && world.StillUntil > world.RealTime;) yield return null;
        world.StillUntil = 0;
    }
}
