namespace Quorvin.Scene.CampaignMission;

/// A sheet, and how many rewards wait on it. "!" calls to one on which nothing has been done yet.
public sealed class CampaignMissionCampaignSelectSideBarItem : Component
{
    const string Untouched = "!";

    [Layout] readonly SceneObject onTab = null!, offTab = null!, badge = null!;
    [Layout] readonly Text label = null!, count = null!;

    public event Action<MissionSheet>? OnExchange;

    public MissionSheet? MissionSheet { get; private set; }

    protected override void OnCreated() => Get<Button>().OnOneClick(() =>
    {
        if (MissionSheet != null && !onTab.Active) OnExchange?.Invoke(MissionSheet);
    });

    public void SetData(MissionSheet sheet, bool isSelected)
    {
        MissionSheet = sheet;
        label.Value = sheet.Master?.title ?? "";
        var steps = Player.Mission.GetTypeTargetIdGroupingMissionStep(sheet.id);
        int waiting = steps.Count(step => step.RewardReceivable) + (sheet is { RewardReceivableSelf: true, ExistSheetRewards: true } ? 1 : 0);
        bool untouched = waiting == 0 && !sheet.OverEndAtNow && !steps.Exists(step => step.Cleared);
        badge.Active = waiting > 0 || untouched;
        count.Value = untouched ? Untouched : $"{waiting}";
        SetSelected(isSelected);
    }

    public void SetSelected(bool isSelected) => (onTab.Active, offTab.Active) = (isSelected, !isSelected);
}
