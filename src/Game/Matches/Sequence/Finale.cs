namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;

/// How a match comes to its end: nobody is to miss it, however fast she watches.
public static class Finale
{
    public const int CloseLead = 3;

    const float Peak = 0.45f, Late = 0.6f, LastOut = 0.77f;

    /// The same for a play that ties the match or takes the lead.
    public const float Turn = 0.6f;

    /// The highest speed at which an at-bat is shown, as that of the match. Late and close everybody can follow, and most of all where it may turn or end.
    public static float Pace(MatchMoment now)
    {
        bool isLastOfClose = now.IsInLastHalf && Math.Abs(now.Lead) <= CloseLead;
        if (now.IsDeciding || now.IsTense || isLastOfClose) return now.IsTurningPoint || now.MayBeLast ? Peak : Late;
        return now.IsInLastHalf && now.MayBeLast ? LastOut : 1;
    }

    /// "Last Inning: 2 Ahead", and whether the player's side still bats after this half: so long she may keep some energy.
    public static Notice Opening(GameSituation now) => new(
        Localize.I.Format(now.IsDrawing ? "MatchFieldLastInningTied" : now.IsPlayerWinning ? "MatchFieldLastInningAhead" : "MatchFieldLastInningBehind", now.PointDiff),
        Below: Localize.I.Get(now.isPlayerTurn ? "MatchFieldLastTurn" : now.IsPlayerWinning ? "MatchFieldHoldToWin" : "MatchFieldTurnComes"));

    public static string OneOutToGo(GameSituation now) =>
        Localize.I.Get(now.isPlayerTurn ? "MatchFieldLastChance" : now.IsPlayerWinning ? "MatchCutinClimaxDefense" : "MatchFieldOneOutToDraw");
}
