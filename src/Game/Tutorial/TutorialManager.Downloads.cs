namespace Quorvin.Tutorial;

/// Downloads the assets in parts, while the player watches films and plays matches.
public sealed partial class TutorialManager
{
    /// The names are also those of the background downloads.
    public enum DownloadPart { PartA, PartB, Remained }

    static readonly Dictionary<DownloadPart, string> downloadParts = new()
    {
        [DownloadPart.PartA] = "Tutorial/tutorialAssetBundlesPartA",
        [DownloadPart.PartB] = "Tutorial/tutorialAssetBundlesPartB",
    };

    readonly HashSet<DownloadPart> backgroundCompleted = [];

    public void StartBackgroundDownload(DownloadPart part, Action? onComplete = null)
    {
        backgroundCompleted.Remove(part);
        var bundles = part == DownloadPart.Remained ? [.. AssetBundleManager.Manifest?.GetBulkDownloadAssetInfo().Select(info => info.AssetBundlePath) ?? []]
            : BundlesOf(part);
        AssetBundleManager.BackgroundDownloadAssets(bundles, $"{part}", () =>
        {
            backgroundCompleted.Add(part);
            onComplete?.Invoke();
        }, e => Log.Error($"[TutorialManager] {e.Message}"));
    }

    public void StartAssetDownload(DownloadPart part, Action onComplete) =>
        AssetBundleManager.DownloadAssetBundlesByBundleNames(BundlesOf(part), onComplete, loadingScreenType: LoadingScreen.ScreenType.AssetDownload);

    /// Continues at once when the part is complete, otherwise shows the remaining download.
    public void SwitchDownloadToForeground(DownloadPart part, Action onComplete)
    {
        if (backgroundCompleted.Contains(part))
        {
            onComplete();
            return;
        }
        Log.Info($"The player waits for the download {part}");
        AssetBundleManager.CancelBackgroundDownload($"{part}");
        StartAssetDownload(part, onComplete);
    }

    // The first column of the list; lines that begin with "#" are comments.
    static List<string> BundlesOf(DownloadPart part) =>
    [
        .. (ResourceManager.I.LoadObject<string>(downloadParts[part]) ?? "").Split('\n')
            .Select(line => line.Split(',')[0].Trim()).Where(name => name != "" && name[0] != '#').Distinct(),
    ];
}
