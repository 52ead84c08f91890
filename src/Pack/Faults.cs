namespace Quorvin.Pack;

/// Collects the mistakes of all files, so that one build reports them together.
sealed class Faults
{
    readonly List<Fault> found = [];

    public int Count => found.Count;

    public void Add(string file, int line, string what) => Add([new(file, line, what)]);

    public void Add(IEnumerable<Fault> more)
    {
        lock (found) found.AddRange(more);
    }

    public IReadOnlyList<Fault> Sorted() => [.. found.OrderBy(fault => fault.File, StringComparer.Ordinal).ThenBy(fault => fault.Line)];
}
