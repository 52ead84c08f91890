namespace Quorvin.GUI;

/// A status, and whether it is more or less than somebody else's.
public sealed class StatusFigure : Component
{
    [Layout] readonly Text value = null!;
    [Layout] readonly SceneObject? upIcon, downIcon;

    /// <param name="change">Above 0 for more, below for less.</param>
    public void Show(int shown, int change = 0)
    {
        value.Value = $"{shown}";
        var colour = change > 0 ? TextSetting.FontColor.Orange : change < 0 ? TextSetting.FontColor.Blue : TextSetting.FontColor.Gray2;
        value.Colour = TextSetting.I.GetFontColorSetting(colour)!.color;
        upIcon?.Active = change > 0;
        downIcon?.Active = change < 0;
    }
}
