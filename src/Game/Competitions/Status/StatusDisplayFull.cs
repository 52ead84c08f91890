/*
 * Extends the common standing with the number of home matches and the places in the local, area
 * and national tables.
 */
namespace Quorvin.Scene.Competition;

/// Adds the school's places in all three tables.
public sealed class StatusDisplayFull : CompetitionStatusBaseDisplay
{
    [Layout] readonly Text matchCount = null!, localRanking = null!, areaRanking = null!, nationalRanking = null!;

    public override void SetStatus(Model.Competition competition)
    {
        base.SetStatus(competition);
        // Dropping the status while results are being counted turns all three ranks into 0, which
        // PlaceOf writes as "-".
        var status = competition.InAggregating ? null : competition.Status;
        matchCount.Value = Localize.I.Format("CompetitionMatchCountFormat", competition.HomeMatchCount);
        localRanking.Value = PlaceOf(status?.LocalRank ?? 0);
        areaRanking.Value = PlaceOf(status?.AreaRank ?? 0);
        nationalRanking.Value = PlaceOf(status?.NationalRank ?? 0);
    }
}
