namespace Quorvin.Model.Master;

public class CompetitionRankRewardContent : MasterRecord
{
    public int competitionRankRewardSheetId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class CompetitionRankRewardContentContainer : ArrayContainer<CompetitionRankRewardContent>;
