/*
 * Plays through a monthly tournament by sending requests and comparing the answers, from entry and
 * choice of opponents to the tables, rewards and final result. At sets the clock and logs in
 * again, while Join enters the school properly and Stand writes an entry with the wanted points
 * straight into the record. After that a match runs in a fixed order: Offer names the schools,
 * Start plays against one of them, and End closes the match and brings the points. The helpers
 * share the fixture's player and clock, so each request sees the time that At set last.
 */
using System.Text.Json.Nodes;

namespace Quorvin.LocalServer;

/// March 2027 on the server: 192 other schools, and ours.
public sealed class CompetitionServerTests : SchoolFixture
{
    /// <summary>
    /// Months are counted through as year * 12 plus the month from zero, so March 2027 is 24324 + 2
    /// = 24326. Entries written with another number would belong to another month.
    /// </summary>
    const int March = 2027 * 12 + 2, Region = 1;
    const string Cup = "/competitions/3";

    public CompetitionServerTests()
    {
        // The budget of 10000 is what the test of the rematches counts down from, and the stamina
        // is high enough for the matches of a whole day.
        Change("user", new { youthRank = 18, act = 999, actMax = 999, clubBudget = 10000 });
        At(1, 5);
    }

    /// <summary>
    /// The minute is fixed at 30, so At(27, 20) means half past eight in the evening. The day may
    /// also lie before the current one, and several tests go back on purpose.
    /// </summary>
    void At(int day, int hour, int month = 3)
    {
        clock.Start = new(2027, month, day, hour, 30, 0, clock.Start.Offset);
        player.Login();
    }

    JsonNode Get(string path, object? body = null) => player.Send("GET", path, body).Body;
    Reason Code(string method, string path, object? body = null) => player.Send(method, path, body).Code;

    void Join() => Assert.Equal(Reason.None, Code("POST", $"{Cup}/entry", new { localId = Region }));

    /// Sets how far the school has come.
    void Stand(int points, int bestClass, object? more = null) =>
        Change("competitions",
            new { entries = new[] { JsonNode.Parse(System.Text.Json.JsonSerializer.Serialize(more ?? new { }))!.AsObject()
                .With(("month", March), ("region", Region), ("points", points), ("bestClass", bestClass)) } });

    JsonNode Offer(bool challenge = false) => Get($"{Cup}/matches", new { isNationalChallenge = challenge });
    /// <summary>
    /// Keeps the order of the offer, on which the tests rely: they treat the last school apart from
    /// the others.
    /// </summary>
    static ulong[] Rivals(JsonNode offer) => [.. offer["matches"]!.AsArray().Select(match => (ulong)match!["userId"]!)];
    static int[] Points(JsonNode table) => [.. table["topUsers"]!.AsArray().Select(school => (int)school!["point"]!)];

    /// <summary>
    /// Type 1 is asked with a region, type 2 with one of the four areas, and type 3 with 0 for the
    /// whole country.
    /// </summary>
    JsonNode Table(int type, int place) => Get($"{Cup}/rankings", new { rankingType = type, detailId = place });

    /// <summary>
    /// A request that repeats a version gets the first answer again and isn't charged twice.
    /// Without a version, each call is a match of its own.
    /// </summary>
    Visitor.Answer Start(ulong rival, int[]? tags = null, string? version = null) =>
        player.Send("POST", $"{Cup}/matches/{rival}/playball", new { competition_challenge_tag_ids = tags ?? [] }, version);

    JsonNode End() => player.Send("POST", "/match/gameset", new { operationHistory = "" }).Body;

