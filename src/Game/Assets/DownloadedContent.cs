namespace Quorvin.Asset;

/// Reads files from the downloaded bundles, under the same paths as in the game's own content. Files that are missing here are taken from that content.
public sealed class DownloadedContent : IContentSource
{
    public Stream? Open(string path) =>
        AssetBundleManager.Manifest?.OriginPathToAssetInfoTable.GetValueOrDefault(path) is { } info
            ? AssetFileUtil.LoadAssetBundleFromFile(info.category, info.name)?.Open(path) : null;

    public IEnumerable<string> List(string folder) =>
        AssetBundleManager.Manifest?.OriginPathToAssetInfoTable.Where(file => file.Key.StartsWith($"{folder}/", StringComparison.Ordinal)
            && File.Exists(file.Value.FilePath))
            .Select(file => file.Key) ?? [];
}
