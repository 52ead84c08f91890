namespace Quorvin.Scene.MatchResult;

/// How a match has changed the total of the best scores in an event.
/// <param name="Border">The lowest score that counts now, which the next match has to beat.</param>
/// <param name="Count">How many scores count now.</param>
public readonly record struct ScoreStanding(bool IsHighScore, int Before, int After, int Border, int Count)
{
    /// <param name="kept">How many scores the event counts.</param>
    public static ScoreStanding Of(List<int>? best, int score, int kept)
    {
        best ??= [];
        int[] after = [.. best.Append(score).OrderDescending().Take(kept)];
        return new(best.Count < kept || score > best.Min(), best.Sum(), after.Sum(), after[^1], after.Length);
    }
}
