using System.Collections;

namespace Quorvin.Scene.Stair;

/// Covers the change to the map of a chapter that has its own title picture.
public sealed class ChapterCurtain : Component
{
    // Long enough to read the title.
    const float LeastSeconds = 0.9f;

    [Layout] public uint Chapter { get; private set; }
    [Layout] readonly Image picture = null!, ground = null!;
    [Layout] readonly Text title = null!;

    double since;

    public IEnumerator Cover()
    {
        picture.Picture = Picture.Find($"ui/backgrounds/stage-{Chapter}");
        ground.Picture = Picture.Find($"ui/backgrounds/stage-{Chapter}-ground");
        title.Value = Master.OrivelleStairsChapter.Get((int)Chapter)?.title ?? "";
        Object.Active = true;
        since = World.Time;
        yield return Get<Animator>()!.WaitFor("Shown");
    }

    public IEnumerator Open()
    {
        while (World.Time < since + LeastSeconds) yield return null;
        Get<Animator>()!.SetTrigger("Open");
        yield return Get<Animator>()!.WaitFor("Gone");
        Object.Active = false;
    }
}
