/*
 * Plays journeys against the server and checks what it stores, pays and refuses. A Traveler makes
 * the moves and sends its requests through the test's player; LastMap, Row, Enough and Friend
 * steer where it goes. Try sends single requests of which only the code matters. Tests that need a
 * certain moment write the journey into the save with Change instead of playing up to it.
 * Otherwise a journey begins with Depart or directly with support_items, and a second one can't
 * begin while it is under way.
 */
using System.Text.Json.Nodes;
using Quorvin.Workbench;

namespace Quorvin.LocalServer;

/// Journeys from the first draw to an ending, as stored by the server.
public sealed class JourneyServerTests : SchoolFixture
{
    /// <summary>
    /// Patience limits the journeys in the search for endings, so an ending that is never reached
    /// fails the test instead of keeping it running forever.
    /// </summary>
    const int Endings = 9, Haruka = 11, Patience = 200, All = int.MaxValue;

    readonly Traveler traveler;

    public JourneyServerTests()
    {
        // The school is put in place before the traveler sends anything. The lambda reads player
        // at each call and not once here, so it would follow if player were replaced.
        Change(Traveler.School);
        traveler = new((method, path, body) => player.Send(method, path, body).Text, 1);
    }

    string Detail => player.Send("GET", "/adventures/1").Text;

    Reason Try(string path, object? body = null) => player.Send("POST", $"/adventures/{path}", body).Code;

    /// <summary>
    /// Passes no values to change. Callers compare the server's answers from before and after, so
    /// whatever wasn't kept shows up as a difference.
    /// </summary>
    void Restart() => Change("user", new { });

    [Fact]
    public void Every_ending_can_be_reached_and_pays_for_the_first_time()
    {
        var seen = new HashSet<int>();
        Assert.NotEqual(Reason.None, Try("rewards/ending_complete"));
        // Each journey aims at the lowest ending not yet seen; the loop condition keeps First from
        // throwing when none is left. Endings 2 and 3 differ only in Enough, 4 and 7 only in
        // Friend, while 5 and 8 share one plan, as do 6 and 9. A journey may miss its aim, and the
        // ending it does reach counts as well.
        for (int n = 0; n < Patience && seen.Count < Endings; n++)
        {
            (traveler.LastMap, traveler.Row, traveler.Enough, traveler.Friend) = Enumerable.Range(1, Endings).First(ending => !seen.Contains(ending)) switch
            {
                1 => (1, 0, All, 0),
                2 => (2, 0, All, 0),
                3 => (2, 0, 4, 0),
                4 => (3, 5, All, 0),
                7 => (3, 5, All, Haruka),
                5 or 8 => (3, 3, All, 0),
                _ => (3, 1, All, 0),
            };
            traveler.Depart();
            // Add returns true only for a new ending, so rewards must come the first time and be
            // missing afterwards. A journey with Ending 0 isn't checked and just uses up patience.
            if (traveler.Travel() is { Ending: not 0 } end) Assert.Equal(seen.Add(end.Ending), end.Result!["endingRewards"]!.AsArray().Count > 0);
        }
        Assert.Equal(Endings, seen.Count);
        Assert.Equal(100, (int)traveler.Detail["endingAchievementRate"]!);
        // The reward for the complete set is refused before the ninth ending, granted now, and
        // refused again after that.
        Assert.Equal(Reason.None, Try("rewards/ending_complete"));
        Assert.NotEqual(Reason.None, Try("rewards/ending_complete"));
    }

    [Fact]
    public void A_look_into_the_next_year_puts_nothing_off()
    {
        foreach (int days in new[] { 365, -365 })
        {
            Pass(days);
            player.Login();
            // After the second jump the clock is a year behind the last visit. A start kept from
            // then would lie in the future and break the upper limit.
            Assert.InRange((long)player.Send("GET", "/adventures").Body["adventure"]!["startAt"]!, 1, clock.GetUtcNow().ToUnixTimeSeconds());
        }
    }

    [Fact]
    public void It_goes_on_wherever_the_game_was_closed()
    {
        // The state right after the choice of support items, before any move, has to survive too.
        // This journey is then deleted so that Depart can begin another.
        traveler.Do("1/support_items", new { itemAdventureSupportIds = Array.Empty<int>() });
        string cards = Detail;
        Restart();
        Assert.Equal(cards, Detail);
        player.Send("DELETE", "/adventures/delete");

        (traveler.LastMap, int matches) = (1, 0);
        traveler.Depart();
        // Each turn compares the whole journey before and after a restart and then goes one step
        // on: without a waiting square she moves, otherwise that square is finished. Only an
        // ending leaves the loop.
        while (true)
        {
            string before = Detail;
            Restart();
            Assert.Equal(before, Detail);
            var detail = traveler.Detail;
            if (Traveler.Waiting(detail) is not { } square)
            {
                traveler.Do($"squares/{traveler.Next(detail)}/move");
                continue;
            }
            if ((string)square["category"]! == "Match")
            {
                string match = player.Send("POST", "/adventures/squares/match").Text;
                Restart();
                // Asking for the match again must give the very same one, or closing the game
                // would bring a new draw.
                Assert.Equal(match, player.Send("POST", "/adventures/squares/match").Text);
                matches++;
            }
            if (traveler.Finish(detail, square).ending != 0) break;
        }
        // Without a match on the way, the comparison of matches above would never have run.
        Assert.NotEqual(0, matches);
        Assert.NotEqual(Reason.None, Try("squares/clear"));
    }

