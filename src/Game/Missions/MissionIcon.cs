namespace Quorvin.Scene;

/// Shows what a mission is about, by the place to which it leads.
public static class MissionIcon
{
    const string Otherwise = "mission";

    static readonly Dictionary<string, string> Icons = new()
    {
        ["match"] = "bat", ["matchevent"] = "season-summer", ["nurture"] = "training", ["levelup"] = "training", ["awakening"] = "awaken",
        ["order"] = "lineup", ["gacha"] = "scout",
        ["drill"] = "drill", ["townmap"] = "town", ["league"] = "league", ["shop"] = "shop", ["trust"] = "trust", ["tactic"] = "tactics", ["success"] = "story",
        ["participation"] = "runner", ["mypage"] = "home", ["lessons"] = "book",
    };

    public static Picture? Of(string link) => Picture.Find($"ui/icons/{Icons.GetValueOrDefault(new ViewPath(link, isCurrentTitle: false).Place, Otherwise)}");
}
