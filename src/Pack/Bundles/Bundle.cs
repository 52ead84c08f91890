namespace Quorvin.Pack;

/// A file that the game downloads, named by category and file: a zip archive in which each asset has its path in the content.
sealed class Bundle(string path, IEnumerable<Asset> assets)
{
    public string Path => path;
    public string Category => path.Split('/')[0];
    public string Name => path.Split('/')[1];
    public IReadOnlyList<Asset> Assets { get; } = [.. assets];

    /// Contains text, or something made from it.
    public bool HasLanguage { get; init; } = true;
}
