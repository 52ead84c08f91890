/*
 * Holds the price steps that WarehouseCapacity.PriceFrom reads; from borderCapacity on, the price
 * is max.
 */
namespace Quorvin.Model.Constants;

public class WarehouseClubBudgetRequired
{
    public int initial;
    public int max;
    public int increasedByUpgraded;
    public int borderCapacity;
}
