namespace Quorvin.Match.Game.Sequence;

using System.Collections;

/// A look at the stadium before the first match of all.
public static class GroundScroll
{
    public static IEnumerator Play() => Layouts.Get("Match/Stage/GroundScroll").Copy<IntroAnimation>(Context.Sequence!.CutInParent).Play();
}
