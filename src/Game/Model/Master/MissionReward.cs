/*
 * Ties a reward to a mission; giftableType and giftableId together identify it.
 */
namespace Quorvin.Model.Master;

public class MissionReward : MasterRecord
{
    public int missionId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class MissionRewardContainer : ArrayContainer<MissionReward>;
