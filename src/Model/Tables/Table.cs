namespace Quorvin.Model;

/// A table of some rulebook.
public abstract class Table
{
    /// Where the rows come from.
    public Rulebook Book { get; internal set; } = Rulebook.Current;

    /// Loads the rows, unless they are there: also from a worker, so that nobody waits at the first look.
    public abstract void Read();

    /// Forgets the rows; the next look loads them again.
    public abstract void Clear();
}
