/*
 * Runs named downloads alongside the game, several at once if their names differ. A run is
 * registered under its name, started as a sequence, and removed from the table when it completes
 * or is cancelled. After a retryable error it stays registered while a timer waits to start it
 * again. The table therefore decides whether a waiting run may still continue.
 */
namespace Quorvin.Manager;

/// Downloads in the background. They show nothing, and retry automatically after a network failure.
public static partial class AssetBundleManager
{
    const float RetryInterval = 15;

    /// <summary>
    /// Holds runs that are downloading as well as those waiting for a retry.
    /// </summary>
    static readonly PerWorld<Dictionary<string, DownloadInformation>> backgroundDownloadInfo = new(() => []);

    /// Null when no download has that name.
    public static DownloadInformation? GetBackgroundDownloadInfo(string taskName) => backgroundDownloadInfo.Value.GetValueOrDefault(taskName);

    public static void BackgroundDownloadAssets(IReadOnlyCollection<string>? bundleNames, string taskName,
        Action? onCompletedCallback = null, Action<Exception>? onErrorCallback = null)
    {
        // No retry is passed to HandleException here, so the error goes straight to the callback
        // without a dialog.
        if (!IsManifestEnabled) HandleException(new ManifestNotInitializedException(), onErrorCallback);
        else if (bundleNames is not { Count: > 0 }) onErrorCallback?.Invoke(new ArgumentException("There is no bundle to download"));
        else
        {
            var run = new DownloadInformation { taskName = taskName };
            // Files that are already current are left out. If none remain, the run still starts
            // and completes with an empty queue.
            run.Begin(Find(bundleNames).Where(info => !info.IsCurrent), onCompletedCallback, onErrorCallback);
            if (AssetFileUtil.HasEnoughStorage(run.CurrentTotalDownloadSizeMB))
            {
                // Registered before the start, because completion removes the entry.
                backgroundDownloadInfo.Value[taskName] = run;
                StartBackgroundDownload(run);
            }
            else HandleException(new StorageCapacityException(), onErrorCallback);
        }
    }

    static void StartBackgroundDownload(DownloadInformation run)
    {
        Log.Info($"Download {run.taskName} begins");
        run.downloadDisposable = World.Current.Sequences.Run(DownloadCoroutine(run, () =>
        {
            AssetCacheUtil.SaveHashes();
            // Removed before the callback, which can then start another download under the same
            // name.
            backgroundDownloadInfo.Value.Remove(run.taskName);
            run.onCompleteCallbackForRetry?.Invoke();
        }, e => HandleBackgroundException(run, e)));
    }

    static void HandleBackgroundException(DownloadInformation run, Exception ex)
    {
        if (!AssetDownloadError.GetResult(ex).isRetryable)
        {
            CancelBackgroundDownload(run.taskName);
            return;
        }
        Log.Info($"Download {run.taskName} waits for the network");
        World.Current.Clock.CreateTimer(_ =>
        {
            // The timer is not stopped by a cancellation. Comparing the object, not just the name,
            // also keeps an old run from resuming when a newer one has taken its name.
            if (GetBackgroundDownloadInfo(run.taskName) != run) return;
            StartBackgroundDownload(run);
        }, null, TimeSpan.FromSeconds(RetryInterval), Timeout.InfiniteTimeSpan);
    }

    /// Also cancels a download that waits for a retry. Nobody is notified.
    public static void CancelBackgroundDownload(string taskName)
    {
        if (!backgroundDownloadInfo.Value.Remove(taskName, out var run)) return;
        run.downloadDisposable?.Stop();
        Log.Info($"Download {taskName} is cancelled");
    }
}
