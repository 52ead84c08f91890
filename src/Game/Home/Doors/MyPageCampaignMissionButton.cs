namespace Quorvin.Scene.MyPage;

/// Visible while a campaign runs. Shows the number of rewards that can be claimed.
public sealed class MyPageCampaignMissionButton : Component
{
    [Layout] readonly CountPopupBalloon countBalloon = null!;

    /// Marks a new sheet when there is nothing to claim. The home screen leaves it out.
    [Layout] readonly SceneObject? nonClearBalloon;

    /// Stays visible without a campaign.
    [Layout] readonly bool stays;

    public void Setup()
    {
        var sheets = Player.Mission.GetMissionSheetsByCategory(MissionSheet.Category.Campaign);
        Object.Active = stays || sheets.GetValidSheets().Count > 0;
        int waiting = countBalloon.Count = sheets.Sum(sheet => sheet.CountWaitingRewards());
        nonClearBalloon?.Active = waiting == 0 && sheets.Exists(NewSheets.Contain);
    }
}
