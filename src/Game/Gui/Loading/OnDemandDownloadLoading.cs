/*
 * Writes the foreground download's progress into a text whenever the downloaded size changes, and
 * blanks that text on each enabling so that no old percentage shows.
 */
using R3;

namespace Quorvin.GUI;

/// The progress of a small download, in percent.
public sealed class OnDemandDownloadLoading : Component
{
    [Layout] readonly Text percentageText = null!;

    protected override void OnCreated() => Own(AssetBundleManager.Foreground.downloadedSize.Skip(1).Subscribe(_ => percentageText.Value = $"{Percent}%"));

    protected override void OnEnabled() => percentageText.Value = "";

    /// <summary>
    /// Max keeps a total of 0 from being a divisor; 50 of 200 gives 25.
    /// </summary>
    static int Percent =>
        (int)MathF.Round(Math.Clamp(100f * AssetBundleManager.Foreground.downloadedSize.Value
            / Math.Max(1, AssetBundleManager.Foreground.totalDownloadSize.Value), 0, 100));
}
