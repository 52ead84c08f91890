/*
 * Shows the final places under the tournament's own stage titles, leaving out the stages in which
 * the school has no place. If it isn't even in the local table, a text names the class from which
 * places are given.
 */
namespace Quorvin.Scene.Competition;

/// The school's final place, with the stages that it has reached.
public sealed class StatusDisplayOnResult : CompetitionStatusBaseDisplay
{
    [Layout] readonly Text nationalRankingName = null!, nationalRanking = null!, areaRankingName = null!, areaRanking = null!, localRankingName = null!,
        localRanking = null!;
    [Layout] readonly Text notRankInText = null!;

    public override void SetStatus(Model.Competition competition)
    {
        base.SetStatus(competition);
        var status = competition.Status ?? new();
        Show(nationalRankingName, nationalRanking, status.NationalRank, competition.TitleOf(CompetitionRankingType.National));
        Show(areaRankingName, areaRanking, status.AreaRank, competition.TitleOf(CompetitionRankingType.Area));
        Show(localRankingName, localRanking, status.LocalRank, competition.TitleOf(CompetitionRankingType.Local));
        // Only the local rank decides this; the area and national ranks aren't looked at.
        notRankInText.Object.Active = status.LocalRank < 1;
        notRankInText.Value = Localize.I.Format("CompetitionRankinConditionFormat", Master.CompetitionClass.RankingTargetStartClass(competition)?.title);
    }

    static void Show(Text name, Text place, int rank, string title)
    {
        // Switches the parent of the name, so everything that the layout puts under it appears and
        // disappears together.
        name.Object.Parent!.Active = rank > 0;
        (name.Value, place.Value) = (title, PlaceOf(rank));
    }
}
