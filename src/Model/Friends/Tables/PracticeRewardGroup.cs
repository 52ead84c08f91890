namespace Quorvin.Model.Master;

[MasterTable("practice_reward_groups")]
public class PracticeRewardGroup : MasterRecord
{
    public int localId;
    public int weight;
    public int drawNum;
    public int groupId;
}
