/*
 * Plays league matches against a test server and checks what it stores and answers: places,
 * rivals, rewards, and the rate and medals of the top levels. A test writes its starting state
 * with Become, often through At, then sends requests as the player and reads the outcome through
 * Status, Place, Letters or Medals. Opponents have to be drawn before playball begins a match, and
 * gameset ends it; Play joins these last two, and PlayOn repeats them until the set changes.
 * PassAndReturn moves the clock where a day, week or month has to end.
 */
using System.Text.Json.Nodes;

namespace Quorvin.LocalServer;

/// Sets, bosses and the upper levels, as stored by the server.
public sealed class LeagueServerTests : SchoolFixture
{
    const string Matches = "/league_match/set_matches", PlayBall = "/league_matches/matches/playball";
    /// <summary>
    /// Apart from MedalLimit these are numbers of sets, not levels: LevelThree is set 7, so a team
    /// there has the place [3, 7, 0].
    /// </summary>
    const int LevelOneBoss = 3, LevelThree = 7, LevelFourBoss = 12, LevelEight = 22, FirstOfTop = 29, MedalLimit = 300;

    JsonNode Get(string path) => player.Send("GET", path).Body;
    JsonNode Status => Get("/league_matches/status");
    /// <summary>
    /// Level, set and matches played in it. Every reading sends three status requests, so a test
    /// that compares places over time has to keep the array.
    /// </summary>
    int[] Place => [(int)Status["leagueMatchLevelId"]!, (int)Status["set"]!["leagueMatchSetId"]!, (int)Status["set"]!["matchCount"]!];
    /// <summary>
    /// Begins the match once for each team, counting on both answers to describe the same match.
    /// The weaker team comes first, so the first divided by the second is at most 1.
    /// </summary>
    int[] Strengths => [.. new[] { "batFirstTeam", "fieldFirstTeam" }
        .Select(team => (int)player.Send("POST", PlayBall).Body[team]!["order"]!["teamGradeScore"]!).Order()];
    /// <summary>
    /// An item that isn't in the list counts as 0.
    /// </summary>
    int Medals =>
        (int)(Get("/items")["items"]!.AsArray().FirstOrDefault(item => $"{item!["itemType"]}" == "Medal" && (int)item["itemId"]! == 2)?["amount"] ?? 0);
    string[] Letters => [.. Get("/gifts")["gifts"]!.AsArray().Select(gift => $"{gift!["description"]}")];

    /// <summary>
    /// Keeps the order of the answer, so comparing two results also checks that the schools stand
    /// in the same places.
    /// </summary>
    static int[] Schools(JsonNode matches) => [.. matches["opponents"]!.AsArray().Select(rival => (int)rival!["opponentUserId"]!)];
    static int Strongest(JsonNode matches) => matches["opponents"]!.AsArray().Max(rival => (int)rival!["teamGradeScore"]!);
    static int Count(JsonNode result, string rewards) => result["result"]![rewards]!.AsArray().Count;

    /// <param name="strong">Whether the team wins most of its matches; otherwise it loses.</param>
    void Become(bool strong, object? league = null, params (string, object)[] more) => Change(
    [
        ("user", new { youthRank = 60, freeStar = 100 }), ("league", league ?? new { }), .. more,
        .. strong ? Strengthened : [],
    ]);

    /// With the weakest possible opponents.
    static object At(int set, int matches = 0, int wins = 0, object? platinum = null) => new
    {
        set = new { leagueMatchSetId = set, matchCount = matches, winCount = wins, drawCount = 1 }, setNumber = 1, platinum = platinum ?? new { },
        rivals = Enumerable.Repeat(new { strength = 1, stadiumId = 4, weather = 1 }, set == FirstOfTop ? 5 : 0),
    };

    /// <summary>
    /// The login comes after the clock has moved, so it falls on the new day. Negative days set the
    /// clock back.
    /// </summary>
    void PassAndReturn(double days)
    {
        Pass(days);
        player.Login();
    }

    /// <summary>
    /// Makes sure that the match could begin, then returns the answer to its end. The body, such as
    /// isSkip, goes with gameset and not with playball.
    /// </summary>
    JsonNode Play(object? body = null)
    {
        Assert.Equal(Reason.None, player.Send("POST", PlayBall).Code);
        return player.Send("POST", "/match/gameset", body).Body;
    }

