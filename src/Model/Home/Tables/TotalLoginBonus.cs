namespace Quorvin.Model.Master;

public class TotalLoginBonus : MasterRecord
{
    public string title = "";
    public int loginDaysCount;
}

public class TotalLoginBonusContainer : ArrayContainer<TotalLoginBonus>;
