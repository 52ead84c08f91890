using System.Security.Cryptography;
using System.Text;
using Quorvin.Storage;

namespace Quorvin.Asset;

/// The downloaded files, and the bundles among them that are open.
public static class AssetFileUtil
{
    /// A download needs that many times its size.
    const int StorageMargin = 2;

    static readonly string[] AssetEndings = [".bndl", ".acb", ".awb"];

    /// Workers read pictures from them, too, so whoever uses the table locks it.
    static readonly PerWorld<Dictionary<string, AssetBundleSet>> LoadedAssetBundles = new(() => []);

    public static string GetAssetFilePath(string category, string assetBundleName) =>
        $"{AssetBundleRuntimeSettings.AssetSavePath}/{category}/{assetBundleName}";
    public static string GetManifestFilePath() => $"{AssetBundleRuntimeSettings.ManifestSavePath}/{GameDefine.unifiedManifestFileName}";

    /// Null when the file is missing or damaged; a damaged one is fetched again at the next check.
    public static ContentArchive? LoadAssetBundleFromFile(string category, string assetBundleName)
    {
        string path = GetAssetFilePath(category, assetBundleName);
        var bundles = LoadedAssetBundles.Value;
        lock (bundles)
        {
            if (bundles.GetValueOrDefault(path) is { } open)
            {
                open.UnloadFlag = false;
                return open.AssetBundle;
            }
            if (!File.Exists(path)) return null;
            try
            {
                var bundle = new ContentArchive(GameDefine.IsEncryptAssetBundleFile($"{category}/{assetBundleName}")
                    ? AesOnMemory.DecryptFile(path, GameDefine.AssetBundleFileAesKey, null, embedIv: true) : File.ReadAllBytes(path));
                bundles[path] = new(bundle);
                return bundle;
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException or CryptographicException or FormatException
                or ArgumentException)
            {
                Log.ErrorOnce($"{path} can't be loaded: {e.Message}");
                World.Current.Post(() => AssetCacheUtil.ForgetHash($"{category}/{assetBundleName}"));      // this may be a worker
                return null;
            }
        }
    }

    /// Before a change of screen: what the new one opens again loses its mark.
    public static void MarkAssetBundlesForUnloading()
    {
        var bundles = LoadedAssetBundles.Value;
        lock (bundles)
            foreach (var open in bundles.Values) open.UnloadFlag = true;
    }

    public static void UnloadMarkedAssetBundles() => Unload(open => open.UnloadFlag);

    /// After a download, so that replaced files are opened anew.
    public static void UnloadAllUnusedAssetBundles() => Unload(_ => true);

    static void Unload(Func<AssetBundleSet, bool> goes)
    {
        var bundles = LoadedAssetBundles.Value;
        lock (bundles)
            foreach (var (path, open) in bundles)
                if (goes(open)) bundles.Remove(path);
    }

    public static void SaveAsPersistentData(string text, string filePath) => SaveAsPersistentData(Encoding.UTF8.GetBytes(text), filePath);

    /// A failure is logged and leaves the old file.
    public static bool SaveAsPersistentData(byte[] bytes, string filePath)
    {
        try
        {
            WholeFile.Write(filePath, bytes);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{filePath} can't be written: {e.Message}");
            return false;
        }
    }

    /// Null when there is no such file, or none that can be read.
    public static byte[]? LoadPersistentData(string filePath)
    {
        try { return File.Exists(filePath) ? File.ReadAllBytes(filePath) : null; }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{filePath} can't be read: {e.Message}");
            return null;
        }
    }

    public static void DeleteAllAssetFiles() => DeleteDirectoryRecursive(AssetBundleRuntimeSettings.AssetSavePath);

    public static void DeleteDirectoryRecursive(string path) => Delete("ディレクトリの削除に失敗", path, () =>
    {
        if (Directory.Exists(path)) Directory.Delete(path, true);
    });

    public static void DeleteFile(string path) => Delete("ファイルの削除に失敗", path, () =>
    {
        if (File.Exists(path)) File.Delete(path);
    });

    // What cannot be deleted is logged and stays.
    static void Delete(string failure, string path, Action delete)
    {
        try { delete(); }
        catch (DirectoryNotFoundException) { }      // another game that starts now has been faster
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Error($"[AssetFileUtil] {failure}: {path}: {e.Message}"); }
    }

    /// The downloaded files, named like the bundles of the manifest.
    public static List<string> GetSavedAssetFiles()
    {
        string folder = AssetBundleRuntimeSettings.AssetSavePath;
        return !Directory.Exists(folder) ? [] : [.. Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Where(file => AssetEndings.Contains(Path.GetExtension(file))).Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/'))];
    }

    public static void DeleteSavedAssetFiles(IEnumerable<string> deletableFiles)
    {
        foreach (string file in deletableFiles)
        {
            string path = $"{AssetBundleRuntimeSettings.AssetSavePath}/{file}";
            Log.Info($"{path} is deleted");
            DeleteFile(path);
        }
    }

    public static bool HasEnoughStorage(long downloadSizeMB) => downloadSizeMB * StorageMargin < StorageCapacityChecker.GetAvailableStorage();

    sealed class AssetBundleSet(ContentArchive assetBundle)
    {
        public ContentArchive AssetBundle => assetBundle;

        /// It closes after the change of screen that is under way.
        public bool UnloadFlag { get; set; }
    }
}
