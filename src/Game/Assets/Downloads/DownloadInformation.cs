/*
 * Holds the state of one run, so that it can be stopped and started again without its caller.
 * Begin fills it, the download coroutine empties the queue and calls Report for each saved file,
 * and the reactive sizes pass the progress on. The foreground reuses one object for all its runs;
 * each background download gets its own.
 */
using R3;

namespace Quorvin.Manager;

public static partial class AssetBundleManager
{
    /// One run of downloads: the remaining files, the progress, and the callbacks.
    public sealed class DownloadInformation
    {
        const long Megabyte = 1 << 20;

        /// Empty for the foreground download.
        public string taskName { get; init; } = "";

        /// <summary>
        /// A batch leaves the queue only when all its files have arrived, so a restart repeats the
        /// whole batch.
        /// </summary>
        public Queue<AssetInformation> downloadQueue { get; private set; } = new();
        public Sequence? downloadDisposable { get; set; }
        public Dictionary<string, long> downloadedFileSizes { get; } = [];
        public Action? onCompleteCallbackForRetry { get; private set; }
        public Action<Exception>? onErrorCallbackForRetry { get; private set; }
        public ReactiveProperty<long> totalDownloadSize { get; } = new(0);
        public ReactiveProperty<long> downloadedSize { get; } = new(0);
        public LoadingScreen.ScreenType? loadingScreenType { get; set; }
        public LoadingScreen.Handler? loadingHandler { get; set; }

        /// At least 1, so that the player is never asked about 0 MB.
        public long CurrentTotalDownloadSizeMB => Math.Max(1, totalDownloadSize.Value / Megabyte);

        /// <summary>
        /// Resets everything that an earlier run left in a reused object. The files are enumerated
        /// once, here, and the total is taken from the queue.
        /// </summary>
        internal void Begin(IEnumerable<AssetInformation> infos, Action? onCompleted, Action<Exception>? onError)
        {
            downloadQueue = new(infos);
            (onCompleteCallbackForRetry, onErrorCallbackForRetry) = (onCompleted, onError);
            downloadedFileSizes.Clear();
            totalDownloadSize.Value = downloadQueue.Sum(info => info.fileSize);
            downloadedSize.Value = 0;
        }

        internal void Report(AssetInformation info)
        {
            // Keyed by path, so a file that is repeated after a failed batch counts once: 3 MB
            // reported twice stays 3 MB, not 6.
            downloadedFileSizes[info.AssetBundlePath] = info.fileSize;
            downloadedSize.Value = downloadedFileSizes.Values.Sum();
        }
    }
}
