namespace Quorvin.SuccessCardGame;

/// What is kept of a running card game. The rest follows from playing it again.
public sealed class SuccessCardGameData
{
    public SuccessCardCommandHistory.CommandHistoryItem[]? CommandHistory;
    public SuccessCardDealer.DealerHistoryItem[]? DealerHistory;
    public int SectionNumber;
}
