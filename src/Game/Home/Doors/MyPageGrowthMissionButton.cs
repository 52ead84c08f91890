using Quorvin.Model;

namespace Quorvin.Scene.MyPage;

/// Leads newcomers through their first missions, and goes when all of them are done.
public sealed class MyPageGrowthMissionButton : Component
{
    [Layout] readonly SceneObject balloon = null!;

    public void Set()
    {
        var current = Player.Mission.GetMissionSheetsByCategory(MissionSheet.Category.Growth).Find(sheet => !sheet.rewardReceived);
        Object.Active = current != null && TutorialData.GetTutorialFinished();
        balloon.Active = current is { ExistReceivableRewardInSheet: true };
    }
}
