/*
 * Ties a titled bonus to the total number of login days it requires.
 */
namespace Quorvin.Model.Master;

[MasterTable("total_login_bonuses")]
public class TotalLoginBonus : MasterRecord
{
    public string title = "";
    public int loginDaysCount;
}
