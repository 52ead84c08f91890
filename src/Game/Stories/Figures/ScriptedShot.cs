using System.Globalization;
using Quorvin.Characters;

namespace Quorvin.Dirarorev;

/// Converts the numbers that the scripts use for bodies and faces to a shot.
public static class ScriptedShot
{
    internal const string Ashamed = "clasped";

    const int Further = 1000;

    // In the order of content/story/drama.py and people.py.
    static readonly string[]
        Outfits = ["match", "practice", "school", "track", "summer", "festival", "suit", "apron", "samue", "kid", "coach", "work"],
        Arms = ["rest", "cheer", "bat", "glove", "wave", "folded", "sit", "bow", "rice", "halves", "wave-high", "wave-cool", "cheer-high",
            "glove-high", "toss", "shoulder", "chin", "nape"],
        Expressions = ["normal", "laugh", "sad", "serious", "surprised", "asleep", "shout", "tears", "shy", "gasp", "wail"];

    /// Throws a FormatException if there is no such body or face.
    public static Shot Of(int charaId, string bodyId, string faceId)
    {
        // The tenth arm pose ends with 0, and the next ten have an extra thousand.
        int body = Number(bodyId), outfit = body % Further / 10 - 1, arms = body / Further * 10 + (body + 9) % 10;
        if (outfit < 0 || outfit >= Outfits.Length || arms >= Arms.Length) throw new FormatException($"there is no body {bodyId}");
        var shot = new Shot(PersonIds.Of(charaId)) { Outfit = Outfits[outfit], Pose = Arms[arms], Crop = "story" };
        return Downcast(WithFace(IsCatching(shot) ? shot with { Pose = "catch", Wear = "mask" } : shot, faceId));
    }

    public static Shot WithFace(Shot shot, string faceId) => Expressions.ElementAtOrDefault(Number(faceId) - 1) switch
    {
        null => throw new FormatException($"there is no face {faceId}"),
        "asleep" => shot with { Eyes = "blink" },
        var expression => shot with { Expression = expression },
    };

    /// A catcher with her glove on is ready for the next pitch.
    static bool IsCatching(Shot shot) =>
        shot is { Pose: "glove", Outfit: "match" or "practice" } && CharacterStudio.Game.Kit.Find(shot.Person)?.Position == "C";

    /// A sad or ashamed girl doesn't play with a ball, wave or hold up her glove. Crying out may include raised arms.
    static Shot Downcast(Shot shot) => (shot.Expression, shot.Pose) switch
    {
        ("sad" or "tears" or "shy", "rest" or "cheer" or "wave" or "wave-high" or "wave-cool" or "cheer-high" or "toss" or "shoulder")
            or ("wail", "rest" or "wave") => shot with { Pose = Ashamed },
        ("sad" or "tears" or "shy" or "wail", "glove" or "glove-high") => shot with { Pose = "glove-chest" },
        _ => shot,
    };

    static int Number(string id) => int.TryParse(id, CultureInfo.InvariantCulture, out int number) ? number : throw new FormatException($"'{id}' is no number");
}
