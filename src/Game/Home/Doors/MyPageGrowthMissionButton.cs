using Quorvin.Dialog;
using Quorvin.Model;
using Quorvin.Tutorial;
using R3;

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

    /// Once, to those who have done none of them.
    public void ShowGuide()
    {
        if (!Object.Active || TutorialData.IsFirstMyPageVisitedAfterTutorialCompletedGuideShown()) return;
        TutorialData.SetFirstMyPageVisitedAfterTutorialCompletedGuideShown();
        if (Player.Mission.GetMissionSheetsByCategory(MissionSheet.Category.Growth).Exists(sheet => sheet.missions.Exists(mission => mission.cleared))) return;
        TutorialCommentaryDialog.OpenAsObservable([CommentaryData.Words("beginnerMissionGuide1"), CommentaryData.Words("beginnerMissionGuide2")])
            .SelectMany(_ => TutorialGuideFingerDialog.OpenAsObservable(new()
            {
                target = Object,
                direction = GuideFingerData.Direction.Up,
                fingerScale = new(0.7f, 0.7f, 1),
                removeButtonEventListener = true,
            }))
            .Subscribe(_ => SceneUtility.ChangeSceneByPath("growthmission"));
    }
}
