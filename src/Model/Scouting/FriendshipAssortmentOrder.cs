/*
 * Plain data of one friend's order, with its cards in characters.
 */
namespace Quorvin.Model.AssortmentOrderGacha;

public class FriendshipAssortmentOrder
{
    public ulong friendId;
    public string userName = "";
    public string schoolName = "";
    public AssortmentOrderCharacterDetail[] characters = [];
}
