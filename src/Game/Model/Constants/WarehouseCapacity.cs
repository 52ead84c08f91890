/*
 * Groups the warehouse's starting size, upper limit, growth per upgrade and required club budget.
 */
namespace Quorvin.Model.Constants;

public class WarehouseCapacity
{
    public int initial;
    public int max;
    public int increasedByUpgraded;
    public WarehouseClubBudgetRequired clubBudgetRequired = new();
}
