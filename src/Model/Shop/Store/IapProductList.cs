/*
 * Flattens the products of the shop's categories into one list; null categories give a null
 * result.
 */
namespace Quorvin.Iap;

public sealed class IapProductList
{
    public List<IapShopCategoriesWithProducts>? shopStarCategoriesWithProducts;

    public List<IapProduct>? GetIapProducts() => shopStarCategoriesWithProducts?.SelectMany(category => category.shopStarProducts).ToList();
}
