/*
 * Combines a category with its products in one object, and can give the category alone.
 */
namespace Quorvin.Model;

public class ShopCategoriesWithProducts
{
    public int categoryId;
    public string title = "";
    public string description = "";
    public int priority;
    public string bannerImagePath = "";
    public string spriteName = "";
    public long endAt; // Unix seconds
    public bool isOnSale;
    public List<ShopItemInfo> shopProducts = [];

    /// <summary>
    /// Builds a new object each time, so later changes here don't reach it. A field added to
    /// ShopCategory must be copied here too.
    /// </summary>
    public ShopCategory GetShopCategory() => new()
    {
        id = categoryId,
        title = title,
        description = description,
        priority = priority,
        bannerImagePath = bannerImagePath,
        spriteName = spriteName,
        endAt = endAt,
        isOnSale = isOnSale,
    };
}
