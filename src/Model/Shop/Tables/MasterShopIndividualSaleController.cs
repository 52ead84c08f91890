namespace Quorvin.Model;

[MasterTable("shop_individual_sales")]
public class MasterShopIndividualSaleController : SOTableController<Master.ShopIndividualSale, Master.ShopIndividualSaleContainer>
{
    /// The offers that can still be made.
    public List<Master.ShopIndividualSale> GetExceptSpecified(IndividualTimingSaleHeld held) =>
        ObjectList.FindAll(sale => !held.IndividualIds.Contains(sale.id) && !held.OutOfPeriodIds.Contains(sale.id));
}
