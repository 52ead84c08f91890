/*
 * Plays one school against a test server and checks how other schools answer requests, ask by
 * themselves, appear in searches and send guests. A test writes stored documents with Change, lets
 * days go by with Pass, and reads the outcome from the server's endpoints. Known, Guests and
 * FreeSchool send their requests anew at each read, so an assertion sees the state at that moment.
 */
using System.Text.Json.Nodes;

namespace Quorvin.LocalServer;

/// The other schools answer, send requests and remember.
public sealed partial class SisterSchoolTests : SchoolFixture
{
    const int Marin = 921, Minato = 905, Yukino = 906, Neighbor = 1001, LastOfApril = 1001101110;
    /// <summary>
    /// Requested marks a school that has asked the player, Requesting one that the player has
    /// asked.
    /// </summary>
    const int Friend = 1, Requested = 2, Requesting = 3;

    List<(int Id, int Category)> Known =>
        [.. player.Send("GET", "/friendships").Body["friends"]!.AsArray().Select(friend => ((int)friend!["id"]!, (int)friend["friendCategory"]!))];

    Reason Send(string method, string path, int id) => player.Send(method, path, new { friendId = id }).Code;

    (Reason Code, JsonNode Body) Search(long id)
    {
        var answer = player.Send("GET", "/users/search", new { userId = id });
        return (answer.Code, answer.Body);
    }

    /// <summary>
    /// Takes the first of the ids 1001 to 1016 with fewer than 20 requests and throws if there is
    /// none. A test that needs the same school twice keeps it in a local, as the search runs again
    /// at each read.
    /// </summary>
    int FreeSchool => Enumerable.Range(Neighbor, 16).First(id => (int)Search(id).Body["requestedCount"]! < 20);

    [Fact]
    public void Whoever_is_asked_says_yes_the_next_day()
    {
        int school = FreeSchool;
        Assert.Equal(Reason.None, Send("POST", "/friendships", school));
        Assert.Equal([(school, Requesting)], Known);
        Pass(1);
        Assert.Equal([(school, Friend)], Known);
        Assert.Equal(Reason.AlreadySisters, Send("POST", "/friendships", school));
        Assert.Equal(Reason.None, Send("DELETE", "/friendships", school));
        Assert.Empty(Known);
        Assert.Equal(Reason.UnknownSchool, Send("DELETE", "/friendships", school));
    }

    [Fact]
    public void Captains_ask_one_a_day_and_again_a_week_after_a_no()
    {
        Change("user", "{\"youthRank\":15}");
        Change("stair", $"{{\"stages\":{{\"{LastOfApril}\":{{\"wins\":1}}}}}}");
        Assert.Equal([(Marin, Requested)], Known);
        // Looking twice on one day must not bring a second captain.
        Assert.Equal([(Marin, Requested)], Known);
        Pass(1);
        Assert.Equal([(Marin, Requested), (Minato, Requested)], Known);
        Assert.Equal(Reason.None, Send("PATCH", "/friendships/approve", Marin));
        Assert.Equal(Reason.AlreadySisters, Send("PATCH", "/friendships/approve", Marin));
        Assert.Equal(Reason.None, Send("PATCH", "/friendships/decline", Minato));
        Pass(1);
        Assert.Equal([(Marin, Friend), (Yukino, Requested)], Known);
        Pass(5);
        // Minato was declined six days ago here, and seven after the next pass, when the request
        // comes again.
        Assert.DoesNotContain((Minato, Requested), Known);
        Pass(1);
        Assert.Contains((Minato, Requested), Known);
    }

    [Fact]
    public void A_full_list_and_a_full_school_take_nobody()
    {
        // Fifty sisters fill the list, so both ways to a new one are refused: accepting Marin and
        // asking another school.
        Change("sisters", $$"""{"friends":[{{string.Join(',', Enumerable.Range(1, 50))}}],"asking":[{{Marin}}]}""");
        Assert.Equal(Reason.FullOfSisters, Send("PATCH", "/friendships/approve", Marin));
        Assert.Equal(Reason.FullOfSisters, Send("POST", "/friendships", FreeSchool));
        // The player's own list is emptied, so that the next refusal comes from the other school,
        // which has 20 requests or more.
        Change("sisters", """{"friends":[],"asking":[]}""");
        int full = Enumerable.Range(Neighbor, 16).First(id => (int)Search(id).Body["requestedCount"]! >= 20);
        Assert.Equal(Reason.FullOfRequests, Send("POST", "/friendships", full));
    }

