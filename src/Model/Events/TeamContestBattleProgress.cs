/*
 * Carries the score of one team in a battle, as a team id and its progress.
 */
namespace Quorvin.Model;

public class TeamContestBattleProgress
{
    public int teamId;
    public ulong progress;
}
