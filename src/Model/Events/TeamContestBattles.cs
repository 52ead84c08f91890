namespace Quorvin.Model;

/// The battles of a contest, and how they stand.
public sealed class TeamContestBattles
{
    public int youthRankAtEntry;
    public List<TeamContestBattle> battles = [];
    public ulong totalProgressUpdatedAt;
    public List<TeamContestTotalPoint> totalPoints = [];
}
