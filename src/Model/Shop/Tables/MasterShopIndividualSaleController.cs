namespace Quorvin.Model;

public class MasterShopIndividualSaleController : Table<Master.ShopIndividualSale>
{
    /// The offers that can still be made.
    public List<Master.ShopIndividualSale> GetExceptSpecified(IndividualTimingSaleHeld held) =>
        ObjectList.FindAll(sale => !held.IndividualIds.Contains(sale.id) && !held.OutOfPeriodIds.Contains(sale.id));
}