    [Theory]
    [InlineData(10, 3, 0, "league", "match")]
    [InlineData(26, 3, 0, "league", "competition")]     // a win that is still missing today comes before everything that can wait until tomorrow
    [InlineData(26, 1, 0, "competition", "league")]
    [InlineData(26, 1, 5, "league", "match")]           // there are no games left today
    [InlineData(10, 25, 0, "match", "competition")]     // the platinum level has no end, so it comes last
    [InlineData(10, 25, 5, "match", "league")]
    public void Home_names_first_what_is_nearly_reached_or_soon_over(int day, int leagueSet, int played, params string[] places)
    {
        At(day, 12);
        Change(
            ("competitions", new { entries = new[] { new { month = March, region = Region, points = 100, bestClass = 1,
                today = new { day = new DateOnly(2027, 3, day).DayNumber, count = played } } } }),
            ("league", new { set = new { leagueMatchSetId = leagueSet }, setNumber = 1 }));
        // Only the first part of each place is compared, and only as many aims as the row names,
        // so further aims may follow without failing the test.
        Assert.Equal(places, Get("/mypage")["mypage"]!["aims"]!.AsArray().Select(aim => $"{aim!["place"]}".Split('/')[0]).Take(places.Length));
    }

    [Theory]
    [InlineData(10, 0, "competition")]
    [InlineData(10, 5)]
    [InlineData(26, 5)]
    [InlineData(27, 5, "ranking")]
    public void Without_stamina_only_what_today_alone_has_is_an_aim(int day, int played, params string[] places)
    {
        At(day, 12);
        // The empty stamina is dated to the present moment, so no time has passed since in which
        // it could have grown.
        Change(
            ("user", new { act = 0, actUpdatedAt = clock.Start.ToUnixTimeSeconds() }),
            ("competitions", new { entries = new[] { new { month = March, region = Region, points = 100, bestClass = 1,
                today = new { day = new DateOnly(2027, 3, day).DayNumber, count = played } } } }));
        var home = Get("/mypage")["mypage"]!;
        // Here the whole list has to match. A row without places therefore demands that there is
        // no aim at all.
        Assert.Equal(places, home["aims"]!.AsArray().Select(aim => $"{aim!["place"]}"));
        // On the 27th nothing is promised for the next day, because the matches end that evening.
        // On the days before, it is the full five.
        Assert.Equal(day < 27 ? 5 : 0, (int)home["tomorrow"]!["cupMatches"]!);
    }

    /// Their strength depends on the class, and no school may appear with two different strengths.
    [Fact]
    public void Who_waits_in_the_league_is_not_offered()
    {
        // The entry is written anew before asking, since an offer otherwise stays the same until a
        // match is played. Of the four schools only the first three are compared.
        ulong[] Offered()
        {
            Stand(points: 150, bestClass: 2);
            return Rivals(Offer())[..3];
        }
        var near = Offered();
        // Puts the very three schools that were just offered into the league, so the second offer
        // has to do without them.
        Change("league", new { set = new { leagueMatchSetId = 1 }, setNumber = 1, rivals = near.Select(school => new { school }), clubStrength = 12000 });
        Assert.Empty(Offered().Intersect(near));
    }

    [Fact]
    public void Tables_move_with_the_hours_and_never_contradict_themselves()
    {
        At(8, 20);
        Join();
        var (evening, region) = (Table(3, 0), Points(Table(1, Region)));
        Assert.Empty(Points(evening));
        Assert.Equal(999, region[0]);       // the areas haven't begun
        Assert.Equal(region.OrderDescending(), region);
        // This changes no value in the record, so the table has to come out the same afterwards.
        Change("user", new { });
        Assert.Equal(region, Points(Table(1, Region)));

        At(19, 11);
        Assert.Empty(Points(Table(3, 0)));
        At(27, 20);
        var last = Table(3, 0);
        // One day back the table must differ, and forward again it must be the same to the letter.
        // So it depends on the time and not on what was asked before.
        At(26, 20);
        Assert.NotEqual(Points(last), Points(Table(3, 0)));
        At(27, 20);
        Assert.Equal(last.ToJsonString(), Table(3, 0).ToJsonString());
        // Only the first school of each region and the first eight of each area have come this far.
        var country = last["topUsers"]!.AsArray().Select(school => (int)school!["point"]!).ToArray();
        Assert.InRange(country[0], 3400, 4700);
        // The stage of the areas ends at 2699 points, so 2700 or more marks a school that has gone
        // on to the country's classes.
        Assert.All(Enumerable.Range(1, 4), area => Assert.InRange(Points(Table(2, area)).Count(points => points >= 2700), 4, 12));
    }

