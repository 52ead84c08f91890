namespace Quorvin.LocalServer;

public sealed class Present
{
    public ulong id;
    public string giftableType = "";
    public int giftableId;
    public int quantity;
    public string letter = ""; // the name of the sender's letter in "presents.json"
    public int person; // the profile id of the girl in the letter
    public int number; // the number in the letter
    public long createdAt; // Unix seconds, like the next one
    public long expireAt;
    public long receivedAt;
}
