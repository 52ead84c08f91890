namespace Quorvin.SuccessCardGame.UI;

/// Animates the change to the next day.
public sealed class SuccessCardTurnElapsedAnimationController : SuccessCardAnimationController
{
    [Layout] readonly Text beforeTurn = null!, afterTurn = null!;

    /// <param name="turn">The remaining days.</param>
    public void SetTime(int turn) => (beforeTurn.Value, afterTurn.Value) = ($"{turn + 1}", $"{turn}");
}
