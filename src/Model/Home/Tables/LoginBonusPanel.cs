namespace Quorvin.Model.Master;

public class LoginBonusPanel : MasterRecord
{
    public int loginBonusSheetId;
    public int panelNumber;
    public bool useFlash;
    public string balloonSprite = "";
}

public class LoginBonusPanelContainer : ArrayContainer<LoginBonusPanel>;
