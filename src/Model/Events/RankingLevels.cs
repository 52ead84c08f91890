using Quorvin.Model.Constants;

namespace Quorvin.Model;

/// The difficulties of a ranking. A good score at one opens the next.
public static class RankingLevels
{
    /// Null for one that nobody knows.
    public static RankingDifficulty? Find(int id) => SharedConstants.I.ranking.difficulties.FirstOrDefault(level => level.id == id);

    /// What a difficulty adds to the score, per mille.
    /// <param name="pointBonus">For the points of all matches so far. Some difficulties do without it.</param>
    public static int BonusOf(RankingDifficulty level, int pointBonus) => level.scoreBonus + (level.pointScoreBonusAvailable ? pointBonus : 0);

    /// From the easiest on, with whether it is open.
    public static IReadOnlyList<(RankingDifficulty Level, bool Open)> After(IEnumerable<int>? highScores)
    {
        var levels = SharedConstants.I.ranking.difficulties;
        int best = highScores?.DefaultIfEmpty().Max() ?? 0;
        int reached = levels.Count(level => level.scoreLimit >= 1 && best >= level.scoreLimit);
        return [.. levels.OrderBy(level => level.scoreLimit == 0).ThenBy(level => level.scoreLimit).Select((level, place) => (level, place <= reached))];
    }
}
