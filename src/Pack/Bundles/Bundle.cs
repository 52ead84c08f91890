namespace Quorvin.Pack;

/// One file that the game downloads, named by category and file: a zip archive in which each asset lies under its path
/// in the content.
sealed class Bundle(string path, IEnumerable<Asset> assets)
{
    public string Path => path;
    public string Category => path.Split('/')[0];
    public string Name => path.Split('/')[1];
    public IReadOnlyList<Asset> Assets { get; } = [.. assets];

    /// Holds words, or what is made of them.
    public bool HasLanguage { get; init; } = true;
}
