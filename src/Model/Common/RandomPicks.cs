namespace Quorvin;

/// Random choices with the random numbers of the current world.
public static class RandomPicks
{
    /// The default value for an empty list.
    public static T? Sample<T>(this IEnumerable<T> source)
    {
        var all = source as IReadOnlyList<T> ?? [.. source];
        return all.Count == 0 ? default : all[World.Current.Random.Next(all.Count)];
    }

    public static IEnumerable<T> SampleMany<T>(this IEnumerable<T> source, int pickupCount)
    {
        T[] all = [.. source];
        World.Current.Random.Shuffle(all);
        return all.Take(pickupCount);
    }

    /// A random choice in proportion to the weights. Without a positive weight, returns the default.
    /// <param name="random">Replaces the random numbers of the world.</param>
    public static T? LotteryByWeight<T>(this IEnumerable<T> source, Func<T, int> weightSelector, Random? random = null)
    {
        var tickets = source.Select(value => (Value: value, Weight: weightSelector(value))).Where(ticket => ticket.Weight > 0).ToList();
        int drawn = (random ?? World.Current.Random).Next(tickets.Sum(ticket => ticket.Weight));
        foreach (var (value, weight) in tickets)
            if ((drawn -= weight) < 0) return value;
        return default;
    }
}
