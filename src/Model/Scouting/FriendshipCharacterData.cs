namespace Quorvin.Model.AssortmentOrderGacha;

public class FriendshipCharacterData
{
    public int characterId;
    public int orderNum;
    public int level = 1;
    public bool isUserCharacter; // one of the friend's own cards
}
