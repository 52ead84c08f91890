/*
 * Pairs a category's id with its products; the list starts out empty.
 */
namespace Quorvin.Iap;

public sealed class IapShopCategoriesWithProducts
{
    public int categoryId;
    public List<IapProduct> shopStarProducts = [];
}
