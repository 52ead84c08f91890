namespace Quorvin.Scene;

/// What a tab of the list holds, and how much of it is new.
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
