/*
 * Checks how missions, mission sheets, notices and presents behave as days pass and rewards are
 * taken. The constructor sends the daily login, so a test begins with that day's login mission
 * fulfilled. From there Pass moves the clock, Change rewrites stored records and restarts the
 * server, and the helpers ask the server anew at each use. Several effects come only with a
 * request: PATCH /login_bonuses begins the day, and GET /mypage sends the manager's presents.
 * Leaving out such a request changes what the following lines see.
 */
using System.Text.Json.Nodes;
using Quorvin.Model;

namespace Quorvin.LocalServer;

/// Missions and presents, as stored by the server.
public sealed class RewardServerTests : SchoolFixture
{
    const string Daily = "301", ComeIn = "30101", SaveOrder = "50103";
    const int ClockNotice = 16;

    /// <summary>
    /// Without this request ComeIn wouldn't count as cleared for the day.
    /// </summary>
    public RewardServerTests()
    {
        player.Send("PATCH", "/login_bonuses");
    }

    /// <summary>
    /// The id is compared as text, so it may be a number or a string in the JSON. Category 3 has
    /// the daily sheet, 5 the growth sheets; an id missing from the category makes First throw.
    /// </summary>
    JsonNode Sheet(string id, int category = 3) => player.Send("GET", $"/mission_sheets/?category={category}").Body["missionSheets"]!.AsArray()
        .First(sheet => $"{sheet!["id"]}" == id)!;
    static JsonNode Mission(JsonNode sheet, string id) => sheet["missions"]!.AsArray().First(mission => $"{mission!["id"]}" == id)!;
    JsonArray Presents(string query = "") => player.Send("GET", $"/gifts{query}").Body["gifts"]!.AsArray();
    int[] Notices() => [.. player.Send("GET", "/announcements_with_auth").Body["announcements"]!.AsArray().Select(notice => (int)notice!["id"]!)];
    int Stars => (int)player.Send("GET", "/user").Body["user"]!["freeStar"]!;

    [Fact]
    public void A_reward_is_given_once_and_what_nobody_collects_becomes_one_present()
    {
        Assert.True((bool)Mission(Sheet(Daily), ComeIn)["cleared"]!);
        int stars = Stars;
        int gems = (int)Assert.Single(player.Send("POST", $"/missions/{ComeIn}/receive_reward").Body["receivedGifts"]!.AsArray())!["quantity"]!;
        Assert.Empty(player.Send("POST", $"/missions/{ComeIn}/receive_reward").Body["receivedGifts"]!.AsArray());
        // A list may name a reward already taken, one not yet earned and an unknown id. The answer
        // is an empty list of gifts.
        Assert.Empty(
            player.Send("POST", "/missions/receive_list", new { missionIds = new[] { int.Parse(ComeIn), 30102, 99 } }).Body["receivedGifts"]!.AsArray());
        Assert.Equal(stars + gems, Stars);

        // The first day's reward has been collected, so the first new day sends nothing. The
        // second and third new days each send the reward of the day before, and the third day's
        // own is still on its sheet. That makes 2 * gems, gathered in a single present.
        for (int day = 0; day < 3; day++)
        {
            Pass(days: 1);
            player.Send("PATCH", "/login_bonuses");
        }
        var kept = Presents().Where(present => $"{present!["giftableType"]}" == "PointResource::Star").ToArray();
        Assert.Equal(2 * gems, (int)Assert.Single(kept)!["quantity"]!);

        Pass(days: -2);     // setting the clock back doesn't begin a new day
        // This may still collect the open reward of the last day, so the gems are counted only
        // afterwards. The second request must then add nothing.
        player.Send("POST", $"/missions/{ComeIn}/receive_reward");
        int after = Stars;
        player.Send("POST", $"/missions/{ComeIn}/receive_reward");
        Assert.Equal(after, Stars);
    }

