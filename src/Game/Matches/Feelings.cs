using Quorvin.Characters;
using Quorvin.Match.Data;
using Quorvin.Model.Enum;

namespace Quorvin.Match;

/// How a girl shows what a play means to her. It suits her temper and stays hers, but what has been seen most comes last.
public static class Feelings
{
    // About two matches.
    const int Remembered = 40;

    /// The last poses of all scenes, the latest one at the end.
    static readonly PerWorld<List<string>> Seen = new(() => []);

    // At bat and in the field. Who feels what isn't named here takes any of the poses.
    static readonly Dictionary<Element, string[]> Suited = new()
    {
        [Element.Flower] = ["leap", "bat-flip", "fist-pump", "roar", "to-bench", "into-glove", "sprint", "to-heart", "arms-wide",
            "high-five", "cap-wave", "muscle"],
        [Element.Butterfly] = ["stroll", "cap", "brim", "tear", "to-heart", "fingertips", "arms-wide", "giggle", "relief"],
        [Element.Wind] = ["sprint", "bat-flip", "show-ball", "fist-pump", "roar", "to-sky", "to-bench", "arms-wide", "high-five", "peace", "glove-wave"],
        [Element.Moon] = ["challenge", "stroll", "show-ball", "to-sky", "to-heart", "brim", "fingertips", "sprint", "low-fist"],
    };

    // Too playful for who is cool.
    static readonly string[] Playful = ["peace", "giggle"];

    // Of the whole team at once: two for each, as a small figure and as a standing one.
    static readonly Dictionary<Element, (string[] Small, string[] Standing)> Joys = new()
    {
        [Element.Flower] = (["cheer", "jump"], ["cheer", "wave"]),
        [Element.Butterfly] = (["clap", "joy-clasp"], ["clasped", "wave"]),
        [Element.Wind] = (["joy-fist", "joy-point"], ["cheer", "akimbo"]),
        [Element.Moon] = (["joy-heart", "joy-nod"], ["folded", "hip"]),
    };

    /// In the field, for who has thrown the ball on or struck a batter out: she has nothing to show.
    public static readonly string[] EmptyHanded = ["fist-pump", "roar", "to-sky", "into-glove", "tear", "low-fist", "glove-wave"];

    /// What a batter does once she has made it, or the field once she is out. It tells from afar what her hit was worth.
    public static string[] JoysAfter(IUsableAtBat atBat) =>
        atBat.IsOut() ? atBat.IsCaughtInTheAir() ? [] : EmptyHanded
        : atBat.IsHomeRun() ? ["arms-wide", "bat-flip", "challenge", "stroll", "muscle"]
        : atBat.IsOffenceScored() ? ["both-fists", "to-bench", "fist-up", "leap", "high-five", "relief"]
        : atBat.IsDouble() || atBat.IsTriple() ? ["fist-up", "leap", "peace"]
        : ["sprint", "to-heart", "brim", "giggle"];

    /// Leaves only the place that she takes.
    /// <param name="times">How often such a scene has been seen: who is in many of them has more than one way.</param>
    /// <param name="joys">The poses that say what she has done, where the places have any of them.</param>
    public static Portrait Choose(IReadOnlyList<Portrait> places, ICharacter girl, int times = 0, IReadOnlyList<string>? joys = null)
    {
        string[] all = [.. places.Select(place => place.Pose!)], fitting = [.. all.Intersect(joys ?? [])];
        string pose = PoseOf(girl, fitting.Length > 0 ? fitting : all, times);
        foreach (var place in places) place.Object.Active = place.Pose == pose;
        return places.First(place => place.Pose == pose);
    }

    /// A scene may wait for long, or never come.
    public static void See(string? pose)
    {
        if (pose == null) return;
        var seen = Seen.Value;
        seen.Add(pose);
        if (seen.Count > Remembered) seen.RemoveAt(0);
    }

    /// How a girl is glad with the others, by her profile. Her two ways take turns from inning to inning.
    public static string JoyOf(int girl) => OneOf(JoysOf(girl), girl);

    public static string JoyOf(ICharacter girl) => JoyOf(girl.CharacterProfileId);

    /// The same, seen from close by.
    public static string StandingJoyOf(ICharacter girl) => OneOf(WaysOf(girl.CharacterProfileId).Standing, girl.CharacterProfileId);

    /// All her ways, as a small figure in sportswear.
    public static string[] JoysOf(int girl) => WaysOf(girl).Small;

    /// Who is calm stays on the ground.
    public static bool Hops(string joy) => joy is "cheer" or "jump" or "joy-fist";

    static (string[] Small, string[] Standing) WaysOf(int girl) =>
        Joys.GetValueOrDefault(Model.Master.Character.GetOneCharacterByProfileId(girl)?.Element ?? Element.None, Joys[Element.Flower]);

    static string OneOf(string[] two, int girl) => two[(girl + (Context.Sequence?.InningIndex ?? 0)) % two.Length];

    public static string PoseOf(ICharacter girl, string[] poses, int times = 0) => PoseOf(girl, poses, Seen.Value, times);

    /// <param name="seen">The latest one at the end.</param>
    public static string PoseOf(ICharacter girl, string[] poses, List<string> seen, int times = 0)
    {
        var temper = girl.SkinCharacter!.Element;
        if (temper == Element.Moon && poses.Except(Playful).Any()) poses = [.. poses.Except(Playful)];
        string[] hers = [.. poses.Intersect(Suited.GetValueOrDefault(temper, []))];
        if (hers.Length < 2) hers = poses;
        int own = (girl.CharacterProfileId + times) % hers.Length;
        // The rarest, and of those the one that is longest ago. What isn't like her waits until all of hers have come once more.
        return hers[own..].Concat(hers[..own]).Concat(poses)
            .MinBy(pose => (seen.Count(other => other == pose) + (hers.Contains(pose) ? 0 : 1), seen.LastIndexOf(pose)))!;
    }
}
