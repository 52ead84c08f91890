namespace Quorvin.Scene.OrderFormation.Logic;

/// Assigns girls to places for the highest total.
static class BestPlaces
{
    /// <param name="gains">A girl's value in each of the places.</param>
    /// <returns>The girl for each place; null when there are too few.</returns>
    public static T[]? Fill<T>(IEnumerable<T> girls, int places, Func<T, float[]> gains)
    {
        // For each set of places, the best assignment of the girls considered so far.
        var best = new (float Score, T[] Girls)?[1 << places];
        best[0] = (0, new T[places]);
        foreach (var girl in girls)
        {
            float[] gain = gains(girl);
            for (int filled = best.Length - 1; filled >= 0; filled--)
            {
                if (best[filled] is not { } before) continue;
                for (int i = 0; i < places; i++)
                {
                    int more = filled | 1 << i;
                    if (more == filled || best[more]?.Score >= before.Score + gain[i]) continue;
                    var chosen = before.Girls.ToArray();
                    chosen[i] = girl;
                    best[more] = (before.Score + gain[i], chosen);
                }
            }
        }
        return best[^1]?.Girls;
    }
}
