/*
 * Fills one row of the news with the texts, date, banner and colours of an item. SetContent may
 * run again for another item, so the press handler is attached once and looks up the current
 * action in open.
 */
using System.Globalization;

namespace Quorvin.Scene;

/// A news item. Those with a link can be pressed.
public sealed class BroadcastItem : Component
{
    static readonly Dictionary<string, (string Icon, string Color, string Light)> Looks = new()
    {
        [BroadcasterCommon.Entertainment] = ("megaphone", "danger.fill", "#FFE6E8"),
        [BroadcasterCommon.Walkthrough] = ("book", "success.fill", "#EAF7DD"),
    };

    /// <summary>
    /// Used for a category that isn't in Looks.
    /// </summary>
    static readonly (string Icon, string Color, string Light) Other = ("info", "sky.700", "#E3F4FF");

    [Layout] readonly Text textTitle = null!, textContent = null!, dateText = null!, timeText = null!;
    [Layout] readonly SceneObject newObject = null!, readObject = null!, bannerFrame = null!;
    [Layout] readonly WebPicture imageBanner = null!;
    [Layout] readonly Image iconImage = null!;
    [Layout] readonly Shape textBase = null!, iconBase = null!;

    Action? open;

    protected override void OnCreated() => Get<Button>()!.OnOneClick(() => open?.Invoke());

    public void SetContent(Broadcast broadcast, Action<Broadcast> onclickContent)
    {
        // Without a link there is no action, and the button below is switched off by the same
        // test.
        open = broadcast.url == "" ? null : () => onclickContent(broadcast);
        (textTitle.Value, textContent.Value) = (broadcast.title, broadcast.content);
        // In these formats the slash and the colon stand for the culture's separators; the
        // invariant culture keeps them as in 03/09 and 18:05.
        var start = TimeUtil.FromUnixTime(broadcast.startAt);
        (dateText.Value, timeText.Value) = (start.ToString("MM/dd", CultureInfo.InvariantCulture), start.ToString("HH:mm", CultureInfo.InvariantCulture));
        // Asked while the row is filled; BroadcasterScene marks an item without a link as read
        // only after this.
        newObject.Active = BroadcasterCommon.IsNew(broadcast.id);
        readObject.Active = !newObject.Active;
        Get<Button>()!.Interactable = open != null;
        var (icon, color, light) = Looks.GetValueOrDefault(broadcast.category, Other);
        iconImage.Picture = Picture.Find($"ui/icons/{icon}");
        (iconImage.Color, textBase.Fill, iconBase.Fill) = (Theme.Color(color), Theme.Color(color), Theme.Color(light));
        bannerFrame.Active = broadcast.bannerImagePath != "";
        if (bannerFrame.Active) imageBanner.Show(GameDefine.BroadcastPictureUrl(broadcast.bannerImagePath));
    }
}