    /// Nobody gets on base in twelve innings.
    void PlayToADraw()
    {
        // Twelve innings of two halves with three outs each make 72 batters, all of whom strike
        // out.
        const int batters = 12 * 2 * 3, strikeout = 7;
        player.Send("POST", PlayBall);
        // The match has to be begun first, because the forced results go into its stored start.
        // Their keys are the even numbers from 2 to 144.
        Change("match", new { start = new { forced = Enumerable.Range(1, batters).ToDictionary(batter => 2 * batter, _ => new { result = strikeout }) } });
        Assert.Equal(Reason.None, player.Send("POST", "/match/gameset").Code);
    }

    /// Returns the match that brought progress.
    JsonNode PlayOn()
    {
        // Progress means another set number. A win within a set changes just the match count, so
        // the loop goes on, and a defeat leaves the same set to be tried again.
        for (int set = Place[1], tries = 0; tries < 50; tries++)
        {
            // The answer is ignored: schools that were drawn already stay, and a boss needs no
            // draw.
            player.Send("POST", $"{Matches}/draw");
            var end = Play();
            if (Place[1] != set) return end;
        }
        throw new TimeoutException("She never wins");
    }

    /// <summary>
    /// Follows a new team through sets 1 and 2 and the boss in set 3 up to set 4, the first of
    /// level 2.
    /// </summary>
    [Fact]
    public void Two_sets_lead_to_the_boss_and_she_to_the_next_level()
    {
        Become(strong: true);
        Assert.Equal([1, 1, 0], Place);
        Assert.Equal(Reason.NotPossible, player.Send("POST", PlayBall).Code);      // no opponent has been drawn yet
        var drawn = player.Send("POST", $"{Matches}/draw").Body;
        Assert.Equal(2, Schools(drawn).Distinct().Count());
        // Drawing again returns the same schools in the same order and isn't counted as a second
        // draw.
        Assert.Equal(Schools(drawn), Schools(player.Send("POST", $"{Matches}/draw").Body));
        Assert.Equal(1, (int)Status["set"]!["drawCount"]!);
        Assert.InRange(Strengths[0] / (double)Strengths[1], 0.9, 1);

        // The rewards of the day come with this first match. The clock stands still afterwards, so
        // the match that ends the set brings none.
        Assert.Equal(2, Count(Play(), "dailyRewards"));
        // Counted after the first match, so that the comparison below covers nothing but the
        // rewards of the set.
        int letters = Letters.Length;
        var end = PlayOn();
        Assert.Equal(letters, Letters.Length);      // she gets the set's rewards at once
        Assert.Equal((0, 2), (Count(end, "dailyRewards"), Count(end, "setClearRewards")));
        Assert.True((int)end["result"]!["gainYouthPoint"]! > 0);
        Assert.Equal([1, 2, 0], Place);

        PlayOn();
        Assert.Empty(Schools(Get(Matches)));
        Assert.Equal((int)Get(Matches)["boss"]!["teamGradeScore"]!, (int)Get($"{Matches}/next")["boss"]!["order"]!["teamGradeScore"]!);
        Assert.InRange(Strengths[0] / (double)Strengths[1], 0.9, 1);

        var career = PlayOn()["result"]!["careerStatistic"]!;
        Assert.Equal(1, (int)career["leagueMatchLevelId"]!);
        // Two sets with two wins each and the win over the boss make at least 5.
        Assert.InRange((int)career["winCount"]!, 5, 50);
        Assert.All([(int)career["heroines"]!["fielderCharacterId"]!, (int)career["heroines"]!["pitcherCharacterId"]!],
            girl => Assert.Contains(girl, Champions.Select(member => member.Kind)));
        Assert.Equal([2, 4, 0], Place);
        Assert.Equal("League 2", Triumph);
        Assert.False((bool)Get("/league_match/levels/promotions")["leagueMatchPromotedLevels"]![0]!["rewardReceived"]!);
        int presents = Letters.Length;
        var reward = player.Send("POST", "/league_match/levels/2/rewards").Body["leagueMatchLevelPromoteRewards"]!.AsArray();
        // Asking again gives the same answer but sends nothing more: after both requests the
        // letters have grown by one set of rewards.
        Assert.Equal(reward.ToJsonString(), player.Send("POST", "/league_match/levels/2/rewards").Body["leagueMatchLevelPromoteRewards"]!.ToJsonString());
        Assert.Equal(presents + reward.Count, Letters.Length);
        Assert.Equal(Reason.NotPossible, player.Send("POST", "/league_match/levels/3/rewards").Code);
    }

