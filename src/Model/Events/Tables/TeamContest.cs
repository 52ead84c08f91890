/*
 * Maps a row of team_contests and looks up its two teams by the id of the row.
 */
namespace Quorvin.Model.Master;

[MasterTable("team_contests")]
public class TeamContest : MasterRecord
{
    public string title = "";
    public int scheduleId;
    public string totalProgressUpdateStartAt = ""; // Unix seconds
    public int announcementId;

    /// <summary>
    /// Null if no team of this contest has an odd id.
    /// </summary>
    public TeamContestTeam? RedTeam => Manager.Master.TeamContestTeam.GetRedTeamById(id);
    public TeamContestTeam? WhiteTeam => Manager.Master.TeamContestTeam.GetWhiteTeamById(id);
}
