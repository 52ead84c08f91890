namespace Quorvin.Model.Master;

[MasterTable("login_bonus_sheets")]
public class LoginBonusSheet : MasterRecord
{
    public int loginBonusId;
    public int sheetNumber;
    public string backgroundImagePath = "";
}
