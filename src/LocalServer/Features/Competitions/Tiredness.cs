namespace Quorvin.LocalServer;

/// Pitchers who play much in the tournament grow tired. The next morning they are fresh again.
static class Tiredness
{
    const int Most = 3, Easy = 9; // outs

    public static IReadOnlyDictionary<ulong, int> Of(Call c) => c.Save.Competitions.tiredDay == c.Today ? c.Save.Competitions.tired
        : new Dictionary<ulong, int>();

    /// <param name="outs">Of a match, by the pitchers who were in it.</param>
    public static void Add(Call c, IReadOnlyDictionary<ulong, int> outs)
    {
        var before = Of(c);
        (c.Save.Competitions.tiredDay, c.Save.Competitions.tired) =
            (c.Today, before.Keys.Union(outs.Keys).ToDictionary(pitcher => pitcher, After).Where(pitcher => pitcher.Value > 0).ToDictionary());

        int After(ulong pitcher) =>
            Math.Clamp(before.GetValueOrDefault(pitcher) + (!outs.TryGetValue(pitcher, out int done) ? -1 : done > Easy ? 1 : 0), 0, Most);
    }
}
