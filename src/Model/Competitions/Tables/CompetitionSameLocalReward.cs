namespace Quorvin.Model.Master;

[MasterTable("competition_same_local_rewards")]
public class CompetitionSameLocalReward : MasterRecord
{
    public int groupId;
    public int sameLocalUserNationalRank;
    public int competitionClassId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}
