namespace Quorvin.Model.Master;

public class TotalLoginBonusContent : MasterRecord
{
    public int totalLoginBonusId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class TotalLoginBonusContentContainer : ArrayContainer<TotalLoginBonusContent>;
