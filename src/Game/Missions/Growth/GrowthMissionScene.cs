/*
 * Runs the growth mission screen: it loads the sheets, shows one, and moves on when that sheet is
 * finished. Request refills sheets from the server's answer and then calls Show or Continue, so
 * these two work on fresh data. Pressing a receive button leads to Receive, which claims, reloads,
 * and shows the same sheet again or the next. The fields sheets and displayed hold the state that
 * Show, ShowTabs and Receive share.
 */
using Quorvin.Characters;
using Quorvin.GUI.GrowthMission;
using Quorvin.Scene.Mission;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// Leads a new school through its first weeks: sheets with nine missions each, one after another.
[TipsTag("common")]
[SceneManifest("GrowthMission", ComesBack = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class GrowthMissionScene : SceneBase<GrowthMissionScene>
{
    public const int MissionCountPerMissionSheet = 9;

    readonly List<GrowthMissionPanel> panels = [];
    readonly List<GrowthMissionSheetButton> sheetButtons = [];
    List<(GrowthMissionSheetData Data, MissionSheet Sheet)> sheets = [];
    /// <summary>
    /// An id rather than a sheet, because Request replaces the list and Displayed must find the new
    /// entry.
    /// </summary>
    int displayed;

    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly SceneObject content = null!, panelPlace = null!, sheetButtonsParent = null!, sheetCompleteObject = null!;
    [Layout] readonly GrowthMissionPanel panel = null!;
    [Layout] readonly GrowthMissionSheetButton sheetButton = null!;
    [Layout] readonly GrowthMissionSheetRewardButton sheetRewardButton = null!;
    [Layout] readonly LiveFigure sheetCharacterView = null!;

    (GrowthMissionSheetData Data, MissionSheet Sheet) Displayed => sheets.Find(entry => entry.Sheet.id == displayed);

    /// <summary>
    /// The first sheet in library order whose own reward is unclaimed. Find gives an empty tuple
    /// when there is none, hence null.
    /// </summary>
    int? Progressing => sheets.Find(sheet => !sheet.Sheet.rewardReceived).Sheet?.id;

    protected override void OnCreated()
    {
        // Stays hidden until Show has data.
        content.Active = false;
        for (int i = 0; i < MissionCountPerMissionSheet; i++)
        {
            panels.Add(panel.Object.Copy<GrowthMissionPanel>(panelPlace));
            panels[i].OnReceive += Receive;
        }
        sheetRewardButton.OnReceive += Receive;
    }

    protected override void SceneStart()
    {
        TutorialData.SetFirstMyPageVisitedAfterTutorialCompletedGuideShown();
        Request(() =>
        {
            if (Progressing is { } id) Show(id);
            else DialogUtil.ShowOkDialog(Localize.I.Get("Error"), Localize.I.Get("NotExistsProgressingMissionSheet"), () => MyPageScene.ChangeScene());
        });
    }

    // When a sheet is complete, the next one starts to count.
    void Request(Action then) => NetworkManager.I.Connect(new(new MissionSheetTask(MissionSheet.Category.Growth))
    {
        OnSuccess = () =>
        {
            sheets = Known(Player.Mission.GetMissionSheetsByCategory(MissionSheet.Category.Growth));
            then();
        },
    });

    static List<(GrowthMissionSheetData, MissionSheet)> Known(List<MissionSheet> held)
    {
        // Without a library every held sheet is left out, and SceneStart finds nothing in
        // progress.
        var library = GrowthMissionLibrary.I?.OrderedSheets.ToList() ?? [];
        int[] strangers =
        [
            .. library.Select(data => data.missionSheetId).Except(held.Select(sheet => sheet.id)),
            .. held.Select(sheet => sheet.id).Except(library.Select(data => data.missionSheetId)),
        ];
        if (strangers.Length > 0) Log.Error($"[GrowthMissionScene] left out, since only one side knows them: {string.Join(", ", strangers)}");
        // Library order is kept, which Progressing and the locks rely on. Library 1, 2, 3 and held
        // 2, 3, 4 keep 2 and 3, and log 1 and 4.
        return [.. from data in library join sheet in held on data.missionSheetId equals sheet.id select (data, sheet)];
    }

    void Show(int id)
    {
        // Must come first, since Displayed looks up this id; the id has to be in sheets.
        displayed = id;
        var (data, sheet) = Displayed;
        content.Active = true;
        commonHeader.SetTitle(data.sceneNameKey);
        (sheetCharacterView.Person, sheetCharacterView.Outfit) = ($"c{data.characterViewProfileId:D2}", data.characterViewClothing);
        ShowTabs(data.groupId);
        if (sheet.missions.Count != panels.Count) Log.Error("There aren't as many panels as missions");
        panels.Fill(sheet.missions, (panel, mission) => panel.SetMission(mission));
        sheetRewardButton.SetMissionSheet(sheet);
        sheetCompleteObject.Active = sheet.AlreadyReceivedAllMissionReward;
    }

    void Choose(int id)
    {
        Show(id);
        // The sheet may be viewed early, but the player is told if a mission has not started yet.
        if (Displayed.Sheet.missions.Exists(mission => !mission.OverChallengeStartAtNow)) PassingNote.Show(Localize.I.Get("GrowthSheetAhead"), "InfoToast");
    }

    void ShowTabs(int group)
    {
        var tabs = sheets.FindAll(sheet => sheet.Data.groupId == group);
        // Buttons are reused and only added, so Choose is subscribed once for each.
        while (sheetButtons.Count < tabs.Count)
        {
            sheetButtons.Add(sheetButton.Object.Copy<GrowthMissionSheetButton>(sheetButtonsParent));
            sheetButtons[^1].OnChosen += Choose;
        }
        // Sheets after the one in progress look locked: with index 3 in progress, 4 and on. With
        // -1, all are claimed and none is locked.
        int open = sheets.FindIndex(sheet => sheet.Sheet.id == Progressing);
        sheetButtons.Fill(tabs, (button, tab) => button.Set(tab.Sheet.id, Localize.I.Get(tab.Data.tabNameKey), tab.Sheet.id == displayed, open >= 0
            && sheets.IndexOf(tab) > open));
    }

    // Claims all available rewards of the sheet, no matter which one was pressed. The last mission also brings the reward for all nine.
    void Receive()
    {
        var (data, sheet) = Displayed;
        int[] waiting = [.. sheet.missions.Where(mission => mission.RewardReceivable).Select(mission => mission.id)];
        // Read before the request, since claiming changes the sheet and the callback still needs
        // to know.
        bool done = sheet.RewardReceivableSelf;
        List<ApiTask<MissionRewardResponse>> tasks = [];
        if (waiting.Length > 0) tasks.Add(new ReceiveAllMissionRewardsTask(waiting));
        if (done) tasks.Add(new ReceiveMissionSheetRewardTask(displayed));
        MissionRewards.Receive(commonHeader.StarCoinWithCharacterCapacity, [.. tasks], () => Request(done ? Continue : () => Show(displayed)),
            done ? [Localize.I.Get(data.completeDialogTitleKey), Localize.I.Get(data.completeDialogBodyKey)] : []);
    }

    void Continue()
    {
        if (Progressing is not { } next)
        {
            MyPageScene.ChangeScene();
            return;
        }
        Show(next);
        // Tutorial words open only here, on moving to a new sheet, not on entering the scene.
        var words = sheets.Find(entry => entry.Sheet.id == next).Data.tutorialKeys;
        if (words.Length > 0) TutorialCommentaryDialog.Open([.. words.Select(key => CommentaryData.Words(key, setBefore: false))]);
    }
}
