/*
 * Treats the product data as valid once its list exists, even an empty one.
 */
namespace Quorvin.Model;

public class ShopItemController : PlayerModelController<ShopItemModel>
{
    public override bool IsValid() => Data?.shopProducts != null;
}
