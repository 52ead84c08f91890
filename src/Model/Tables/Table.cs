namespace Quorvin.Model;

/// A table of some rulebook.
public abstract class Table
{
    /// Where the rows come from.
    public Rulebook Book { get; internal set; } = Rulebook.Current;

    /// Forgets the rows; the next look loads them again.
    public abstract void Clear();
}
