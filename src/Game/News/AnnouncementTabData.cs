namespace Quorvin.Scene;

/// The contents of a tab, and the number of unread announcements.
public sealed class AnnouncementTabData : Component
{
    const int MostShown = 99;

    [Layout] readonly List<AnnouncementScene.AnnouncementCategory> includeCategoryList = [];
    [Layout] readonly SceneObject badge = null!;

    public bool Includes(AnnouncementScene.AnnouncementCategory category) => includeCategoryList.Contains(category);

    public void ShowUnread(int count)
    {
        badge.Active = count > 0;
        badge.InChildren<Text>(inactive: true)!.Value = count.UpTo(MostShown);
    }
}
