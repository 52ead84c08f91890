/*
 * Keeps the products offered at the start and marks those that are bought, while the scripts
 * decide what is on offer now. Lineup asks the scripts on each enumeration and matches their
 * offers to the kept products by index. An offer with an unknown index gets a new product object.
 */
using Quorvin.Model;
using Quorvin.Scripting;

namespace Quorvin.SuccessCardGame;

/// Sells cards for practice points.
public sealed class NeoSuccessCardGameShop(LuaObject shop)
{
    /// <summary>
    /// The order sets the index: the first product gets 1, the second 2. Lineup, History and
    /// Purchase share these objects.
    /// </summary>
    readonly List<SuccessCardGameShopProduct> initializeLineup =
        [.. shop.List("products", card => new NeoSuccessPlanningCard(card) { AdditionalCard = true })
            .Select((card, i) => new SuccessCardGameShopProduct(card, i + 1))];

    /// The available products.
    public IEnumerable<SuccessCardGameShopProduct> Lineup => LuaObject.List(shop.Call("LineupToSimpleTable"), offer => offer)
        .Select(offer => Find(offer.Int("index")) ?? new(new(offer.Child("table")) { AdditionalCard = true }, offer.Int("index")));

    public IEnumerable<SuccessCardGameShopProduct> History => initializeLineup.Where(product => product.Purchased);

    /// <summary>
    /// Only sets the mark and ignores an unknown index; the purchase itself runs in the scripts.
    /// </summary>
    public void Purchase(int index) => Find(index)?.Purchase();

    SuccessCardGameShopProduct? Find(int index) => initializeLineup.Find(product => product.Index == index);
}
