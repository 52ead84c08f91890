namespace Quorvin.LocalServer;

public sealed class Present
{
    public ulong id;
    public string giftableType = "";
    public int giftableId;
    public int quantity;
    public string letter = ""; // what its sender writes: a name in "presents.json"
    public int person; // the profile of the girl whom the letter names
    public int number; // that it tells
    public long createdAt; // Unix seconds, as the next
    public long expireAt;
    public long receivedAt;
}
