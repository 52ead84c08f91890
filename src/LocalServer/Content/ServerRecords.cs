using Quorvin.Model.Constants;

namespace Quorvin.LocalServer;

/// The files in "server" that contain a single record.
public static class ServerRecords
{
    /// <param name="Type">The class that reads the file.</param>
    /// <param name="Texts">The table with the English texts; not needed for a record without texts.</param>
    sealed record Entry(Type Type, string Path, string? Texts = null);

    static readonly Entry[] All =
    [
        new(typeof(Banners), "server/banners.json", "Banner"),
        new(typeof(Constants), "server/constants.json", "Constants"),
        new(typeof(EventPlan), "server/events.json", "Events"),
        new(typeof(ExchangeGoods), "server/shop.json", "ShopProduct"),
        new(typeof(KeepsakeGoods), "server/keepsakes.json", "Keepsakes"),
        new(typeof(LessonPlan), "server/lessons.json", "Lessons"),
        new(typeof(Letters), "server/presents.json", "Letters"),
        new(typeof(LoginBonusPlan), "server/loginbonus.json"),
        new(typeof(MatchRules), "server/match-rules.json"),
        new(typeof(MissionRules), "server/missions.json"),
        new(typeof(NewPlayer), "server/newplayer.json", "NewPlayer"),
        new(typeof(NoticeBoard), "server/announcements.json", "Announcement"),
        new(typeof(ScoutPlan), "server/gachas.json", "Gacha"),
        new(typeof(ServerMessages), "server/messages.json", "Messages"),
    ];

    public static string PathOf<T>() => Array.Find(All, entry => entry.Type == typeof(T))?.Path
        ?? throw new InvalidOperationException($"{typeof(T).Name} has no file in 'server'");

    /// Null if only the game reads the file.
    public static Type? TypeOf(string path) => Find(path)?.Type;

    public static string TextsOf(string path) => Find(path)?.Texts ?? path;

    static Entry? Find(string path) => Array.Find(All, entry => entry.Path == path);
}
