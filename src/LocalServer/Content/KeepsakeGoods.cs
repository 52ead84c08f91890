namespace Quorvin.LocalServer;

/// The products of the keepsake corner. Each is available once in its period, and free.
public sealed class KeepsakeGoods
{
    public string storeKey = ""; // the product's name in receipts
    public List<Keepsake> keepsakes = [];

    public sealed class Keepsake
    {
        public int id;
        public int categoryId;
        public string title = "";
        public string description = "";
        public int quantity; // gems that count as bought
        public int additionalQuantity; // additional gems
        public bool displaySaleIcon;
        public int iconType;
        public string iconImagePath = "";
        public List<ShopItemContent> contents = [];

        public Renewal reset;
        public int firstDays; // only in the first days of the school
        public bool birthMonth; // only in the player's month of birth
        public int individualSale; // only while this personal offer is valid
    }
}
