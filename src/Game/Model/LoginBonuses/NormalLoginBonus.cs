/*
 * Carries the rewards of today and tomorrow. IsStartDash goes from sheet to bonus and is false
 * when either is missing.
 */
namespace Quorvin.Model;

public class NormalLoginBonus
{
    public int loginBonusSheetId;
    public int backgroundImageNumber;
    public LoginBonusContents today = new();
    public LoginBonusContents tomorrow = new();

    /// One of the sheets for new players.
    public bool IsStartDash => Manager.Master.LoginBonusSheet.Get(loginBonusSheetId) is { } sheet && Manager.Master.LoginBonus.Get(sheet.loginBonusId) is { loginBonusType: "start_dash" };
}
