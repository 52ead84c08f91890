namespace Quorvin.LocalServer;

/// All products of the exchange.
public sealed class ExchangeGoods
{
    public int startDashDays; // since the school was founded, for offers to new players
    public List<Product> shopProducts = [];

    public sealed class Product
    {
        public int id;
        public int categoryId;
        public string title = "";
        public string description = "";
        public List<ShopItemRequirement> requirements = [];
        public int totalCount; // 0 for no limit
        public Renewal reset;
        public int turn; // the week in which the offer is available, if offers rotate; 0 for always
        public bool weekendSale;
        public string individualType = "";
        public string iconImagePath = "";
        public List<ShopItemContent> contents = [];
    }
}
