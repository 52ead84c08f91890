namespace Quorvin.LocalServer;

/// What the keepsake corner gives, each thing once in its time. Nothing has a price.
public sealed class KeepsakeGoods
{
    public string storeKey = ""; // of the receipts
    public List<Keepsake> keepsakes = [];

    public sealed class Keepsake
    {
        public int id;
        public int categoryId;
        public string title = "";
        public string description = "";
        public int quantity; // keepsake gems
        public int additionalQuantity; // free ones on top
        public bool displaySaleIcon;
        public int iconType;
        public string iconImagePath = "";
        public List<ShopItemContent> contents = [];

        public Renewal reset;
        public int firstDays; // of the school, and only then
        public bool birthMonth; // only in that of the player
        public int individualSale; // only while that offer holds
    }
}
