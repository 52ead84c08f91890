using System.Collections;

namespace Quorvin.Manager.Network;

/// Downloads a list of pictures before the tutorial needs them.
public static class WebImageBulkDownloaderWithCache
{
    const string PreloadListFile = "Tutorial/preloadWebImages";

    /// The paths in the first column. Empty lines and those that begin with "#" are ignored.
    public static List<string> GetAssetListFromCsvFile(string listFilename)
    {
        if (ResourceManager.I.LoadObject<string>(listFilename) is not { } text) return [];
        var table = Csv.Parse(text);
        return [.. table.Rows.Select(row => row.Fields[0]).Prepend(table.Columns.FirstOrDefault("")).Where(path => path != "" && path[0] != '#').Distinct()];
    }

    /// Reports missing and outdated pictures by their paths.
    public static IEnumerator CheckDownloadFiles(Action<Dictionary<string, WebImageCacheHelper.CacheRecord>> checkResult)
    {
        var modified = new Dictionary<string, WebImageCacheHelper.CacheRecord>();
        foreach (string path in GetAssetListFromCsvFile(PreloadListFile))
            yield return WebImageCacheHelper.CheckModified(GameDefine.StaticServerUrl + path, path, (state, record) =>
            {
                if (state == WebImageCacheHelper.FileState.Modified) modified[path] = record!;
            });
        checkResult(modified);
    }

    /// Downloads one picture at a time. They are small, and the gauge belongs to the other downloads.
    public static IEnumerator DownloadWebAssets(Action? onCompleted)
    {
        using var loading = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Transparent);
        yield return loading.WaitForShown();
        Dictionary<string, WebImageCacheHelper.CacheRecord> modified = [];
        yield return CheckDownloadFiles(result => modified = result);
        foreach (var (path, record) in modified)
        {
            using var request = new WebImageRequestWithCache(record.uri, path);
            yield return request.SendContentRequest();
            request.SaveCache();
        }
        loading.Dispose();
        onCompleted?.Invoke();
    }
}