    [Fact]
    public void Whoever_takes_a_match_up_again_hears_the_rivals_name()
    {
        Join();
        var rival = Offer()["matches"]![0]!;
        Start((ulong)rival["userId"]!);
        Assert.Equal((string?)rival["schoolName"], (string?)Get("/match/rival")["schoolName"]);
        End();
        // Once the match is over the question must still be answered without an error; which name
        // comes then is left open.
        Assert.Equal(Reason.None, Code("GET", "/match/rival"));
    }

    [Fact]
    public void An_opponent_waits_until_the_match_and_is_paid_for_once()
    {
        Join();
        // One entry a month is all there is, even if the second request names another region.
        Assert.Equal(Reason.AlreadyEntered, Code("POST", $"{Cup}/entry", new { localId = 2 }));
        var offer = Offer();
        Assert.Equal(Rivals(offer), Rivals(Offer()));
        Assert.Equal((4, 3000, 5), (Rivals(offer).Length, (int)offer["requiredRematchClubBudget"]!, (int)offer["todayRemainRematchCount"]!));
        Assert.All(offer["matches"]!.AsArray(), match => Assert.Equal(10, (int)match!["noRematchBonusPoint"]!));

        // The first exchange costs the 3000 announced above and leaves 10000 - 3000 = 7000. The
        // next one is announced at 6000, four are left, and the bonus of 10 points for keeping the
        // first offer is gone.
        var others = player.Send("PUT", $"{Cup}/matches/rematch", new { isNationalChallenge = false }).Body;
        Assert.Equal((6000, 4), ((int)others["requiredRematchClubBudget"]!, (int)others["todayRemainRematchCount"]!));
        Assert.Empty(Rivals(offer)[..3].Intersect(Rivals(others)));
        Assert.Equal((7000UL, 0), ((ulong)Get("/user")["user"]!["clubBudget"]!, (int)others["matches"]![0]!["noRematchBonusPoint"]!));

        ulong chosen = Rivals(others)[1];
        // Choosing one school reduces the offer to it alone. From then on neither an exchange nor
        // a match against one of the others is possible.
        player.Send("PATCH", $"{Cup}/matches", new { opponentUserId = chosen });
        Assert.Equal([chosen], Rivals(Offer()));
        Assert.Equal(Reason.NoOtherOpponent, Code("PUT", $"{Cup}/matches/rematch", new { isNationalChallenge = false }));
        Assert.Equal(Reason.NoOpponent, Start(Rivals(others)[0]).Code);

        int before = (int)Get("/user")["user"]!["act"]!;
        var first = Start(chosen, version: "same");
        // The same version is sent twice, yet only 8 stamina and one of the five matches are gone,
        // because the second call just repeats the first answer.
        Assert.Equal(first.Text, Start(chosen, version: "same").Text);
        Assert.Equal((before - 8, 4), ((int)Get("/user")["user"]!["act"]!, (int)Get(Cup)["todayRemainMatchCount"]!));
        Assert.False((bool)first.Body["batFirst"]!);

        var end = End();
        Assert.Equal((300, "Item::Medal"), ((int)end["result"]!["gainCharacterExp"]!, (string)end["result"]!["matchTimesRewards"]![0]!["giftableType"]!));
        Assert.Equal((int)end["competitionResult"]!["point"]!, (int)Get(Cup)["point"]!);
        Assert.NotEqual(Reason.None, Code("POST", "/match/gameset", new { operationHistory = "" }));
        // The choice holds for one match only, so the next offer isn't tied to this school any
        // more.
        Assert.NotEqual([chosen], Rivals(Offer()));
    }

