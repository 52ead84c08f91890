using Quorvin.Model;

namespace Quorvin.Network;

/// The products of one category of the exchange.
public class ShopProductsTask(int categoryId) : ApiTask<ShopItemModel>(Get, $"/shop/categories/{categoryId}/products");
