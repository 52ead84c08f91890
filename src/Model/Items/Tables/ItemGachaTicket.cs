/*
 * Describes a gacha ticket by its texts, image override and validity numbers.
 */
namespace Quorvin.Model.Master;

[MasterTable("item_gacha_tickets")]
public class ItemGachaTicket : MasterRecord
{
    public string title = "";
    public string description = "";
    public string overrideImagePath = "";
    public int availableDays;
    public int expireScheduleId;
}