    [Fact]
    public void The_stronger_an_opponent_the_more_a_win_brings()
    {
        At(9, 12);
        Stand(600, 4);
        // The last school of the offer is left out, as the order by strength is only demanded of
        // those before it.
        var schools = Offer()["matches"]!.AsArray().SkipLast(1)
            .Select(match => (Strength: (int)match!["order"]!["teamGradeScore"]!, Points: (int)match["winPoint"]!))
            .ToArray();
        // The sort leaves equals where they are, so two schools of the same strength or the same
        // points don't fail the comparison.
        Assert.Equal(schools.OrderByDescending(school => school.Strength), schools);
        Assert.Equal(schools.OrderByDescending(school => school.Points), schools);
        Assert.All(schools, school => Assert.InRange(school.Points, 40, 90));
        Assert.InRange(schools[0].Points, 75, 90);
    }

    [Fact]
    public void Tags_are_checked_and_five_matches_make_a_day()
    {
        At(3, 12);
        Stand(120, 2);
        // Asks for a new offer each time, because only a school that is on offer can be played.
        ulong Next() => Rivals(Offer())[0];
        // Too early, excluding each other, unknown.
        foreach (int[] wrong in new int[][] { [10], [2, 4], [5, 6], [99] }) Assert.Equal(Reason.NotPossible, Start(Next(), wrong).Code);
        Assert.Equal(Reason.None, Start(Next(), [1, 2]).Code);
        Assert.Equal(3, (int)Get(Cup)["todayRemainMatchCount"]!);       // two at the same time
        End();
        Assert.Equal(2, (int)Get("/competitions")["competitions"]![0]!["homeMatchCountForMatchTimesRewards"]!);
        // Two matches are gone already and these make four, even though neither is ended. With one
        // left, tag 1 is refused because it takes two at once, while the match without tags below
        // still fits.
        for (int i = 0; i < 2; i++) Start(Next());
        Assert.Equal(Reason.NoMatchToday, Start(Next(), [1]).Code);
        Start(Next());
        Assert.Equal(Reason.NoMatchToday, Code("GET", $"{Cup}/matches", new { isNationalChallenge = false }));
        At(4, 5);
        Assert.Equal(4, Rivals(Offer()).Length);
    }

    [Fact]
    public void Who_has_all_points_of_a_stage_gets_a_reward_for_the_rest_of_the_day()
    {
        At(5, 12);
        Stand(900, 5);
        // With 900 points the stage isn't full yet, so there is nothing to exchange. Only at 999
        // do the remaining matches of the day turn into rewards, and then none is left to play.
        Assert.Equal(Reason.ExchangeEnded, Code("POST", $"{Cup}/rewards/match_times_convert"));
        Stand(999, 5);
        var rewards = player.Send("POST", $"{Cup}/rewards/match_times_convert").Body["matchTimesRewards"]!.AsArray();
        Assert.Equal((4, 0), (rewards.Count, (int)Get(Cup)["todayRemainMatchCount"]!));
        At(9, 5);       // the day on which the areas begin
        // The same 999 points no longer suffice here, since the next stage has more to give.
        Assert.Equal(Reason.ExchangeEnded, Code("POST", $"{Cup}/rewards/match_times_convert"));
        Stand(480, 2);
        Assert.Equal(4, player.Send("POST", $"{Cup}/rewards/class_promotion").Body["classPromotionRewards"]!.AsArray().Count);
        Assert.Equal("Cup 2", Triumph);
        // The rewards for a promotion are handed out once, and a second request gets an empty list
        // instead of an error.
        Assert.Empty(player.Send("POST", $"{Cup}/rewards/class_promotion").Body["classPromotionRewards"]!.AsArray());
    }

    [Fact]
    public void A_school_below_the_countrys_classes_may_challenge_them()
    {
        At(15, 12);
        Stand(2300, 9);
        // On the 15th the wish for a challenge has no effect yet: the schools come from four
        // regions, the last one excepted, and the status stays false.
        Assert.All(Offer(challenge: true)["matches"]!.AsArray().SkipLast(1), match => Assert.Contains((int)match!["localId"]!, new[] { 1, 5, 6, 7 }));
        Assert.False((bool)Get(Cup)["nationalChallengerMatchMakingStatus"]!["isNationalChallenge"]!);
        At(21, 12);
        // Writes the entry again, so that the offer made on the 15th isn't still waiting on the
        // 21st.
        Stand(2300, 9);
        Assert.All(Offer(challenge: true)["matches"]!.AsArray(), match => Assert.True((int)match!["competitionClassId"]! >= 10));
        Assert.True((bool)Get(Cup)["nationalChallengerMatchMakingStatus"]!["isNationalChallenge"]!);
    }

