using Quorvin.Model.Constants;

namespace Quorvin.Model;

/// The difficulties of a ranking. A good score at one opens the next.
public static class RankingLevels
{
    /// From the easiest on, with whether it is open.
    public static IReadOnlyList<(RankingDifficulty Level, bool Open)> After(IEnumerable<int>? highScores)
    {
        var levels = SharedConstants.I.ranking.difficulties;
        int best = highScores?.DefaultIfEmpty().Max() ?? 0;
        int reached = levels.Count(level => level.scoreLimit >= 1 && best >= level.scoreLimit);
        return [.. levels.OrderBy(level => level.scoreLimit == 0).ThenBy(level => level.scoreLimit).Select((level, place) => (level, place <= reached))];
    }
}
