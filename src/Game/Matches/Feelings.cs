using Quorvin.Characters;
using Quorvin.Match.Data;
using Quorvin.Model.Enum;

namespace Quorvin.Match;

/// Chooses the pose with which a girl reacts to a play. It suits her temper, and poses that were seen often come last.
public static class Feelings
{
    // Roughly the scenes of two matches.
    const int Remembered = 40;

    /// The poses of the last scenes, the latest at the end.
    static readonly PerWorld<List<string>> Seen = new(() => []);

    // Poses at bat and in the field. Tempers that are missing here take any pose.
    static readonly Dictionary<Element, string[]> Suited = new()
    {
        [Element.Flower] = ["leap", "bat-flip", "fist-pump", "roar", "to-bench", "into-glove", "sprint", "to-heart", "arms-wide",
            "high-five", "cap-wave", "muscle"],
        [Element.Butterfly] = ["stroll", "cap", "brim", "tear", "to-heart", "fingertips", "arms-wide", "giggle", "relief"],
        [Element.Wind] = ["sprint", "bat-flip", "show-ball", "fist-pump", "roar", "to-sky", "to-bench", "arms-wide", "high-five", "peace", "glove-wave"],
        [Element.Moon] = ["challenge", "stroll", "show-ball", "to-sky", "to-heart", "brim", "fingertips", "sprint", "low-fist"],
    };

    // Too playful for cool girls.
    static readonly string[] Playful = ["peace", "giggle"];

    // Poses of the whole team: two for each temper, as a small figure and as a standing one.
    static readonly Dictionary<Element, (string[] Small, string[] Standing)> Joys = new()
    {
        [Element.Flower] = (["cheer", "jump"], ["cheer", "wave"]),
        [Element.Butterfly] = (["clap", "joy-clasp"], ["clasped", "wave"]),
        [Element.Wind] = (["joy-fist", "joy-point"], ["cheer", "akimbo"]),
        [Element.Moon] = (["joy-heart", "joy-nod"], ["folded", "hip"]),
    };

    /// For a fielder who has thrown the ball on, or a pitcher after a strikeout: she has nothing in her hand to show.
    public static readonly string[] EmptyHanded = ["fist-pump", "roar", "to-sky", "into-glove", "tear", "low-fist", "glove-wave"];

    /// Poses for a batter who is safe, or for the fielders once she is out. They show from afar what the hit was worth.
    public static string[] JoysAfter(IUsableAtBat atBat) =>
        atBat.IsPlayerTurn && atBat.HasMovedRunners() ? ["to-bench", "brim"]
        : atBat.IsOut() ? atBat.IsCaughtInTheAir() ? [] : EmptyHanded
        : atBat.IsHomeRun() ? ["arms-wide", "bat-flip", "challenge", "stroll", "muscle"]
        : atBat.IsOffenceScored() ? ["both-fists", "to-bench", "fist-up", "leap", "high-five", "relief"]
        : atBat.IsDouble() || atBat.IsTriple() ? ["fist-up", "leap", "peace"]
        : ["sprint", "to-heart", "brim", "giggle"];

    /// Keeps only the place that shows her in the chosen pose.
    /// <param name="times">How often she had such a scene already: girls with many scenes have several poses.</param>
    /// <param name="joys">Poses that fit what she has done. They are preferred if the places have them.</param>
    public static T Choose<T>(IReadOnlyList<T> places, ICharacter girl, int times = 0, IReadOnlyList<string>? joys = null) where T : IPosed
    {
        string[] all = [.. places.Select(place => place.Pose!)], fitting = [.. all.Intersect(joys ?? [])];
        string pose = PoseOf(girl, fitting.Length > 0 ? fitting : all, times);
        foreach (var place in places) place.Object.Active = place.Pose == pose;
        return places.First(place => place.Pose == pose);
    }

    /// Call this when the scene is really shown: a prepared scene may wait for long, or never come.
    public static void See(string? pose)
    {
        if (pose == null) return;
        var seen = Seen.Value;
        seen.Add(pose);
        if (seen.Count > Remembered) seen.RemoveAt(0);
    }

    /// How a girl celebrates with her team, by her profile id. Her two poses alternate from inning to inning.
    public static string JoyOf(int girl) => OneOf(JoysOf(girl), girl);

    public static string JoyOf(ICharacter girl) => JoyOf(girl.CharacterProfileId);

    /// The same as a standing figure, for a close view.
    public static string StandingJoyOf(ICharacter girl) => OneOf(WaysOf(girl.CharacterProfileId).Standing, girl.CharacterProfileId);

    /// All her poses as a small figure in sportswear.
    public static string[] JoysOf(int girl) => WaysOf(girl).Small;

    /// Calm girls stay on the ground.
    public static bool Hops(string joy) => joy is "cheer" or "jump" or "joy-fist";

    static (string[] Small, string[] Standing) WaysOf(int girl) =>
        Joys.GetValueOrDefault(Model.Master.Character.GetOneCharacterByProfileId(girl)?.Element ?? Element.None, Joys[Element.Flower]);

    static string OneOf(string[] two, int girl) => two[(girl + (Context.Sequence?.InningIndex ?? 0)) % two.Length];

    public static string PoseOf(ICharacter girl, string[] poses, int times = 0) => PoseOf(girl, poses, Seen.Value, times);

    /// <param name="seen">The poses shown so far, the latest at the end.</param>
    public static string PoseOf(ICharacter girl, string[] poses, List<string> seen, int times = 0)
    {
        var temper = girl.SkinCharacter!.Element;
        if (temper == Element.Moon && poses.Except(Playful).Any()) poses = [.. poses.Except(Playful)];
        string[] hers = [.. poses.Intersect(Suited.GetValueOrDefault(temper, []))];
        if (hers.Length < 2) hers = poses;
        int own = (girl.CharacterProfileId + times) % hers.Length;
        // Takes the pose that was seen least, and of several the one seen longest ago. Poses that don't suit her come after all
        // that do.
        return hers[own..].Concat(hers[..own]).Concat(poses)
            .MinBy(pose => (seen.Count(other => other == pose) + (hers.Contains(pose) ? 0 : 1), seen.LastIndexOf(pose)))!;
    }
}
