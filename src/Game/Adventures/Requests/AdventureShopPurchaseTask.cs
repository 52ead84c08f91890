/*
 * Buys a product by putting its id into the path and only the amount into the body; the item in
 * the answer can be null.
 */
using Quorvin.Model;

namespace Quorvin.Network.Adventure;

/// Buys something for the next adventure.
public class AdventureShopPurchaseTask(int shopProductId, int amount)
    : ApiTask<AdventureShopPurchaseTask.ResponseData>(Post, $"/adventures/shop_products/{shopProductId}/create")
{
    public sealed class ResponseData
    {
        public Item? item;
    }

    public ResponseData? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("amount", amount);
}
