namespace Quorvin.Pack;

/// One file that the game downloads. Its assets lie in a zip archive under their paths with their endings;
/// the game asks for them without.
sealed record Bundle(string Category, string Name, IReadOnlyList<Asset> Assets)
{
    /// The content from which it is made.
    public IEnumerable<string> Sources { get; init; } = [];

    public string Path => $"{Category}/{Name}";
}
