namespace Quorvin.Match.Game.NeoUi;

/// Those of a match.
public sealed class ShownChances
{
    readonly List<ShownChance> all = [];

    public void Note(ShownChance chance)
    {
        all.RemoveAll(chance.IsSameAtBat);
        all.Add(chance);
    }

    /// The last one that this one will be compared with.
    public ShownChance? Before(ShownChance now) => all.FindLast(now.IsComparable);
}
