using Quorvin.Model;

namespace Quorvin.Network;

/// Everything that can be exchanged.
public class ShopCategoriesWithProductsTask() : ApiTask<ShopCategoriesWithProductsModel>(Get, "/shop/products");
