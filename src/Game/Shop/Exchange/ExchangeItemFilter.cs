/*
 * Splits a product list in two by a predicate, which GetAmbiguousPredicate can build from a
 * filter's name.
 */
namespace Quorvin.Scene;

/// Parts products by the name of a filter.
public static class ExchangeItemFilter
{
    const string All = "All";

    /// <summary>
    /// Only the excludes lose their duplicates.
    /// </summary>
    public static void Filter(List<ShopItemInfo> targetList, Func<ShopItemInfo, bool> predicate, out List<ShopItemInfo> includes,
        out List<ShopItemInfo> excludes) =>
        (includes, excludes) = ([.. targetList.Where(predicate)], [.. targetList.Distinct().Where(item => !predicate(item))]);

    /// <summary>
    /// A name that starts with "All" accepts every product.
    /// </summary>
    public static Func<ShopItemInfo, bool> GetAmbiguousPredicate(string type) => item => type.StartsWith(All, StringComparison.Ordinal)
        || item.IsMatchGiftableType(type);
}
