using Quorvin.Model;

namespace Quorvin.Network;

/// The parts of the exchange.
public class ShopCategoriesTask() : ApiTask<ShopCategoriesModel>(Get, "/shop/categories");
