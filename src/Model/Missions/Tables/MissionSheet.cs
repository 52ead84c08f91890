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
    public bool showCompleted;
}
