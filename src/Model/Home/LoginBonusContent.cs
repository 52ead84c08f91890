/*
 * Describes one reward: the type and id together tell what it is, the amount how much.
 */
namespace Quorvin.Model;

public class LoginBonusContent
{
    public string giftableType = "";
    public int giftableId;
    public int amount;
}
