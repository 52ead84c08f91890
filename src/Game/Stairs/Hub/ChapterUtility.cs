using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// Where a chapter belongs; 0 for one that nobody knows.
public static class ChapterUtility
{
    public static uint GetPeriodIdByChapterId(uint chapterId) => (uint)(Master.OrivelleStairsChapter.Get((int)chapterId)?.periodId ?? 0);

    public static uint GetSeriesIdByChapterId(uint chapterId) => (uint)(Master.OrivelleStairsPeriod.Get((int)GetPeriodIdByChapterId(chapterId))?.seriesId ?? 0);

    public static string GetCaption(ChapterDetail? detail) => NumberOf(detail) is { } number ? $"CHAPTER {number}" : "FESTIVAL";

    /// "3-1" is the first game of the third chapter. Festivals have no number.
    public static string? NumberOf(ChapterDetail? detail) =>
        detail?.stages.FirstOrDefault()?.titlePrefix.Split('-') is [var number, _] ? number : null;

    /// Empty when there is none left to win.
    public static string WayToNextStar(Chapter chapter, int cheers)
    {
        if (chapter.clearStarExists == 0 || chapter.IsLocked || chapter.IsCompleted) return "";
        if (!chapter.IsCleared) return Localize.I.Get("StairStarByWins");
        int missing = Master.OrivelleStairsPointReward.GetMaxRewardPoint((int)chapter.chapterId) - cheers;
        return missing > 0 ? Localize.I.Format("StairStarByCheers", missing) : Localize.I.Get("StairStarByStories");
    }

    /// From the easiest game to the hardest: the same rank that each of them shows on the map. One is enough where all have the same.
    public static void ShowRanks(ChapterDetail detail, Text label, TeamEvaluation first, TeamEvaluation last)
    {
        var recommended = detail.RecommendedTeamGrades;
        label.Value = Localize.I.Get(recommended.Count == 0 ? "StairOpponents" : detail.HasOnlyRematches ? "StageRematches" : "StageRecommended");
        var (easiest, hardest) = recommended.Count > 0 ? ((TeamEvaluateEnum)recommended.Min(), (TeamEvaluateEnum)recommended.Max())
            : (TeamEvaluation.ConvertPointToTeamEvaluateEnum(detail.enemyScoreMin), TeamEvaluation.ConvertPointToTeamEvaluateEnum(detail.enemyScoreMax));
        first.SetImage(easiest);
        last.SetImage(hardest);
        last.Object.Parent!.Parent!.Active = easiest != hardest;
    }
}
