using System.Collections;

namespace Quorvin.Scene;

// What the school gets.
public sealed partial class MatchResultScene
{
    IEnumerator ShowYouthPointGaining(Argument argument)
    {
        yield break;
    }

    /// Ends when the last dialog has closed.
    IEnumerator ShowRewards(Argument argument)
    {
        yield break;
    }
}
