using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// A contest between two teams of players.
public class TeamContest
{
    public const int RandomEntryTeamId = 0;

    const string WinEpisodeReadFlagKey = "TEAM_CONTEST_WIN_EPISODE_READ_{0}";

    public int teamContestId;
    public ulong totalProgressUpdateStartAt;
    public ulong totalProgressUpdatedAt;
    public ulong startAt;
    public ulong endAt;
    public bool isAggregated;
    public int teamId; // 0 until the player has joined; red teams are odd, white ones even
    public bool isReceived;
    public List<TeamContestTotalPoint> totalPoints = [];

    /// Null until they are loaded.
    [JsonIgnore] public List<TeamContestBattle>? ContestBattles { get; set; }
    [JsonIgnore] public int YouthRankAtEntry { get; set; }

    public Master.TeamContest? MasterModel => Manager.Master.TeamContest.Get(teamContestId);

    public DateTime StartAt => TimeUtil.FromUnixTime((long)startAt);
    public DateTime EndAt => TimeUtil.FromUnixTime((long)endAt);
    public DateTime TotalProgressUpdateStartAt => TimeUtil.FromUnixTime((long)totalProgressUpdateStartAt);
    public DateTime TotalProgressUpdatedAt => TimeUtil.FromUnixTime((long)totalProgressUpdatedAt);

    public bool InHolding => StartAt <= TimeManager.Now && TimeManager.Now < EndAt;
    public bool IsNotEntered => InHolding && teamId == 0;
    public bool IsNotReceivedRewards => teamId != 0 && isAggregated && !isReceived;

    /// The scores are public and have been counted since.
    public bool ProgressEnabled => totalProgressUpdateStartAt <= totalProgressUpdatedAt;

    public bool RedTeamJoined => Master.TeamContestTeam.IsRed(teamId);
    public Master.TeamContestTeam? LeadTeam => CheckRedTeamLead() ? MasterModel?.RedTeam : MasterModel?.WhiteTeam;

    /// The player has seen the winners' celebration.
    [JsonIgnore]
    public bool WinEpisodeRead
    {
        get => Preferences.HasKey(WinEpisodeKey);
        set => Preferences.SetFlag(WinEpisodeKey, value);
    }

    string WinEpisodeKey => string.Format(WinEpisodeReadFlagKey, teamContestId);

    /// In a draw, the winner alternates between the contests.
    public bool CheckRedTeamLead()
    {
        bool draw = isAggregated && totalPoints.ElementAtOrDefault(0)?.point == totalPoints.ElementAtOrDefault(1)?.point;
        return Master.TeamContestTeam.IsRed(!draw && totalPoints.MaxBy(total => total.point) is { } leader ? leader.teamId : teamContestId);
    }
}
