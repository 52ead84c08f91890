namespace Quorvin.Scene.MyPage;

/// Is there while a campaign runs, and counts the rewards that can be taken.
public sealed class MyPageCampaignMissionButton : Component
{
    [Layout] readonly CountPopupBalloon countBalloon = null!;

    /// Calls the player to a new sheet when nothing can be taken. Home does without it.
    [Layout] readonly SceneObject? nonClearBalloon;

    /// Without a campaign, too.
    [Layout] readonly bool stays;

    public void Setup()
    {
        var sheets = Player.Mission.GetMissionSheetsByCategory(MissionSheet.Category.Campaign);
        Object.Active = stays || sheets.GetValidSheets().Count > 0;
        int waiting = countBalloon.Count = sheets.Sum(sheet => sheet.CountWaitingRewards());
        nonClearBalloon?.Active = waiting == 0 && sheets.Exists(NewSheets.Contain);
    }
}
