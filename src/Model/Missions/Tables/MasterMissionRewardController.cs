namespace Quorvin.Model;

[MasterTable("mission_rewards")]
public class MasterMissionRewardController : SOTableController<Master.MissionReward, Master.MissionRewardContainer>
{
    RowIndex<int, Master.MissionReward> Missions => field ??= new(this, reward => reward.missionId);

    public IReadOnlyList<Master.MissionReward> GetRewardsByMissionId(int missionId) => Missions.All(missionId);
}
