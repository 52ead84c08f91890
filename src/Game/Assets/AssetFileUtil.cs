using System.Security.Cryptography;
using System.Text;
using Quorvin.Storage;

namespace Quorvin.Asset;

/// The downloaded files, and the bundles among them that are open.
public static class AssetFileUtil
{
    /// A download needs this many times its size in free space.
    const int StorageMargin = 2;

    static readonly string[] AssetEndings = [".bndl", ".acb", ".awb"];

    /// Worker threads read pictures from these bundles, too, so every access locks the table.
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
                World.Current.Post(() => AssetCacheUtil.ForgetHash($"{category}/{assetBundleName}"));      // this may run on a worker thread
                return null;
            }
        }
    }

    /// Called before a change of screen. A bundle that the new screen opens again is kept.
    public static void MarkAssetBundlesForUnloading()
    {
        var bundles = LoadedAssetBundles.Value;
        lock (bundles)
            foreach (var open in bundles.Values) open.UnloadFlag = true;
    }

    public static void UnloadMarkedAssetBundles() => Unload(open => open.UnloadFlag);

    /// Called after a download, so that replaced files are opened again.
    public static void UnloadAllUnusedAssetBundles() => Unload(_ => true);

    static void Unload(Func<AssetBundleSet, bool> goes)
    {
        var bundles = LoadedAssetBundles.Value;
        lock (bundles)
            foreach (var (path, open) in bundles)
                if (goes(open)) bundles.Remove(path);
    }

    public static void SaveAsPersistentData(string text, string filePath) => SaveAsPersistentData(Encoding.UTF8.GetBytes(text), filePath);

    /// A failure is logged, and the old file remains.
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

    /// Null when the file is missing or unreadable.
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

    // Files that can't be deleted are logged and remain.
    static void Delete(string failure, string path, Action delete)
    {
        try { delete(); }
        catch (DirectoryNotFoundException) { }      // another running instance of the game has deleted it first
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

        /// The bundle closes after the current change of screen.
        public bool UnloadFlag { get; set; }
    }
}
