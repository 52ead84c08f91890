/*
 * Maps a row of the shop_categories table: a category's texts, its schedule, its priority and its
 * pictures.
 */
namespace Quorvin.Model.Master;

[MasterTable("shop_categories")]
public class ShopCategory : MasterRecord
{
    public string title = "";
    public string description = "";
    public int scheduleId;
    public int priority;
    public string iconImagePath = "";
    public string bannerImagePath = "";
    public string spriteName = "";
}
