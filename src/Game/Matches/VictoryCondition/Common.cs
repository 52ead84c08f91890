namespace Quorvin.Match.VictoryCondition;

/// The condition for clearing a stage.
public static partial class Common
{
    public enum Type { OneWin, WinningStreak, Yell, Loss, Gain, GainLoss }
    public enum DisplayType { Promotion, Clear }

    /// The values of conditionType for a match's win condition.
    public enum MatchWinConditionId { yell, loss, gain, gainloss }

    const int WinningStreak = 2;

    public static Type GetType(int matchWinConditionId, int requireConditionClearStreak) => Master.MatchWinCondition.Get(matchWinConditionId) switch
    {
        null => requireConditionClearStreak >= WinningStreak ? Type.WinningStreak : Type.OneWin,
        var condition => (MatchWinConditionId)condition.conditionType switch
        {
            MatchWinConditionId.yell => Type.Yell,
            MatchWinConditionId.loss => Type.Loss,
            MatchWinConditionId.gain => Type.Gain,
            MatchWinConditionId.gainloss => Type.GainLoss,
            _ => Type.OneWin,
        },
    };

    /// A single win needs no explanation.
    public static bool IsShow(Type type) => type != Type.OneWin;

    /// The text for a play that decides the condition before the match is over. Null for all other plays.
    /// <param name="before">Runs of the side at bat, like <paramref name="after"/>.</param>
    public static string? NewsOf(Type type, int count, bool isPlayerTurn, int before, int after) => type switch
    {
        Type.Loss when !isPlayerTurn && before <= count && after > count => "MatchVictoryConditionLost",
        Type.Gain when isPlayerTurn && before < count && after >= count => "MatchVictoryConditionReached",
        _ => null,
    };

    public static Data GetData(GetDataArgument arg) => new()
    {
        conditionType = arg.type,
        displayType = arg.displayType,
        teamName = PlayerExtension.SchoolNameWith(arg.schoolName, arg.schoolSuffix),
        captain = arg.captain,
        description = arg.winConditionHint,
        reconnaissanceReport = arg.userHint,
        tacticGroupId = arg.tacticGroupId,
        conditionState = new()
        {
            winningStreakConditionCount = arg.requireConditionClearStreak,
            winningStreakCurrentCount = arg.currentWinStreak,
            conditionCount = arg.type is Type.OneWin or Type.WinningStreak ? 0 : Master.MatchWinCondition.Get(arg.matchWinConditionId)?.value1 ?? 0,
        },
    };
}
