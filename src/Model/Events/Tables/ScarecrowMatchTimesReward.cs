namespace Quorvin.Model.Master;

[MasterTable("scarecrow_match_times_rewards")]
public class ScarecrowMatchTimesReward : MasterRecord
{
    public int groupId;
    public int requireTotalMatchTimes;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}
