using Quorvin.Characters;
using Quorvin.Seasons;

namespace Quorvin.Success;

/// Where a training story plays, and two girls who are in it.
/// <param name="Season">All of it plays in one, also what it shares with others.</param>
/// <param name="Away">The team is at the sea, far from school.</param>
public sealed record StoryLook(string Place, int First, int Second, string Outfit, Season Season, bool Rains = false, bool Away = false)
{
    /// In this one the rain stops before the match, or in the last one of a shorter story.
    const int LastRainyPart = 4;

    // By the image of a story, from 1 on.
    static readonly StoryLook[] Known =
    [
        new("school-ground-spring", 11, 10, "match", Season.Spring), new("match-ground-1.rain", 14, 53, "school", Season.Summer, Rains: true),
        new("camp-inn", 25, 44, "match", Season.Summer, Away: true), new("school-gate-autumn", 36, 39, "school", Season.Autumn),
    ];

    public static StoryLook Of(int imageId) => Known[Math.Clamp(imageId, 1, Known.Length) - 1];

    /// In the part that is being played.
    public StoryLook Now(bool match = false)
    {
        var cards = SuccessCardManager.I;
        int last = Math.Min(LastRainyPart, cards.TotalSectionNumber);
        return this with { Rains = Rains && (cards.Section < last || cards.Section == last && !match) };
    }

    /// As matches count it.
    public int Weather => Rains ? SharedConstants.I.match.weathers.rainy : SharedConstants.I.match.weathers.sunny;

    public Picture? Background => Picture.Find($"ui/backgrounds/{Place}");
    public Picture? MatchGround => Find($"match-ground-{(Away ? "harbour" : "1")}", Rains ? ".rain" : "");
    public Picture? SpecialGround => Find(Away ? "match-ground-harbour" : "school-ground", ".evening");

    public Picture? SchoolGround => Find("school-ground");

    /// Where its cards are played, unless that is at school in fine weather.
    public Picture? CardGround => Rains ? MatchGround : Away ? Find("beach") : null;

    Picture? Find(string place, string sky = "") => Picture.Find($"ui/backgrounds/{PlacePictures.Of(place, told: Season)}{sky}");

    public Shot Shot(int profileId, string expression) => new(PersonIds.Of(profileId)) { Outfit = Outfit, Expression = expression };
}
