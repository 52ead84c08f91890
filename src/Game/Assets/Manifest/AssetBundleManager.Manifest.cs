using System.Collections;
using System.Text.Json;
using Quorvin.Match;
using R3;

namespace Quorvin.Manager;

/// Keeps the manifest and the downloaded files up to date.
public static partial class AssetBundleManager
{
    const string MatchScriptsBundle = "scripts/scripts_matchscripts.bndl";

    [StartUp(StartUp.AfterFirstScene)]
    static void InitializeOnLoad()
    {
        if (AssetFileUtil.LoadPersistentData(AssetFileUtil.GetManifestFilePath()) is { } manifest) SetManifest(manifest);
    }

    /// False when the bytes are not a manifest; the previous one then stays in use.
    public static bool SetManifest(byte[] manifestBinary)
    {
        UnifiedManifest? manifest = null;
        try { manifest = GameJson.ReadFields<UnifiedManifest>(TextCompressionUtil.Decompress(manifestBinary)); }
        catch (Exception e) when (e is InvalidDataException or JsonException) { }
        if (manifest is not { categoryManifests.Count: > 0 })
        {
            Log.Error("The manifest can't be read");
            return false;
        }
        manifest.InitTables();
        unifiedManifest.Value = manifest;
        return true;
    }

    /// Downloads the manifest of the version that the server named last. If that fails, the previous version stays in use.
    public static void DownloadManifest(Action? onCompletedCallback, Action<Exception>? onErrorCallback)
    {
        string version = GameDefine.IsAssetBundleVersionUpdatable ? GameDefine.ReservedNextAssetBundleVersion! : GameDefine.AssetBundleVersion;
        string path = AssetFileUtil.GetManifestFilePath();
        if (!AssetCacheUtil.HasSameManifest(version, path) || AssetFileUtil.LoadPersistentData(path) is not { } manifest || !SetManifest(manifest))
        {
            World.Current.Sequences.Run(FetchManifest(version, onCompletedCallback, onErrorCallback ?? DefaultErrorAction()));
            return;
        }
        Log.Info("The stored manifest is up to date");
        Adopt(onCompletedCallback);
    }

    static IEnumerator FetchManifest(string version, Action? onCompleted, Action<Exception> onError)
    {
        var fetched = AssetDownloader.GetBinaryAssetAsync(AssetBundleRuntimeSettings.RemoteManifestPath(version));
        yield return Wait.For(fetched);
        if (!fetched.IsCompletedSuccessfully)
        {
            HandleException(fetched.Exception?.InnerException ?? new TimeoutException(), onError, () => DownloadManifest(onCompleted, onError));
            yield break;
        }
        if (!SetManifest(fetched.Result))
        {
            HandleException(new ManifestDeserializeException(), onError);
            yield break;
        }
        // If the file could not be written, the old one must not be taken for the new version.
        if (AssetFileUtil.SaveAsPersistentData(fetched.Result, AssetFileUtil.GetManifestFilePath())) AssetCacheUtil.AssetManifestVersion = version;
        Log.Info("A new manifest has come");
        Adopt(onCompleted);
    }

    static void Adopt(Action? onCompleted)
    {
        if (GameDefine.IsAssetBundleVersionUpdatable) GameDefine.UpdateAssetBundleVersion();
        CleanupAssets();
        onCompleted?.Invoke();
    }

    public static void CleanupAssets()
    {
        if (Manifest is { } manifest)
            AssetFileUtil.DeleteSavedAssetFiles(AssetFileUtil.GetSavedAssetFiles().Where(file => !manifest.BundlePathToAssetInfoTable.ContainsKey(file)));
    }

    /// How many files of the common download are missing or outdated; -1 while the manifest is unknown.
    public static int BulkDownloadFileCheck() => Manifest?.GetBulkDownloadAssetInfo().Count(info => !info.IsCurrent) ?? -1;
    public static int MasterDataDownloadFileCheck() => Manifest?.GetMasterDataAssetInfo().Count(info => !info.IsCurrent) ?? -1;
    public static bool HasUpdateAsset() => BulkDownloadFileCheck() > 0;
    public static bool HasUpdateMasterData() => MasterDataDownloadFileCheck() > 0;
    public static List<string>? GetTipsComicFiles() => Manifest?.GetTipsComicAssetInfo().SelectMany(info => info.resourcePaths).ToList();

    /// Deletes all downloaded files. The manifest stays until the next one is fetched.
    public static bool DeleteAllAssetBundle()
    {
        AudioManager.I.RemoveAllCueSheetForAssetBundleUpdate();
        AssetFileUtil.UnloadAllUnusedAssetBundles();
        AssetFileUtil.DeleteAllAssetFiles();
        AssetCacheUtil.DeleteHashes();
        return true;
    }

    /// Called before a match. When the scripts and the assets have different versions, the caller has to download the scripts again.
    public static bool ValidateMatchLogicVersion()
    {
        try
        {
            string scripts = LuaHelper.GetVersion();
            if (scripts == GameDefine.AssetBundleVersion) return true;
            Log.Warning($"The match scripts are of version {scripts}, the assets of {GameDefine.AssetBundleVersion}");
        }
        catch (Exception e)
        {
            Log.Error($"[MatchLogicVersion] {e.Message}");
            OkCancelDialog.ShowSimpleDialog(Localize.I.Get("ErrorOccured"), Localize.I.Get("ReturnTitle"), oneButton: true)
                .Subscribe(_ => TitleScene.ChangeScene());
        }
        return false;
    }

    /// The scripts are downloaded again when the player leaves the title.
    public static void DeleteMatchScriptsBundleAndReturnTitle()
    {
        AssetFileUtil.DeleteSavedAssetFiles([MatchScriptsBundle]);
        LuaHelper.ForgetScripts();
        Log.Info($"{MatchScriptsBundle} is deleted, to be fetched again");
        OkCancelDialog.ShowSimpleDialog(Localize.I.Get("AssetBundleFoundNewVersionHeader"), Localize.I.Get("AssetBundleFoundNewVersionBody_OnPlayBall"),
            oneButton: true)
            .Subscribe(_ => TitleScene.ChangeScene());
    }
}
