/*
 * Wraps the list of categories, which starts out empty instead of null.
 */
namespace Quorvin.Model;

public class ShopCategoriesModel
{
    public List<ShopCategory> shopCategories = [];
}
