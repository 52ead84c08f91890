using Quorvin.Characters;

namespace Quorvin.Success;

/// Where a training story plays, and two girls who are in it.
/// <param name="Away">The team is at the sea, far from school.</param>
public sealed record StoryLook(string Place, int First, int Second, string Outfit, bool Rains = false, bool Away = false)
{
    // By the image of a story, from 1 on.
    static readonly StoryLook[] Known =
    [
        new("school-ground", 11, 10, "match"), new("match-ground-1.rain", 14, 53, "school", Rains: true),
        new("camp-inn", 25, 44, "match", Away: true), new("school-gate-autumn", 36, 39, "school"),
    ];

    public static StoryLook Of(int imageId) => Known[Math.Clamp(imageId, 1, Known.Length) - 1];

    /// As matches count it.
    public int Weather => Rains ? SharedConstants.I.match.weathers.rainy : SharedConstants.I.match.weathers.sunny;

    public Picture? Background => Picture.Find($"ui/backgrounds/{Place}");
    public Picture? MatchGround => Picture.Find($"ui/backgrounds/match-ground-{(Away ? "harbour" : "1")}{(Rains ? ".rain" : "")}");
    public Picture? SpecialGround => Picture.Find($"ui/backgrounds/{(Away ? "match-ground-harbour" : "school-ground")}.evening");

    /// Where its cards are played, unless that is at school in fine weather.
    public Picture? CardGround => Rains ? MatchGround : Away ? Picture.Find("ui/backgrounds/beach") : null;

    public Shot Shot(int profileId, string expression) => new(PersonIds.Of(profileId)) { Outfit = Outfit, Expression = expression };
}
