using SkiaSharp;

namespace Quorvin.SuccessCardGame.UI;

/// How much a card improves one of the three strengths. 0 is gray.
public sealed class CardPoint : Component
{
    static readonly SKColor Nothing = SKColor.Parse("#9FB0C8");

    [Layout] readonly Image icon = null!;
    [Layout] readonly Text amount = null!;

    public void Show(int points)
    {
        amount.Value = $"{points}";
        amount.Color = icon.Color = points == 0 ? Nothing : Theme.Color("grass.700");
    }

    /// Shows a price instead, red if the player can't afford it.
    public void ShowPrice(int points, int owned)
    {
        Object.Active = points > 0;
        amount.Value = $"−{points}";
        amount.Color = icon.Color = Theme.Color(points > owned ? "danger.text" : "ink.text");
    }
}
