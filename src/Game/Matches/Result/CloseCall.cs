/*
 * Words a draw by the first case that fits: the team's last turn ended level with a runner in
 * scoring position, nobody scored, or one side scored last.
 */
using Quorvin.Match.Data;

namespace Quorvin.Scene.MatchResult;

/// The captain's comment on a draw.
public static class CloseCall
{
    public static string Of(Game match)
    {
        if (match.innings.FindLast(half => half.isPlayerTurn) is { EndSituation: { IsDrawing: true, baseSituation.IsScoringArea: true } } turn)
            return Localize.I.Get(turn.IsTop ? "MatchResultDrawnOneHit" : "MatchResultDrawnWalkOff");
        if (match.innings.FindLast(half => half.IsOffenceScored) is not { } last) return Localize.I.Get("MatchResultDrawnScoreless");
        // A team that was behind by 1 and later by 3 gets the number 3.
        return last.isPlayerTurn ? Localize.I.Format("MatchResultDrawnCaughtUp",
            match.innings.Max(half => half.EndSituation is { IsPlayerLosing: true } end ? end.PointDiff : 0))
            : Localize.I.Format("MatchResultDrawnCaught", last.number);
    }
}