    [Fact]
    public void A_search_finds_schools_by_their_numbers()
    {
        long own = (long)player.Send("GET", "/user").Body["user"]!["id"]!;
        // An id beyond the range of int has to be unknown like 77 and must not fail in a
        // conversion.
        Assert.Equal((Reason.OwnNumber, Reason.UnknownSchool, Reason.UnknownSchool), (Search(own).Code, Search(77).Code, Search(long.MaxValue).Code));
        Assert.Equal(Reason.CannotAskOneself, player.Send("POST", "/friendships", new { friendId = own }).Code);
        var found = Search(Marin).Body;
        // The integer division drops the last four digits: 921 needs a quotient of 171, thus a
        // characterId from 1710000 to 1719999.
        Assert.Equal(("Shionari", 921), ((string)found["schoolName"]!, (int)found["leaderCharacter"]!["characterId"]! / 10000 + 750));
        string seen = (string)found["lastLoggedInAt"]!;
        Assert.Equal(seen, (string)Search(Marin).Body["lastLoggedInAt"]!);
        Assert.InRange(clock.GetUtcNow().ToUnixTimeSeconds() - long.Parse(seen), 0, 86400);
    }

    [Fact]
    public void Trophies_are_seen_where_the_room_is_open()
    {
        Assert.NotEmpty(player.Send("GET", "/users/exhibition_trophies", new { userId = Marin }).Body["trophies"]!.AsArray());
        Assert.Equal(Reason.NotPossible, player.Send("GET", "/users/exhibition_trophies", new { userId = 1004 }).Code);
    }

    List<int> Guests => [.. player.Send("GET", "/user/practice_visitors").Body["visitors"]!.AsArray().Select(visitor => (int)visitor!["user"]!["id"]!)];

    /// <summary>
    /// A guest's character id is 2000000 plus her school's, so Marin's is 2000921.
    /// </summary>
    Reason SeeOff(int school) => player.Send("DELETE", "/user/practice_visitors", new { visitorId = school, visitorCharacterId = 2_000_000 + school }).Code;

    [Fact]
    public void Sister_schools_send_a_guest_each_day_who_stays_until_she_is_seen_off()
    {
        while (clock.GetLocalNow().AddHours(-4).DayOfWeek != DayOfWeek.Monday) Pass(1);
        // The loop stops on a Monday, with days changing at four in the morning. The passes below
        // then lead to Tuesday, Wednesday, Sunday and the next Monday, on which the expected
        // guests depend.
        Change("sisters", $$"""{"friends":[{{Marin}},{{Minato}}]}""");
        Assert.Equal([Marin], Guests);
        Assert.Equal(Reason.NotPossible, SeeOff(Marin));      // she has just arrived
        var practice = player.Send("GET", "/user/practice_visitors").Body["visitors"]![0]!["practice"]!;
        Assert.Equal((Now + 8 * 3600, null), ((long)practice["returnAt"]!, practice["learnableSkillId"]));

        Pass(1);
        Assert.Equal([Marin, Minato], Guests);
        Pass(1);
        Assert.Equal([Marin, Minato], Guests);      // no two girls from the same school
        Assert.Equal(Reason.None, SeeOff(Minato));
        Assert.Equal([Marin, Minato], Guests);      // it is her turn again
        Pass(4);
        Assert.Equal([Marin, Minato, Neighbor], Guests);       // on Sundays, others come
        Pass(1);
        Assert.Equal(Reason.None, SeeOff(Neighbor));
        Assert.Equal([Marin, Minato], Guests);
    }

    [Fact]
    public void Others_lend_their_captains()
    {
        Change("sisters", $$"""{"friends":[{{Marin}},{{Minato}}]}""");
        Assert.Equal(25, player.Send("GET", "/success/supporters").Body["supporters"]!.AsArray().Count);
    }
}
