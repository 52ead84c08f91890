/*
 * Describes a numbered panel, which belongs to a bonus sheet through loginBonusSheetId.
 */
namespace Quorvin.Model.Master;

[MasterTable("login_bonus_panels")]
public class LoginBonusPanel : MasterRecord
{
    public int loginBonusSheetId;
    public int panelNumber;
    public bool useFlash;
    public string balloonSprite = "";
}
