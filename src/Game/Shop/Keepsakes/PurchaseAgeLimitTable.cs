/*
 * Builds one row per age band when the component is created, and a last one without upper age or
 * limit.
 */
namespace Quorvin.GUI;

/// Age groups with their monthly spending limits.
public sealed class PurchaseAgeLimitTable : Component
{
    [Layout] readonly PurchaseAgeLimitTableRow row = null!;

    protected override void OnCreated()
    {
        int lower = 0;
        foreach (var band in PurchaseAgeLimitManager.OrderedAgePricePairs)
        {
            Add(lower, band.ageCap, band.limitPrice);
            // Caps of 15 and 19 give the rows 0 to 15, 16 to 19, and 20 or more.
            lower = band.ageCap + 1;
        }
        Add(lower, null, null);
    }

    void Add(int lower, int? upper, int? limit) => row.Object.Copy<PurchaseAgeLimitTableRow>(Object).Set(lower, upper, limit);
}
