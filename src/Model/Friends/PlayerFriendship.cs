namespace Quorvin.Model;

public class PlayerFriendship
{
    public List<Friendship> friends = [];

    public int RequestedCount => friends.Count(friend => friend.Category == Friendship.FriendCategory.Requested);

    public void Request(Friendship friend)
    {
        if (!friends.Exists(known => known.id == friend.id)) friends.Add(friend);
    }

    public void Approve(Friendship friend) => Request(friend);

    public void Delete(ulong friendId) => friends.RemoveAll(friend => friend.id == friendId);
}
