namespace Quorvin.Scene.OrderFormation.Logic;

/// Finds who has to stand where, so that all together count most.
static class BestPlaces
{
    /// <param name="gains">What she brings in each of the places.</param>
    /// <returns>Who stands in each place; nothing when they are too few.</returns>
    public static T[]? Fill<T>(IEnumerable<T> girls, int places, Func<T, float[]> gains)
    {
        // The best way to fill each set of places with those looked at so far.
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
