using Quorvin.Model.Constants;

namespace Quorvin.Model;

/// The difficulties of a ranking. A good score at one unlocks the next.
public static class RankingLevels
{
    /// Null for an unknown difficulty.
    public static RankingDifficulty? Find(int id) => SharedConstants.I.ranking.difficulties.FirstOrDefault(level => level.id == id);

    /// The score bonus of a difficulty, in tenths of a percent.
    /// <param name="pointBonus">The bonus for the total points of all matches. Some difficulties ignore it.</param>
    public static int BonusOf(RankingDifficulty level, int pointBonus) => level.scoreBonus + (level.pointScoreBonusAvailable ? pointBonus : 0);

    /// All difficulties from the easiest on, each with its state.
    public static IReadOnlyList<(RankingDifficulty Level, bool Open)> After(IEnumerable<int>? highScores)
    {
        var levels = SharedConstants.I.ranking.difficulties;
        int best = highScores?.DefaultIfEmpty().Max() ?? 0;
        int reached = levels.Count(level => level.scoreLimit >= 1 && best >= level.scoreLimit);
        return [.. levels.OrderBy(level => level.scoreLimit == 0).ThenBy(level => level.scoreLimit).Select((level, place) => (level, place <= reached))];
    }
}
