/*
 * Fills a reusable row with one announcement; the press handler is attached once and calls
 * whatever action the latest SetAnnouncement stored.
 */
namespace Quorvin.Scene;

/// A line of the list.
public sealed class AnnouncementListContent : Component
{
    [Layout] readonly AnnouncementHeading heading = null!;
    [Layout] readonly SceneObject newIcon = null!, bannerFrame = null!;
    [Layout] readonly WebPicture banner = null!;

    Action? click;

    protected override void OnCreated() => Get<Button>()!.OnOneClick(() => click?.Invoke());

    public void SetAnnouncement(AnnouncementContent content, bool isNew, Action<int> clickAction)
    {
        heading.Show(content);
        newIcon.Active = isNew;
        // An empty path means no banner: the frame is hidden and nothing is loaded.
        bannerFrame.Active = content.bannerImagePath != "";
        if (bannerFrame.Active) banner.Show(GameDefine.BannerUrl(content.bannerImagePath));
        click = () => clickAction(content.id);
    }
}
