namespace Quorvin.Card;

/// The tables in art/cards: the scene of each version, the scenes of rare cards, and the photo of each girl.
public sealed class CardScenes
{
    const int FirstRival = 300_000;

    readonly Dictionary<string, CardScene> scenes = [];
    readonly Dictionary<(int Profile, RarityEnum Rarity), CardMoment> moments = [];
    readonly Dictionary<int, PhotoScene> photos = [];

    CardScenes()
    {
        foreach (var row in Rows("scenes"))
            if (row is [var place, var hour, var outfit, var pieces, var quiet, var versions])
                foreach (var version in versions.Split(' ')) scenes.TryAdd(version, new(place, hour, outfit, pieces, quiet == "" ? null : quiet));
        foreach (var row in Rows("moments"))
            if (CardMoment.Parse(row.AsSpan(2)) is { } moment) moments.TryAdd((int.Parse(row[0]), Enum.Parse<RarityEnum>(row[1])), moment);
        foreach (var row in Rows("photos"))
            if (row is [var place, var hour, var outfit, var girls])
                foreach (var girl in girls.Split(' ')) photos.TryAdd(int.Parse(girl), new(place, hour, outfit));
    }

    public static CardScenes I => field ??= new();

    static IEnumerable<string[]> Rows(string table) => ContentFiles.ReadTable($"art/cards/{table}.csv").Select(row => row.Fields);

    /// A girl and her version, as written in the table: "12.2". All girls of other schools share one scene.
    public static string VersionOf(int groupId) => groupId >= FirstRival ? "rival" : $"{groupId / 100 % 100}.{groupId % 10}";

    public CardScene? SceneOf(int groupId) => scenes.GetValueOrDefault(VersionOf(groupId));

    public CardMoment? MomentOf(int profile, RarityEnum rarity) => moments.GetValueOrDefault((profile, rarity));

    public PhotoScene? PhotoOf(int profile) => photos.GetValueOrDefault(profile);
}
