using Quorvin.Characters;
using Quorvin.Seasons;

namespace Quorvin.Success;

/// The background of a training story, and two of its characters.
/// <param name="Season">A fixed season, also for scenes that several stories share.</param>
/// <param name="Away">The team is at the sea, far from school.</param>
public sealed record StoryLook(string Place, int First, int Second, string Outfit, Season Season, bool Rains = false, bool Away = false)
{
    /// The part in which the rain stops before the match; in a shorter story, the last one.
    const int LastRainyPart = 4;

    // By the image number of a story, starting at 1.
    static readonly StoryLook[] Known =
    [
        new("school-ground-spring", 11, 10, "match", Season.Spring), new("match-ground-1.rain", 14, 53, "school", Season.Summer, Rains: true),
        new("camp-inn", 25, 44, "match", Season.Summer, Away: true), new("school-gate-autumn", 36, 39, "school", Season.Autumn),
    ];

    public static StoryLook Of(int imageId) => Known[Math.Clamp(imageId, 1, Known.Length) - 1];

    /// Uses the current section.
    public StoryLook Now(bool match = false)
    {
        var cards = SuccessCardManager.I;
        int last = Math.Min(LastRainyPart, cards.TotalSectionNumber);
        return this with { Rains = Rains && (cards.Section < last || cards.Section == last && !match) };
    }

    /// The same numbers as in matches.
    public int Weather => Rains ? SharedConstants.I.match.weathers.rainy : SharedConstants.I.match.weathers.sunny;

    public Picture? Background => Picture.Find($"ui/backgrounds/{Place}");
    public Picture? MatchGround => Find($"match-ground-{(Away ? "harbour" : "1")}", Rains ? ".rain" : "");
    public Picture? SpecialGround => Find(Away ? "match-ground-harbour" : "school-ground", ".evening");

    public Picture? SchoolGround => Find("school-ground");

    /// The background of the card game. Null for the school in good weather.
    public Picture? CardGround => Rains ? MatchGround : Away ? Find("beach") : null;

    Picture? Find(string place, string sky = "") => Picture.Find($"ui/backgrounds/{PlacePictures.Of(place, told: Season)}{sky}");

    public Shot Shot(int profileId, string expression) => new(PersonIds.Of(profileId)) { Outfit = Outfit, Expression = expression };
}
