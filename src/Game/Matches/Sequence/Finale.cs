namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;

/// How a match comes to its end: nobody is to miss it, however fast she watches.
static class Finale
{
    const int CloseLead = 3;
    const float CloseHalf = 0.85f, LastOut = 0.77f, CloseLastOut = 0.65f;

    /// The highest speed at which this at-bat is shown, as that of the match.
    public static float Pace(MatchMoment now)
    {
        bool isClose = Math.Abs(now.Lead) <= CloseLead;
        return !now.IsInLastHalf ? 1 : now.MayBeLast ? isClose ? CloseLastOut : LastOut : isClose ? CloseHalf : 1;
    }

    /// "Last Inning: 2 Ahead".
    public static string Opening(GameSituation now) => Localize.I.Format(
        now.IsDrawing ? "MatchFieldLastInningTied" : now.IsPlayerWinning ? "MatchFieldLastInningAhead" : "MatchFieldLastInningBehind", now.PointDiff);

    public static string OneOutToGo(GameSituation now) =>
        Localize.I.Get(now.isPlayerTurn ? "MatchFieldLastChance" : now.IsPlayerWinning ? "MatchCutinClimaxDefense" : "MatchFieldOneOutToDraw");
}
