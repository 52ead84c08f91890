namespace Quorvin.Model.Master;

[MasterTable("shop_individual_sales")]
public class ShopIndividualSale : MasterRecord
{
    public string releaseType = "";
    public int threshold;
    public int shopItunesProductId;
    public int shopGoogleplayProductId;
    public int shopZellProductId;
}
