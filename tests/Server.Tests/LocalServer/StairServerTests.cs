/*
 * Checks the server's rules for chapters, stages and festivals: what is unlocked, how strong
 * opponents are, what a match or a skip costs and brings, and what the home screen announces. A
 * test writes stored documents with Become, Await or Change, which set a school's progress without
 * playing it, then sends requests and reads the answers. Get, Summary, Stage and Unlocked send a
 * request at each call, and some requests change what the next one finds, so their order matters.
 * A match takes two calls: playball starts it on a stage and gameset settles it.
 */
using System.Text.Json.Nodes;
using Quorvin.Model;

namespace Quorvin.LocalServer;

/// The server's decisions about chapters and stages.
public sealed class StairServerTests : SchoolFixture
{
    /// <summary>
    /// A stage id is the seven digits of its chapter and three more. Won appends 1 and a two-digit
    /// number for games, so game 10 of First is 1001101110, and game[..7] leads back to the
    /// chapter.
    /// </summary>
    const string Chapters = "/orivelle_stairs/chapters", Games = "/orivelle_stairs/game_stages", First = "1001101", Festival = "2000001";

    /// Sets how far the school has come.
    void Become(object stair, object? user = null) => Change(("stair", stair), ("user", user ?? new { }));

    /// The first games of a chapter, and one that has just been unlocked.
    static Dictionary<string, object> Won(string chapter, int games, string opened = "") =>
        Enumerable.Range(1, games).Select(i => (Id: $"{chapter}1{i:D2}", Record: (object)new { starts = 1, cleared = true, seen = true, mostCheers = 900 }))
            .Concat(opened == "" ? [] : [(opened, new { })]).ToDictionary(stage => stage.Id, stage => stage.Record);

    static Dictionary<string, object> Chapter(string id, object record) => new() { [id] = record };

    JsonNode Get(string path) => player.Send("GET", path).Body;
    /// <summary>
    /// Finds a chapter in the ordinary list or, with list set to series/event, among the festivals.
    /// First throws if the chapter isn't listed.
    /// </summary>
    JsonNode Summary(string chapter, string list = "series/page/1?denominator=1") => Get($"/orivelle_stairs/{list}")["chapters"]!.AsArray()
        .First(found => $"{found!["chapterId"]}" == chapter)!;

    string[] Unlocked() => [.. Get($"{Chapters}/{First}")["unlockStages"]!.AsArray().Select(stage => $"{stage!["stageId"]}")];

    [Fact]
    public void Stars_and_new_stages_wait_until_the_player_enters_the_chapter()
    {
        Assert.Empty(Unlocked());       // the first game was unlocked with its chapter
        // The won games are stored as seen, while the opened stage has an empty record. That is
        // why it alone is reported as new.
        Become(new { stages = Won(First, 10, opened: "1001101202") });
        Assert.Equal(["1001101202"], Unlocked());
        Assert.Equal(["1001101202"], Unlocked());       // the chapter was only opened
        Assert.Equal(("IsClear", 2u, 3u), ($"{Summary(First)["flag"]}", (uint)Summary(First)["clearStars"]!, (uint)Summary(First)["clearStarExists"]!));

        // Fetching the stars counts as entering the chapter and empties the list of new stages.
        // After the DELETE there are 0 stars left to collect.
        Assert.Equal(2, (int)Get($"{Chapters}/{First}/obtain_clear_star_cache")["clearStars"]!);
        Assert.Empty(Unlocked());
        player.Send("DELETE", $"{Chapters}/{First}/obtain_clear_star_cache");
        Assert.Equal(0, (int)Get($"{Chapters}/{First}/obtain_clear_star_cache")["clearStars"]!);
    }

    JsonNode Stage(string game) => Get($"{Chapters}/1001102")["stages"]!.AsArray().First(stage => $"{stage!["stageId"]}" == game)!;

