namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;

/// How a match comes to its end: nobody is to miss it, however fast she watches.
public static class Finale
{
    const int CloseLead = 3;
    const float CloseHalf = 0.85f, CloseOut = 0.6f, LastOut = 0.77f;

    /// The highest speed for an at-bat that may turn a close match late, if she plays such moments herself.
    public const float Deciding = 0.45f;

    /// The highest speed at which any other at-bat is shown, as that of the match.
    public static float Pace(MatchMoment now) =>
        !now.IsInLastHalf ? 1 : Math.Abs(now.Lead) > CloseLead ? now.MayBeLast ? LastOut : 1 : now.MayBeLast ? CloseOut : CloseHalf;

    /// "Last Inning: 2 Ahead".
    public static string Opening(GameSituation now) => Localize.I.Format(
        now.IsDrawing ? "MatchFieldLastInningTied" : now.IsPlayerWinning ? "MatchFieldLastInningAhead" : "MatchFieldLastInningBehind", now.PointDiff);

    public static string OneOutToGo(GameSituation now) =>
        Localize.I.Get(now.isPlayerTurn ? "MatchFieldLastChance" : now.IsPlayerWinning ? "MatchCutinClimaxDefense" : "MatchFieldOneOutToDraw");
}
