namespace Quorvin.Model.Master;

public class ScarecrowRankRewardSheet : MasterRecord
{
    public int scarecrowId;
    public int rankingType;
    public int rankingNumber;
}

public class ScarecrowRankRewardSheetContainer : ArrayContainer<ScarecrowRankRewardSheet>;
