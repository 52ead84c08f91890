namespace Quorvin.LocalServer;

/// Everything that the exchange has.
public sealed class ExchangeGoods
{
    public int startDashDays; // since the school was founded, for what is there for newcomers
    public List<Product> shopProducts = [];

    public sealed class Product
    {
        public int id;
        public int categoryId;
        public string title = "";
        public string description = "";
        public List<ShopItemRequirement> requirements = [];
        public int totalCount; // 0 for as many as she likes
        public Renewal reset;
        public int turn; // in which week it is there, of those that take turns; 0 for always
        public bool weekendSale;
        public string individualType = "";
        public string iconImagePath = "";
        public List<ShopItemContent> contents = [];
    }
}
