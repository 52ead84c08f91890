using Quorvin.Model;

namespace Quorvin.Network;

/// The reward for all missions of a sheet.
public class ReceiveMissionSheetRewardTask(int missionSheetId) : ApiTask<MissionRewardResponse>(Post, $"/mission_sheets/{missionSheetId}/receive_reward")
{
    protected override void UpdateModel()
    {
        Player.Mission.ReceiveMissionSheetReward(missionSheetId);
        Answer?.Receive();
    }
}
