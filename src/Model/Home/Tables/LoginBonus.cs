namespace Quorvin.Model.Master;

public class LoginBonus : MasterRecord
{
    public string title = "";
    public string loginBonusType = "";
    public int scheduleId;
}

public class LoginBonusContainer : ArrayContainer<LoginBonus>;
