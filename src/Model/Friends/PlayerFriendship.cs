/*
 * Keeps the player's friendships of mixed categories in one list, filtered by category or id.
 */
namespace Quorvin.Model;

public class PlayerFriendship
{
    public List<Friendship> friends = [];

    public int RequestedCount => friends.Count(friend => friend.Category == Friendship.FriendCategory.Requested);

    public void Delete(ulong friendId) => friends.RemoveAll(friend => friend.id == friendId);
}