    /// <summary>
    /// Opens the game's chapter and gives the game a record, won or not, with enough stamina in act
    /// to start it repeatedly.
    /// </summary>
    void Await(string game, bool beaten = false) =>
        Change([("stair", new { stages = new Dictionary<string, object> { [game] = new { cleared = beaten } }, chapters = Chapter(game[..7], new { }) }),
            ("user", new { act = 900 })]);

    /// Only until they are beaten. Every third opponent is stronger than the club and has an additional condition.
    [Theory]
    [InlineData("1001102101", false, 0.95, 1)]
    [InlineData("1001102104", false, 1.01, 1.08)]
    [InlineData("1001102101", true, 0, 0.8)]
    public void Opponents_have_trained_as_well(string game, bool beaten, double least, double most)
    {
        Await(game, beaten);
        // The club grows before anybody looks at the stage, so the opponent is measured against
        // the stronger club. In the next test the look comes first and the opponent stays as it
        // was.
        Change([.. Strengthened]);
        var match = player.Send("POST", $"{Games}/{game}/playball").Body;
        double StrengthOf(bool batsFirst) => (int)match[batsFirst ? "batFirstTeam" : "fieldFirstTeam"]!["order"]!["teamGradeScore"]!;
        bool ownBatsFirst = (bool)match["batFirst"]!;
        double own = StrengthOf(ownBatsFirst);
        Assert.InRange(StrengthOf(!ownBatsFirst) / own, least, most);
        // The stage shows a grade, not a score. A grade's lowest score can lie below the
        // opponent's real one, so the lower bound gives way by 5 percent: 1.01 becomes 0.9595.
        Assert.InRange(Manager.Master.TeamGradeScore.GetMinimumGradeScore((int)Stage(game)["recommendedTeamGrade"]!) / own, least * 0.95, most);
    }

    [Fact]
    public void Who_trains_leaves_those_behind_whom_she_has_seen()
    {
        const string Game = "1001102104", Later = "1001102107";
        Await(Game);
        int Strength(string game) => (int)Stage(game)["enemyScore"]!;
        // Reading the stage shows its opponents to the player. Both numbers are taken before the
        // club gets stronger and have to stay afterwards, also for the later game, which has no
        // record yet.
        int seen = Strength(Game), announced = Strength(Later);
        Assert.InRange(announced, seen + 1, int.MaxValue);
        Change([.. Strengthened]);
        Assert.Equal((seen, announced), (Strength(Game), Strength(Later)));
        var match = player.Send("POST", $"{Games}/{Game}/playball").Body;
        Assert.Contains(new[] { "batFirstTeam", "fieldFirstTeam" }, team => (int)match[team]!["order"]!["teamGradeScore"]! == seen);
    }

    /// The seed is chosen so that they win without orders. An order changes its own at-bat, and rarely the rest of the match.
    [Theory]
    [InlineData("1001101101")]
    [InlineData("1001303110")]
    [InlineData("1001201104")]
    [InlineData("2000001105")]
    public void Games_of_the_steps_and_of_festivals_stay_open_to_the_end(string game)
    {
        const int Matches = 12, Near = 2, SeventhInning = 7;
        const string Orders = """[{"step":14,"id":21101,"tidal":false,"members":[]},{"step":50,"id":23101,"tidal":false,"members":[]},{"step":80,"id":21101,"tidal":false,"members":[]}]""";
        Await(game);
        Change([.. Strengthened]);
        var replay = new Match.MatchReplay(new GameContent(GameServer.FindAssets(), "ja").MatchScript);
        // The matches are started once and kept as text, so that the same twelve are replayed
        // without and with orders.
        string[] starts = [.. Enumerable.Range(0, Matches).Select(_ => player.Send("POST", $"{Games}/{game}/playball").Text)];
        Assert.All(starts, start => Assert.InRange(LeadAfterSeven(start), -Near, Near));
        // Orders may tip some matches, but at least 12 * 2 / 3 = 8 of them must still be within
        // two runs.
        Assert.InRange(starts.Count(start => Math.Abs(LeadAfterSeven(start, Orders)) <= Near), Matches * 2 / 3, Matches);

        int LeadAfterSeven(string start, string? orders = null)
        {
            // Counts the first seven innings of each half. With 3 runs at the top and 5 at the
            // bottom the lead is -2, which is still near; the sign only tells which half leads.
            var runs = replay.Play(start, orders).InningScore;
            return runs.top!.Take(SeventhInning).Sum() - runs.bottom!.Take(SeventhInning).Sum();
        }
    }

