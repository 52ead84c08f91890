/*
 * Fills one line of the celebration, either from a ranking entry or from the player's own result,
 * and hides itself when there is no entry for a place.
 */
namespace Quorvin.Scene;

/// A school with its crest, score and place.
public sealed class ChampionResultLine : Component
{
    [Layout] readonly Image crest = null!;
    [Layout] readonly Text schoolName = null!, score = null!;
    [Layout] readonly Text? rank;

    public void Show(RankingRecord.Ranking? school)
    {
        Object.Active = school != null;
        if (school == null) return;
        // The player's own crest comes from her local profile, that of another school from the
        // ranking entry and the uniform of its first member, if it has one.
        crest.Picture = school.userId == Player.User.User?.id
            ? Crests.Of(Player.User.User.schoolName)
            : Crests.Of(school.schoolName, school.members.FirstOrDefault()?.uniform);
        schoolName.Value = PlayerExtension.SchoolNameWith(school.schoolName, school.schoolSuffix);
        score.Value = $"{school.rankingScore:N0}";
    }

    public void Show(User user, ChampionResultAnimation.OwnResult result)
    {
        crest.Picture = Crests.Of(user.schoolName);
        schoolName.Value = user.FullSchoolName;
        score.Value = $"{result.Score:N0}";
        rank?.Value = Localize.I.Format("PlayerLeagueRankFormat", result.Rank);
    }
}
