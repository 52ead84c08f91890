/*
 * Keeps a row of icons, one for each category, and reports the selected category to its owner.
 * Init may run again after each load of the store and reuses the icons it has.
 */
using Quorvin.Iap;

namespace Quorvin.Dialog;

/// The list of sections in the keepsake corner.
public sealed class PurchaseCategoriesSideBar : Component
{
    readonly List<PurchaseCategoryIcon> icons = [];

    [Layout] readonly PurchaseCategoryIcon icon = null!;

    public Action<int>? OnCategorySelected { get; set; }

    /// Selects the first section when the requested one doesn't exist.
    public void Init(List<IapShopCategoriesWithProducts> categories, int initialCategoryId)
    {
        // Icons are added here so that each gets its click handler once.
        while (icons.Count < categories.Count)
        {
            icons.Add(icon.Object.Copy<PurchaseCategoryIcon>(Object));
            icons[^1].OnClicked = OnSelected;
        }
        icons.Fill(categories, (icon, category) => icon.Init(category.categoryId, PurchaseItemDisplayLog.HasNewItem(category)));
        // This raises OnCategorySelected during Init, so the owner must have the products ready.
        // An empty list selects nothing.
        if (categories.Count > 0) OnSelected((categories.Find(category => category.categoryId == initialCategoryId) ?? categories[0]).categoryId);
    }

    void OnSelected(int categoryId)
    {
        icons.ForEach(icon => icon.SetSelected(icon.CategoryId == categoryId));
        OnCategorySelected?.Invoke(categoryId);
    }
}