    [Theory]
    [InlineData("1001101108", true)]
    [InlineData("1001201108", true)]
    [InlineData("1001102110", false)]
    public void After_the_first_of_two_wins_and_after_a_draw_another_pitcher_starts(string game, bool won)
    {
        Assert.NotEqual(StarterAfter(new { }), StarterAfter(won ? new { streak = 1, wins = 1 } : new { drawn = true }));

        string StarterAfter(object record)
        {
            Change(("stair", new { stages = new Dictionary<string, object> { [game] = record }, chapters = Chapter(game[..7], new { }) }));
            // Position 1 is the pitcher, and Single throws unless the order has exactly one.
            return $"{Get($"{Games}/{game}")["order"]!["characters"]!.AsArray().Single(girl => (int)girl!["position"]! == 1)!["id"]}";
        }
    }

    [Theory]
    [InlineData(7, Aim.Kind.Chapter, "Hoshimizaka")]
    [InlineData(9, Aim.Kind.Showdown, "Shionari")]
    public void Home_tells_whom_the_school_plays_next_and_how_many_games_lead_to_the_great_rival(int won, Aim.Kind first, string next)
    {
        var stages = Won(First, won);
        foreach (var story in Manager.Master.OrivelleStairsStoryStage.Where(story => $"{story.chapterId}" == First))
            stages[$"{story.id}"] = new { cleared = true };
        Become(new { stages, chapters = Chapter(First, new { }) }, new { act = 900 });
        var home = Get("/mypage")["mypage"]!;
        Assert.Equal((won, 10, $"match/{First}"), ((int)home["goal"]!["won"]!, (int)home["goal"]!["games"]!, $"{home["goal"]!["place"]}"));
        // After seven wins another school comes before the rival. After nine only the tenth game
        // is left, so next and goal are both Shionari.
        Assert.Equal((next, "Shionari"), ($"{home["goal"]!["next"]!["school"]}", $"{home["goal"]!["school"]}"));
        Assert.Contains($"{first}", home["aims"]!.AsArray().Select(aim => $"{aim!["kind"]}"));
    }

    /// The nearest goal stays until the player has used what she has earned. After spending everything, it is the ticket at the end. The
    /// offer to new clubs costs only 150 gems.
    [Theory]
    [InlineData(242, 1, 4, 10)]
    [InlineData(427, 1, 0, 10)]
    [InlineData(0, 1, 9, 1)]
    [InlineData(150, 1, 0, 10, false)]
    [InlineData(299, 2, 1, 10)]
    public void Home_tells_how_many_wins_bring_somebody_new(int gems, int won, int wins, int newcomers, bool isWelcomed = true)
    {
        // A newcomers count of 0 leaves the welcome offer open, so 150 gems need no further win,
        // while 299 gems without the offer still need one.
        Change(("stair", new { stages = Won(First, won), chapters = Chapter(First, new { }) }), ("user", new { freeStar = gems }),
            ("scouting", new { newcomers = isWelcomed ? 1 : 0 }));
        var goal = Get("/mypage")["mypage"]!["goal"]!;
        Assert.Equal((wins, newcomers), ((int)goal["winsToScout"]!, (int)goal["newcomers"]!));
    }

