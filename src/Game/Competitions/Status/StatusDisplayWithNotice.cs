/*
 * Switches between two views of the school's progress: a gauge towards the next class when points
 * alone lead there, and otherwise its place in the table of its stage. The second view can add a
 * reason why points are capped, or how many are still missing. LimitAt supplies that reason and is
 * public because the match result shows it too.
 */
namespace Quorvin.Scene.Competition;

/// Shows the distance to the next class. In stages where only the best advance, shows the school's place instead.
public sealed class StatusDisplayWithNotice : CompetitionStatusBaseDisplay
{
    [Layout] readonly Gauge nextClassNoticeGauge = null!;
    [Layout] readonly Text nextClassNoticePoint = null!, ranking = null!, rankingTypeText = null!, pointMaxText = null!;
    [Layout] readonly SceneObject way = null!, place = null!;

    public override void SetStatus(Model.Competition competition)
    {
        base.SetStatus(competition);
        // Hidden first, so that the early return below leaves neither view visible.
        way.Active = place.Active = pointMaxText.Object.Active = false;
        if (competition.InAggregating || competition.Status is not { CompetitionClass: { } own } status) return;
        var next = Master.CompetitionClass.GetNextClass(competition);
        way.Active = next is { extraBorderParam: 0 };
        // Covers both a next class with an extra condition and the case without a next class.
        place.Active = !way.Active;
        if (next is { extraBorderParam: 0 })
        {
            // With borders at 100 and 200, 150 points fill the gauge to 0.5 and leave 50 to go.
            nextClassNoticeGauge.Value = Math.Clamp((float)(competition.Point - own.borderPoint) / (next.borderPoint - own.borderPoint), 0, 1);
            nextClassNoticePoint.Value = Localize.I.Format("CompetitionPointFormat", next.borderPoint - competition.Point);
            return;
        }
        rankingTypeText.Value = Localize.I.Format($"CompetitionPlaceIn{own.RankingType}",
            own.RankingType == CompetitionRankingType.Area ? competition.Area?.title : competition.Local?.title);
        ranking.Value = PlaceOf(status.RankIn(own.RankingType), Localize.I.Get("CompetitionWaitForRefresh"));
        // Without a next class the border counts as 0, so a school with points gets no text about
        // missing ones.
        int missing = (next?.borderPoint ?? 0) - competition.Point;
        // A limit goes before the missing points.
        pointMaxText.Value = LimitAt(competition, competition.Point) ?? (missing > 0 ? Localize.I.Format("CompetitionWayOn", missing) : "");
        pointMaxText.Object.Active = pointMaxText.Value != "";
    }

    /// The reason why a school with this many points can't win more; null when there is no limit.
    public static string? LimitAt(Model.Competition competition, int points)
    {
        // The need for a challenge is tested first and hides the message about the maximum.
        if (competition.NeedsChallenge(points)) return Localize.I.Get("CompetitionPlaceByChallenge");
        var next = Master.CompetitionClass.GetNextClass(competition);
        // The cap lies one point below the next border: a border of 1000 names 999.
        return !competition.IsMost(points) ? null : Localize.I.Format("StatusDisplayWithNoticePointMax",
            Localize.I.Get(next?.RankingType == CompetitionRankingType.Area ? "CompetitionAreaLocal" : "CompetitionAreaNational"), next?.borderPoint - 1);
    }
}
