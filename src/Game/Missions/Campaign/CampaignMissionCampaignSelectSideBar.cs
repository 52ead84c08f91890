/*
 * Shows the sheets in reusable items and publishes the selected one. A press on an item and the
 * fallback in SetData both go through Select, which stores the id, updates the items and then
 * emits. SetData needs at least one sheet, because the fallback takes the first.
 */
using R3;

namespace Quorvin.Scene.CampaignMission;

/// The list of mission sheets.
public sealed class CampaignMissionCampaignSelectSideBar : Component
{
    readonly Subject<MissionSheet> onChangeMissionSheet = new();
    readonly List<CampaignMissionCampaignSelectSideBarItem> items = [];
    int? selected;

    [Layout] readonly CampaignMissionCampaignSelectSideBarItem item = null!;
    [Layout] readonly SceneObject place = null!;

    public Observable<MissionSheet> OnChangeMissionSheet => onChangeMissionSheet;

    /// Keeps the selected sheet without raising an event. If it is gone, the first one is selected.
    public void SetData(List<MissionSheet> sheets)
    {
        // Items are added but never removed, so each is subscribed to Select just once.
        while (items.Count < sheets.Count)
        {
            var added = item.Object.Copy<CampaignMissionCampaignSelectSideBarItem>(place);
            added.OnExchange += Select;
            items.Add(added);
        }
        items.Fill(sheets, (item, sheet) => item.SetData(sheet, sheet.id == selected));
        if (!sheets.Exists(sheet => sheet.id == selected)) Select(sheets[0]);
    }

    void Select(MissionSheet sheet)
    {
        selected = sheet.id;
        items.ForEach(item => item.SetSelected(item.MissionSheet?.id == selected));
        onChangeMissionSheet.OnNext(sheet);
    }

    protected override void OnDestroyed() => onChangeMissionSheet.Dispose();
}
