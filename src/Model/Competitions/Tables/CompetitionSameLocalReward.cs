namespace Quorvin.Model.Master;

/// What schools of a region get when one of them does well among the last.
[MasterTable("competition_same_local_rewards")]
public class CompetitionSameLocalReward : MasterRecord
{
    public int groupId;
    public int sameLocalUserNationalRank;
    public int competitionClassId;
    public int giftableId;
    public string giftableType = "";
    public int amount;

    public CompetitionClass? CompetitionClass => Manager.Master.CompetitionClass.Get(competitionClassId);
}
