/*
 * Merges received friendships into the held list, so that a friendship known before keeps its
 * object and is only synced.
 */
namespace Quorvin.Model;

public class PlayerFriendshipController : PlayerModelController<PlayerFriendship>
{
    public List<Friendship> AllFriends => Data?.friends.FindAll(friend => friend.Category == Friendship.FriendCategory.Friend) ?? [];

    /// Keeps and updates the known schools.
    public void Set(PlayerFriendship? newData)
    {
        // Without held or received data there is nothing to merge, so the data is replaced as a
        // whole.
        if (newData == null || Data == null)
        {
            Set(newData, forceNotify: false);
            return;
        }
        // Drops what the new data no longer contains; the loop then only syncs or adds.
        Data.friends.RemoveAll(known => !newData.friends.Exists(friend => friend.id == known.id));
        foreach (var friend in newData.friends)
            if (Data.friends.Find(known => known.id == friend.id) is { } held) held.Sync(friend);
            else Data.friends.Add(friend);
    }
}