    [Fact]
    public void The_win_that_ends_a_chapter_is_celebrated_at_home()
    {
        // Game 109 is open but not won and 110 has no record, so the first win must open the last
        // game without ending the chapter.
        Change([("stair", new { stages = Won(First, 8, opened: $"{First}109") }), ("user", new { act = 900 }), .. Strengthened]);
        Assert.Equal("", Win($"{First}109"));
        Assert.Equal($"Chapter {First}", Win($"{First}110"));

        string Win(string stage)
        {
            // The body starts a match and the loop's last part settles it, repeating until one is
            // won, since a match may also be lost or drawn. Triumph is read only after that win.
            for (bool won = false; !won; won = (bool)player.Send("POST", "/match/gameset").Body["result"]!["isClearWinCondition"]!)
                Assert.Equal(Reason.None, player.Send("POST", $"{Games}/{stage}/playball").Code);
            return Triumph;
        }
    }

    [Fact]
    public void A_festival_can_be_won_ten_times_a_day_and_more_for_gems()
    {
        Assert.Empty(Get("/orivelle_stairs/series/event")["chapters"]!.AsArray());
        // Eight wins are stored and counted for the current day, so 10 - 8 = 2 are left.
        Become(new { stages = Won(Festival, 1), chapters = Chapter(Festival, new { wins = new { count = 8, day = 9999999 } }) },
            new { youthRank = 3, act = 900, freeStar = 70 });
        int Left() => (int)Summary(Festival, "series/event")["limit"]!["remainingWinCount"]!;
        Assert.Equal(2, Left());
        // Three skips exceed the two wins left and are refused as a whole; the skip of two below
        // still succeeds.
        Assert.Equal(Reason.StageClosed, player.Send("POST", $"{Games}/2000001101/skip", new { skipCount = 3 }).Code);
        Assert.Equal(Reason.NotPossible, player.Send("PUT", "/user/recover_chapter_play_count", new { chapterId = 2000001 }).Code);      // there are wins left
        Assert.Equal(2, player.Send("POST", $"{Games}/2000001101/skip", new { skipCount = 2 }).Body["dropRewards"]!.AsArray().Count);
        Assert.Equal(Reason.StageClosed, player.Send("POST", $"{Games}/2000001101/playball").Code);

        // The gems are read again instead of taken as 70, since the skips may have brought some
        // with a new rank.
        int gems = (int)Get("/user")["user"]!["freeStar"]!;
        var recovered = player.Send("PUT", "/user/recover_chapter_play_count", new { chapterId = 2000001 }).Body;
        // One recovery costs 30 gems, brings five more wins and leaves two recoveries.
        Assert.Equal((5, 2, gems - 30),
            ((int)recovered["recoverCountLimits"]!["remainingWinCount"]!, (int)recovered["recoverCountLimits"]!["remainingRecoverCount"]!,
                (int)recovered["user"]!["freeStar"]!));
        Assert.Equal(5, Left());
    }

    [Theory]
    [InlineData(7, 9, 1)]
    [InlineData(7, 10, null)]
    [InlineData(10, 9, null)]
    public void Home_invites_to_the_festival_of_the_season_while_it_can_be_won(int month, int won, int? left)
    {
        clock.Start = new(2027, month, 10, 12, 0, 0, clock.Start.Offset);
        Become(new { stages = Won(Festival, 1), chapters = Chapter(Festival, new { wins = new { count = won, day = 9999999 } }) }, new { youthRank = 3 });
        // Outside the season or after ten wins the icon has no festival, and the ?[] turns this
        // into null. Nine wins in July leave one.
        Assert.Equal(left, (int?)Get("/mypage")["mypage"]!["icon"]!["festival"]?["winsLeft"]);
    }

    [Theory]
    [InlineData(false, 3)]
    [InlineData(true, 6)]
    public void A_festival_opens_as_far_as_the_school_has_nobody_to_fear(bool strong, int open)
    {
        Change([("user", new { youthRank = 3 }), .. strong ? Strengthened : []]);
        Summary(Festival, "series/event");
        var detail = Get($"{Chapters}/{Festival}");
        // The type of a game may arrive as a name or as a number, and both are counted. State 0 is
        // an open stage.
        Assert.Equal(open, detail["stages"]!.AsArray().Count(stage => $"{stage!["stageType"]}" is "Match" or "0" && (int)stage["state"]! == 0));
        Assert.Empty(detail["unlockStages"]!.AsArray());       // nothing was won for them
        const int AtFirst = 16_000;
        Assert.Equal(strong, (int)detail["stages"]!.AsArray().Single(stage => (int)stage!["stageId"]! == 2000001105)!["enemyScore"]! > AtFirst);
    }

