namespace Quorvin.Match.Data;

/// What the questions of a match have said of its chances.
public sealed class ShownChances
{
    readonly List<ShownChance> all = [];

    /// The player reads it.
    public void Note(ShownChance now)
    {
        all.RemoveAll(chance => chance.Batter == now.Batter);
        all.Add(now);
    }

    /// That of the last question about another batter.
    public ShownChance? Before(ulong batter) => all.FindLast(chance => chance.Batter != batter) is { Batter: not 0 } last ? last : null;
}
