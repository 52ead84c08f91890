/*
 * Holds the daily stamp with the rewards of today and tomorrow, and follows the sheet's id through
 * the master tables to the kind of bonus.
 */
namespace Quorvin.Model;

/// The stamp of the day.
public class NormalLoginBonus
{
    const string StartDash = "start_dash";

    public int loginBonusSheetId;
    public int backgroundImageNumber;
    public LoginBonusContents? today;
    public LoginBonusContents? tomorrow;

    public Master.LoginBonusSheet? Sheet => Manager.Master.LoginBonusSheet.Get(loginBonusSheetId);
    public Master.LoginBonus? Bonus => Sheet is { } sheet ? Manager.Master.LoginBonus.Get(sheet.loginBonusId) : null;
    /// <summary>
    /// False too when the sheet or its bonus isn't found.
    /// </summary>
    public bool IsStartDash => Bonus?.loginBonusType == StartDash;
}
