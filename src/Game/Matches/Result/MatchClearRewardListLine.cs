using SkiaSharp;

namespace Quorvin.Dialog;

/// A reward by its name, in a list whose every other line is grey.
public sealed class MatchClearRewardListLine : Component
{
    static readonly SKColor EvenRowColor = SKColors.White.WithAlpha(0), OddRowColor = new(221, 221, 221);

    [Layout] readonly Text itemText = null!;
    [Layout] readonly SceneObject acquiredIcon = null!;
    [Layout] readonly Image background = null!;

    public void SetText(string text, int quantity) => itemText.Value = $"{text} ✕{quantity}";

    public void SetColor(int index) => background.Colour = index % 2 == 0 ? EvenRowColor : OddRowColor;

    public void SetAcquiredIconActive(bool active) => acquiredIcon.Active = active;
}
