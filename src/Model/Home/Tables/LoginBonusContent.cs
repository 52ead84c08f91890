/*
 * Holds a reward that belongs to a login bonus panel through loginBonusPanelId.
 */
namespace Quorvin.Model.Master;

[MasterTable("login_bonus_contents")]
public class LoginBonusContent : MasterRecord
{
    public int loginBonusPanelId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}
