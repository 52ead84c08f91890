namespace Quorvin.Model.Master;

[MasterTable("missions")]
public class Mission : MasterRecord
{
    public int missionSheetId;
    public string title = "";
    public string description = "";
    public string link = "";
    public string type = "";
    public int targetId;
    public int targetValue;
    public int challengeButtonScheduleId;
}
