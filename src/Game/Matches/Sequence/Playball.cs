namespace Quorvin.Match.Game.Sequence;

using System.Collections;

/// The call with which a match begins.
public static class Playball
{
    public static IEnumerator Play()
    {
        yield break;
    }
}
