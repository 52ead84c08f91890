/*
 * Finds the rewards of a mission through an index on missionId, created on first use.
 */
namespace Quorvin.Model;

public class MasterMissionRewardController : Table<Master.MissionReward>
{
    RowIndex<int, Master.MissionReward> Missions => field ??= new(this, reward => reward.missionId);

    public IReadOnlyList<Master.MissionReward> GetRewardsByMissionId(int missionId) => Missions.All(missionId);
}
