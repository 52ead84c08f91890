namespace Quorvin.Pack;

/// Work on some files of the content. It is repeated if one of them, or <see cref="Variant"/>, has changed. A job without results
/// only checks.
sealed record Job(string Name, IEnumerable<string> Sources, Action<Faults> Work)
{
    /// Everything besides the files that affects the result, such as the columns that the program expects.
    public string Variant { get; init; } = "";

    /// The files that it writes, below the output folder.
    public IEnumerable<string> Results { get; init; } = [];
}
