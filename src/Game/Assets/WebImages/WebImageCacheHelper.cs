/*
 * Keeps picture files in a cache folder and, apart from them, a compressed list of records with
 * each picture's tag, date, length and expiry. LoadStoreFile fills Records at startup, and the
 * checks then work on that dictionary. WebImageRequestWithCache stores a download by calling
 * SaveCacheFile, SetRecord and SaveStoreFile in this order, so a record is added only once its
 * file has been written. CheckModified goes the other way and uses such a request to compare the
 * server's headers with the record.
 */
using System.Collections;
using System.Text.Json;

namespace Quorvin.Manager.Network;

/// Caches pictures from the web for a week, and detects when the server has a newer one.
public static partial class WebImageCacheHelper
{
    static readonly TimeSpan ExpireDays = TimeSpan.FromDays(7);

    /// By path below the web server. Null until the stored list has been read.
    static readonly PerWorld<Dictionary<string, CacheRecord>?> Records = new(() => null);

    static string CacheFilePath => $"{AssetBundleRuntimeSettings.FileSaveRootPath}/webimagescache";
    static string CacheStoreFilePath => $"{AssetBundleRuntimeSettings.ManifestSavePath}/webimagesdb";

    public static long ExpireDateFromNowAsUnixTime => TimeUtil.ToUnixTime(TimeManager.Now + ExpireDays);

    [StartUp(StartUp.AfterFirstScene)]
    public static void LoadStoreFile()
    {
        // Set before reading, so a missing or unreadable list leaves an empty cache instead of
        // null.
        Records.Value = [];
        if (AssetFileUtil.LoadPersistentData(CacheStoreFilePath) is not { } bytes) return;
        try
        {
            if (GameJson.ReadFields<CacheStore>(TextCompressionUtil.Decompress(bytes)) is { } store)
                foreach (var record in store.records) SetRecord(record);
        }
        catch (Exception e) when (e is InvalidDataException or JsonException) { Log.Error($"{CacheStoreFilePath}: {e.Message}"); }
    }

    public static void SaveStoreFile()
    {
        // While Records is null nothing is written, which keeps a stored list that hasn't been
        // read from being replaced by an empty one.
        if (Records.Value is { } records)
            AssetFileUtil.SaveAsPersistentData(TextCompressionUtil.Compress(GameJson.Write(new CacheStore { records = [.. records.Values] })),
                CacheStoreFilePath);
    }

    /// <summary>
    /// Changes only memory; the record outlasts the run once SaveStoreFile is called. A record with
    /// the same path is replaced.
    /// </summary>
    public static void SetRecord(CacheRecord record) => (Records.Value ??= [])[record.localPath] = record;

    /// Null when the path leads outside the cache folder.
    static string? FileOf(string assetPath) => FolderBounds.Inside(CacheFilePath, assetPath);

    public static bool SaveCacheFile(string fileName, byte[] rawBytes) => FileOf(fileName) is { } file && AssetFileUtil.SaveAsPersistentData(rawBytes, file);

    public static Picture? LoadCacheTexture(string fileName) => FileOf(fileName) is { } file && AssetFileUtil.LoadPersistentData(file) is { } bytes
        ? Picture.From(fileName, bytes) : null;

    /// <summary>
    /// The expiry second itself no longer counts: with expiredAt 1000, the cache is available at
    /// 999 but not at 1000.
    /// </summary>
    public static bool HasAvailableCache(string assetPath) => Records.Value?.GetValueOrDefault(assetPath) is { } record
        && TimeManager.ClientTimeStamp < record.expiredAt;
    /// <summary>
    /// The record alone isn't enough, since the file may have been deleted. A path outside the
    /// cache folder gives null, for which File.Exists returns false.
    /// </summary>
    public static bool HasCacheFile(string assetPath) => HasAvailableCache(assetPath) && File.Exists(FileOf(assetPath));

    /// Whether the server has a different picture from the cached one. The server's address may change between runs.
    public static bool IsModified(CacheRecord served) => Records.Value?.GetValueOrDefault(served.localPath) is not { } known
        || known.lastModified != served.lastModified || known.tag != served.tag || known.length != served.length;

    /// Asks the server about a picture.
    public static IEnumerator CheckModified(string uri, string localAssetPath, Action<FileState, CacheRecord?> onComplete)
    {
        using var request = new WebImageRequestWithCache(uri, localAssetPath);
        yield return request.SendCheckRequest();
        // Modified also covers a picture that was never cached, has expired or has lost its file.
        // The record is null only with Error, and callers rely on that.
        if (request.Served is { } served) onComplete(request.HasCache() ? FileState.NotModified : FileState.Modified, served);
        else onComplete(FileState.Error, null);
    }

    public static void ClearWabImageCaches()
    {
        AssetFileUtil.DeleteDirectoryRecursive(CacheFilePath);
        AssetFileUtil.DeleteFile(CacheStoreFilePath);
        // With the stored list deleted, loading it again empties Records, so memory and disk
        // agree.
        LoadStoreFile();
    }

    public static void ClearExpiredWebImageCaches()
    {
        if (Records.Value is not { } records) return;
        // ToList takes a snapshot, so the loop can remove from Records while it runs, and the
        // count is still right afterwards.
        var expired = records.Values.Where(record => record.expiredAt < TimeManager.ClientTimeStamp).ToList();
        foreach (var record in expired)
        {
            records.Remove(record.localPath);
            // A path outside the cache folder loses its record, but no file is touched.
            if (FileOf(record.localPath) is not { } file) continue;
            Log.Info($"The old web picture {file} is deleted");
            AssetFileUtil.DeleteFile(file);
        }
        if (expired.Count > 0) SaveStoreFile();
    }
}
