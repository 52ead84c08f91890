namespace Quorvin.SuccessCardGame.UI;

/// A day goes by: its number makes room for the next.
public sealed class SuccessCardTurnElapsedAnimationController : SuccessCardAnimationController
{
    [Layout] readonly Text beforeTurn = null!, afterTurn = null!;

    /// <param name="turn">Days that are left now.</param>
    public void SetTime(int turn) => (beforeTurn.Value, afterTurn.Value) = ($"{turn + 1}", $"{turn}");
}
