using R3;

namespace Quorvin.Scene;

/// What the club has to announce: a list, and one of them to read.
[TipsTag("common")]
[SceneManifest("Announcement", ComesBack = true, LeftInTutorial = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class AnnouncementScene : SceneBase<AnnouncementScene, AnnouncementScene.Argument>
{
    public enum AnnouncementCategory
    {
        Unknown = -1, Campaign, Event, Update, Gacha, Important, OrivelleMatch, RankingMatch, Success, Default, Maintenance, Bug, EventDetail, Other,
    }

    public enum AnnouncementViewState { List, Detail }

    public sealed record Argument
    {
        /// The player is in the game: there may be notices for her alone, and ways to other screens. From the title only its start button
        /// leads in, which fetches what the game needs.
        public bool showAfterAuthContent;
        public bool isNextSceneMyPage, isPreviousSceneMyPage;

        /// Opens this one at once.
        public int? announcementId;

        /// Being read. Whoever comes back from a link in it reads on.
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
                announcementContents = request.Announcements ?? new();
                announcementList.InitContent(announcementContents.announcements, ShowAnnouncementDetail);
                UpdateMarkButton();
                if ((this.argument.reading ?? this.argument.announcementId) is { } id) ShowAnnouncementDetail(id);
            },
        });
    }

    public override void SceneBackKeyDelegate()
    {
        // Whoever came for one of them hasn't seen the list.
        if (currentState == AnnouncementViewState.Detail && argument.announcementId == null) OnBackFromDetail();
        else Close();
    }

    public void ShowAnnouncementDetail(int announcementId)
    {
        if (announcementContents.announcements.Find(content => content.id == announcementId) is not { } chosen)
        {
            // Whoever came for it finds the others.
            (argument.announcementId, argument.reading) = (null, null);
            PassingNote.Show(Localize.I.Get("AnnouncementOver"), "InfoToast");
            return;
        }
        Show(AnnouncementViewState.Detail);
        announcementDetail.Destroy();
        argument.reading = announcementId;
        CrashService.LogEvent("AnnouncementLog", "Id", $"{announcementId}");
        announcementDetail.InitContent(chosen, argument.showAfterAuthContent);
        Announcement.UpdateReadIdJson(announcementId);
    }

    public void OnBackFromDetail()
    {
        UpdateMarkButton();
        Show(AnnouncementViewState.List);
        announcementList.SwitchTabByAnnouncementId(argument.reading!.Value);
        argument.reading = null;
        announcementList.UpdateReadMarks();
    }

    public void Close()
    {
        // The player may have followed links meanwhile, so the screen that was left last says nothing.
        if (argument.isNextSceneMyPage && SceneManager.I.History.ElementAtOrDefault(1)?.SceneType != typeof(MyPageScene)) MyPageScene.ChangeScene();
        else SceneManager.I.ChangePrevious();
    }

    void Show(AnnouncementViewState state)
    {
        currentState = state;
        bool list = state == AnnouncementViewState.List;
        (announcementList.Object.Active, marksAsReadButtonRoot.Active, announcementDetail.Object.Active) = (list, list, !list);
    }

    void UpdateMarkButton() => marksAsReadButton.OpenUnless(Ids.Except(Announcement.GetAnnouncementReadIds()).Any() ? null : "AllRead");

    void MarkAll()
    {
        Announcement.MarksAsReadAllAnnouncement(Ids);
        UpdateMarkButton();
        announcementList.UpdateReadMarks();
    }
}
