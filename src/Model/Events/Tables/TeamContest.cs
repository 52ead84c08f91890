namespace Quorvin.Model.Master;

[MasterTable("team_contests")]
public class TeamContest : MasterRecord
{
    public string title = "";
    public int scheduleId;
    public string totalProgressUpdateStartAt = "";
    public int announcementId;
}