    [Fact]
    public void What_home_says_of_tomorrow_comes_true()
    {
        Change("user", new { youthRank = 30 });
        var told = Tomorrow();
        var announced = new List<string>();
        // Runs through one whole round of events, so that each of them has its beginning within
        // the loop.
        for (int day = 0; day < EventRound.Days; day++)
        {
            Pass(days: 1);
            player.Login();
            var stamp = player.Send("PATCH", "/login_bonuses").Body["normalLoginBonus"]!["today"]!["contents"]![0]!;
            Assert.Equal($"{stamp}", $"{told["stamp"]}");
            long morning = (long)told["startAt"]!;
            foreach (var what in Enum.GetValues<WeeklyEvent>())
            {
                // Days are counted from the morning that was foretold. An event that begins is off
                // at -0.1 (2.4 hours before) and on a day later; one on its last day is on at 0
                // and off at 1.1.
                bool IsOn(double days) => EventRound.Nearest(what, morning).IsOn(morning + (long)(days * TimeSpan.SecondsPerDay));
                if (Says("begins", what)) Assert.Equal((false, true), (IsOn(-0.1), IsOn(1)));
                if (Says("lastDayOf", what)) Assert.Equal((true, false), (IsOn(0), IsOn(1.1)));
                if (Says("begins", what)) announced.Add($"{what}");
            }
            // Asked only after the checks, because they need what was said the day before.
            told = Tomorrow();
        }
        // Both lists are sorted and compared with duplicates, so each event must have been
        // announced exactly once.
        Assert.Equal(Enum.GetNames<WeeklyEvent>().Order(), announced.Order());

        JsonNode Tomorrow() => player.Send("GET", "/mypage").Body["mypage"]!["tomorrow"]!;
        // Reads the variable told when it is called, so it follows the reassignment in the loop. A
        // missing or null entry counts as not said.
        bool Says(string about, WeeklyEvent what) => told[about] is { } named && GameJson.Read<WeeklyEvent>(named.ToJsonString()) == what;
    }

    [Fact]
    public void A_clock_that_was_a_year_ahead_costs_no_presents_and_no_missions_of_later_days()
    {
        Pass(days: 1);      // uncollected rewards are sent as a present
        player.Send("PATCH", "/login_bonuses");
        int waiting = Presents().Count;
        Assert.NotEqual(0, waiting);
        Pass(days: 400);
        player.Login();
        player.Send("PATCH", "/login_bonuses");
        Assert.True((bool)Mission(Sheet(Daily), ComeIn)["cleared"]!);

        Pass(days: -400);
        Assert.DoesNotContain(ClockNotice, Notices());
        // The notice about the clock appears with this request and not with the mere change of
        // time.
        player.Send("PATCH", "/login_bonuses");
        Assert.Contains(ClockNotice, Notices());
        Assert.InRange(Presents().Count, waiting, int.MaxValue);
        Assert.True((bool)Mission(Sheet(Daily), ComeIn)["cleared"]!);
        Pass(days: 1);
        // A day after the corrected date the mission is open again, which shows that the days go
        // on from there and not from the date 400 days ahead.
        Assert.False((bool)Mission(Sheet(Daily), ComeIn)["cleared"]!);
    }

    [Fact]
    public void Growth_sheets_open_one_after_the_other()
    {
        var first = Sheet("501", 5);
        Assert.Equal(9, first["missions"]!.AsArray().Count);
        Assert.False((bool)Mission(first, SaveOrder)["cleared"]!);
        // A sheet that isn't open yet has its start at the highest int.
        Assert.Equal(int.MaxValue, (int)Mission(Sheet("502", 5), "50201")["challengeStartAt"]!);

        // Gives the stages 1001101101 to 1001101110 and 1001101201, eleven in all, as cleared.
        Change("stair", new { stages = Enumerable.Range(1, 10).Select(i => $"10011011{i:D2}").Append("1001101201")
            .ToDictionary(id => id, _ => new { cleared = true, wins = 1, starts = 1 }) });
        Change("missions",
            new { totals = new Dictionary<string, int> { ["SaveOrder"] = 1, ["MatchWin"] = 10, ["StoryRead"] = 1, ["Levelup"] = 1, ["Gacha"] = 1,
                ["DrillFinish"] = 1, ["Hit"] = 80 } });
        Change("user", new { youthRank = 3 });
        // Records of cards have ten digits in their names, so card 1 is card/0000000001. The list
        // has been fetched before Change replaces the player.
        foreach (string id in player.Send("GET", "/characters").Body["characters"]!.AsArray().Select(card => $"{card!["id"]}").Take(1))
            Change($"card/{int.Parse(id):D10}", new { level = 25 });
        Assert.True((bool)Sheet("501", 5)["cleared"]!);
        Assert.NotEmpty(player.Send("POST", "/mission_sheets/501/receive_reward").Body["receivedGifts"]!.AsArray());
        // The second request brings no user, since nothing has been paid.
        Assert.Null(player.Send("POST", "/mission_sheets/501/receive_reward").Body["user"]);
        var next = Sheet("502", 5);
        // What was done before the sheet opened counts for it, but its reward still has to be
        // collected.
        Assert.True((bool)Mission(next, "50201")["cleared"]! && !(bool)next["rewardReceived"]!);
    }

