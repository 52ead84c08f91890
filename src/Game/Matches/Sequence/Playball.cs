namespace Quorvin.Match.Game.Sequence;

using System.Collections;

/// The umpire's call at the beginning of a match.
public static class Playball
{
    public static IEnumerator Play()
    {
        var call = Layouts.Get("Match/PlayBall").Copy<Animator>(Context.Sequence!.CutInParent);
        yield return new LayoutWait(() => call.Is("Over"), "The call to play ball never ended");
        call.Object.Destroy();
    }
}
