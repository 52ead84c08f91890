using Quorvin.Seasons;

namespace Quorvin.Model.Master;

[MasterTable("login_bonus_sheets")]
public class LoginBonusSheet : MasterRecord
{
    public int loginBonusId;
    public int sheetNumber;
    public string backgroundImagePath = "";

    /// A bonus has four sheets for the seasons, starting with spring. The background shows the sheet's season.
    public string Background => Manager.Master.LoginBonusSheet
        .FirstOrDefault(sheet => sheet.loginBonusId == loginBonusId && sheet.sheetNumber == (int)TimeOfYear.Now + 1)?.backgroundImagePath
        ?? backgroundImagePath;
}