    /// Each class of the tournament has its own school, whose strength depends on the class.
    [Fact]
    public void Schools_of_the_tournaments_classes_do_not_play_in_the_league()
    {
        Become(strong: true, new { set = new { leagueMatchSetId = FirstOfTop }, setNumber = 1 });
        var rivals = player.Send("POST", $"{Matches}/draw").Body["opponents"]!.AsArray().Select(rival => $"{rival!["schoolName"]}");
        var content = host.Server.Content;
        // Leads from the class to its match, from there to the school, and compares by name, as
        // the drawn opponents are read by name too.
        Assert.Empty(rivals.Intersect(Master.CompetitionClass.Select(row => content.Table<School>()
            .Get(content.Table<Fixture>().Get(row.matchId)!.schoolId)!.name)));
    }

    /// <summary>
    /// Repeats the match against the boss of level 4 with other dice until a win leads straight to
    /// level 8. The state after the loop is that of this last win, and the checks below build on
    /// it.
    /// </summary>
    [Fact]
    public void Whoever_has_beaten_all_captains_passes_over_levels_far_below()
    {
        var reached = new HashSet<int>();
        for (int dice = 1; !reached.Contains(8); dice++)
        {
            // Ends the loop with a failure if 200 dice don't lead to level 8.
            Assert.InRange(dice, 1, 200);
            // Levels and celebrated are emptied in each round, so that promotions from an earlier
            // round don't show up in the list below.
            Become(strong: true, new { set = new { leagueMatchSetId = LevelFourBoss }, setNumber = 1, dice, levels = Array.Empty<int>(), celebrated = Array.Empty<int>() }, ("missions", new { totals = new { BestTeamGradeScore = 25000 } }));
            Play();
            reached.Add(Place[0]);
        }
        Assert.Subset(new HashSet<int> { 4, 5, 8 }, reached); // a close win leads only one level up
        Assert.Equal([8, LevelEight, 0], Place);
        // The levels passed over count as received, and just the one reached is open. Claiming
        // level 8 then pays for 5, 6, 7 and 8 together, with three passed levels.
        Assert.Equal([(5, true), (6, true), (7, true), (8, false)], Get("/league_match/levels/promotions")["leagueMatchPromotedLevels"]!.AsArray()
            .Select(level => ((int)level!["leagueMatchLevelId"]!, (bool)level["rewardReceived"]!)));
        var told = player.Send("POST", "/league_match/levels/8/rewards").Body;
        Assert.Equal(3, (int)told["passedLevels"]!);
        Assert.Equal(new[] { 5, 6, 7, 8 }.Sum(level => Master.LeagueMatchLevel.Get(level)!.LevelClearRewards.Count),
            told["leagueMatchLevelPromoteRewards"]!.AsArray().Count);
    }

    [Fact]
    public void A_lost_match_ends_a_set_and_the_same_schools_wait_for_the_next_try()
    {
        Become(strong: false, new { set = new { leagueMatchSetId = LevelThree } });
        var first = player.Send("POST", $"{Matches}/draw").Body;
        int[] before = Schools(first);
        string seed = $"{player.Send("POST", PlayBall).Body["seed"]}";
        Assert.Equal(seed, $"{player.Send("POST", PlayBall).Body["seed"]}");      // quitting doesn't bring a new random result
        Play();
        Assert.Equal([3, LevelThree, 0], Place);
        // A higher best score would call for stronger rivals in a new draw. That their strength
        // stays the same shows that the old draw is kept.
        Change(("missions", new { totals = new { BestTeamGradeScore = 25000 } }));       // after some training, the team is better than they are
        var next = Get(Matches);
        Assert.Equal((1, Strongest(first)), ((int)Status["set"]!["drawCount"]!, Strongest(next)));
        Assert.Equal(before, Schools(next));
        int[][] scores = [.. next["opponents"]!.AsArray().Select(rival => rival!["lastScore"]!.AsArray().Select(runs => (int)runs!).ToArray())];
        // The first school has the score of the lost match, own runs before theirs. The second has
        // an empty one, because the defeat ended the set before she was met.
        Assert.True(scores is [[var own, var theirs], []] && own < theirs);

        Become(strong: false, At(LevelOneBoss));
        string greeting = BossWord();
        Play();
        Assert.Equal([1, LevelOneBoss, 0], Place);
        Assert.NotEqual(greeting, BossWord());
        Assert.Matches("[0-9]", BossWord()); // she remembers the score

        string BossWord() => $"{Get($"{Matches}/next")["boss"]!["bossWord"]}";
    }

