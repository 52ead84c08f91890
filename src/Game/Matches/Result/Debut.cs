using Quorvin.Match.Data;
using Quorvin.Tutorial;

namespace Quorvin.Scene.MatchResult;

/// The comment on the best of the girls who started for the first time, in the player's first own match.
public static class Debut
{
    /// Null in all other matches.
    /// <param name="isHers">Whether she says it herself.</param>
    public static string? Of(Game match, bool isHers)
    {
        if (match.Record.GetHeroineList().Find(record => IsOf(record.TeamCharacter)) is not { TeamCharacter: { } girl } day) return null;
        string name = girl.Character?.ProfileMaster?.lastName ?? "";
        return isHers ? Localize.I.Get("MatchResultDebutOwn")
            : BestHomeRun(match, girl) is { } homeRun ? Localize.I.Format("MatchResultDebutHomeRun", name, Deed.HitOf(homeRun))
            : day.Outs > 0 ? Localize.I.Format("MatchResultDebutMound", name, day.InningsInWords, day.RunsAllowed)
            : day.Rbi > 0 ? Localize.I.Format("MatchResultDebutRuns", name, day.Rbi)
            : day.Hits > 0 ? Localize.I.Format("MatchResultDebutHits", name, day.Hits)
            : Localize.I.Format("MatchResultDebut", name);
    }

    /// Whether it was her first start. The one that was announced on the home screen always counts.
    public static bool IsOf(TeamCharacter? girl) => girl is { IsStartingMember: true, Character: { } card } && Debutante.Now is { } announced
        && (girl.id == announced.id || FirstNine.Now?.Contains(card.CharacterProfileId) != true);

    static IUsableAtBat? BestHomeRun(Game match, TeamCharacter girl) =>
        match.innings.Where(half => half.isPlayerTurn).SelectMany(half => half.atBats)
            .Where(atBat => atBat.Batter.memberId == girl.id && atBat.IsHomeRun()).MaxBy(atBat => atBat.Point());
}
