/*
 * Holds the player's errands in their various states, including those that have timed out.
 */
namespace Quorvin.Model;

public class PlayerQuest
{
    public List<Quest> quests = [];
}
