/*
 * Holds the player's pairs; PlayerBuddiesController counts a null list as invalid.
 */
namespace Quorvin.Model;

public class PlayerBuddies
{
    public List<PlayerBuddy>? buddies;
}
