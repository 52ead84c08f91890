/*
 * Loads the campaign sheets and joins the side bar to the mission list. Request fetches the data,
 * and Refresh hands the sorted sheets to the side bar. If that changes the selection, the side bar
 * emits and Select fills the mission list and the background. The mission list can ask for another
 * Request, which runs the same path again.
 */
using Quorvin.Seasons;
using R3;

namespace Quorvin.Scene.CampaignMission;

/// The missions of the day, of the week and of current events.
[TipsTag("common")]
[SceneManifest("CampaignMission", ComesBack = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class CampaignMissionScene : SceneBase<CampaignMissionScene>
{
    [Layout] readonly CampaignMissionCampaignSelectSideBar campaignSelectSideBar = null!;
    [Layout] readonly DefaultMissionListView missionListView = null!;
    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly Image background = null!;

    protected override void OnCreated()
    {
        // Both stay hidden until there is data to show.
        campaignSelectSideBar.Object.Active = missionListView.Object.Active = false;
        Own(campaignSelectSideBar.OnChangeMissionSheet.Subscribe(Select));
        Own(missionListView.OnNeedSheetRequest.Subscribe(_ => Request()));
    }

    protected override void SceneStart() => Request();

    public void Request() => NetworkManager.I.Connect(new(new MissionSheetTask(MissionSheet.Category.Campaign)) { OnSuccess = Refresh });

    void Refresh()
    {
        // The order also decides the default, since the side bar falls back on the first sheet.
        var sheets = InOrder(Player.Mission.GetMissionSheetsByCategory(MissionSheet.Category.Campaign)).GetValidSheets();
        if (sheets.Count == 0)
        {
            OkCancelDialog.ShowSimpleDialog(Localize.I.Get("Error"), Localize.I.Get("CampaignMissionNotHeldDesc"), oneButton: true)
                .Subscribe(_ => MyPageScene.ChangeScene());
            return;
        }
        campaignSelectSideBar.Object.Active = true;
        // Emits only if the selected sheet is gone or none was selected. Otherwise Select doesn't
        // run, and the step below has to pass the new record to the mission list.
        campaignSelectSideBar.SetData(sheets);
        // The selected sheet has a new record, too.
        if (missionListView.Sheet is { } shown && sheets.Find(sheet => sheet.id == shown.id) is { } current) missionListView.SetData(current, commonHeader);
    }

    /// Current sheets come first, sorted by importance and then by their end. Past ones follow, the latest first.
    public static IEnumerable<MissionSheet> InOrder(IEnumerable<MissionSheet> sheets) =>
        sheets.OrderBy(sheet => sheet.OverEndAtNow).ThenByDescending(sheet => sheet.priority).ThenBy(sheet => sheet.OverEndAtNow ? -sheet.endAt : sheet.endAt);

    void Select(MissionSheet sheet)
    {
        // The time may have run out since the sheets were loaded. The mission list keeps its
        // content, and the sheets are requested again after the dialog.
        if (sheet.OverReceiveRewardEndAtNow)
        {
            OkCancelDialog.ShowSimpleDialog(Localize.I.Get("Error"), Localize.I.Get("CampaignMissionOutOfChallengeDateDesc"), true).Subscribe(_ => Request());
            return;
        }
        NewSheets.Open(sheet);
        missionListView.Object.Active = true;
        missionListView.SetData(sheet, commonHeader);
        // If no picture is found, the current background stays.
        background.Picture = Picture.Find($"ui/backgrounds/{PlacePictures.Of(sheet.Master?.backgroundImagePath ?? "")}") ?? background.Picture;
    }
}
