namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.VictoryCondition;

/// How a match comes to its end: nobody is to miss it, however fast she watches.
public static class Finale
{
    public const int CloseLead = 3;

    const float Peak = 0.45f, LastOut = 0.77f;

    /// The same for a play that has its time.
    public const float Turn = 0.6f;

    /// The highest speed at which an at-bat is shown, as that of the match. Late everybody can follow one that may tie, turn or end a close
    /// match. With a level score and nobody on base that is only the last out.
    public static float Pace(MatchMoment now) =>
        now is { IsLate: true, IsTurningPoint: true } and not { Lead: 0, Runners: 0 } || now.MayBeLast && Math.Abs(now.Lead) <= CloseLead
            ? Peak : now.MayBeLast ? LastOut : 1;

    /// A play that has its time whatever speed she has chosen, with the face of whoever made it: one that ties the match or takes the lead,
    /// that ends it, or a home run of her own.
    public static bool HasItsTime(IUsableAtBat play) => !Speed.IsRushing
        && (play.IsTurn() || play.EndsMatch() || play.WinsWithOut() || play.IsLastOut() && play.AfterGameSituation.IsPointDifferenceWithIn(CloseLead)
            || play.IsPlayerTurn && play.IsHomeRun());

    /// "Last Inning: 2 Ahead", and whether the player's side still bats after this half: so long she may keep some energy. What a stage
    /// asks for besides the win comes first.
    public static Notice Opening(GameSituation now) => new(
        Localize.I.Format(now.IsDrawing ? "MatchFieldLastInningTied"
            : now.IsPlayerWinning ? "MatchFieldLastInningAhead" : "MatchFieldLastInningBehind", now.PointDiff),
        Below: StageGoal.Current?.WordsForLastInning(now)
            ?? Localize.I.Get(now.isPlayerTurn ? now.IsPlayerLosing ? "MatchFieldLastTurnBehind" : "MatchFieldLastTurn"
            : now.IsPlayerWinning ? "MatchFieldHoldToWin" : now.IsDrawing ? "MatchFieldHoldForLastTurn" : "MatchFieldTurnComes"));

    /// Level, and her team bats last.
    public static Notice LastTurnTied => new(Localize.I.Get("MatchFieldLastTurnTied"), Below: Localize.I.Get("MatchFieldRunWins"));

    public static string OneOutToGo(GameSituation now) =>
        Localize.I.Get(now.isPlayerTurn ? "MatchFieldLastChance" : "MatchCutinClimaxDefense");
}
