namespace Quorvin.Scene;

/// The difficulties of a ranking. The hardest is there only against the strongest opponent.
public sealed class RankingMatchDifficultySelector : Component
{
    [Layout] readonly RankingMatchDifficulty[] rankingMatchDifficulties = null!;

    bool strongestIsOpen;

    public void Set(List<int> highScores, int pointScoreBonus, Action<int> onSelected)
    {
        foreach (var (level, open) in RankingLevels.After(highScores))
        {
            rankingMatchDifficulties.ElementAtOrDefault(level.id - 1)?.Set(level, pointScoreBonus, open, onSelected);
            if (level.id == rankingMatchDifficulties.Length) strongestIsOpen = open;
        }
    }

    public void ShowStrongestDifficulty(bool isStrongestSlot) => rankingMatchDifficulties[^1].Object.Active = isStrongestSlot && strongestIsOpen;
}
