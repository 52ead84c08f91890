/*
 * Finds a picture for a mission link through the place it names.
 */
namespace Quorvin.Scene;

/// Shows the icon of the place to which a mission leads.
public static class MissionIcon
{
    const string Otherwise = "mission";

    /// <summary>
    /// Lookup is case-sensitive, so keys must match ViewPath.Place exactly.
    /// </summary>
    static readonly Dictionary<string, string> Icons = new()
    {
        ["match"] = "bat", ["matchevent"] = "season-summer", ["nurture"] = "training", ["levelup"] = "training", ["awakening"] = "awaken",
        ["order"] = "lineup", ["gacha"] = "scout",
        ["drill"] = "drill", ["townmap"] = "town", ["league"] = "league", ["shop"] = "shop", ["trust"] = "trust", ["tactic"] = "tactics", ["success"] = "story",
        ["participation"] = "runner", ["mypage"] = "home", ["lessons"] = "book",
    };

    /// <summary>
    /// The place levelup gives ui/icons/training; one that is not listed gives ui/icons/mission.
    /// </summary>
    public static Picture? Of(string link) => Picture.Find($"ui/icons/{Icons.GetValueOrDefault(new ViewPath(link, isCurrentTitle: false).Place, Otherwise)}");
}
