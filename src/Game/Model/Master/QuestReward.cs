/*
 * Holds a quest reward and its quantity; QuestStep refers to the group by rewardGroupId.
 */
namespace Quorvin.Model.Master;

public class QuestReward : MasterRecord
{
    public int groupId;
    public string giftableType = "";
    public int giftableId;
    public int quantity;
    public string description = "";
}

public class QuestRewardContainer : ArrayContainer<QuestReward>;
