namespace Quorvin.Scene.MatchResult;

/// What a match has done to the sum of the best scores of an event.
/// <param name="Border">The smallest of them, which the next match has to beat.</param>
public readonly record struct ScoreStanding(bool IsHighScore, int Before, int After, int Border, int Count)
{
    /// <param name="kept">How many scores the event counts.</param>
    public static ScoreStanding Of(List<int>? best, int score, int kept)
    {
        best ??= [];
        var (sum, border) = (best.Sum(), best.DefaultIfEmpty().Min());
        bool free = best.Count < kept;
        return new(free || score > border, sum, free ? sum + score : sum + Math.Max(0, score - border), border, best.Count);
    }
}
