namespace Quorvin.Tutorial;

/// The assets come in parts, while the player is busy with films and matches.
public sealed partial class TutorialManager
{
    /// The names are those of the downloads in the background, too.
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

    /// Goes on at once when the part is here, otherwise lets the player wait for the rest of it.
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

    // The first column of the list; lines that begin with "#" are remarks.
    static List<string> BundlesOf(DownloadPart part) =>
    [
        .. (ResourceManager.I.LoadObject<string>(downloadParts[part]) ?? "").Split('\n')
            .Select(line => line.Split(',')[0].Trim()).Where(name => name != "" && name[0] != '#').Distinct(),
    ];
}