    /// If its table is full, another win doesn't lead to the national classes.
    [Fact]
    public void Whoever_beats_a_school_of_the_country_joins_it()
    {
        int[] cards = [1150024, 1030024, 1180024, 1210024, 1060024, 1110024, 1090024, 1080024, 1140012];
        // The nine cards get the ids 101 to 109, and each record is named with the id filled up to
        // ten digits, such as card/0000000101.
        Change([.. cards.Select((card, n) => ($"card/{101 + n:D10}", (object)new { id = 101 + n, characterId = card, level = 80, condition = 3 }))]);
        At(26, 12);
        // From 2699 points no win against an ordinary school may lead further, in any of the eight
        // batting orders. Against a school of the country one win among the eight is enough, as
        // the others may be lost.
        Assert.DoesNotContain(Enumerable.Range(0, 8), first => Points(challenge: false, first) > 2699);
        Assert.Contains(Enumerable.Range(0, 8), first => Points(challenge: true, first) > 2699);

        // The match changes if the other side bats first.
        int Points(bool challenge, int first)
        {
            // The batting order is turned by first while the positions stay. With first = 7 the
            // third card (n = 2) bats first, as (2 + 7) % 9 + 1 = 1.
            Change("order",
                new { captainId = 101,
                    characters = cards.Select((_, n) =>
                        new { id = 101 + n, battingOrder = (n + first) % 9 + 1, position = n + 1, pitcherTurn = n == 0 ? 7 : 0 }) });
            Stand(2699, 9);
            // Plays the last school of the offer, which is the one the other tests leave out of
            // their comparisons.
            Start(Rivals(Offer(challenge))[^1]);
            return (int)End()["competitionResult"]!["point"]!;
        }
    }

    [Fact]
    public void Others_come_to_play_as_long_as_the_school_plays_itself()
    {
        At(5, 9);
        Join();
        At(6, 12);
        Assert.False((bool)Get(Cup)["hasUnreadVisitorMatchHistory"]!);
        Start(Rivals(Offer())[3]);
        End();
        At(15, 12);
        Assert.True((bool)Get(Cup)["hasUnreadVisitorMatchHistory"]!);
        var visits = Get($"{Cup}/matches/visitor_histories")["visitorMatchHistories"]!.AsArray();
        Assert.Equal(6, visits.Count);      // in two days
        int points = (int)Get(Cup)["point"]!;
        // The visits have changed the points before anybody reads of them. Reading only reports
        // their sum and clears the mark, so the points stay the same.
        var news = player.Send("PUT", $"{Cup}/matches/visitor_histories/check_unread").Body;
        Assert.Equal((6, visits.Sum(visit => (int)visit!["changedPoint"]!)), ((int)news["visitorMatchCount"]!, (int)news["changedPoint"]!));
        Assert.Equal((points, false), ((int)Get(Cup)["point"]!, (bool)Get(Cup)["hasUnreadVisitorMatchHistory"]!));
    }

