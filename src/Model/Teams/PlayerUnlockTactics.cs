/*
 * Holds the ids of unlocked tactic nodes, initially none.
 */
namespace Quorvin.Model;

public class PlayerUnlockTactics
{
    public List<int> unlockTacticNodeIds = [];
}
