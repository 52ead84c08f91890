using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// Where a chapter belongs; 0 for an unknown one.
public static class ChapterUtility
{
    public static uint GetPeriodIdByChapterId(uint chapterId) => (uint)(Master.OrivelleStairsChapter.Get((int)chapterId)?.periodId ?? 0);

    public static uint GetSeriesIdByChapterId(uint chapterId) => (uint)(Master.OrivelleStairsPeriod.Get((int)GetPeriodIdByChapterId(chapterId))?.seriesId ?? 0);

    public static string GetCaption(ChapterDetail? detail) => NumberOf(detail) is { } number ? $"CHAPTER {number}" : "FESTIVAL";

    /// "3-1" is the first game of the third chapter. Festivals have no number.
    public static string? NumberOf(ChapterDetail? detail) =>
        detail?.stages.FirstOrDefault()?.titlePrefix.Split('-') is [var number, _] ? number : null;

    /// On the map, the games of a festival only show their number, which says nothing anywhere else.
    public static string NameOfGame(string titlePrefix) => titlePrefix.Contains('-') ? titlePrefix : Localize.I.Format("StageOfFestival", titlePrefix);

    /// Empty when all stars are won.
    public static string WayToNextStar(Chapter chapter, int cheers)
    {
        if (chapter.clearStarExists == 0 || chapter.IsLocked || chapter.IsCompleted) return "";
        if (!chapter.IsCleared) return Localize.I.Get("StairStarByWins");
        int missing = Master.OrivelleStairsPointReward.GetMaxRewardPoint((int)chapter.chapterId) - cheers;
        return missing > 0 ? Localize.I.Format("StairStarByCheers", missing) : Localize.I.Get("StairStarByStories");
    }

    /// The ranks from the easiest game to the hardest, as shown on the map. A single rank when they are all equal.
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
