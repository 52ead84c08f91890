namespace Quorvin.Model;

/// The battles of a contest with their scores.
public sealed class TeamContestBattles
{
    public int youthRankAtEntry;
    public List<TeamContestBattle> battles = [];
    public ulong totalProgressUpdatedAt;
    public List<TeamContestTotalPoint> totalPoints = [];
}
