namespace Quorvin.Model;

/// A table of a rulebook.
public abstract class Table
{
    /// The rulebook that contains the table.
    public Rulebook Book { get; internal set; } = Rulebook.Current;

    /// Loads the rows if necessary. Can be called on a worker thread in advance.
    public abstract void Read();

    /// Unloads the rows. They are loaded again on the next access.
    public abstract void Clear();
}