    /// <summary>
    /// Rank 7 opens the learning of skills: at 6 the book doesn't come, at 7 it does, and at 7 with
    /// one skill learned there is nothing untried to lead to.
    /// </summary>
    [Theory]
    [InlineData(6, 0, false)]
    [InlineData(7, 0, true)]
    [InlineData(7, 1, false)]
    public void The_manager_leads_to_what_is_open_and_untried(int rank, int skillsLearned, bool comes)
    {
        Change("missions", new { begun = true, totals = new { SkillLearn = skillsLearned } });
        Change("user", new { youthRank = rank });
        Pass(days: 1);      // the first day has enough that is new
        // The presents are sent when the home screen is opened, so this has to come before they
        // are listed.
        player.Send("GET", "/mypage");
        var letters = Presents();
        Assert.Equal(comes, letters.Any(present => $"{present!["giftableType"]}" == "Item::SkillBook"));
        player.Send("PUT", "/gifts/receive", new { gift_ids = letters.Select(present => ulong.Parse($"{present!["id"]}")) });
        player.Send("GET", "/mypage");
        Assert.Empty(Presents());       // all have been sent together
    }

    [Fact]
    public void Notices_wait_for_the_rank_that_they_speak_of()
    {
        int[] first = Notices();
        Change("user", new { youthRank = 3 });
        // Only what the new rank adds is compared, whatever else is announced.
        Assert.Equal([2], Notices().Except(first));      // the summer festival
        Assert.Contains(2, player.Send("GET", "/mypage").Body["mypage"]!["announcements"]!.AsArray().Select(id => (int)id!));
    }

    [Fact]
    public void Presents_are_taken_once_and_a_girl_without_room_waits()
    {
        // The default end lies beyond the range of int, hence the long; an end of 5 has long
        // passed.
        object Present(int id, string type, int thing, long until = 4_000_000_000) =>
            new { id, giftableType = type, giftableId = thing, quantity = 1, letter = "welcome", createdAt = 1, expireAt = until };
        player.Send("GET", "/mypage");
        Change("presents",
            new { waiting = new[] { Present(90, "Character", 1010023), Present(91, "Item::RecoverItem", 901), Present(92, "Trophy", 3),
                Present(93, "PointResource::Star", 1, until: 5) } });
        // The club has 15 girls, so 15 places leave no room and 16 leave one.
        Change("user", new { characterCapacity = 15 });
        Assert.Equal(3, Presents().Count);      // one has expired

        var taken = player.Send("PUT", "/gifts/receive", new { gift_ids = new[] { 90, 91, 92, 93 } }).Body;
        // Of the four ids, 90 waits for room, 91 and 92 are handed over, and the expired 93 is in
        // neither list.
        Assert.Equal("90", $"{Assert.Single(taken["unreceivedGifts"]!.AsArray())!["id"]}");
        Assert.Equal(2, taken["receivedGifts"]!.AsArray().Count);
        Assert.Single(player.Send("GET", "/trophies").Body["trophies"]!.AsArray());
        Assert.Empty(player.Send("PUT", "/gifts/receive", new { gift_ids = new[] { 91 } }).Body["receivedGifts"]!.AsArray());

        Change("user", new { characterCapacity = 16 });
        var joined = player.Send("PUT", "/gifts/receive", new { gift_ids = new[] { 90 } }).Body;
        Assert.Single(joined["characters"]!.AsArray());
        Assert.Single(joined["materials"]!.AsArray());      // the darumas that she brings
        Assert.Empty(Presents());
        // 90, 91 and 92 are kept as received; the expired one doesn't count among them.
        Assert.Equal(3, Presents("?only=received").Count);
    }
}
