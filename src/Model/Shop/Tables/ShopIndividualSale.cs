/*
 * Maps a row of shop_individual_sales and queries that table for the sales that remain.
 */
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

/// <summary>
/// Each call scans the loaded rows; an id in either of the two held collections is enough to leave
/// a sale out.
/// </summary>
public class MasterShopIndividualSaleController : Table<ShopIndividualSale>
{
    /// The offers that the player hasn't had yet.
    public List<ShopIndividualSale> GetExceptSpecified(IndividualTimingSaleHeld held) =>
        ObjectList.FindAll(sale => !held.IndividualIds.Contains(sale.id) && !held.OutOfPeriodIds.Contains(sale.id));
}
