/*
 * Maps a row of shop_product_contents: a giftable, named by type and id, with its amount.
 */
namespace Quorvin.Model.Master;

[MasterTable("shop_product_contents")]
public class ShopProductContent : MasterRecord
{
    public int productId;
    public string title = "";
    public int giftableId;
    public string giftableType = "";
    public int amount;
    public int characterLevel;
}
