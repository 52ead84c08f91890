/*
 * Decides from the current player data which event buttons the menu shows. Nothing here follows
 * later changes, so Show has to be called again after the data is updated. The growth badge
 * depends on its mission sheet alone, while the buttons also need loaded home data and a finished
 * tutorial.
 */
namespace Quorvin.Scene;

/// Current events, shown above the cards of the menu.
public sealed class GlobalMenuEvents : Component
{
    [Layout] readonly SceneObject rankingButton = null!, competitionButton = null!, orderScoutButton = null!, adventureButton = null!,
        beginnerMissionButton = null!, growthBadge = null!;

    public void Show()
    {
        var home = Player.Mypage.Data?.mypage;
        bool free = home != null && TutorialData.GetTutorialFinished();
        // If a scarecrow event exists, it alone decides. Otherwise the start time is included and
        // the end time is not: a ranking from 10:00 to 12:00 is gone at 12:00 sharp.
        rankingButton.Active = free && RankingRuns;
        competitionButton.Active = free && Player.User.CanPlayCompetition && Player.Competition.CurrentCompetition is { InHolding: true };
        // The "!" holds because free is false when home is null, and && then stops.
        orderScoutButton.Active = free && home!.icon.hasAssortmentOrder;
        adventureButton.Active = free && Player.Adventure.Current is { InHolding: true };
        beginnerMissionButton.Active = free && BeginnerMissionEnable();
        growthBadge.Active = MyPage.MyPageGrowthMissionButton.CurrentSheet is { ExistReceivableRewardInSheet: true };
    }

    /// A scarecrow event has priority, even before its matches begin.
    static bool RankingRuns => Player.Scarecrow.Current != null ? Player.Scarecrow.Opened
        : Player.Mypage.Data?.mypage?.icon.ranking is { } current && Master.Ranking.Get((int)current.rankingId) is { } ranking
            && ranking.GameStartAt <= TimeManager.Now && TimeManager.Now < ranking.GameEndAt;

    /// True until a new school has completed the first sheet.
    public static bool BeginnerMissionEnable() => GrowthMissionLibrary.I?.OrderedSheets.FirstOrDefault(sheet => sheet.groupId == 0) is { } first
        && Player.Mission.GetMissionSheetsByCategory(Model.MissionSheet.Category.Growth)
            .Exists(sheet => sheet.id == first.missionSheetId && !sheet.rewardReceived);
}
