/*
 * Switches between the list of announcements and the text of one, within a single scene.
 * SceneStart requests the announcements, with or without authentication, and only its success
 * handler fills the list and opens the wanted one. The argument doubles as the scene's memory:
 * ShowAnnouncementDetail writes the open id to reading, and OnBackFromDetail clears it. Opening an
 * announcement changes the stored read ids, from which the button and the list's marks are worked
 * out again on the way back.
 */
using R3;

namespace Quorvin.Scene;

/// The club's announcements: a list, and one of them to read.
[TipsTag("common")]
[SceneManifest("Announcement", ComesBack = true, LeftInTutorial = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class AnnouncementScene : SceneBase<AnnouncementScene, AnnouncementScene.Argument>
{
    public enum AnnouncementCategory
    {
        /// <summary>
        /// Unknown is -1, so the others count up from 0 for Campaign to 12 for Other; a name put in
        /// between shifts those after it.
        /// </summary>
        Unknown = -1, Campaign, Event, Update, Gacha, Important, OrivelleMatch, RankingMatch, Success, Default, Maintenance, Bug, EventDetail, Other,
    }

    public enum AnnouncementViewState { List, Detail }

    public sealed record Argument
    {
        /// The player is logged in: there may be personal announcements, and links to other screens. At the
        /// title, only the start button leads into the game, because it loads the data.
        public bool showAfterAuthContent;
        public bool isNextSceneMyPage, isPreviousSceneMyPage;

        /// The announcement to open at once.
        public int? announcementId;

        /// The open announcement. It is still open when the player comes back from a link in it.
        public int? reading;
    }

    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly AnnouncementList announcementList = null!;
    [Layout] readonly AnnouncementDetail announcementDetail = null!;
    [Layout] readonly SceneObject marksAsReadButtonRoot = null!;
    [Layout] readonly Button marksAsReadButton = null!, broadcastsButton = null!;

    Argument argument = new();
    AnnouncementContents announcementContents = new();
    AnnouncementViewState currentState;

    IEnumerable<int> Ids => announcementContents.announcements.Select(content => content.id);

    /// <summary>
    /// Upper and lower case matter. A string without a case here becomes Unknown, and such an
    /// announcement appears only in a tab that includes Unknown.
    /// </summary>
    public static AnnouncementCategory GetCategoryByString(string category) => category switch
    {
        "campaign" => AnnouncementCategory.Campaign,
        "event" => AnnouncementCategory.Event,
        "update" => AnnouncementCategory.Update,
        "gacha" => AnnouncementCategory.Gacha,
        "important" => AnnouncementCategory.Important,
        "orivelle_match" => AnnouncementCategory.OrivelleMatch,
        "ranking_match" => AnnouncementCategory.RankingMatch,
        "success" => AnnouncementCategory.Success,
        "default" => AnnouncementCategory.Default,
        "maintenance" => AnnouncementCategory.Maintenance,
        "bug" => AnnouncementCategory.Bug,
        _ => AnnouncementCategory.Unknown,
    };

    protected override void OnCreated() => marksAsReadButton.OnOneClick(MarkAll);

    protected override void SceneStart(Argument? argument)
    {
        this.argument = argument ?? new();
        Show(AnnouncementViewState.List);
        marksAsReadButton.Interactable = false;
        commonHeader.GlobalMenuButton.Object.Active = broadcastsButton.Object.Active = this.argument.showAfterAuthContent;
        var request = this.argument.showAfterAuthContent ? new AnnouncementsWithAuthTask() : new AnnouncementsTask();
        NetworkManager.I.Connect(new(request)
        {
            OnSuccess = () =>
            {
                // Must be set before the calls below, because Ids and ShowAnnouncementDetail
                // search it. An answer of null counts as no announcements.
                announcementContents = request.Announcements ?? new();
                announcementList.InitContent(announcementContents.announcements, ShowAnnouncementDetail);
                UpdateMarkButton();
                // With reading 8 and announcementId 5, number 8 opens; with neither of them, the
                // list stays.
                if ((this.argument.reading ?? this.argument.announcementId) is { } id) ShowAnnouncementDetail(id);
            },
        });
    }

    public override void SceneBackKeyDelegate()
    {
        // A player who came for one announcement hasn't seen the list yet.
        if (currentState == AnnouncementViewState.Detail && argument.announcementId == null) OnBackFromDetail();
        else Close();
    }

    public void ShowAnnouncementDetail(int announcementId)
    {
        if (announcementContents.announcements.Find(content => content.id == announcementId) is not { } chosen)
        {
            // The back button then leads to the list.
            (argument.announcementId, argument.reading) = (null, null);
            PassingNote.Show(Localize.I.Get("AnnouncementOver"), "InfoToast");
            return;
        }
        Show(AnnouncementViewState.Detail);
        announcementDetail.Destroy();
        // Set only for an announcement that was found, so it has a value while the detail is open;
        // OnBackFromDetail depends on that.
        argument.reading = announcementId;
        CrashService.LogEvent("AnnouncementLog", "Id", $"{announcementId}");
        announcementDetail.InitContent(chosen, argument.showAfterAuthContent);
        // The list keeps its old marks for now; OnBackFromDetail refreshes them.
        Announcement.UpdateReadIdJson(announcementId);
    }

    public void OnBackFromDetail()
    {
        UpdateMarkButton();
        Show(AnnouncementViewState.List);
        // Needs reading, which is cleared only afterwards. The tab is chosen before
        // UpdateReadMarks, because that refills the active one.
        announcementList.SwitchTabByAnnouncementId(argument.reading!.Value);
        argument.reading = null;
        announcementList.UpdateReadMarks();
    }

    /// <summary>
    /// Changes to MyPageScene only if the argument asks for it and the history doesn't have that
    /// scene at index 1. A history with a single entry gives null there, which counts as not having
    /// it.
    /// </summary>
    public void Close()
    {
        // The player may have followed links in the meantime, so the previous screen is irrelevant.
        if (argument.isNextSceneMyPage && SceneManager.I.History.ElementAtOrDefault(1)?.SceneType != typeof(MyPageScene)) MyPageScene.ChangeScene();
        else SceneManager.I.ChangePrevious();
    }

    void Show(AnnouncementViewState state)
    {
        currentState = state;
        bool list = state == AnnouncementViewState.List;
        (announcementList.Object.Active, marksAsReadButtonRoot.Active, announcementDetail.Object.Active) = (list, list, !list);
    }

    /// <summary>
    /// With ids 3, 5 and 8 and read ids 3 and 8, Except leaves 5 and the button opens. With none
    /// left, or no announcements at all, it gets the reason AllRead.
    /// </summary>
    void UpdateMarkButton() => marksAsReadButton.OpenUnless(Ids.Except(Announcement.GetAnnouncementReadIds()).Any() ? null : "AllRead");

    void MarkAll()
    {
        Announcement.MarksAsReadAllAnnouncement(Ids);
        UpdateMarkButton();
        announcementList.UpdateReadMarks();
    }
}
