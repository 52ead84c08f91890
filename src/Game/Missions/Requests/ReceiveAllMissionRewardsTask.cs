/*
 * Claims the rewards of several missions in one request and then applies the answer, if any.
 */
using Quorvin.Model;

namespace Quorvin.Network;

public class ReceiveAllMissionRewardsTask(IEnumerable<int> missionIds) : ApiTask<MissionRewardResponse>(Post, "/missions/receive_list")
{
    protected override void PrepareRequest() => AddRequestBody("missionIds", missionIds);

    protected override void UpdateModel() => Answer?.Receive();
}
