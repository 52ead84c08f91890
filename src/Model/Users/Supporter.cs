namespace Quorvin.Model;

/// Another player who can lend a card for a story.
public class Supporter
{
    public ulong id;
    public string fullName = "";
    public bool isVisitor;
    public bool isFriend;
    public Character? supportCharacter { get; set => field = value?.OfAnotherPlayer(); }

    public bool CanGetTrickSkill() => isFriend && isVisitor;
}
