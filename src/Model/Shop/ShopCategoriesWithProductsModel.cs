/*
 * Wraps the list of categories that include their products.
 */
namespace Quorvin.Model;

public class ShopCategoriesWithProductsModel
{
    public List<ShopCategoriesWithProducts> shopCategoriesWithProducts = [];
}