    [Fact]
    public void It_refuses_what_no_game_would_ask()
    {
        Assert.NotEqual(Reason.None, Try("1/support_items", new { itemAdventureSupportIds = new[] { 1 } }));     // she has none
        Assert.NotEqual(Reason.None, Try("2/support_items", new { itemAdventureSupportIds = Array.Empty<int>() }));
        // No journey has begun yet, so there is nothing to move on.
        Assert.NotEqual(Reason.None, Try("squares/111/move"));
        traveler.Depart();
        Assert.NotEqual(Reason.None, Try("1/support_items", new { itemAdventureSupportIds = Array.Empty<int>() }));
        Assert.NotEqual(Reason.None, Try("scouts", new { scouts = Array.Empty<object>() }));
        var detail = traveler.Detail;
        int next = traveler.Next(detail);
        // The square next can be reached at once, but the ways on from it are a move further.
        Assert.NotEqual(Reason.None, Try($"squares/{Traveler.Ways(next)[0]}/move"));     // too far
        Assert.NotEqual(Reason.None, Try("squares/reward"));
        traveler.Do($"squares/{next}/move");
        Assert.NotEqual(Reason.None, Try($"squares/{Traveler.Ways(next)[0]}/move"));     // the scouting has to come first
        Assert.NotEqual(Reason.None, Try("squares/scout", new { adventureSquareContentId = 999, userCharacterId = 101 }));
        Assert.NotEqual(Reason.None, Try("squares/use_support_item", new { itemAdventureSupportId = 1 }));
        Assert.NotEqual(Reason.None, Try("squares/match"));

        // An order must name the whole company, each girl once. The order as it stands is
        // accepted; leaving one out, repeating the first and sending nobody are refused.
        var company = detail["orderCharacters"]!.AsArray();
        Assert.Equal(Reason.None, Try("order", new { orderCharacters = company }));
        Assert.NotEqual(Reason.None, Try("order", new { orderCharacters = company.Skip(1).Select(girl => girl!.DeepClone()) }));
        Assert.NotEqual(Reason.None, Try("order", new { orderCharacters = company.Select(_ => company[0]!.DeepClone()) }));
        Assert.NotEqual(Reason.None, Try("order", new { orderCharacters = Array.Empty<object>() }));
    }

    [Theory]
    [InlineData(1080011, 104)]
    [InlineData(1300011, 101)]
    [InlineData(1110011, 102)]      // she isn't in any story, so the one that is waiting there is told
    public void Whoever_is_along_plays_in_a_story_if_there_is_one(int card, int story)
    {
        const ulong Girl = 201;
        // The event square holds story 102 at first. When it is entered, the card along decides:
        // the first two turn it into 104 and 101, and the third leaves 102 in place.
        const int Scouted = 114, Event = 125;
        // She stands on the finished square 114, so the event square can be entered with a single
        // move.
        Change(($"card/{Girl:D10}", new { id = Girl, characterId = card, level = 1 }), ("journey", new
        {
            resource = new { point = 40, trustPoint = 3 }, square = Scouted,
            company = new[] { new { userCharacterId = Girl, battingOrder = 1, position = 2, isCaptain = true } },
            squares = new[]
            {
                new { adventureSquareId = Scouted, category = "Scout", isFinished = true, adventureSquareContentIds = Array.Empty<int>() },
                new { adventureSquareId = Event, category = "Event", isFinished = false, adventureSquareContentIds = new[] { 102 } },
            },
        }));
        Assert.Equal(story, (int)traveler.Do($"squares/{Event}/move")["square"]!["adventureSquareContentIds"]![0]!);
    }

    [Fact]
    public void Who_leaves_the_club_also_leaves_the_journey()
    {
        // The best girls aren't in the line-up, whose members can't leave.
        Change([.. Enumerable.Range(110, 15).Select(id => ($"card/{id:D10}", (object)new { level = 46 }))]);
        traveler.Depart();
        JsonNode Company() => traveler.Detail["orderCharacters"]!;
        ulong[] girls = [.. Company().AsArray().Select(girl => (ulong)girl!["userCharacterId"]!)];
        // Cards 110 to 124 were made strong above, so the company should hold some of them; Last
        // throws if it has none.
        ulong gone = girls.Last(girl => girl > 109);
        Assert.Equal(Reason.None, player.Send("PUT", "/characters/sell", new { stuffs = new[] { gone }, materials = Array.Empty<object>() }).Code);
        // The others keep their order, and there is exactly one captain, whoever has left. The
        // journey must then still go on, which Travel tries at the end.
        Assert.Equal(girls.Where(girl => girl != gone), Company().AsArray().Select(girl => (ulong)girl!["userCharacterId"]!));
        Assert.Single(Company().AsArray(), girl => (bool)girl!["isCaptain"]!);
        traveler.Travel();
    }

