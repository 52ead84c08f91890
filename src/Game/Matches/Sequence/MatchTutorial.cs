namespace Quorvin.Match.Game.Sequence;

using System.Collections;

/// What is explained in the two matches of the first evening.
public static class MatchTutorial
{
    public static bool IsDialogTiming() => false;

    public static IEnumerator ShowTutorialDialogAtGround()
    {
        yield break;
    }
}
