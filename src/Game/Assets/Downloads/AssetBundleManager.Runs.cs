using System.Collections;

namespace Quorvin.Manager;

/// The parts that foreground and background downloads share.
public static partial class AssetBundleManager
{
    static readonly int ProcessorCount = Environment.ProcessorCount;

    /// Downloads the files of a run, as many at a time as there are processors. A batch that fails stays at the head of the queue.
    static IEnumerator DownloadCoroutine(DownloadInformation run, Action completed, Action<Exception> failed)
    {
        while (run.downloadQueue.Count > 0)
        {
            var batch = run.downloadQueue.Take(ProcessorCount).ToList();
            var stop = new CancellationTokenSource();
            try
            {
                var downloads = batch.ConvertAll(info => (Info: info, Done: AssetDownloader.DownloadAndSaveAssetBundle(info, stop.Token)));
                while (downloads.Count > 0)
                {
                    var ended = downloads.FindAll(download => download.Done.IsCompleted);      // others may complete in the meantime
                    if (ended.Find(download => !download.Done.IsCompletedSuccessfully).Done is { } bad)
                    {
                        failed(bad.Exception?.InnerException ?? new TimeoutException());
                        yield break;
                    }
                    foreach (var (info, _) in ended)
                    {
                        AssetCacheUtil.SaveHash(info.AssetBundlePath, info.hash);
                        run.Report(info);
                    }
                    downloads.RemoveAll(ended.Contains);
                    if (downloads.Count > 0) yield return Wait.For(Task.WhenAny(downloads.ConvertAll(download => download.Done)));
                }
            }
            finally { stop.Cancel(); }
            for (int i = 0; i < batch.Count; i++) run.downloadQueue.Dequeue();
        }
        Log.Info("The download is complete");
        completed();
    }

    /// Finds the bundles with these names. One that the manifest lacks is logged once and left out.
    static List<AssetInformation> Find(IEnumerable<string> bundleNames)
    {
        var found = new List<AssetInformation>();
        foreach (string name in bundleNames)
        {
            if (Manifest!.BundlePathToAssetInfoTable.TryGetValue(name, out var info)) found.Add(info);
            else Log.WarningOnce($"The manifest has no bundle '{name}'");
        }
        return found;
    }
}
