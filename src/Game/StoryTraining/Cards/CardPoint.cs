using SkiaSharp;

namespace Quorvin.SuccessCardGame.UI;

/// How much a card improves one of the three strengths. Nothing is grey.
public sealed class CardPoint : Component
{
    static readonly SKColor Nothing = SKColor.Parse("#9FB0C8");

    [Layout] readonly Image icon = null!;
    [Layout] readonly Text amount = null!;

    public void Show(int points)
    {
        amount.Value = $"{points}";
        amount.Colour = icon.Colour = points == 0 ? Nothing : Theme.Colour("grass.700");
    }

    /// What it takes instead, red if that is more than there is.
    public void ShowPrice(int points, int owned)
    {
        Object.Active = points > 0;
        amount.Value = $"−{points}";
        amount.Colour = icon.Colour = Theme.Colour(points > owned ? "danger.text" : "ink.text");
    }
}