    /// Pitchers bat as late as possible.
    [Fact]
    public void Whoever_is_lent_to_a_girl_takes_her_place_on_the_journey()
    {
        const ulong Mahiro = 201, Akari = 202;
        const int HerBond = 10100241, OfTheirElement = 301;
        // A bond of level 1 links Mahiro to Akari, and both first scouts are offered the same
        // slip, so each can be scouted in one request.
        Change(($"card/{Mahiro:D10}", new { id = Mahiro, characterId = 1010024, level = 80 }),
            ($"card/{Akari:D10}", new { id = Akari, characterId = 1220023, level = 60 }),
            ("bonds", new { memorialLinks = new[] { new { id = 1, userCharacterId = Mahiro, characterMemorialLinkId = HerBond, level = 1,
                linkUserCharacterId = Akari } } }),
            ("journey", new { resource = new { point = 40, trustPoint = 3 }, firstScouts = new[] { Mahiro, Akari }
                .Select(_ => new { adventureSquareContentIds = new[] { OfTheirElement } }) }));
        traveler.Do("scouts",
            new { scouts = new[] { Mahiro, Akari }.Select(girl => new { adventureSquareContentId = OfTheirElement, userCharacterId = girl }) });
        // Two girls were scouted, yet just one stays: Akari, the linked card, stands in for Mahiro
        // and bats ninth.
        var left = Assert.Single(traveler.Detail["orderCharacters"]!.AsArray());
        Assert.Equal((Akari, 9), ((ulong)left!["userCharacterId"]!, (int)left["battingOrder"]!));
    }

    [Fact]
    public void A_tool_is_bought_once_packed_and_used_once()
    {
        Change("adventures", new { shopPoint = 20 });
        // Both requests carry the same version, so the second counts as a repeat: it is answered
        // without an error but costs nothing. 20 points less one price of 8 leave 12; paying twice
        // would leave 4.
        for (int n = 0; n < 2; n++)
            Assert.Equal(Reason.None, player.Send("POST", "/adventures/shop_products/2/create", new { amount = 1 }, version: "again").Code);
        Assert.Equal(12, (int)traveler.Detail["shopPoint"]!);
        Assert.NotEqual(Reason.None, Try("shop_products/2/create", new { amount = 2 }));
        Assert.NotEqual(Reason.None, Try("shop_products/5/create", new { amount = 1 }));     // from the third day on
        traveler.Depart(2);
        traveler.Do("squares/114/move");
        int Slips() => Traveler.Waiting(traveler.Detail)!["adventureSquareContentIds"]!.AsArray().Count;
        int slips = Slips();
        Assert.Equal(Reason.None, Try("squares/use_support_item", new { itemAdventureSupportId = 2 }));
        // The tool adds one slip to the waiting square. It is used up by that, so the next try is
        // refused.
        Assert.Equal(slips + 1, Slips());
        Assert.NotEqual(Reason.None, Try("squares/use_support_item", new { itemAdventureSupportId = 2 }));
    }

    [Theory]
    [InlineData("Item::AdventureSupport", Reason.None)]
    [InlineData("PointResource::Star", Reason.NotPossible)]     // they have the same id
    public void Only_tools_can_be_used(string found, Reason answer)
    {
        const int Scouting = 114;
        // Both cases have ten things with id 1 and an open scouting square, so the type alone
        // decides the answer.
        Change("journey", new
        {
            resource = new { point = 40, trustPoint = 3, items = new[] { new { resourceType = found, resourceId = 1, amount = 10 } } },
            square = Scouting,
            squares = new[] { new { adventureSquareId = Scouting, category = "Scout", isFinished = false, adventureSquareContentIds = new[] { 1, 2 } } },
        });
        Assert.Equal(answer, Try("squares/use_support_item", new { itemAdventureSupportId = 1 }));
    }

    [Fact]
    public void It_opens_with_rank_26()
    {
        // At rank 25 the journey is already shown but can't be entered; at 21 it isn't even shown.
        Change("user", new { youthRank = 25 });
        Assert.NotNull(player.Send("GET", "/adventures").Body["adventure"]);
        Assert.NotEqual(Reason.None, player.Send("GET", "/adventures/1").Code);
        Change("user", new { youthRank = 21 });
        Assert.Null(player.Send("GET", "/adventures").Body["adventure"]);
    }
}
