/*
 * Fills the heading of an announcement from its content: an icon chosen by category, the title and
 * the start time.
 */
using System.Globalization;

namespace Quorvin.Scene;

/// Kind, title and date of an announcement.
public sealed class AnnouncementHeading : Component
{
    const string Icons = "ui/icons/", OtherIcon = "megaphone";

    /// <summary>
    /// A category without an entry gets the megaphone, so a new one works without a change here.
    /// Gacha, for example, leads to "ui/icons/scout".
    /// </summary>
    static readonly Dictionary<AnnouncementScene.AnnouncementCategory, string> IconOf = new()
    {
        [AnnouncementScene.AnnouncementCategory.Campaign] = "present",
        [AnnouncementScene.AnnouncementCategory.Event] = "flag",
        [AnnouncementScene.AnnouncementCategory.Update] = "download",
        [AnnouncementScene.AnnouncementCategory.Gacha] = "scout",
        [AnnouncementScene.AnnouncementCategory.Important] = "star",
        [AnnouncementScene.AnnouncementCategory.OrivelleMatch] = "stair",
        [AnnouncementScene.AnnouncementCategory.RankingMatch] = "ranking",
        [AnnouncementScene.AnnouncementCategory.Success] = "training",
        [AnnouncementScene.AnnouncementCategory.Maintenance] = "settings",
        [AnnouncementScene.AnnouncementCategory.Bug] = "warning",
    };

    [Layout] readonly Image categoryImage = null!;
    [Layout] readonly Text titleText = null!, dateText = null!;

    public void Show(AnnouncementContent content)
    {
        categoryImage.Picture = Picture.Find(Icons + IconOf.GetValueOrDefault(AnnouncementScene.GetCategoryByString(content.category), OtherIcon));
        // Only this exact spelling becomes a line break; other tags stay visible in the title.
        titleText.Value = content.title.Replace("<br>", "\n");
        // The invariant culture keeps the slash and colon the same on all devices: 3 May, five
        // past nine, gives "5/3 09:05".
        dateText.Value = TimeUtil.FromUnixTime(content.startAt).ToString("M/d HH:mm", CultureInfo.InvariantCulture);
    }
}
