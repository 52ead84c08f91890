namespace Quorvin.Model.Master;

public class RankingDropRewardGroup : MasterRecord
{
    public int rankingId;
    public int matchGradeMax;
    public int matchGradeMin;
    public int weight;
    public int drawNum;
    public int groupId;
}

public class RankingDropRewardGroupContainer : ArrayContainer<RankingDropRewardGroup>;
