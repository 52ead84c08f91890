namespace Quorvin.Match.VictoryCondition;

/// How many wins in a row there are, and how many it takes.
public sealed class StateContentWinningStreak : Component
{
    [Layout] readonly Text condition = null!, current = null!;

    public void Show(Data data)
    {
        condition.Value = $"/{data.conditionState.winningStreakConditionCount}";
        current.Value = $"{data.conditionState.winningStreakCurrentCount}";
    }
}
