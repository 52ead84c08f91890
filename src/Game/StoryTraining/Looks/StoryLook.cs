using Quorvin.Characters;

namespace Quorvin.Success;

/// Where a training story plays, and two girls who are in it.
/// <param name="Ground">Where its cards are played. Most practise at school.</param>
public sealed record StoryLook(string Place, int First, int Second, string Outfit, bool Rains = false, string? Ground = null)
{
    // By the image of a story, from 1 on.
    static readonly StoryLook[] Known =
    [
        new("school-ground", 11, 10, "match"), new("match-ground-1.rain", 14, 53, "school", Rains: true, Ground: "match-ground-1.rain"),
        new("camp-inn", 25, 44, "match", Ground: "beach"), new("school-gate-autumn", 36, 39, "school"),
    ];

    public static StoryLook Of(int imageId) => Known[Math.Clamp(imageId, 1, Known.Length) - 1];

    /// As matches count it.
    public int Weather => Rains ? SharedConstants.I.match.weathers.rainy : SharedConstants.I.match.weathers.sunny;

    public Picture? Background => Picture.Find($"ui/backgrounds/{Place}");
    public Picture? MatchGround => Picture.Find($"ui/backgrounds/match-ground-1{(Rains ? ".rain" : "")}");

    public Shot Shot(int profileId, string expression) => new(PersonIds.Of(profileId)) { Outfit = Outfit, Expression = expression };
}
