namespace Quorvin.Asset;

/// The files in the downloaded bundles, under the paths that they have in the game's own content. That serves for
/// whatever is not here.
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
