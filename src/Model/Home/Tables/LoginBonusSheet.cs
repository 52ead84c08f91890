using Quorvin.Scene;

namespace Quorvin.Model.Master;

[MasterTable("login_bonus_sheets")]
public class LoginBonusSheet : MasterRecord
{
    public int loginBonusId;
    public int sheetNumber;
    public string backgroundImagePath = "";

    /// From spring on. Every school begins in April, and keeps its first spring for the whole first day.
    public static int Season => TutorialData.GetTutorialFinished() && Player.User.User is { IsOnFirstDay: false } ? (TimeManager.Now.Month + 9) % 12 / 3 : 0;

    /// Four sheets of one bonus belong to the seasons, from spring on. Whichever is due, it hangs where the season is.
    public string Background => Manager.Master.LoginBonusSheet
        .FirstOrDefault(sheet => sheet.loginBonusId == loginBonusId && sheet.sheetNumber == Season + 1)?.backgroundImagePath
        ?? backgroundImagePath;
}
