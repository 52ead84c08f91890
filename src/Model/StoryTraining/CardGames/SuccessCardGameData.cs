namespace Quorvin.SuccessCardGame;

/// The saved data of a card game. Everything else is restored by replaying it.
public sealed class SuccessCardGameData
{
    public SuccessCardCommandHistory.CommandHistoryItem[]? CommandHistory;
    public SuccessCardDealer.DealerHistoryItem[]? DealerHistory;
    public int SectionNumber;
}
