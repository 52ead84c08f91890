/*
 * Displays one sheet as a tab and reports a press through OnExchange, leaving it to the listener
 * to call SetSelected.
 */
namespace Quorvin.Scene.CampaignMission;

/// A sheet with the number of rewards to claim. New sheets are marked in blue, rewards in red.
public sealed class CampaignMissionCampaignSelectSideBarItem : Component
{
    [Layout] readonly SceneObject onTab = null!, offTab = null!, badge = null!, untouched = null!;
    [Layout] readonly Text label = null!, count = null!;

    public event Action<MissionSheet>? OnExchange;

    public MissionSheet? MissionSheet { get; private set; }

    protected override void OnCreated() => Get<Button>().OnOneClick(() =>
    {
        // A press before SetData, or on the tab that is already selected, raises no event.
        if (MissionSheet != null && !onTab.Active) OnExchange?.Invoke(MissionSheet);
    });

    public void SetData(MissionSheet sheet, bool isSelected)
    {
        MissionSheet = sheet;
        label.Value = sheet.Master?.title ?? "";
        int waiting = sheet.CountWaitingRewards();
        badge.Active = waiting > 0;
        count.Value = $"{waiting}";
        // Waiting rewards take precedence over the mark for a new sheet. SetSelected must follow,
        // as it clears that mark on the selected tab.
        untouched.Active = waiting == 0 && NewSheets.Contain(sheet);
        SetSelected(isSelected);
    }

    public void SetSelected(bool isSelected)
    {
        (onTab.Active, offTab.Active) = (isSelected, !isSelected);
        if (isSelected) untouched.Active = false;
    }
}
