/*
 * Carries the player's rank in a battle together with the border progress.
 */
namespace Quorvin.Model;

public class TeamContestBattleRanking
{
    public int rank;
    public int borderProgress;
}
