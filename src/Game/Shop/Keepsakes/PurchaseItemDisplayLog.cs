/*
 * Keeps the product ids of each category as JSON under one preference key. The corner saves them
 * when it closes, and the side bar compares against them, so products stay marked as new for the
 * whole visit in which they first appear.
 */
using Quorvin.Iap;

namespace Quorvin.Dialog;

/// Remembers which keepsakes the player has seen.
public static class PurchaseItemDisplayLog
{
    const string Key = "PurchaseItemDisplayLogKey";

    public sealed class DisplayLog
    {
        public List<DisplayLogEntry> entries = [];
    }

    public sealed class DisplayLogEntry
    {
        public int categoryId;
        public List<string> productIds = [];
    }

    /// <summary>
    /// Replaces the whole log, so categories that are no longer listed are forgotten. Without
    /// categories, the former log stays.
    /// </summary>
    public static void Save(IapProductList? products)
    {
        if (products?.shopStarCategoriesWithProducts is not { } categories) return;
        PrefUtil.SetString(Key, GameJson.Write(new DisplayLog
        {
            entries = categories.ConvertAll(category => new DisplayLogEntry
            {
                categoryId = category.categoryId, productIds = category.shopStarProducts.ConvertAll(product => product.productId),
            }),
        }));
        PrefUtil.Save();
    }

    /// <summary>
    /// A category without an entry is new. Otherwise one unknown id is enough: with a and b stored,
    /// b and c count as new.
    /// </summary>
    public static bool HasNewItem(IapShopCategoriesWithProducts category) =>
        Read().entries.Find(entry => entry.categoryId == category.categoryId) is not { } entry
            || category.shopStarProducts.Exists(product => !entry.productIds.Contains(product.productId));

    static DisplayLog Read() => GameJson.ReadStored<DisplayLog>(Key, PrefUtil.GetString(Key));
}
