namespace Quorvin.Model.AssortmentOrderGacha;

public class FriendshipCharacterData
{
    public int characterId;
    public int orderNum;
    public bool isUserCharacter; // one of the friend's own cards

    public Character? Model => Manager.Master.Character.CreateCharacterByCharacterId(characterId, 1, false);
}
