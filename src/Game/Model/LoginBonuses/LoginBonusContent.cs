/*
 * Names one login reward by type text, id and amount; the empty constructor leaves the fields at
 * their defaults.
 */
namespace Quorvin.Model;

public class LoginBonusContent
{
    public string giftableType = "";
    public int giftableId;
    public int amount;

    public LoginBonusContent() { }

    public LoginBonusContent(string giftableType, int giftableId, int amount) =>
        (this.giftableType, this.giftableId, this.amount) = (giftableType, giftableId, amount);
}
