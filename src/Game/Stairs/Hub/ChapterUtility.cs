using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// Where a chapter belongs; 0 for one that nobody knows.
public static class ChapterUtility
{
    public static uint GetPeriodIdByChapterId(uint chapterId) => (uint)(Master.OrivelleStairsChapter.Get((int)chapterId)?.periodId ?? 0);

    public static uint GetSeriesIdByChapterId(uint chapterId) => (uint)(Master.OrivelleStairsPeriod.Get((int)GetPeriodIdByChapterId(chapterId))?.seriesId ?? 0);

    /// "3-1" is the first game of the third chapter.
    public static string GetCaption(ChapterDetail? detail) =>
        detail?.stages.FirstOrDefault()?.titlePrefix.Split('-') is [var number, _] ? $"CHAPTER {number}" : "FESTIVAL";

    /// From the weakest to the strongest, as far as that one is known.
    public static void ShowRivals(ChapterDetail detail, TeamEvaluation weakest, TeamEvaluation strongest)
    {
        weakest.SetImage(detail.enemyScoreMin);
        if (detail.HidesStrongest) strongest.SetUnIdentified();
        else strongest.SetImage(detail.enemyScoreMax);
    }
}
