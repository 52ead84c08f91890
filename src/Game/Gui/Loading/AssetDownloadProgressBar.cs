/*
 * Turns the byte counts of a download into a gauge, a percentage and a size text. Follow
 * subscribes to both counts, whose handlers set the values in kilobytes for the share and in
 * megabytes for the text. The property setters recompute CurrentNormalizedValue, and the watches
 * from OnCreated carry changes to the display.
 */
using R3;

namespace Quorvin.GUI;

/// The progress of a download.
public sealed class AssetDownloadProgressBar : Component
{
    const float Pace = 0.2f, Kilobyte = 1 << 10, Megabyte = 1 << 20;

    [Layout] readonly Rect gaugeImage = null!;
    [Layout] readonly float gaugeImageWidth = 611, gaugeMinWidth = 16;
    [Layout] readonly Text? percentText, downloadSizeText;

    IDisposable? following;

    /// 0 to 1.
    public float CurrentNormalizedValue { get; private set; }

    public int CurrentValue { get; set { field = value; Recompute(); } }
    /// <summary>
    /// At least 1, so that Recompute never divides by zero, even while the total size is still 0.
    /// </summary>
    public int MaxValue { get; set { field = Math.Max(1, value); Recompute(); } } = 1;

    /// In megabytes.
    public float TotalFileSizeValue { get; set; }
    public float CurrentDownloadedSizeValue { get; set; }

    void Recompute() => CurrentNormalizedValue = Math.Clamp((float)CurrentValue / MaxValue, 0, 1);

    public void Reset() => (CurrentValue, MaxValue, TotalFileSizeValue, CurrentDownloadedSizeValue) = (0, 1, 0, 0);

    protected override void OnCreated()
    {
        gaugeImage.Width = 0;
        Watch(() => CurrentNormalizedValue, share =>
        {
            gaugeImage.Object.CompleteTweens();
            // A small share still gets the minimum width: with the default sizes, 1 % would be
            // 6.11 and becomes 16, while 50 % gives 305.5. Only a share of 0 empties the gauge.
            gaugeImage.SizeTo(new(share > 0 ? Math.Max(gaugeMinWidth, gaugeImageWidth * share) : 0, gaugeImage.Height), Pace).Ease(Ease.OutExpo);
            // The cast cuts off decimals, so 99.9 % reads 99 and 100 appears only at the full
            // share.
            percentText?.Value = Localize.I.Format("TitleAssetDownloadingPercent", (int)(share * 100));
        });
        Watch(() => (CurrentDownloadedSizeValue, TotalFileSizeValue), sizes =>
            downloadSizeText?.Value = Localize.I.Format("TitleAssetDownloadingFileSize", sizes.CurrentDownloadedSizeValue, sizes.TotalFileSizeValue));
    }

    /// Shows the progress of this download from now on.
    public void Follow(AssetBundleManager.DownloadInformation download)
    {
        Object.Active = true;
        Reset();
        // Otherwise the previous download would go on writing to the same values.
        following?.Dispose();
        following = Own(new CompositeDisposable(
            download.totalDownloadSize.Subscribe(size => (MaxValue, TotalFileSizeValue) = ((int)(size / Kilobyte), size / Megabyte)),
            download.downloadedSize.Subscribe(size => (CurrentValue, CurrentDownloadedSizeValue) = ((int)(size / Kilobyte), size / Megabyte))));
    }
}
