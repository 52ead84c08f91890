namespace Quorvin.Match.Game.Sequence;

using System.Collections;

/// The end of the match.
public sealed class Gameset : Component
{
    public IEnumerator Play()
    {
        yield break;
    }
}
