using SkiaSharp;

namespace Quorvin.GUI;

/// One value of a member: its letter, a bar in the color of the letter, and the number.
public sealed class StatusLine : Component
{
    [Layout] readonly Text nameText = null!, valueText = null!;
    [Layout] readonly RankMark rankMark = null!;
    [Layout] readonly Gauge gauge = null!;
    [Layout] readonly Shape bar = null!;
    [Layout] readonly Hint meaning = null!;

    public void Show(string nameKey, int value) => Show(nameKey, $"{value:N0}", value);

    /// <param name="worth">The value on the scale that all status lines share.</param>
    public void Show(string nameKey, string value, int worth)
    {
        (nameText.Value, valueText.Value) = (Localize.I.Get(nameKey), value);
        meaning.Words = Localize.I.Format("StatusScale", Master.TextGuide.ObjectList.Find(row => row.word == nameText.Value)?.description);
        rankMark.Object.Active = true;
        rankMark.Rank = $"{StatusRanks.Of(worth)}";
        bar.Fill = new([rankMark.Color.Toward(SKColors.White, 0.35f), rankMark.Color]);
        gauge.Value = StatusRanks.Share(worth);
    }

    /// Shows the name of a value without a number, while no girl is chosen.
    public void ShowNothing(string nameKey)
    {
        (nameText.Value, valueText.Value, gauge.Value) = (Localize.I.Get(nameKey), "ー", 0);
        rankMark.Object.Active = false;
    }
}
