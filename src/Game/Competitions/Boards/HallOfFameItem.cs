/*
 * Fills the item of one champion for CompetitionHallOfFameDialog, both for the latest champion and
 * for the rows of the list.
 */
namespace Quorvin.Scene.Competition;

/// A champion of the country.
public sealed class HallOfFameItem : Component
{
    [Layout] readonly Text competitionTitle = null!, schoolName = null!, local = null!, point = null!;
    [Layout] readonly Image crest = null!;

    public void Set(CompetitionChampionUser champion)
    {
        // A missing title adds nothing to the text, so only the word after it remains; the region
        // below works alike.
        competitionTitle.Value = champion.Competition?.title + Localize.I.Get("CompetitionChampion");
        schoolName.Value = champion.SchoolNameCompletion();
        local.Value = champion.Local?.title + Localize.I.Get("CompetitionRepresentative");
        point.Value = CompetitionMatch.FormatPoint(champion.Point, withSign: false);
        crest.Picture = Crests.Of(champion.SchoolName, champion.Uniform);
    }
}
