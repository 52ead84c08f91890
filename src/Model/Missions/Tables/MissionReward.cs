/*
 * Holds the rewards for completing a mission, one per row, and finds them by missionId. A mission
 * can have several rows or none.
 */
namespace Quorvin.Model.Master;

[MasterTable("mission_rewards")]
public class MissionReward : MasterRecord
{
    public int missionId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class MasterMissionRewardController : Table<MissionReward>
{
    RowIndex<int, MissionReward> Missions => field ??= new(this, reward => reward.missionId);

    public IReadOnlyList<MissionReward> GetRewardsByMissionId(int missionId) => Missions.All(missionId);
}
