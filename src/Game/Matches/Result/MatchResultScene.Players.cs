using System.Collections;

namespace Quorvin.Scene;

// Cheers, the best performers, and what everybody has learnt.
public sealed partial class MatchResultScene
{
    IEnumerator ShowPlayers(Argument argument)
    {
        yield break;
    }
}
