namespace Quorvin.Model.Master;

[MasterTable("competition_match_times_rewards")]
public class CompetitionMatchTimesReward : MasterRecord
{
    public int groupId;
    public int requireTotalMatchTimes;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}
