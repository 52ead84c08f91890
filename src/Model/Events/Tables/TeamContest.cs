namespace Quorvin.Model.Master;

public class TeamContest : MasterRecord
{
    public string title = "";
    public int scheduleId;
    public string totalProgressUpdateStartAt = "";
    public int announcementId;
}

public class TeamContestContainer : ArrayContainer<TeamContest>;
