using System.Collections;

namespace Quorvin.Scene;

// What events and the tournament make of a match.
public sealed partial class MatchResultScene
{
    IEnumerator ShowEventResult(Argument argument)
    {
        yield break;
    }
}
