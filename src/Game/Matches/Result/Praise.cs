using Quorvin.Match.Data;
using Record = Quorvin.Match.Data.RecordCalculator.Record;

namespace Quorvin.Scene.MatchResult;

/// The team's comment on a win.
public static class Praise
{
    /// The rarest achievement of the team, in one line. Null after an ordinary win.
    /// <param name="recommended">The recommended strength, or 0.</param>
    /// <param name="best">The best player, who speaks about her own results herself.</param>
    public static string? Of(Game match, int recommended = 0, Record? best = null)
    {
        IUsableAtBat[] faced = [.. match.innings.Where(half => !half.isPlayerTurn).SelectMany(half => half.atBats)];
        if (!match.IsWin || faced.Length == 0) return null;
        int hits = faced.Count(atBat => atBat.IsHit());
        if (hits > 1 && Comeback.Of(match) is { Deficit: > 1 } comeback) return comeback.Words;
        int rival = recommended > 0 ? recommended : match.rivalTeam.teamGradeScore;
        bool isTold = best is { ShinesOnMound: true, RunsAllowed: 0 };
        string? feat = hits switch
        {
            0 => "NoHits",
            1 when !isTold => "OneHit",
            _ when rival >= match.playerTeam.teamGradeScore * (1 + Loss.Stronger) => "Stronger",
            _ => match.rivalScore == 0 && !isTold ? "Shutout" : null,
        };
        return feat == null ? null : Localize.I.Get($"MatchResultPraise{feat}");
    }
}
