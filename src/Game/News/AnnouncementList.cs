/*
 * Filters one set of announcements by tab and feeds the result to a pooled list. InitContent
 * stores the set, counts the unread ones for the badges and selects the first tab, whose click
 * action runs Fill. Fill rebuilds shown and then tells the pool the number of rows; the pool asks
 * for rows by index, so shown must be replaced before the count. UpdateReadMarks repeats the
 * counting and filling once the read ids have changed.
 */
namespace Quorvin.Scene;

/// The announcements in tabs, with marks on unread ones.
public sealed class AnnouncementList : Component
{
    [Layout] readonly TabController tabController = null!;
    [Layout] readonly List<AnnouncementTabData> announcementTabDataList = [];
    [Layout] readonly ScrollListPool scrollListPool = null!;
    [Layout] readonly SceneObject emptyAnnouncementTextObject = null!;

    List<AnnouncementContent> all = [], shown = [];
    Action<int>? onClickContent;

    protected override void OnCreated()
    {
        emptyAnnouncementTextObject.Active = false;
        scrollListPool.OnShow += (index, row) => row.Get<AnnouncementListContent>()!.SetAnnouncement(shown[index], IsUnread(shown[index]),
            id => onClickContent?.Invoke(id));
        for (int i = 0; i < announcementTabDataList.Count; i++)
        {
            // The actions run after the loop, when i has reached the number of tabs; the copy
            // keeps each tab's own index.
            int tab = i;
            announcementTabDataList[i].ShowUnread(0);
            tabController.SetTabClickAction(i, () => Fill(tab, fromTheTop: true));
        }
    }

    public void InitContent(List<AnnouncementContent> contents, Action<int> onClickContent)
    {
        (all, this.onClickContent) = (contents, onClickContent);
        CountUnread();
        tabController.SetTab(0);
        // Fill turns the notice off while all is empty, so an answer without announcements shows
        // it only through this line, after SetTab.
        emptyAnnouncementTextObject.Active = shown.Count == 0;
    }

    /// Keeps the current tab if it contains the announcement.
    public void SwitchTabByAnnouncementId(int id)
    {
        if (all.Find(content => content.id == id) is not { } read || Includes(tabController.GetActiveTabIndex(), read)) return;
        int tab = announcementTabDataList.FindIndex(data => data.Includes(AnnouncementScene.GetCategoryByString(read.category)));
        // An announcement whose category is in no tab gives -1 and leaves the tab as it is.
        if (tab >= 0) tabController.SetTab(tab);
    }

    public void UpdateReadMarks()
    {
        CountUnread();
        Fill(tabController.GetActiveTabIndex(), fromTheTop: false);
    }

    void Fill(int tab, bool fromTheTop)
    {
        shown = all.FindAll(content => Includes(tab, content));
        emptyAnnouncementTextObject.Active = all.Count > 0 && shown.Count == 0;
        scrollListPool.SetItemCount(shown.Count, fromTheTop);
    }

    void CountUnread()
    {
        for (int i = 0; i < announcementTabDataList.Count; i++)
            announcementTabDataList[i].ShowUnread(all.Count(content => Includes(i, content) && IsUnread(content)));
    }

    bool Includes(int tab, AnnouncementContent content) => announcementTabDataList[tab].Includes(AnnouncementScene.GetCategoryByString(content.category));

    static bool IsUnread(AnnouncementContent content) => !Announcement.GetAnnouncementReadIds().Contains(content.id);
}
