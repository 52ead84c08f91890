/*
 * Claims one mission's reward and applies the answer, if any.
 */
using Quorvin.Model;

namespace Quorvin.Network;

public class ReceiveMissionRewardTask(int missionId) : ApiTask<MissionRewardResponse>(Post, $"/missions/{missionId}/receive_reward")
{
    protected override void UpdateModel() => Answer?.Receive();
}
