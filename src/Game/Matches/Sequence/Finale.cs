namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.VictoryCondition;

/// Slows down the end of a match, so that nobody misses it at a high speed.
public static class Finale
{
    public const int CloseLead = 3;

    const float Peak = 0.45f, LastOut = 0.77f;

    /// The pace for a play that gets more time.
    public const float Turn = 0.6f;

    /// The highest speed at which an at-bat is shown. Late in a close match, important at-bats are slow enough to follow. With a
    /// tied score and nobody on base, only the last out counts as important.
    public static float Pace(MatchMoment now) =>
        now is { IsLate: true, IsTurningPoint: true } and not { Lead: 0, Runners: 0 } || now.MayBeLast && Math.Abs(now.Lead) <= CloseLead
            ? Peak : now.MayBeLast ? LastOut : 1;

    /// The play gets its full time and a view of the player's face at any speed. It ties the match, takes the lead, ends the
    /// match, or is a home run by the player's side.
    public static bool HasItsTime(IUsableAtBat play) => !Speed.IsRushing
        && (play.IsTurn() || play.EndsMatch() || play.WinsWithOut() || play.IsLastOut() && play.AfterGameSituation.IsPointDifferenceWithIn(CloseLead)
            || play.IsPlayerTurn && play.IsHomeRun());

    /// The announcement of the last inning, for example "Last Inning: 2 Ahead". It also says whether the player's side will bat
    /// again, so that she can save energy for it. A condition of the stage that is still open comes first.
    public static Notice Opening(GameSituation now) => new(
        Localize.I.Format(now.IsDrawing ? "MatchFieldLastInningTied"
            : now.IsPlayerWinning ? "MatchFieldLastInningAhead" : "MatchFieldLastInningBehind", now.PointDiff),
        Below: StageGoal.Current?.WordsForLastInning(now)
            ?? Localize.I.Get(now.isPlayerTurn ? now.IsPlayerLosing ? "MatchFieldLastTurnBehind" : "MatchFieldLastTurn"
            : now.IsPlayerWinning ? "MatchFieldHoldToWin" : now.IsDrawing ? "MatchFieldHoldForLastTurn" : "MatchFieldTurnComes"));

    /// The score is tied, and the player's side bats last.
    public static Notice LastTurnTied => new(Localize.I.Get("MatchFieldLastTurnTied"), Below: Localize.I.Get("MatchFieldRunWins"));

    public static string OneOutToGo(GameSituation now) =>
        Localize.I.Get(now.isPlayerTurn ? "MatchFieldLastChance" : "MatchCutinClimaxDefense");
}
