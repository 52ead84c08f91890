namespace Quorvin.Model;

/// The products of a category.
public class ShopItemModel
{
    public List<ShopItemInfo>? shopProducts;
}
