using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;

namespace Quorvin.Match.VictoryCondition;

/// The condition of a stage besides a win, and the progress of the match.
/// <param name="Title">The stage's own text.</param>
/// <param name="Count">The number of runs, or of wins in a row.</param>
/// <param name="Wins">The wins in a row before this match.</param>
public sealed record StageGoal(string Title, Common.Type Kind, int Count, int Wins = 0)
{
    const int EighthBottom = 15, NinthBottom = 17;

    bool IsForRuns => Kind is Common.Type.Gain or Common.Type.GainLoss;

    /// Null if a win is enough or isn't needed.
    public static StageGoal? Current => Context.GameData?.resultArg is { VictoryConditionState: { } state, VictoryConditionType: var type } match ? type switch
    {
        Common.Type.WinningStreak => new(TitleOf(match), type, state.winningStreakConditionCount, state.winningStreakCurrentCount),
        Common.Type.Gain or Common.Type.Loss or Common.Type.GainLoss => new(TitleOf(match), type, state.conditionCount),
        _ => null,
    } : null;

    static string TitleOf(MatchResultScene.Argument match) =>
        Master.OrivelleStairsGameStage.Get((int)match.MainMatchParam.StageId)?.WinCondition?.winConditionHint ?? "";

    string Heading => Localize.I.Format("MatchGoalTitle", Title);

    /// Adds what the title doesn't say. The winning run in the last half ends the match, so the team can't score more there.
    public string Meaning => Localize.I.Get(IsForRuns ? "MatchGoalOrWalkOff"
        : Kind != Common.Type.WinningStreak ? "MatchGoalBesideWin"
        : Wins + 1 < Count ? "MatchGoalFirstWin" : "MatchGoalLastWin");

    public string Progress(int own, int rival) => Kind switch
    {
        Common.Type.WinningStreak => $"{Wins}/{Count}",
        Common.Type.Loss => $"{rival}",
        Common.Type.GainLoss => $"{own - rival:+0;-0;0}",
        _ => $"{own}/{Count}",
    };

    /// The runs that the player's side still needs.
    public int RunsLeft(int own, int rival) => Kind switch
    {
        Common.Type.Gain => Math.Max(0, Count - own),
        Common.Type.GainLoss => Math.Max(0, Count - own + rival),
        _ => 0,
    };

    public bool IsMissed(int rival) => Kind == Common.Type.Loss && rival > Count;

    /// What the player has to know before a half: first the goal itself, later whether there is still time for it.
    /// <param name="half">From 0.</param>
    public Notice? NewsBefore(int half, GameSituation now)
    {
        if (half == 0) return new(Heading, Below: Meaning);
        if (half == NinthBottom && !now.isPlayerTurn) return WordsInField(now) is { } words ? new(Heading, Below: words) : null;
        return half == EighthBottom && now is { isPlayerTurn: true, IsPlayerWinning: true } && RunsLeft(now.playerScore, now.rivalScore) is > 0 and var left
            ? new(Localize.I.Format("MatchGoalRunsLeft", left), Below: Localize.I.Get("MatchGoalLastIfAhead")) : null;
    }

    /// What the goal means for the last inning. Null if only the win counts.
    public string? WordsForLastInning(GameSituation now) => !now.isPlayerTurn ? WordsInField(now)
        : RunsLeft(now.playerScore, now.rivalScore) is > 0 and var left ? Localize.I.Format("MatchGoalLastTurn", left) : null;

    /// Holding the lead wins the match, but may miss the goal.
    string? WordsInField(GameSituation now)
    {
        if (!now.IsPlayerWinning) return null;
        if (RunsLeft(now.playerScore, now.rivalScore) is > 0 and var left) return Localize.I.Format("MatchGoalShort", left);
        if (IsMissed(now.rivalScore)) return Localize.I.Get("MatchGoalLost");
        int? spare = Kind switch { Common.Type.Loss => Count - now.rivalScore, Common.Type.GainLoss => now.PointDiff - Count, _ => null };
        return spare + 1 < now.PointDiff ? spare == 0 ? Localize.I.Get("MatchGoalAllowNone") : Localize.I.Format("MatchGoalAllow", spare) : null;
    }
}