    [Theory]
    [InlineData("2000001", 5)]
    [InlineData("2000002", 6)]
    public void The_last_game_of_a_festival_costs_what_its_others_bring(string festival, int medal)
    {
        Change("items", new { items = new[] { new { itemType = "Medal", itemId = medal, amount = 31 } } });
        Become(new { stages = Won(festival, 5, opened: $"{festival}106"), chapters = Chapter(festival, new { }) }, new { youthRank = 5, act = 60 });
        Assert.Equal(Reason.None, player.Send("POST", $"{Games}/{festival}106/playball").Code);
        // Of 31 medals 30 are paid, and the 60 stamina stay untouched. The one medal left doesn't
        // pay for a second start.
        Assert.Equal((1, 60), ((int)Get("/items")["items"]!.AsArray()
            .Single(item => (int)item!["itemId"]! == medal && $"{item["itemType"]}" == "Medal")!["amount"]!, (int)Get("/user")["user"]!["act"]!));
        Assert.Equal(Reason.NoItems, player.Send("POST", $"{Games}/{festival}106/playball").Code);
    }

    [Fact]
    public void Skips_take_free_ones_then_tickets_and_stamina()
    {
        Assert.Equal(Reason.NotPossible, player.Send("POST", $"{Games}/1001101101/skip", new { skipCount = 1 }).Code);       // never won
        // The very low youthPoint keeps the skips from bringing a new rank.
        Become(new { stages = Won(First, 1) }, new { act = 31, youthPoint = -99999 });
        int Tickets() => Get("/items")["items"]!.AsArray().Where(item => $"{item!["itemType"]}" == "SkipTicket").Sum(item => (int)item!["amount"]!);
        int tickets = Tickets(), act = (int)Get("/user")["user"]!["act"]!;
        // Six skips need 36 stamina and only 31 is there. The tickets are counted after the
        // refusal and must not have been touched.
        Assert.Equal((Reason.NoStamina, tickets), (player.Send("POST", $"{Games}/1001101101/skip", new { skipCount = 6 }).Code, Tickets()));
        var result = player.Send("POST", $"{Games}/1001101101/skip", new { skipCount = 4 }, version: "7").Body;
        // A request repeated with the same version gets the same answer and isn't charged again,
        // as the counts below show.
        Assert.Equal(result.ToJsonString(), player.Send("POST", $"{Games}/1001101101/skip", new { skipCount = 4 }, version: "7").Body.ToJsonString());
        // Four skips use up the free ones and a single ticket, so three were free.
        Assert.Equal((tickets - 1, 0), (Tickets(), (int)Get($"{Chapters}/{First}")["skipFreeTicket"]!["amount"]!));
        Assert.Equal(act - 4 * 6, (int)Get("/user")["user"]!["act"]!);
    }

    [Fact]
    public void A_match_that_was_stored_before_there_were_other_modes_is_settled_on_its_stage()
    {
        const string Stage = "1001101101";
        player.Send("POST", $"{Games}/{Stage}/playball");
        Change("match", new JsonObject { ["stageId"] = int.Parse(Stage), ["mode"] = null, ["id"] = null }.ToJsonString());
        var result = player.Send("POST", "/match/gameset").Body["result"]!;
        Assert.True((int)result["gainYell"]! >= 50);
        // The result must reach the record of that stage, and the stored match is used up, so a
        // second gameset finds none.
        Assert.Equal((int)result["gainYell"]!, (int)Get($"{Chapters}/{First}")["stages"]!.AsArray()
            .Single(stage => $"{stage!["stageId"]}" == Stage)!["bestMatchGrade"]!);
        Assert.Equal(Reason.NoPendingMatch, player.Send("POST", "/match/gameset").Code);
    }

