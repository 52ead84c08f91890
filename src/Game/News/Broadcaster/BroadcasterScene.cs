/*
 * Shows the news feed in four tabs, and the comics from it in a view of their own. SceneStart
 * loads the feed, brings the read ids up to date and selects the first tab, whose click action
 * runs Fill. Fill sorts and filters the feed into shown, from which the list draws its rows by
 * index, and sets the button for marking. Opening an item or marking them all changes the read ids
 * first and then runs Fill again, so that the marks follow.
 */
using R3;

namespace Quorvin.Scene;

/// The news of the broadcasting club, including comics.
[TipsTag("common")]
[SceneManifest("Broadcaster", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class BroadcasterScene : SceneBase<BroadcasterScene>
{
    public enum BroadcasterTabMode { All, Entertainment, Walkthrough, Etc }

    const int NumberOfAllTabContentsMax = 10;

    /// <summary>
    /// Indexed by BroadcasterTabMode, so both need the same order, which is also that of the tabs.
    /// The entry for All only holds the place: Fill doesn't compare with it.
    /// </summary>
    static readonly string[] Categories = ["", BroadcasterCommon.Entertainment, BroadcasterCommon.Walkthrough, BroadcasterCommon.Etc];

    [Layout] readonly TabController tabs = null!;
    [Layout] readonly ScrollListPool list = null!;
    [Layout] readonly SceneObject emptyNotice = null!, comicView = null!;
    [Layout] readonly WebPicture comic = null!;
    [Layout] readonly Button marksAsReadButton = null!, homepageButton = null!, closeComicButton = null!;

    Broadcasts? broadcastsResponse;
    List<Broadcast> shown = [];

    BroadcasterTabMode CurrentTabMode => (BroadcasterTabMode)tabs.GetActiveTabIndex();

    protected override void OnCreated()
    {
        list.OnShow += (index, row) => Show(row.Get<BroadcastItem>()!, shown[index]);
        for (int i = 0; i < Categories.Length; i++) tabs.SetTabClickAction(i, () => Fill(fromTheTop: true));
        marksAsReadButton.OnOneClick(MarkAll);
        homepageButton.OnOneClick(() => GUI.ExternalLink.ExternalLink.OpenURL(GameDefine.OfficialHomepageUrl));
        closeComicButton.OnOneClick(() => comicView.Active = false);
    }

    protected override void SceneStart()
    {
        (comicView.Active, emptyNotice.Active, marksAsReadButton.Interactable) = (false, false, false);
        var request = new BroadcastsTask();
        NetworkManager.I.Connect(new(request)
        {
            OnSuccess = () =>
            {
                // The scene may be gone when the answer comes, and the answer may be null.
                if (!this.Alive() || request.BroadcastsResponse is not { } feed) return;
                broadcastsResponse = feed;
                BroadcasterCommon.CleanAlreadyReadContentsUp(feed);
                // Comes before SetTab, so that the rows are drawn with the new marks; the count
                // itself isn't needed here.
                BroadcasterCommon.GetNewCount(feed);    // marks old news as read
                tabs.SetTab(0);
                AudioManager.I.PlaySe(Sound.NewsReady);
            },
        });
    }

    void Fill(bool fromTheTop)
    {
        if (broadcastsResponse == null) return;
        // Items with ids 4, 9 and 2 and priorities 1, 2 and 1 come out as 9, 2, 4. Of twelve
        // items, the last two are left out of All.
        var ordered = broadcastsResponse.broadcasts.OrderByDescending(line => line.priority).ThenBy(line => line.id);
        shown = [.. CurrentTabMode == BroadcasterTabMode.All ? ordered.Take(NumberOfAllTabContentsMax)
            : ordered.Where(line => line.category == Categories[(int)CurrentTabMode])];
        emptyNotice.Active = shown.Count == 0;
        list.SetItemCount(shown.Count, fromTheTop);
        marksAsReadButton.OpenUnless(BroadcasterCommon.GetNewCount(broadcastsResponse) > 0 ? null : "AllRead");
    }

    // An item without a link is read in the list, and no longer marked at the next visit.
    void Show(BroadcastItem row, Broadcast line)
    {
        // SetContent looks up whether the item is new, so it has to run before the item is marked
        // as read; otherwise the row would never show it as new.
        row.SetContent(line, Open);
        if (line.url == "") BroadcasterCommon.AddAlreadyReadContents(line.id);
    }

    void Open(Broadcast line)
    {
        BroadcasterCommon.AddAlreadyReadContents(line.id);
        CrashService.LogEvent("BroadcastLog", "Id", $"{line.id}");
        Fill(fromTheTop: false);
        // The url of a comic goes through BroadcastPictureUrl and is shown in the scene; that of
        // another item is opened as it is.
        if (line.kind == BroadcasterCommon.Comic) ShowComicView(line.url);
        else GUI.ExternalLink.ExternalLink.OpenURL(line.url);
    }

    void ShowComicView(string url)
    {
        comicView.Active = true;
        comic.Show(GameDefine.BroadcastPictureUrl(url));
    }

    void MarkAll()
    {
        // Covers the whole feed, not only the active tab. The feed can't be null here, because
        // only Fill opens the button, after its own check for null.
        BroadcasterCommon.AddAlreadyReadContents(broadcastsResponse!.broadcasts.Select(line => line.id));
        Fill(fromTheTop: false);
    }

    public override void SceneBackKeyDelegate()
    {
        if (comicView.Active) comicView.Active = false;
        else MyPageScene.ChangeScene();
    }
}
