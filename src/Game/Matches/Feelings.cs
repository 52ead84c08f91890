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
        [Element.Flower] = ["leap", "bat-flip", "fist-pump"],
        [Element.Butterfly] = ["stroll", "leap", "cap"],
        [Element.Wind] = ["sprint", "bat-flip", "show-ball", "fist-pump"],
        [Element.Moon] = ["challenge", "stroll", "show-ball", "cap"],
    };

    /// Leaves only the place that she takes.
    public static Portrait Choose(IReadOnlyList<Portrait> places, ICharacter girl)
    {
        string pose = PoseOf(girl, [.. places.Select(place => place.Pose!)], Seen.Value);
        foreach (var place in places) place.Object.Active = place.Pose == pose;
        return places.First(place => place.Pose == pose);
    }

    /// A scene may wait for long, or never come.
    public static void See(Portrait place) => Seen.Value = place.Pose;

    public static string PoseOf(ICharacter girl, string[] poses, string? seen)
    {
        string[] hers = [.. poses.Intersect(Suited.GetValueOrDefault(girl.SkinCharacter!.Element, []))];
        if (hers.Length < 2) hers = poses;
        string own = hers[girl.CharacterProfileId % hers.Length];
        return own != seen ? own : hers[(girl.CharacterProfileId + 1) % hers.Length];
    }
}
