using SkiaSharp;

namespace Quorvin.GUI;

/// One value of a member: its letter, a bar in the colour of the letter, and the number.
public sealed class StatusLine : Component
{
    const float Full = 10_000;

    static readonly (int From, string Letter)[] Letters = [(8000, "S"), (6500, "A"), (5000, "B"), (3500, "C"), (int.MinValue, "D")];

    [Layout] readonly Text nameText = null!, letterText = null!, valueText = null!;
    [Layout] readonly Shape rankMark = null!, bar = null!;
    [Layout] readonly Gauge gauge = null!;

    public void Show(string nameKey, int value) => Show(nameKey, $"{value}", value);

    /// <param name="worth">The value on the scale that all lines share.</param>
    public void Show(string nameKey, string value, int worth)
    {
        letterText.Value = Letters.First(letter => worth >= letter.From).Letter;
        var colour = Theme.Colour($"rank.{letterText.Value}");
        (nameText.Value, valueText.Value) = (Localize.I.Get(nameKey), value);
        (rankMark.Fill, bar.Fill) = (colour, new([colour.Toward(SKColors.White, 0.35f), colour]));
        rankMark.Object.Active = true;
        gauge.Value = Math.Min(1, worth / Full);
    }

    /// Nobody is there to have this value.
    public void ShowNothing(string nameKey)
    {
        (nameText.Value, valueText.Value, gauge.Value) = (Localize.I.Get(nameKey), "ー", 0);
        rankMark.Object.Active = false;
    }
}
