namespace Quorvin.Model.Constants;

public class WarehouseCapacity
{
    public int initial;
    public int max;
    public int increasedByUpgraded;
    public WarehouseClubBudgetRequired clubBudgetRequired = new();

    /// What the next extension costs in club budget. It rises with every one before.
    public int PriceFrom(int capacity)
    {
        var price = clubBudgetRequired;
        if (capacity >= price.borderCapacity) return price.max;
        int steps = increasedByUpgraded == 0 ? 0 : (capacity - initial) / increasedByUpgraded;
        return Math.Min(price.initial + price.increasedByUpgraded * steps, price.max);
    }
}
