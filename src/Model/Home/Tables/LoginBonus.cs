/*
 * Maps rows of login_bonuses, which carry a title, a type text and a schedule id.
 */
namespace Quorvin.Model.Master;

[MasterTable("login_bonuses")]
public class LoginBonus : MasterRecord
{
    public string title = "";
    public string loginBonusType = "";
    public int scheduleId;
}
