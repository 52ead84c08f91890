namespace Quorvin.Scene.Ranking;

/// A good score at one difficulty unlocks the next.
public static class RankingDifficultyHelper
{
    /// The difficulty that a score has just unlocked; null for none.
    public static int? GetUnlockDifficultyId(List<int>? rankingPreBestScores, int currentScore)
    {
        var levels = RankingLevels.After(rankingPreBestScores);
        return levels.Any(level => !level.Open) && currentScore >= levels.Last(level => level.Open).Level.scoreLimit
            ? levels.First(level => !level.Open).Level.id : null;
    }

    public static string WordsOfUnlocked(int id)
    {
        bool isHighest = id == SharedConstants.I.ranking.difficulties.Max(level => level.id);
        return Localize.I.Format(isHighest ? "RankingHighestDifficultyUnlocked" : "RankingDifficultyUnlocked", Localize.I.Get($"RankingDifficulty{id}"));
    }
}
