namespace Quorvin.LocalServer;

/// Pitchers get tired when they play often in the tournament, and recover by the next morning.
static class Tiredness
{
    const int Most = 3, Easy = 9; // in outs

    public static IReadOnlyDictionary<ulong, int> Of(Call c) => c.Save.Competitions.tiredDay == c.Today ? c.Save.Competitions.tired
        : new Dictionary<ulong, int>();

    /// <param name="outs">The outs of a match for each pitcher.</param>
    public static void Add(Call c, IReadOnlyDictionary<ulong, int> outs)
    {
        var before = Of(c);
        (c.Save.Competitions.tiredDay, c.Save.Competitions.tired) =
            (c.Today, before.Keys.Union(outs.Keys).ToDictionary(pitcher => pitcher, After).Where(pitcher => pitcher.Value > 0).ToDictionary());

        int After(ulong pitcher) =>
            Math.Clamp(before.GetValueOrDefault(pitcher) + (!outs.TryGetValue(pitcher, out int done) ? -1 : done > Easy ? 1 : 0), 0, Most);
    }
}
