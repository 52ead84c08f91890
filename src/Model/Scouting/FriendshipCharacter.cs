/*
 * Wraps one slot, whose character may be null; FriendshipOrder.characterDatas skips such slots.
 */
namespace Quorvin.Model.AssortmentOrderGacha;

public class FriendshipCharacter
{
    public FriendshipCharacterData? character;
}