    [Fact]
    public void A_draw_leaves_the_set_as_it_was()
    {
        // The set has no rivals yet, so they are drawn in the next line, and the place is noted
        // before the match.
        Become(strong: true, new { set = new { leagueMatchSetId = 1 }, setNumber = 1 });
        int[] rivals = Schools(player.Send("POST", $"{Matches}/draw").Body), before = Place;
        PlayToADraw();
        Assert.Equal(1, (int)Get("/league_match/career_statistic/histories")["careerStatistic"]![0]!["drawCount"]!);
        Assert.Equal(before, Place);
        Assert.Equal(rivals, Schools(Get(Matches)));
        // Just the school that was played is marked as met again; the other one is still new.
        Assert.Single(Get(Matches)["opponents"]!.AsArray(), rival => (bool)rival!["isAgain"]!);
    }

    /// <summary>
    /// Runs with the stored bossDrawn flag both ways, as the words have to change with this draw in
    /// either case.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_boss_has_other_words_after_a_draw_and_is_met_again(bool bossDrawn)
    {
        Become(strong: true, new { set = new { leagueMatchSetId = LevelOneBoss }, setNumber = 1, bossDrawn });
        string before = $"{Get($"{Matches}/next")["boss"]!["bossWord"]}";
        PlayToADraw();
        var boss = Get($"{Matches}/next")["boss"]!;
        Assert.True((bool)boss["isAgain"]!);
        Assert.Equal([1, LevelOneBoss, 0], Place);
        Assert.NotEqual(before, $"{boss["bossWord"]}");
    }

    /// Sets used to have five matches.
    [Theory]
    [InlineData(4, 3, 2)]
    [InlineData(2, 1, 1)]
    public void What_was_won_of_a_longer_set_counts(int matches, int wins, int next)
    {
        Become(strong: false, new
        {
            set = new { leagueMatchSetId = 1, matchCount = matches, winCount = wins, drawCount = 1 }, setNumber = 1,
            rivals = Enumerable.Repeat(new { strength = 1, stadiumId = 4, weather = 1 }, 5),
        });
        // Has to be read before Place, whose status request settles the old set. With 3 wins in 4
        // matches the set is passed and two letters come; with 1 win in 2 it starts anew without
        // any.
        int presents = Letters.Length;
        Assert.Equal([1, next, 0], Place);
        Assert.Equal(next == 2 ? 2 : 0, Letters.Length - presents);
    }

    [Fact]
    public void At_the_top_sets_move_the_rate_and_wins_in_a_row_bring_a_challenge()
    {
        // A month of int.MaxValue lies ahead of the clock, so no halving gets into the sums below.
        Become(strong: true, At(FirstOfTop, platinum: new { month = int.MaxValue, rate = 2480, paidRate = 2400, streak = 1 }));
        for (int i = 0; i < 3; i++) Play();
        Assert.Equal(20, Medals);      // includes the reward of the day
        Assert.NotEqual(0, (int)Get(Matches)["leagueMatchVipTopChallengeId"]!);
        // Skipping a match ends the challenge without clearing it, yet the match still counts as
        // one of the five wins of the set.
        Assert.False((bool)Play(new { isSkip = true })["leagueMatchResult"]!["isVipTopChallengeCleared"]!);
        Assert.Equal(0, (int)Get(Matches)["leagueMatchVipTopChallengeId"]!);

        var end = Play();
        // Five wins at 15 and a bonus of 10 for the streak raise 2480 to 2565.
        Assert.Equal((2480 + 5 * 15 + 10, 10), ((int)end["leagueMatchResult"]!["vipRate"]!, (int)end["leagueMatchResult"]!["continuousClearSetBonusRate"]!));
        Assert.Equal([1001], end["result"]!["vipTopCountRewardEpithetIds"]!.AsArray().Select(id => (int)id!));
        Assert.Equal((2, 20), (Count(end, "vipSetRewards"), (int)Status["continuousClearSetBonus"]!["nextRate"]!));
        Assert.Equal([11, FirstOfTop + 1, 0], Place);       // the boss
    }

