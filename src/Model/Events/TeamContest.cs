namespace Quorvin.Model;

/// Two teams of players in a race.
public partial class TeamContest
{
    public int teamContestId;
    public ulong totalProgressUpdateStartAt;
    public ulong totalProgressUpdatedAt;
    public ulong startAt;
    public ulong endAt;
    public bool isAggregated;
    public int teamId; // 0 until the player has joined; red teams are odd, white ones even
    public bool isReceived;
    public List<TeamContestTotalPoint> totalPoints = [];

    /// Null until they were asked for.
    [System.Text.Json.Serialization.JsonIgnore] public List<TeamContestBattle>? ContestBattles { get; set; }
    [System.Text.Json.Serialization.JsonIgnore] public int YouthRankAtEntry { get; set; }
}
