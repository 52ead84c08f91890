using System.Collections;
using System.Numerics;

namespace Quorvin.GUI;

/// A bar that shows a number out of a largest one.
public class ProgressBar : Component
{
    public enum Direction { Horizonal, Vertical }

    const int FineMaximum = 100_000_000;

    /// As large as the full bar.
    [Layout] readonly Rect? defaultSize;
    [Layout] readonly Image? barTexture;
    [Layout] readonly Direction direction;

    /// Uncovers the picture of the bar instead of shortening it.
    [Layout] readonly bool filled;
    [Layout] int maxValue, currentValue;

    protected virtual Image? BarTexture => barTexture;

    /// An empty maximum counts as reached.
    protected virtual float Ratio => maxValue == 0 ? 1 : (float)currentValue / maxValue;

    public bool Max => currentValue >= maxValue;

    protected override void OnStarted() => Watch(() => defaultSize?.Size ?? Vector2.Zero, _ => UpdateProgressBar());

    public void SetMaxValue(int value)
    {
        maxValue = value;
        UpdateProgressBar();
    }

    public void SetCurrentValue(int value)
    {
        currentValue = value;
        UpdateProgressBar();
    }

    /// <param name="forceUpdateMaxValue">Sets a maximum that is fine enough for any share.</param>
    public void SetRatio(float ratio, bool forceUpdateMaxValue)
    {
        if (forceUpdateMaxValue) maxValue = FineMaximum;
        SetCurrentValue((int)Math.Floor(Math.Clamp((double)ratio, 0, 1) * maxValue));
    }

    public int GetCurrentValue() => currentValue;
    public int GetMaxValue() => maxValue;

    /// In percent.
    public int GetRatio() => maxValue == 0 ? 0 : (int)(currentValue * 100L / maxValue);

    public Image? GetBarTexture() => BarTexture;

    public void SetBarTexture(Picture sprite) => BarTexture?.Picture = sprite;

    public void UpdateProgressBar()
    {
        if (defaultSize == null || BarTexture is not { } bar) return;
        float share = Math.Clamp(Ratio, 0, 1);
        var size = defaultSize.Size;
        bool upright = direction == Direction.Vertical;
        if (filled) (bar.From, bar.Amount) = (upright ? FillFrom.Bottom : FillFrom.Left, share);
        else size *= upright ? new Vector2(1, share) : new(share, 1);
        bar.Rect.Size = size;
    }

    /// Counts to a value, a step in each frame.
    public IEnumerator UpdateGauge(float gaugeDiameter, int targetValue, int gaugeSpeed)
    {
        int target = (int)(gaugeDiameter * targetValue);
        while (gaugeSpeed > 0 && Math.Abs((long)target - currentValue) > gaugeSpeed)
        {
            SetCurrentValue(currentValue + gaugeSpeed * Math.Sign(target - currentValue));
            yield return null;
        }
        SetCurrentValue(target);
        yield return null;
    }
}
