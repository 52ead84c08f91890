using R3;

namespace Quorvin.Scene.CampaignMission;

/// The sheets to choose from.
public sealed class CampaignMissionCampaignSelectSideBar : Component
{
    readonly Subject<MissionSheet> onChangeMissionSheet = new();
    readonly List<CampaignMissionCampaignSelectSideBarItem> items = [];
    int? selected;

    [Layout] readonly CampaignMissionCampaignSelectSideBarItem item = null!;
    [Layout] readonly SceneObject place = null!;

    public Observable<MissionSheet> OnChangeMissionSheet => onChangeMissionSheet;

    /// The selected sheet stays, and nobody hears of it. When it is gone, the first takes its place.
    public void SetData(List<MissionSheet> sheets)
    {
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
