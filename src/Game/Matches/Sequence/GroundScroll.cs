namespace Quorvin.Match.Game.Sequence;

using System.Collections;

/// A tour of the stadium before the very first match.
public static class GroundScroll
{
    public static IEnumerator Play() => Layouts.Get("Match/Stage/GroundScroll").Copy<IntroAnimation>(Context.Sequence!.CutInParent).Play();
}
