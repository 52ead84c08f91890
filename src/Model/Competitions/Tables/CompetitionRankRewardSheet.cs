namespace Quorvin.Model.Master;

public class CompetitionRankRewardSheet : MasterRecord
{
    public int groupId;
    public int rankingType;
    public int rankingNumber;
}

public class CompetitionRankRewardSheetContainer : ArrayContainer<CompetitionRankRewardSheet>;
