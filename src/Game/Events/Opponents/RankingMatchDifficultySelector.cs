namespace Quorvin.Scene;

/// The difficulties of a ranking. The hardest one is available only against the strongest opponent.
public sealed class RankingMatchDifficultySelector : Component
{
    [Layout] readonly RankingMatchDifficulty[] rankingMatchDifficulties = null!;

    public void Set(List<int> highScores, int pointScoreBonus, bool isStrongestOpponent, Action<int> onSelected)
    {
        foreach (var (level, open) in RankingLevels.After(highScores))
            rankingMatchDifficulties.ElementAtOrDefault(level.id - 1)?
                .Set(level, pointScoreBonus, open, isStrongestOpponent || level.id < rankingMatchDifficulties.Length, onSelected);
    }
}
