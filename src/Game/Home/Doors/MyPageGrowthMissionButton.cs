using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Scene.MyPage;

/// Leads newcomers through their first missions, and goes when all of them are done.
public sealed class MyPageGrowthMissionButton : Component
{
    const int FirstSheet = 501;

    [Layout] readonly SceneObject balloon = null!;
    [Layout] readonly Text label = null!, note = null!;
    [Layout] readonly Image icon = null!;

    static List<MissionSheet> Sheets => Player.Mission.GetMissionSheetsByCategory(MissionSheet.Category.Growth);

    public static Model.MissionSheet? CurrentSheet => Sheets.Find(sheet => !sheet.rewardReceived);

    public void Set()
    {
        var current = CurrentSheet;
        Object.Active = current != null && TutorialData.GetTutorialFinished();
        balloon.Active = current is { ExistReceivableRewardInSheet: true };
        if (current?.Master is not { } sheet) return;
        label.Value = sheet.title;
        note.Value = current.missions.Find(mission => !mission.cleared) is { } next ? Localize.I.Format("HomeNextMission", next.Title)
            : Localize.I.Get("HomeGrowthMissions");
        icon.Picture = Picture.Find($"ui/icons/growth-{sheet.id - FirstSheet + 1}") ?? icon.Picture;
    }

    /// Leads a newcomer to the missions at his first look at home. Whoever has finished a sheet knows them.
    public IEnumerator ShowGuide()
    {
        if (!Object.Active || TutorialData.IsFirstMyPageVisitedAfterTutorialCompletedGuideShown()) yield break;
        if (!Sheets.Exists(sheet => sheet.rewardReceived))
        {
            yield return GuidedTap.On(Object, "beginnerMissionGuide1", GuideFingerData.Direction.Down, Sound.Press);
            SceneManager.I.CurrentScene!.Leave(() => GrowthMissionScene.ChangeScene(option: SceneOption.Additive));
        }
        TutorialData.SetFirstMyPageVisitedAfterTutorialCompletedGuideShown();
    }
}
