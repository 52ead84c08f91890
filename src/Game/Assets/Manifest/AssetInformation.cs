namespace Quorvin.Asset;

/// One file that the asset server offers.
public sealed class AssetInformation
{
    public string category = "";
    public string name = "";

    /// The hash of the file on the server, in the format of <see cref="CommonUtil.CreateHash(Stream)"/>.
    public string hash = "";
    public long fileSize;

    /// The paths of the files in the bundle, one for each resource path.
    public List<string> originalPaths = [];
    public List<string> resourcePaths = [];

    /// Bundles that must be open before this one.
    public List<string> dependings = [];

    Dictionary<string, string>? resourcePathToOriginalPathMap;

    /// The path that identifies the file everywhere.
    public string AssetBundlePath => $"{category}/{name}";

    public string FilePath => AssetFileUtil.GetAssetFilePath(category, name);

    public string ServerFileName => AssetDownloader.GetServerFileName(category, name);
    public string ServerPath => AssetBundleRuntimeSettings.RemoteAssetPath(category, ServerFileName);

    /// Whether the file is installed and matches the manifest.
    public bool IsCurrent => new FileInfo(FilePath) is { Exists: true } file && file.Length == fileSize
        && AssetCacheUtil.IsSameFile(AssetBundlePath, hash, FilePath);

    /// Empty when there is none.
    public string ResourcePathToOriginalPath(string resourcePath) => resourcePathToOriginalPathMap?.GetValueOrDefault(resourcePath) ?? "";

    public void CreatePathDictionary()
    {
        resourcePathToOriginalPathMap = null;
        if (resourcePaths.Count != originalPaths.Count)
        {
            Log.Error("A bundle doesn't name a file for each path");
            return;
        }
        resourcePathToOriginalPathMap = [];
        for (int i = 0; i < resourcePaths.Count; i++) resourcePathToOriginalPathMap.TryAdd(resourcePaths[i], originalPaths[i]);
    }
}
