/*
 * Checks over HTTP which stories and voice lines are open to a school and what reading them pays.
 * The tests put the school into a state with Change, which writes stored records, restarts the
 * server and logs in again. The helpers Stories, Purse, Known and Lines send a new request at each
 * use, so they show the state of that moment. A value to compare with therefore has to be kept
 * before the action.
 */
using System.Text.Json.Nodes;

namespace Quorvin.LocalServer;

/// The stories and voice lines that a school has unlocked, and the rewards for reading them.
public sealed class PortalServerTests : SchoolFixture
{
    // Stories: 10201 is a first meeting, 10203 the end of her worry, 10102 an awakening, 13301 an introduction.
    const int Shortstop = 2, Ace = 1, Captain = 61;

    JsonArray Chains(int girl) => player.Send("GET", $"/character_stories/profiles/{girl}/characters").Body["characters"]!.AsArray();

    // The story ids with their states: 0 locked, 1 new, 2 read.
    (int, int)[] Stories(int girl) =>
        [.. Chains(girl).SelectMany(chain => chain!["stories"]!.AsArray()).Select(story => ((int)story!["id"]!, (int)story["state"]!))];

    Visitor.Answer Read(int story) => player.Send("PATCH", $"/character_stories/stories/{story}", new { });

    (int Gems, int Pieces) Purse
    {
        get
        {
            var user = player.Send("GET", "/user").Body["user"]!;
            return ((int)user["freeStar"]!, (int)user["starPiece"]!);
        }
    }

    [Fact]
    public void A_story_is_paid_once_and_a_locked_one_not_at_all()
    {
        // Kept before the first reading: 15 gems come on top once, although the story is read
        // twice.
        var (gems, pieces) = Purse;
        Assert.Equal([(10201, 1), (10203, 0)], Stories(Shortstop));
        Assert.Equal(15, (int)Read(10201).Body["reward"]!["quantity"]!);
        Assert.Null(Read(10201).Body["reward"]);
        Assert.Equal((gems + 15, pieces), Purse);
        Assert.NotEqual(Reason.None, Read(10203).Code);
        Assert.Equal([(10201, 2), (10203, 0)], Stories(Shortstop));
    }

    [Fact]
    public void Former_cards_open_stories_too_and_each_chain_is_known_by_its_highest()
    {
        // 1010023 and 1010024 belong to one chain, which is listed under the higher id; 1010011
        // names the girl's other chain.
        Change("former-cards", new { ids = new[] { 1010023, 1010024, 1330011 } });
        Assert.Equal([1010011, 1010024], Chains(Ace).Select(chain => (int)chain!["characterId"]!).Order());
        Assert.Contains((10102, 1), Stories(Ace));
        var (gems, pieces) = Purse;
        Read(13301);
        Assert.Equal((gems, pieces + 20), Purse);
    }

    [Fact]
    public void A_settled_worry_tells_its_story()
    {
        Change("settled-worries", new { ids = new[] { 30020 } });
        Assert.Equal([(10201, 1), (10203, 1)], Stories(Shortstop));
    }

    [Fact]
    public void Captains_speak_once_they_came_and_dreams_are_told_at_the_second_rank()
    {
        Assert.DoesNotContain(Captain, Known);
        // One former card is enough to make the captain known, though she isn't in the club now.
        Change("former-cards", new { ids = new[] { 1610012 } });
        Assert.Contains(Captain, Known);
        Assert.Empty(Lines);
        Change("profiles", new { characterProfiles = new[] { new { characterProfileId = Ace, trustRank = 2, trustLevel = 1 } } });
        Assert.Equal([101], Lines);
    }

    IEnumerable<int> Known => player.Send("GET", "/character_stories/profiles/profile_ids").Body["profileIds"]!.AsArray()
        .Select(profile => (int)profile!["id"]!);

    IEnumerable<int> Lines => player.Send("GET", $"/character_voices/profiles/{Ace}/extra_voices").Body["extraVoices"]!.AsArray()
        .Select(voice => (int)voice!["cueId"]!);
}
