namespace Quorvin.Scene.Stair;

/// The band below a period. Its title stays visible as long as the period is.
public sealed class PeriodLine : Component
{
    [Layout] readonly Shape line = null!;
    [Layout] readonly Text title = null!;
    [Layout] readonly Rect tag = null!;

    /// The map scrolls here when the player selects a quarter.
    [Layout] readonly Rect leftTargetRectTransform = null!;

    public Rect GetLeftTargetTransform() => leftTargetRectTransform;

    public void Set(string title, string lineColor, float length)
    {
        this.title.Value = title;
        line.Fill = Fill.Parse(lineColor);
        Rect.Width = length;
    }

    protected override void OnLateFrame()
    {
        float hidden = -Rect.ToScreen(-Rect.Size * Rect.Pivot).X;
        tag.Position = tag.Position with { X = Math.Max(hidden, 0) };
        tag.Object.Active = hidden <= 0 || Rect.Width - hidden >= tag.Width;     // a title that is cut off is hidden
    }
}
