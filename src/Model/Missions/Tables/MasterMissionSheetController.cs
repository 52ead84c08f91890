/*
 * Finds the sheets of a category by comparing their number with the enum value.
 */
namespace Quorvin.Model;

public class MasterMissionSheetController : Table<Master.MissionSheet>
{
    public List<Master.MissionSheet> GetByCategory(MissionSheet.Category category) => ObjectList.FindAll(sheet => sheet.category == (int)category);
}
