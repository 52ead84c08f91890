/*
 * Holds the rewards for partial targets and builds the list of a mission's steps from them.
 * PlayerMissionController then chooses which steps to show.
 */
namespace Quorvin.Model.Master;

[MasterTable("mission_intermediate_rewards")]
public class MissionIntermediateReward : MasterRecord
{
    public int missionId;
    public int targetValue;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class MasterMissionIntermediateRewardController : Table<MissionIntermediateReward>
{
    RowIndex<int, MissionIntermediateReward> Missions => field ??= new(this, reward => reward.missionId);

    /// The intermediate steps by their targets, then the last one, regardless of its target.
    public List<MissionStep> GetMissionSteps(Model.Mission mission)
    {
        // Rows with the targets 30, 10 and 10 give two steps: 10 with two rewards, then 30 with
        // one.
        List<MissionStep> steps = [.. Missions.All(mission.id).GroupBy(reward => reward.targetValue).OrderBy(group => group.Key)
            .Select(group => new MissionStep(mission, group))];
        var end = new MissionStep(mission);
        // A mission without rewards of its own gets no last step, so the list can be empty.
        if (end.Rewards.Count > 0) steps.Add(end);
        return steps;
    }
}
