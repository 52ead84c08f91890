namespace Quorvin.Model.Master;

public class LoginBonusContent : MasterRecord
{
    public int loginBonusPanelId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class LoginBonusContentContainer : ArrayContainer<LoginBonusContent>;
