namespace Quorvin.Model.Master;

public class ShopIndividualSale : MasterRecord
{
    public string releaseType = "";
    public int threshold;
    public int shopItunesProductId;
    public int shopGoogleplayProductId;
    public int shopZellProductId;
}

public class ShopIndividualSaleContainer : ArrayContainer<ShopIndividualSale>;
