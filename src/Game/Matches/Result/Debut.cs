using Quorvin.Match.Data;

namespace Quorvin.Scene.MatchResult;

/// The comment on the girl whose first start was announced on the home screen.
public static class Debut
{
    /// Null in all other matches.
    /// <param name="isHers">Whether she says it herself.</param>
    public static string? Of(Game match, bool isHers)
    {
        if (Debutante.Now is not { } girl || match.Record.Records.Find(record => record.TeamCharacter!.id == girl.id) is not { } day) return null;
        string name = girl.Character?.ProfileMaster?.lastName ?? "";
        return isHers ? Localize.I.Get("MatchResultDebutOwn")
            : BestHomeRun(match, girl) is { } homeRun ? Localize.I.Format("MatchResultDebutHomeRun", name, Deed.HitOf(homeRun))
            : day.Outs > 0 ? Localize.I.Format("MatchResultDebutMound", name, day.InningsInWords, day.RunsAllowed)
            : day.Rbi > 0 ? Localize.I.Format("MatchResultDebutRuns", name, day.Rbi)
            : day.Hits > 0 ? Localize.I.Format("MatchResultDebutHits", name, day.Hits)
            : Localize.I.Format("MatchResultDebut", name);
    }

    static IUsableAtBat? BestHomeRun(Game match, TeamCharacter girl) =>
        match.innings.Where(half => half.isPlayerTurn).SelectMany(half => half.atBats)
            .Where(atBat => atBat.Batter.memberId == girl.id && atBat.IsHomeRun()).MaxBy(atBat => atBat.Point());
}
