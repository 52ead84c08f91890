namespace Quorvin.Model.AssortmentOrderGacha;

public class OrderCharacterData
{
    public int characterId;
    public int level;
    public int orderNum; // its place in the line-up
    public ulong userCharacterId; // the player's card that it was taken from
}