    [Fact]
    public void With_a_new_month_the_rate_is_halved_and_pays_anew_up_to_there()
    {
        // Month 1 is long over, so the first request closes it: 2100 is told in a letter and
        // halved to 1050. That is too low for the top, and the place falls to set 27 with the two
        // played matches dropped.
        Become(strong: false, At(FirstOfTop, matches: 2, wins: 2, new { month = 1, rate = 2100, paidRate = 2000, streak = 3 }));
        Get("/mypage");
        Assert.Contains(Letters, letter => letter.Contains("Tsubasa", StringComparison.Ordinal) && letter.Contains("2,100", StringComparison.Ordinal));
        Assert.Equal((1050, 15), ((int)Status["vipRate"]!, Master.LeagueMatchVipRateReward.Get((int)Status["nextVipRateRewardId"]!)!.rate));
        Assert.Equal([10, 27, 0], Place);
        // Rewards 16 and 17 are still owed from the old month, between the paid 2000 and 2100.
        // Then the count starts anew with 1 to 5 for the halved rate.
        Assert.Equal([16, 17, 1, 2, 3, 4, 5], player.Send("POST", "/league_match/rate_rewards/receive").Body["leagueMatchRateRewards"]!.AsArray()
            .Select(id => (int)id!));
        Assert.Equal(8 + 10 + 12 + 14 + 16 + 18 + 20, Medals);
        Assert.Empty(player.Send("POST", "/league_match/rate_rewards/receive").Body["leagueMatchRateRewards"]!.AsArray());

        // The steps run in this order, each from where the last one left the clock. A jump of 400
        // days halves the rate just once, going back changes nothing, and 525 halves to 262,
        // rounded down.
        int[] rates = [.. new[] { 400, -400, 31, 31 }.Select(days =>      // the clock was ahead, so next month has already begun
        {
            PassAndReturn(days);
            return (int)Status["vipRate"]!;
        })];
        Assert.Equal([525, 525, 525, 262], rates);
    }

    [Fact]
    public void A_match_whose_month_has_ended_counts_no_more()
    {
        Become(strong: false, At(FirstOfTop, platinum: new { month = 1, rate = 4000 }));
        player.Send("POST", $"{Matches}/draw");
        player.Send("POST", PlayBall);
        // No month is longer than 31 days, so the month surely ends between the start of the match
        // and its end.
        PassAndReturn(31);
        var result = player.Send("POST", "/match/gameset").Body;
        Assert.Equal(0, Count(result, "dailyRewards"));
        Assert.Equal(0, Place[2]);
    }

    [Fact]
    public void A_set_that_went_wrong_can_be_given_up_for_what_was_played()
    {
        var platinum = new { month = int.MaxValue, rate = 2010, streak = 4 };
        Become(strong: false, At(FirstOfTop, matches: 1, wins: 1, platinum));
        // Refused while the one match played was won; with a defeat instead, the same request is
        // accepted below.
        Assert.Equal(Reason.NotPossible, player.Send("DELETE", $"{Matches}/retire").Code);
        Become(strong: false, At(FirstOfTop, matches: 1, wins: 0, platinum));
        var answer = player.Send("DELETE", $"{Matches}/retire").Body;
        Assert.Equal((27, 0), ((int)answer["set"]!["leagueMatchSetId"]!, (int)answer["continuousClearSetBonus"]!["setCount"]!));
        // The lost match costs 15, which takes 2010 to 1995 and the team out of the top levels.
        Assert.Equal((10, 1995), (Place[0], (int)Status["vipRate"]!));
    }

    [Fact]
    public void Platinum_medals_are_limited_each_week_and_gems_raise_the_limit_once()
    {
        object Platinum(int week, int medals) => new { month = int.MaxValue, rate = 2500, medals = new { day = week, count = medals } };
        // The day begins at four in the morning, so the hours before still belong to the day
        // before.
        int monday = DateOnly.FromDateTime(clock.GetLocalNow().DateTime.AddHours(-4)).DayNumber;
        // Day number 0 was a Monday, so taking off the remainder by 7 leads back to the Monday of
        // this week.
        monday -= monday % 7;
        Become(strong: false, At(FirstOfTop, platinum: Platinum(monday, MedalLimit - 5)));
        // Three rewards are listed, but with 295 of 300 medals used up, just 5 medals arrive.
        Assert.Equal(3, Count(Play(), "dailyRewards"));
        Assert.Equal(5, Medals);
        // Become gave her 100 gems, so raising the limit costs 50. The 50 left would pay for a
        // second time, which is refused all the same.
        Assert.Equal(50, (int)player.Send("POST", "/league_matches/recover_vip_top_medal_limit").Body["user"]!["freeStar"]!);
        Assert.Equal(Reason.NotPossible, player.Send("POST", "/league_matches/recover_vip_top_medal_limit").Code);
        PassAndReturn(1);
        Play();
        // The raised limit lets 20 more medals through on the next day.
        Assert.Equal(25, Medals);
        PassAndReturn(7);
        var week = Status["vipTopMedalStatus"]!;
        Assert.Equal((0, 0, MedalLimit), ((int)week["freeMedalNum"]!, (int)week["recoveredMedalNumLimit"]!, (int)week["recoverableMedalNumLimit"]!));
    }
}
