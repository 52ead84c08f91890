/*
 * Describes a medal by its texts, image override and validity numbers.
 */
namespace Quorvin.Model.Master;

[MasterTable("item_medals")]
public class ItemMedal : MasterRecord
{
    public string title = "";
    public string description = "";
    public string overrideImagePath = "";
    public int availableDays;
    public int expireScheduleId;
}
