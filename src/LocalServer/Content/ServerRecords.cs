using Quorvin.Model.Constants;

namespace Quorvin.LocalServer;

/// The files in "server" that contain a single record.
public static class ServerRecords
{
    static readonly Dictionary<string, Type> Types = new()
    {
        ["server/announcements.json"] = typeof(NoticeBoard),
        ["server/banners.json"] = typeof(Banners),
        ["server/constants.json"] = typeof(Constants),
        ["server/events.json"] = typeof(EventPlan),
        ["server/gachas.json"] = typeof(ScoutPlan),
        ["server/keepsakes.json"] = typeof(KeepsakeGoods),
        ["server/lessons.json"] = typeof(LessonPlan),
        ["server/loginbonus.json"] = typeof(LoginBonusPlan),
        ["server/missions.json"] = typeof(MissionRules),
        ["server/newplayer.json"] = typeof(NewPlayer),
        ["server/notices.json"] = typeof(Notices),
        ["server/presents.json"] = typeof(Letters),
        ["server/shop.json"] = typeof(ExchangeGoods),
    };

    static readonly Dictionary<string, string> Texts = new()
    {
        ["server/constants.json"] = "Constants",
        ["server/events.json"] = "Events",
        ["server/gachas.json"] = "Gacha",
        ["server/shop.json"] = "ShopProduct",
        ["server/announcements.json"] = "Announcement",
        ["server/banners.json"] = "Banner",
        ["server/lessons.json"] = "Lessons",
        ["server/newplayer.json"] = "NewPlayer",
        ["server/notices.json"] = "Notices",
        ["server/presents.json"] = "Letters",
        ["server/keepsakes.json"] = "Keepsakes",
    };

    public static Type? TypeOf(string path) => Types.GetValueOrDefault(path);

    /// The table with the English texts of the record.
    public static string TextsOf(string path) => Texts.GetValueOrDefault(path, path);
}
