namespace Quorvin.Scene.Stair;

/// A number before and after a planned change, or how many are left today.
public sealed class ChangePreviewText : Component
{
    [Layout] readonly Text before = null!, after = null!;
    [Layout] readonly Text? diff, currentWithMax;
    [Layout] readonly SceneObject? plusArrow, minusArrow;
    [Layout] readonly bool showDiff;

    /// Higher numbers are abbreviated; a negative value means no limit.
    [Layout] readonly int maxNumberToShow = -1;

    public void Show(int current) => Show(current, current);

    public void Show(int before, int after)
    {
        currentWithMax?.Object.Active = false;
        this.before.Object.Active = true;
        this.after.Object.Active = before != after;
        (this.before.Value, this.after.Value) = (FormatNumber(before), FormatNumber(after));
        plusArrow?.Active = before < after;
        minusArrow?.Active = after < before;
        if (diff == null) return;
        diff.Object.Active = showDiff && before != after;
        diff.Value = $"({after - before:+0;-0})";
        diff.Color = TextSetting.I.GetFontColorSetting(after > before ? TextSetting.FontColor.Orange : TextSetting.FontColor.Blue)!.color;
    }

    public void ShowAmountWithDailyMax(int current, int dailyMax)
    {
        Show(current);
        if (currentWithMax == null) return;
        before.Object.Active = false;
        currentWithMax.Object.Active = true;
        currentWithMax.Value = $"{FormatNumber(current)}/{dailyMax}";
    }

    string FormatNumber(int number) => maxNumberToShow < 0 || number < maxNumberToShow ? $"{number}" : $"{maxNumberToShow}+";
}
