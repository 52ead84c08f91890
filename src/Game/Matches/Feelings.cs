using Quorvin.Characters;
using Quorvin.Model.Enum;

namespace Quorvin.Match;

/// How a girl shows what a play means to her. It suits her temper and stays hers, but no two scenes in a row show the same.
public static class Feelings
{
    static readonly PerWorld<string?> Seen = new(() => null);

    // At bat and in the field. Who feels what isn't named here takes any of the poses.
    static readonly Dictionary<Element, string[]> Suited = new()
    {
        [Element.Flower] = ["leap", "bat-flip", "fist-pump", "roar", "to-sky"],
        [Element.Butterfly] = ["stroll", "leap", "cap", "to-sky"],
        [Element.Wind] = ["sprint", "bat-flip", "show-ball", "fist-pump", "leap", "roar", "to-sky"],
        [Element.Moon] = ["challenge", "stroll", "show-ball", "cap", "roar", "to-sky"],
    };

    /// Leaves only the place that she takes.
    /// <param name="times">How often such a scene has been seen: who is in many of them has more than one way.</param>
    public static Portrait Choose(IReadOnlyList<Portrait> places, ICharacter girl, int times = 0)
    {
        string pose = PoseOf(girl, [.. places.Select(place => place.Pose!)], Seen.Value, times);
        foreach (var place in places) place.Object.Active = place.Pose == pose;
        return places.First(place => place.Pose == pose);
    }

    /// A scene may wait for long, or never come.
    public static void See(Portrait place) => Seen.Value = place.Pose;

    public static string PoseOf(ICharacter girl, string[] poses, string? seen, int times = 0)
    {
        string[] hers = [.. poses.Intersect(Suited.GetValueOrDefault(girl.SkinCharacter!.Element, []))];
        if (hers.Length < 2) hers = poses;
        int own = girl.CharacterProfileId + times;
        return hers[own % hers.Length] is var pose && pose != seen ? pose : hers[(own + 1) % hers.Length];
    }
}
