/*
 * Holds the master rows of mission sheets and finds them by category. Model.MissionSheet, the
 * player's state of a sheet, finds its row by id.
 */
namespace Quorvin.Model.Master;

[MasterTable("mission_sheets")]
public class MissionSheet : MasterRecord
{
    public int category;
    public string title = "";
    public string description = "";
    public int priority;
    public int scheduleId;
    public int receiveRewardScheduleId;
    public string thumbnailImagePath = "";
    public string backgroundImagePath = "";
    public bool showEndAt;
    /// <summary>
    /// Keeps the sheet in GetValidSheets after all its rewards are claimed.
    /// </summary>
    public bool showCompleted;
}

public class MasterMissionSheetController : Table<MissionSheet>
{
    public List<MissionSheet> GetByCategory(Model.MissionSheet.Category category) => ObjectList.FindAll(sheet => sheet.category == (int)category);
}
