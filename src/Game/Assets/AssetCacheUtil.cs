using System.Text;
using System.Text.Json;

namespace Quorvin;

/// Data about the assets that is kept between two runs of the game.
public static class AssetCacheUtil
{
    const string CurrentVersionKey = "asset.version.current", PreviousVersionKey = "asset.version.prev", ManifestVersionKey = "manifest_version";

    static readonly PerWorld<Dictionary<string, string>?> HashMap = new(() => null);

    static string HashesPath => $"{AssetBundleRuntimeSettings.ManifestSavePath}/filehashes.json";

    /// The version that the server named last.
    public static string CurrentAssetVersion
    {
        get => Preferences.GetString(CurrentVersionKey);
        set => Preferences.SetString(CurrentVersionKey, value);
    }

    /// The version in use before the last update.
    public static string PreviousAssetVersion
    {
        get => Preferences.GetString(PreviousVersionKey);
        set => Preferences.SetString(PreviousVersionKey, value);
    }

    /// The version of the manifest on disk.
    public static string AssetManifestVersion
    {
        get => Preferences.GetString(ManifestVersionKey);
        set
        {
            Preferences.SetString(ManifestVersionKey, value);
            Preferences.Save();
        }
    }

    public static bool HasSameManifest(string version, string filePath) => AssetManifestVersion == version && File.Exists(filePath);

    /// The hashes of the downloaded files by their bundle paths. If the stored table can't be read, they are computed again.
    static Dictionary<string, string> Hashes => HashMap.Value ??= LoadHashes();

    static Dictionary<string, string> LoadHashes()
    {
        try
        {
            if (AssetFileUtil.LoadPersistentData(HashesPath) is { } json && GameJson.Read<HashStore>(Encoding.UTF8.GetString(json)) is { } store)
                return store.files.Zip(store.hashes).GroupBy(file => file.First).ToDictionary(file => file.Key, file => file.Last().Second);
        }
        catch (JsonException e) { Log.Error($"{HashesPath}: {e.Message}"); }
        return [];
    }

    public static void SaveHash(string key, string value) => Hashes[key] = value;

    /// For a damaged file: the next check computes its hash and downloads it again.
    public static void ForgetHash(string key)
    {
        if (Hashes.Remove(key)) SaveHashes();
    }

    public static bool IsSameFile(string key, string value, string filePath)
    {
        if (!File.Exists(filePath)) return false;
        if (!Hashes.TryGetValue(key, out var known)) known = Hashes[key] = CommonUtil.CreateHash(filePath);
        return known == value;
    }

    public static void SaveHashes() =>
        AssetFileUtil.SaveAsPersistentData(GameJson.Write(new HashStore { hashes = [.. Hashes.Values], files = [.. Hashes.Keys] }), HashesPath);

    public static void DeleteHashes()
    {
        AssetFileUtil.DeleteFile(HashesPath);
        HashMap.Value = null;
        Preferences.DeleteKey(ManifestVersionKey);
    }

    sealed class HashStore
    {
        public string[] hashes = [], files = [];
    }
}
