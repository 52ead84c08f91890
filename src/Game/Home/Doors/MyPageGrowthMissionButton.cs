using Quorvin.Tutorial;

namespace Quorvin.Scene.MyPage;

/// Leads to the beginner missions after the player's first own match. Players who have completed them see the next reward for a stronger team instead.
public sealed class MyPageGrowthMissionButton : Component
{
    const string FirstMissions = "growthmission", RankMission = "Mission::Type::YouthRank";

    [Layout] readonly SceneObject balloon = null!;
    [Layout] readonly Text label = null!, note = null!;

    static List<MissionSheet> Sheets => Player.Mission.GetMissionSheetsByCategory(MissionSheet.Category.Growth);

    public static Model.MissionSheet? CurrentSheet => Sheets.Find(sheet => !sheet.rewardReceived);

    /// The player's rank is above all ranks that the missions ask for.
    static bool IsOutgrown => Player.User.User?.youthRank > Master.MissionSheet.GetByCategory(MissionSheet.Category.Growth)
        .SelectMany(sheet => Master.Mission.GetBySheetId(sheet.id)).Where(mission => mission.type == RankMission).Max(mission => mission.targetValue);

    public void Set()
    {
        var current = CurrentSheet;
        Get<Door>()!.Place = FirstMissions;
        if (current is not { ExistReceivableRewardInSheet: true } && IsOutgrown && ShowStrength()) return;
        Object.Active = current != null && !Player.Mypage.IsNewcomer && !ClubRoomGuide.Waits;
        balloon.Active = current is { ExistReceivableRewardInSheet: true };
        if (current?.Master is not { } sheet) return;
        label.Value = Localize.I.Get("HomeGrowthMissions");
        note.Value = balloon.Active ? Localize.I.Get("HomeMissionReward") : current.missions.Find(mission => !mission.cleared) is { } next
            ? Localize.I.Format("HomeNextMission", next.Title) : sheet.title;
    }

    bool ShowStrength()
    {
        if (TeamEvaluationMissionDialog.LocalTeamEvaluationMission() is not { } best) return false;
        // The stronger team is reported to the server only when a reward is near.
        int strength = Player.Team.GradePoint ?? (int)best.progress, reached = Math.Max((int)best.progress, strength);
        if (best.GetMissionSteps().Where(step => step.TargetValue > reached).MinBy(step => step.TargetValue) is not { } next) return false;
        (Object.Active, balloon.Active, Get<Door>()!.Place) = (true, false, best.Link);
        (label.Value, note.Value) = (next.Title, Localize.I.Format("HomeStrengthMissing", next.TargetValue - strength));
        return true;
    }

    /// Points at the missions on the second day, unless the player has found them herself.
    public void ShowGuide()
    {
        if (!Object.Active || Player.Mypage.IsNewcomer || TutorialData.IsFirstMyPageVisitedAfterTutorialCompletedGuideShown()) return;
        if (Sheets.Exists(sheet => sheet.rewardReceived)) return;
        TutorialData.SetFirstMyPageVisitedAfterTutorialCompletedGuideShown();
        TutorialCommentaryDialog.Open([CommentaryData.Parts(Object), CommentaryData.Words("beginnerMissionGuide1")]);
    }
}
