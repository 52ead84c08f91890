namespace Quorvin.Model.AssortmentOrderGacha;

public class OrderCharacterData
{
    public int characterId;
    public int level;
    public int orderNum; // its position in the list
    public ulong userCharacterId; // the player's card that it is based on
}
