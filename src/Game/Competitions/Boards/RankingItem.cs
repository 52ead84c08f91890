/*
 * Draws one row of CompetitionRankingScene. A user id of 0 marks omitted schools, for which the
 * abbreviation takes the place of the school's details. Show sets the visibility of these parts at
 * each call, so a row can be used again for another school.
 */
namespace Quorvin.Scene.Competition;

/// A school in a table. A row without a number stands for omitted schools.
public sealed class RankingItem : Component
{
    [Layout] readonly Text schoolName = null!, local = null!, point = null!, rankText = null!;
    [Layout] readonly Shape rankPlate = null!;
    [Layout] readonly Image crest = null!;
    [Layout] readonly SceneObject somebody = null!, abbreviation = null!, currentUserLabel = null!, currentUserFrame = null!, border = null!;

    static readonly string[] Medals = ["accent.500,#E08A00", "#DCE6F1,#93A6BF", "#EBBF93,#B0713A"];

    /// <param name="isBorder">The schools above this line advance to the national stage.</param>
    public void Show(CompetitionRankUser user, bool isBorder)
    {
        bool known = user.UserId != 0;
        (somebody.Active, abbreviation.Active, border.Active) = (known, !known, isBorder);
        currentUserLabel.Active = currentUserFrame.Active = known && user.UserId == Player.User.User?.id;
        // The texts keep their earlier values here, as the abbreviation is shown instead of them.
        if (!known) return;
        schoolName.Value = user.SchoolNameCompletion();
        crest.Picture = Crests.Of(user.SchoolName, user.Uniform);
        local.Value = user.Local?.title ?? "";
        point.Value = CompetitionMatch.FormatPoint(user.Point, withSign: false);
        rankText.Value = $"{user.Rank:N0}";
        // Rank 1 takes Medals[0] and rank 3 Medals[2]. Any other rank, 0 included, gets the plain
        // plate, so the index stays within the array.
        rankPlate.Fill = Fill.Parse(user.Rank is >= 1 and <= 3 ? Medals[user.Rank - 1] : "ink.navyLight");
    }
}
