namespace Quorvin.Model.Master;

public class ScarecrowRankRewardContent : MasterRecord
{
    public int scarecrowRankRewardSheetId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class ScarecrowRankRewardContentContainer : ArrayContainer<ScarecrowRankRewardContent>;