    [Fact]
    public void The_month_ends_once_whatever_the_clock_says()
    {
        At(27, 20);
        // 4900 points lie above the 4700 that the best of the other schools reaches at most, so
        // the school must end in first place.
        Stand(4900, 12, new { played = 90, won = 70, lost = 12, counted = 90 });
        ulong rival = Rivals(Offer())[0];
        Start(rival);
        At(27, 23);     // the evaluation has begun, but the match still counts
        Assert.NotNull(End()["competitionResult"]);
        Assert.Equal(Reason.NoTournament, Code("GET", $"{Cup}/matches", new { isNationalChallenge = false }));

        At(28, 5);
        var cup = Get("/competitions")["competitions"]!.AsArray().Single()!;
        Assert.Equal((3, true, false), ((int)cup["id"]!, (bool)cup["isAggregated"]!, (bool)cup["isReceivedResultReward"]!));
        Assert.Equal(1, (int)Get(Cup)["nationalRank"]!);
        Assert.True((bool)Get("/trophies")["championFlagHolder"]!);
        // The 90 matches of the record and the one that ended during the evaluation.
        Assert.Equal(91, (int)Get("/competition/champions/glorious_history")["gloriousHistory"]!["homeMatchCount"]!);
        var champions = Get("/competition/champions")["champions"]!.AsArray();
        Assert.Equal((ulong)Get("/user")["user"]!["id"]!, (ulong)champions[0]!["userId"]!);
        Assert.True(champions.Count >= 6);
        var notice = Get("/announcements_with_auth")["announcements"]![0]!;
        // A brace left in the text would mean that a placeholder wasn't filled in.
        Assert.DoesNotContain("{", (string)notice["content"]!);
        Assert.Equal((string)notice["content"]!, (string)Get($"/announcements_with_auth/{notice["id"]}")["content"]!);

        // Adds up the medals with id 3 over all gifts, so a prize paid a second time would show in
        // the sum.
        int Medals() => Get("/gifts")["gifts"]!.AsArray().Where(gift => $"{gift!["giftableType"]}" == "Item::Medal" && (int)gift["giftableId"]! == 3)
            .Sum(gift => (int)gift!["quantity"]!);
        Assert.Equal(20, Medals());     // from the captain of the school next to ours in the ranking
        // The result is claimed twice on purpose. The sum taken afterwards must still be the same
        // in April.
        for (int i = 0; i < 2; i++) player.Send("POST", $"{Cup}/rewards/result");
        int all = Medals();
        Assert.True(all > 500);

        string table = $"{Table(3, 0)}";
        // A finished month stays finished: the table keeps its final state on the 20th, and nobody
        // can enter again.
        At(20, 12);     // the clock was set back
        Assert.Equal(table, $"{Table(3, 0)}");
        Assert.True((bool)Get("/competitions")["competitions"]!.AsArray().Single(found => (int)found!["id"]! == 3)!["isAggregated"]!);
        Assert.NotEqual(Reason.None, Code("POST", $"{Cup}/entry", new { localId = 1 }));
        At(2, 12, month: 4);
        Assert.Equal([4, 3], Get("/competitions")["competitions"]!.AsArray().Select(found => (int)found!["id"]!));
        Assert.Equal(Reason.None, Code("POST", "/competitions/4/entry", new { localId = 1 }));
        Assert.Equal(all, Medals());
    }

    [Fact]
    public void After_months_away_one_result_waits_and_no_prize_is_lost()
    {
        At(20, 12);
        Stand(1500, 7, new { played = 40 });
        At(10, 12, month: 8);
        // Of the months in between none is listed, because the school took part only in March. The
        // newest comes first.
        Assert.Equal([8, 3], Get("/competitions")["competitions"]!.AsArray().Select(found => (int)found!["id"]!));
        // August 2027 plus eight months is April 2028, so number 3 is now a March in which the
        // school never entered.
        clock.Start = clock.Start.AddMonths(8);
        player.Login();
        Assert.Equal([4, 3], Get("/competitions")["competitions"]!.AsArray().Select(found => (int)found!["id"]!));
        Assert.Equal(0, (int)Get("/competitions")["competitions"]![1]!["localId"]!);       // march of another year
        // The test never claims the result of the first March, so its prize has to be found among
        // the gifts.
        Assert.Contains(Get("/gifts")["gifts"]!.AsArray(), gift => $"{gift!["giftableType"]}" == "PointResource::ClubBudget"
            && (int)gift["quantity"]! >= 21000);
    }
}

file static class JsonObjects
{
    /// <summary>
    /// Writes into the given object and returns the same one. A name that is there already is
    /// overwritten, so in Stand the points and class win over what more contains.
    /// </summary>
    public static JsonObject With(this JsonObject json, params (string Name, int Value)[] members)
    {
        foreach (var (name, value) in members) json[name] = value;
        return json;
    }
}
