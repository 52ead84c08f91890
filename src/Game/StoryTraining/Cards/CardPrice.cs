/*
 * Pairs each strength of the price with the same strength of the purse; CardPoint hides a price of
 * 0 and turns red when the purse holds less.
 */
namespace Quorvin.SuccessCardGame.UI;

/// The price of a practice card in points.
public sealed class CardPrice : Component
{
    [Layout] readonly CardPoint power = null!, speed = null!, technique = null!;

    public void Show(SuccessCardScore price, SuccessCardScore purse)
    {
        power.ShowPrice(price.Power, purse.Power);
        speed.ShowPrice(price.Speed, purse.Speed);
        technique.ShowPrice(price.Technique, purse.Technique);
    }
}