    [Fact]
    public void Only_a_draw_gives_the_stamina_back()
    {
        Become(new { stages = Won(First, 9) }, new { act = 9000, youthRank = 40 });
        var spent = new Dictionary<int, int>();     // by the value of a win, a draw and a defeat
        // Plays until a win, a draw and a defeat have each occurred. The act of 9000 pays for many
        // matches at 6 each.
        while (spent.Count < 3)
        {
            int before = (int)Get("/user")["user"]!["act"]!;
            player.Send("POST", $"{Games}/1001101108/playball");
            var end = player.Send("POST", "/match/gameset").Body;
            spent[(int)end["result"]!["gainYouthPoint"]!] = before - (int)end["user"]!["act"]!;
        }
        // Sorted by points, the results are defeat, draw and win.
        Assert.Equal([6, 0, 6], spent.OrderBy(result => result.Key).Select(result => result.Value));
    }

    [Fact]
    public void Gems_for_a_new_rank_are_among_what_a_match_has_brought()
    {
        // With 99 points the next skip reaches rank 2, which brings 10 gems on top of the 100.
        Become(new { stages = Won(First, 1) }, new { youthRank = 1, youthPoint = 99, freeStar = 100 });
        var won = player.Send("POST", $"{Games}/1001101101/skip", new { skipCount = 1 }).Body;
        var gems = won["dropRewards"]![0]!["rewards"]!.AsArray().Where(reward => $"{reward!["giftableType"]}" == "PointResource::Star")
            .Select(reward => (int)reward!["quantity"]!);
        Assert.Equal([10], gems);
        Assert.Equal((2, 110), ((int)won["user"]!["youthRank"]!, (int)won["user"]!["freeStar"]!));
    }

    [Fact]
    public void A_new_chapter_has_its_bonus_and_older_ones_have_theirs_at_weekends()
    {
        long now = clock.GetUtcNow().ToUnixTimeSeconds();
        Become(new { chapters = new Dictionary<string, object> { [First] = new { openedAt = 1 }, ["1001102"] = new { openedAt = 2 },
            ["1001201"] = new { openedAt = now } } });
        Assert.Equal(now, (long)Summary("1001201")["bonus"]!["startAt"]!);
        Assert.Equal(now, (long)Summary("1001201")["startAt"]!);
        var seen = new HashSet<string>();
        for (int day = 0; day < 14; day++)
        {
            string[] running = [.. new[] { First, "1001102" }.Where(chapter => Summary(chapter)["bonus"] != null)];
            // The game's day changes at four, so Sunday at three in the morning still counts as
            // Saturday.
            bool weekend = clock.GetLocalNow().AddHours(-4).DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday;
            Assert.Equal(weekend ? 1 : 0, running.Length);
            seen.UnionWith(running);
            clock.Start += TimeSpan.FromDays(1);
        }
        Assert.Equal(2, seen.Count);
        Assert.Null(Summary("1001201")["bonus"]);

        while (clock.GetLocalNow().AddHours(-4).Day != 4) clock.Start += TimeSpan.FromDays(1);
        // On the fourth of the month the three have their bonus together, the older ones as well
        // as the newer.
        Assert.All([First, "1001102", "1001201"], chapter => Assert.NotNull(Summary(chapter)["bonus"]));
        Assert.True((bool)Get("/orivelle_stairs/series/event")["isSorvaneDay"]!);
    }

    [Fact]
    public void Chapters_are_recommended_for_their_stories_and_materials()
    {
        var chapters = Get("/orivelle_stairs/profiles/7/chapters/recommend_chapters")["chapters"]!.AsArray();
        // A chapter can be recommended while it is still locked, and none may appear twice.
        Assert.Contains(chapters, chapter => (int)chapter!["chapterId"]! == 1001201 && !(bool)chapter["unlocked"]!);
        Assert.Equal(chapters.Count, chapters.DistinctBy(chapter => (int)chapter!["chapterId"]!).Count());
    }
}
