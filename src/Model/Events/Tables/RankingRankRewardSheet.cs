namespace Quorvin.Model.Master;

public class RankingRankRewardSheet : MasterRecord
{
    public int rankingId;
    public int rankingNumber;
}

public class RankingRankRewardSheetContainer : ArrayContainer<RankingRankRewardSheet>;
