using Quorvin.Seasons;

namespace Quorvin.Model.Master;

[MasterTable("login_bonus_sheets")]
public class LoginBonusSheet : MasterRecord
{
    public int loginBonusId;
    public int sheetNumber;
    public string backgroundImagePath = "";

    /// Four sheets of one bonus belong to the seasons, from spring on. Whichever is due, it hangs where the season is.
    public string Background => Manager.Master.LoginBonusSheet
        .FirstOrDefault(sheet => sheet.loginBonusId == loginBonusId && sheet.sheetNumber == (int)TimeOfYear.Now + 1)?.backgroundImagePath
        ?? backgroundImagePath;
}
