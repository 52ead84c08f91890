namespace Quorvin.Match.VictoryCondition;

/// What a stage asks for before it counts as cleared.
public static partial class Common
{
    public enum Type { OneWin, WinningStreak, Yell, Loss, Gain, GainLoss }
    public enum DisplayType { Promotion, Clear }
}
