/*
 * Registers the places "shop" and "keepsakes" at startup. A shop path without a category number
 * opens the top scene, and the held sales are requested only while their model isn't valid.
 */
namespace Quorvin;

static class ShopPlace
{
    /// "shop/exchange/4" leads to a section of the exchange.
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter()
    {
        Places.Add(new("shop", path =>
        {
            if (path.Int(2) is { } category) ShopExchangeItemScene.ChangeSceneDirectlyWithExpiredCheck(category, null);
            else ShopTopScene.ChangeScene();
        }) { AskedAtHome = () => Player.IndividualTimingSaleHeld.IsValid() ? [] : [new IndividualTimingSaleHeldTask()] });
        Places.Add(new("keepsakes", _ => DialogUtil.ShowPurchaseStarDialog()));
    }
}
