namespace Quorvin.Match.Data;

/// The chances shown by all questions of a match.
public sealed class ShownChances
{
    readonly List<ShownChance> all = [];

    /// Called when the player reads the chance.
    public void Note(ShownChance now)
    {
        all.RemoveAll(chance => chance.Batter == now.Batter);
        all.Add(now);
    }

    /// No question about another batter has come after the one about this batter.
    public bool IsLast(ulong batter) => all is [] || all[^1].Batter == batter;

    /// The chance shown by the last question about another batter.
    public ShownChance? Before(ulong batter) => all.FindLast(chance => chance.Batter != batter) is { Batter: not 0 } last ? last : null;
}
