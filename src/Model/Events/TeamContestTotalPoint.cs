/*
 * Carries the total points of one team in a contest.
 */
namespace Quorvin.Model;

public class TeamContestTotalPoint
{
    public int teamId;
    public ulong point;
}
