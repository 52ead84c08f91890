/*
 * Writes one row of the age limit table, in which null means no upper age or no monthly limit.
 */
namespace Quorvin.GUI;

public sealed class PurchaseAgeLimitTableRow : Component
{
    [Layout] readonly Text age = null!, limit = null!;

    public void Set(int lowerRange, int? upperRange, int? monthlyLimit)
    {
        // Ages 16 and 19 become a range; 20 and null become the age followed by the "More" text.
        age.Value = upperRange != null ? Localize.I.Format("PurchaseAgeLimitTableRowAgeRange", Written(lowerRange), Written(upperRange))
            : Written(lowerRange) + Localize.I.Get("More");
        limit.Value = monthlyLimit != null ? Localize.I.Format("PurchaseAgeLimitTableRowPerMonth", monthlyLimit)
            : Localize.I.Get("PurchaseAgeLimitTableRowUnlimited");
    }

    static string Written(int? years) => Localize.I.Format("PurchaseAgeLimitTableRowAge", years);
}
