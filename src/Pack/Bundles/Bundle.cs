namespace Quorvin.Pack;

/// One file that the game downloads: a zip archive in which each asset lies under its path in the content.
sealed record Bundle(string Category, string Name, IReadOnlyList<Asset> Assets)
{
    /// As the lists of downloads name it.
    public string Path => $"{Category}/{Name}";
}
