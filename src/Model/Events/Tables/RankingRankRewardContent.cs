namespace Quorvin.Model.Master;

public class RankingRankRewardContent : MasterRecord
{
    public int rankingRankRewardSheetId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class RankingRankRewardContentContainer : ArrayContainer<RankingRankRewardContent>;
