namespace Quorvin.Match.VictoryCondition;

/// The number of wins in a row, and how many are needed.
public sealed class StateContentWinningStreak : Component
{
    [Layout] readonly Text condition = null!, current = null!;

    public void Show(Data data)
    {
        condition.Value = $"/{data.conditionState.winningStreakConditionCount}";
        current.Value = $"{data.conditionState.winningStreakCurrentCount}";
    }
}
