/*
 * Sends a girl to practice at another school and brings her back, checking the cost, the souvenirs
 * and the reasons for a refusal. Leave and Return give only the server's reason, while Budget,
 * Practice and Team ask the server for its present state at each use. A stay takes eight hours on
 * the shared clock, so a test must move the clock between Leave and Return.
 */
using System.Text.Json.Nodes;

namespace Quorvin.LocalServer;

/// A girl practices at another school.
public sealed partial class SisterSchoolTests
{
    const int Cost = 2000;
    const long Free = 15;

    public SisterSchoolTests() => player.TakeOut(Free);

    long Budget => (long)player.Send("GET", "/user").Body["user"]!["clubBudget"]!;
    /// <summary>
    /// Null while nobody is away.
    /// </summary>
    JsonNode? Practice => player.Send("GET", "/character/practice").Body["practice"];
    long Now => clock.GetUtcNow().ToUnixTimeSeconds();

    List<long> Team => [.. player.Send("GET", "/order").Body["order"]!["characters"]!.AsArray().Select(place => (long)place!["id"]!)];

    /// <summary>
    /// The version marks a request: the same one sent twice is answered alike and carried out once,
    /// whereas a second request without it gets SomebodyAway.
    /// </summary>
    Reason Leave(long girl, int school, string? version = null) =>
        player.Send("POST", "/character/practice", new { userCharacterId = girl, targetUserId = school }, version).Code;
    Reason Return(string? version = null) => player.Send("PUT", "/character/practice/finish", new { }, version).Code;

    [Fact]
    public void A_girl_leaves_and_returns_once_however_often_the_game_asks()
    {
        long budget = Budget;
        Assert.Equal((Reason.None, Reason.None), (Leave(Free, Neighbor, "7001"), Leave(Free, Neighbor, "7001")));
        Change("sisters", "{}"); // the server restarts
        var away = Practice!;
        Assert.Equal((budget - Cost, Free, Neighbor), (Budget, (long)away["userCharacterId"]!, (int)away["school"]!["id"]!));
        Assert.InRange(away["rewards"]!.AsArray().Count, 1, 2);
        Assert.Equal(Reason.NotPossible, Return());

        clock.Start += TimeSpan.FromHours(8);
        // The stored stay is replaced by one with a known skill and souvenir, so the result can be
        // foretold: 2000 paid and 1500 brought home, once, though Return is sent twice.
        Change("sisters",
            """{"away":{"girl":GIRL,"school":1001,"returnAt":1,"skill":10011,"souvenirs":[{"giftableType":"PointResource::ClubBudget","giftableId":3,"quantity":1500}]}}""".Replace("GIRL", $"{Free}"));
        Assert.Equal((Reason.None, Reason.None), (Return("7002"), Return("7002")));
        Assert.Equal((null, budget - Cost + 1500), (Practice, Budget));
        var back = player.Send("GET", "/characters").Body["characters"]!.AsArray().Single(card => (long)card!["id"]! == Free)!;
        Assert.Single(back["skills"]!.AsArray(), skill => (int)skill!["skillId"]! == 10011);
    }

    [Fact]
    public void Only_one_girl_goes_and_only_if_she_can_be_spared()
    {
        // School 77 and Marin get the same answer here; Marin takes guests only after becoming a
        // friend, as the last test shows.
        Assert.Equal((Reason.InLineUp, Reason.UnknownCard, Reason.UnknownSchool, Reason.UnknownSchool),
            (Leave(Team[0], Neighbor), Leave(999, Neighbor), Leave(Free, 77), Leave(Free, Marin)));
        // One less than the cost of 2000.
        Change("user", "{\"clubBudget\":1999}");
        Assert.Equal(Reason.NoBudget, Leave(Free, Neighbor));
        // 9000 would pay for two stays, so the second refusal can't be about money.
        Change("user", "{\"clubBudget\":9000}");
        Assert.Equal((Reason.None, Reason.SomebodyAway), (Leave(Free, Neighbor), Leave(Free, Neighbor)));

        Assert.Equal(Reason.CardAway, player.Send("PUT", "/characters/sell", new { stuffs = new[] { Free }, materials = Array.Empty<int>() }).Code);
        Assert.Equal(Reason.CardAway, player.Send("PUT", "/characters/warehouses/put_in", new { character_ids = new[] { Free } }).Code);
        Assert.Equal(Reason.CardAway,
            player.Send("PUT", $"/characters/{Team[0]}/levelup", new { stuffs = new[] { Free }, materials = Array.Empty<int>() }).Code);
    }

    [Fact]
    public void A_fielder_learns_something_of_mind_and_team_where_pitching_is_taught()
    {
        const int Fielder = 1020023, SchoolForPitching = 1002, MindAndTeam = 14;
        // D10 pads the number to ten digits, so the key is card/0000000015. The budget covers the
        // 100 stays the loop allows, which cost 200,000 at most.
        Change(("user", new { clubBudget = 999_999 }), ($"card/{Free:D10}", new { characterId = Fielder }));
        int[] Skills() => [.. player.Send("GET", "/characters").Body["characters"]!.AsArray().Single(card => (long)card!["id"]! == Free)!["skills"]!.AsArray()
            .Select(skill => (int)skill!["skillId"]!)];
        int[] before = Skills();
        // A stay doesn't have to teach her anything, so she is sent again until her list of skills
        // grows; the limit keeps the test from running forever.
        for (int times = 0; Skills().Length == before.Length; times++)
        {
            Assert.True(times < 100, "She learns nothing");
            Assert.Equal(Reason.None, Leave(Free, SchoolForPitching));
            clock.Start += TimeSpan.FromHours(8);
            Assert.Equal(Reason.None, Return());
        }
        // Single demands exactly one new skill, and dividing by 1000 gives its group: 14000 to
        // 14999 belong to 14.
        Assert.Equal(MindAndTeam, Skills().Except(before).Single() / 1000);
    }

    [Fact]
    public void With_the_clock_set_back_she_is_away_no_longer_than_anybody()
    {
        Leave(Free, Neighbor);
        // Three days back would leave her 72 + 8 = 80 hours away; the server must cut that to
        // eight hours from the new time.
        Pass(-3);
        player.Login();
        Assert.Equal(Now + 8 * 3600, (long)Practice!["returnAt"]!);
    }

    [Fact]
    public void Skippers_take_guests_and_friends_do()
    {
        Change("sisters", $$"""{"friends":[{{Marin}},{{Neighbor}}]}""");
        var hosts = player.Send("GET", "/character/practice/candidates").Body["schools"]!.AsArray().Select(school => (int)school!["id"]!);
        // The candidates are the fifteen schools after Neighbor, so neither friend is among them,
        // yet Marin can be chosen. Sorting makes the order of the answer irrelevant.
        Assert.Equal(Enumerable.Range(Neighbor + 1, 15), hosts.Order());
        Assert.Equal(Reason.None, Leave(Free, Marin));
    }
}
