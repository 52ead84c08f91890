/*
 * Plays the four weekly events through requests, with a clock that the tests move. Of names an
 * event in round 40, and its times, from NoticeAt to ResultEndAt, tell GoTo where to jump. Rank
 * sets up the player, Play and Finish bring a match to its score, and Presents finds what was
 * paid. Clock, save and spent tickets carry over from step to step within a test, so its steps
 * can't be reordered. Some go back in time on purpose, to show what such a jump may and may not
 * change.
 */
using System.Text.Json.Nodes;
using Quorvin.Model;

namespace Quorvin.LocalServer;

/// Four weeks, each with a different event.
public sealed class EventTests : SchoolFixture
{
    const int Round = 40, AprilGame = 1001101109; // a win there opens no other chapter
    const long Hour = 3600, Day = 24 * Hour;

    /// <summary>
    /// The seed is fixed so that random choices don't vary through it from run to run, and the
    /// language is English because the tests search for English letters with Presents.
    /// </summary>
    private protected override WebHost Start() => WebHost.Start(new(folder) { Clock = clock, Random = new(1), Language = "en" });

    static EventRound Of(WeeklyEvent what) => new(what, Round);

    /// <summary>
    /// Shifts the clock's start by the distance from now to the target, so a time in the past works
    /// too: with the clock at 1000, GoTo(1061) adds 61 seconds and GoTo(940) takes off 60. Then the
    /// player logs in at the new time.
    /// </summary>
    void GoTo(long time)
    {
        clock.Start += TimeSpan.FromSeconds(time - clock.GetUtcNow().ToUnixTimeSeconds());
        player.Login();
    }

    /// <summary>
    /// Also sets the items to an empty list, so a test that needs some has to add them after this
    /// call.
    /// </summary>
    void Rank(int rank) => Change(("user", new { youthRank = rank, act = 1000 }), ("items", new { items = Array.Empty<int>() }));

    JsonNode Get(string path, object? body = null) => player.Send("GET", path, body).Body;

    string[] Banners() => [.. Get("/mypage_banners")["mypageBanners"]!.AsArray().Select(banner => (string)banner!["link"]!)];

    /// <summary>
    /// The letter only has to occur somewhere in the description. A JsonNode can have just one
    /// parent, so each gift is cloned before it goes into the new array; adding the original would
    /// throw.
    /// </summary>
    JsonArray Presents(string letter) =>
        new([.. Get("/gifts")["gifts"]!.AsArray().Where(gift => ((string)gift!["description"]!).Contains(letter)).Select(gift => gift!.DeepClone())]);

    /// <summary>
    /// Returns the matches as text, so that two offers can be compared whole. With again she asks
    /// for new opponents, without it for the offer that stands.
    /// </summary>
    string Offer(bool again) => Get($"/rankings/{Round}/matches", new { isRematchMaking = again })["rankingMatches"]!.ToJsonString();

    (int Score, JsonNode Answer) Finish()
    {
        // The body names no score, so the points come from gainYell in the answer.
        var answer = player.Send("POST", "/match/gameset", new { });
        Assert.Equal(Reason.None, answer.Code);
        return ((int)answer.Body["result"]!["gainYell"]!, answer.Body);
    }

    [Fact]
    public void News_and_banners_begin_with_what_is_on()
    {
        Rank(22);
        foreach (var (what, notice, place) in new[]
            { (WeeklyEvent.Ranking, 9, "ranking"), (WeeklyEvent.Scarecrow, 10, "ranking"), (WeeklyEvent.Collecting, 15, "search"),
                (WeeklyEvent.Contest, 11, "contest") })
        {
            // One second before the start the notice must still be missing, which pins down the
            // moment it appears from below.
            GoTo(Of(what).StartAt - 1);
            Assert.DoesNotContain(News(), one => (int)one!["id"]! == notice);
            GoTo(Of(what).StartAt + 2 * Day);
            var news = News();
            Assert.Equal(notice, (int)news[0]!["id"]!);
            long[] dates = [.. news.Select(one => (long)one!["startAt"]!)];
            // Newest first, with equal dates allowed: the list must equal its own descending sort.
            Assert.Equal(dates.OrderDescending(), dates);
            Assert.Equal((place, false), (Banners()[0], Banners().Contains("announcement/1")));
        }

        JsonArray News() => Get("/announcements_with_auth")["announcements"]!.AsArray();
    }

    [Fact]
    public void The_ranking_opens_with_its_rank_and_keeps_its_opponents_for_a_while()
    {
        Rank(7);
        // At NoticeAt the ranking is announced but not open: from rank 8 on it is listed, yet
        // there is no icon, no way to items and no opponents.
        GoTo(Of(WeeklyEvent.Ranking).NoticeAt);
        Assert.Empty(Get("/rankings")["rankings"]!.AsArray());
        Rank(8);
        Assert.Single(Get("/rankings")["rankings"]!.AsArray());
        Assert.Null(Get("/mypage")["mypage"]!["icon"]!["ranking"]);
        Assert.Equal(Reason.NoEvent, player.Send("GET", $"/rankings/{Round}/matches", new { isRematchMaking = false }).Code);
        Assert.Null(Get("/items/obtaining_routes")["ranking"]);

        GoTo(Of(WeeklyEvent.Ranking).StartAt + Day);
        Assert.Equal(Round, (int)Get("/mypage")["mypage"]!["icon"]!["ranking"]!["rankingId"]!);
        Assert.Equal(Round, (int)Get("/items/obtaining_routes")["ranking"]!["rankingId"]!);
        string first = Offer(false);
        // Asking for new opponents at once changes nothing. After 61 seconds a plain request still
        // returns the old ones, and only a request for new ones replaces them.
        Assert.Equal(first, Offer(true));
        GoTo(clock.GetUtcNow().ToUnixTimeSeconds() + 61);
        Assert.Equal(first, Offer(false));
        Assert.NotEqual(first, Offer(true));
        // After setting the clock back, the player doesn't have to wait until it is that late again.
        long earlier = clock.GetUtcNow().ToUnixTimeSeconds() - Hour;
        GoTo(earlier);
        // The last offer was made at a time that now lies ahead. Its matchMadeAt must have moved
        // to more than 60 seconds before the present, so that the wait counts as over.
        Assert.True((long)Get($"/rankings/{Round}/matches", new { isRematchMaking = false })["matchMadeAt"]! < earlier - 60);
        Assert.Equal(2, JsonNode.Parse(first)!.AsArray().Count);
    }

    [Fact]
    public void The_ranking_is_played_counted_and_paid_once()
    {
        Rank(8);
        GoTo(Of(WeeklyEvent.Ranking).StartAt + Day);
        // The rivals are chosen for her strong champions, who then lose their levels, so the first match goes badly.
        Change([.. Strengthened]);
        Offer(false);
        Change([.. Champions.Select(girl => ($"card/{girl.Card:D10}", (object)new { level = 1 }))]);
        var start = new { ticket_type = 0, difficulty_id = 1 };
        Assert.Equal(Reason.NotPossible, player.Send("POST", $"/rankings/{Round}/matches/0/playball", new { ticket_type = 0, difficulty_id = 2 }).Code);
        string[] findsForFewPoints = ["PointResource::SoulStoneSmall 7", "PointResource::ClubBudget 3", "Item::AwakeningMaterial 101"];
        var found = new List<string>();
        int sum = 0;
        for (int i = 0; i < 3; i++)
        {
            Offer(false);
            var match = player.Send("POST", $"/rankings/{Round}/matches/{i}/playball", start);
            Assert.NotNull(match.Body["rankingMatch"]!["order"]);
            var (score, answer) = Finish();
            Assert.InRange(score, 0, 2500);
            var finds = answer["result"]!["dropRewards"]!.AsArray();
            Assert.NotEmpty(finds);
            // Only matches below 1500 points are looked at, since the list of expected finds is
            // for those. The check for NotEmpty after the loop is needed because Assert.All passes
            // on an empty list.
            if (score < 1500) found.AddRange(finds.Select(find => $"{find!["giftableType"]} {find["giftableId"]}"));
            sum += score;
        }
        Assert.NotEmpty(found);
        Assert.All(found, find => Assert.Contains(find, findsForFewPoints));
        Offer(false);
        // Three matches have used up the free tickets, so a fourth is refused.
        Assert.Equal(Reason.NoTicket, player.Send("POST", $"/rankings/{Round}/matches/0/playball", start).Code);
        var standing = Get($"/rankings/{Round}");
        Assert.Equal((sum, 0), ((int)standing["totalScore"]!, (int)standing["remainFreeTickets"]!));
        var board = Get($"/rankings/{Round}/records");
        Assert.Equal((30, sum), (board["topRanking"]!.AsArray().Count, (int)board["userInfo"]!["rankingScore"]!));
        Assert.Contains(board["userAroundRanking"]!.AsArray(), line => (int)line!["rankingScore"]! == sum);

        // A match that begins at the last moment counts if it ends within an hour.
        var round = Of(WeeklyEvent.Ranking);
        // Both matches begin exactly at EndAt. The one finished at CountedAt - 1 raises the total;
        // the one finished at CountedAt still gets a score, but the total stays as it was. The
        // second also leaves the clock at CountedAt, where the check of isAggregated below expects
        // it.
        foreach (var (late, counts) in new[] { (round.CountedAt - 1, true), (round.CountedAt, false) })
        {
            GoTo(round.EndAt);
            Offer(false);
            Assert.Equal(Reason.None, player.Send("POST", $"/rankings/{Round}/matches/0/playball", start).Code);
            GoTo(late);
            int score = Finish().Score;
            if (counts) sum += score;
            Assert.Equal(sum, (int)Get($"/rankings/{Round}")["totalScore"]!);
        }
        Assert.True((bool)Get("/rankings")["rankings"]![0]!["isAggregated"]!);
        // Claiming again is no error. The presents are noted after both claims and must still be
        // the same at ResultEndAt, so the end of the event pays nothing more.
        for (int i = 0; i < 2; i++) Assert.Equal(Reason.None, player.Send("POST", $"/rankings/{Round}/rewards").Code);
        var paid = Presents("Rewards from the ranking");
        Assert.NotEmpty(paid);
        GoTo(round.ResultEndAt);
        Assert.Empty(Get("/rankings")["rankings"]!.AsArray());
        Assert.Null(Get("/mypage")["mypage"]!["icon"]!["ranking"]);
        Assert.Equal(paid.ToJsonString(), Presents("Rewards from the ranking").ToJsonString());
    }

    [Fact]
    public void The_scarecrow_grows_and_what_nobody_fetches_comes_among_the_presents()
    {
        Rank(8);
        var round = Of(WeeklyEvent.Scarecrow);
        GoTo(round.StartAt + Day);
        int best = 0;
        for (int i = 1; i <= 2; i++)
        {
            var start = player.Send("POST", "/scarecrows/1/matches/playball", new { isRegulationValid = true, teamGradeScore = 1 });
            Assert.Equal(Reason.None, start.Code);
            var (score, end) = Finish();
            Assert.True(score > 0);
            // The records add up over the matches, so best is the sum of both scores and not the
            // higher one.
            best += score;
            Assert.Equal(2, end["scarecrowResult"]!["rankings"]!.AsArray().Count);
            Assert.NotEmpty(end["result"]!["matchTimesRewards"]!.AsArray());
        }
        Assert.Equal(Reason.NoTicket, player.Send("POST", "/scarecrows/1/matches/playball", new { }).Code);
        var detail = Get("/scarecrows/1");
        // The other ranking is for teams that follow its rules.
        Assert.Equal([best, 0], detail["rankings"]!.AsArray().Select(ranking => ranking!["highScoreRecords"]!.AsArray().Sum(record => (int)record!)));
        // Setting the clock back brings no tickets.
        GoTo(round.StartAt);
        Assert.Equal(0, (int)Get("/scarecrows/1")["ticketNum"]!);
        // No reward is claimed in this test. The first request long after the end has to bring the
        // rewards among the presents, and the second must not add them again.
        GoTo(round.ResultEndAt + 200 * Day);
        Get("/mypage");
        var presents = Presents("Rewards from the rice field").ToJsonString();
        Assert.NotEqual("[]", presents);
        Get("/mypage");
        Assert.Equal(presents, Presents("Rewards from the rice field").ToJsonString());
    }

    [Fact]
    public void Everyday_matches_collect_and_score_for_a_side()
    {
        Rank(15);
        var collecting = Of(WeeklyEvent.Collecting);
        GoTo(collecting.StartAt + Day);
        Assert.Equal("PointResource::SoulStoneSmall", (string)Get("/collecting_mobilisations")["collectingMobilisation"]!["itemType"]!);
        // only wins bring any
        Change([("stair", new { stages = new Dictionary<int, object> { [AprilGame] = new { cleared = true } } }), .. Strengthened]);
        for (int i = 0; i < 12; i++) Play(AprilGame);
        // Twelve matches have to bring something, but fewer than 300. With that amount no letter
        // about a share may come once the event is counted.
        Assert.InRange((int)Get("/collecting_mobilisations")["collectingMobilisation"]!["amount"]!, 1, 299);
        GoTo(collecting.CountedAt);
        Get("/mypage");
        Assert.Empty(Presents("Our share"));

        var round = Of(WeeklyEvent.Contest);
        GoTo(round.StartAt + Hour);
        Assert.Equal(0, (int)Get("/team_contests")["contest"]!["teamId"]!);
        // The sides of round 40 are 79 and 80, so 3 is refused. After 79 is chosen, asking for 80
        // is still answered with 79: the first choice stands.
        Assert.Equal(Reason.NoEvent, player.Send("POST", $"/team_contests/{Round}/entry", new { teamId = 3 }).Code);
        Assert.Equal(Round * 2 - 1, (int)player.Send("POST", $"/team_contests/{Round}/entry", new { teamId = Round * 2 - 1 }).Body["teamId"]!);
        Assert.Equal(Round * 2 - 1, (int)player.Send("POST", $"/team_contests/{Round}/entry", new { teamId = Round * 2 }).Body["teamId"]!);
        Play();
        var battles = Get($"/team_contests/{Round}")["battles"]!.AsArray();
        Assert.Equal(6, battles.Count);
        Assert.Equal(6, (int)battles[0]!["progress"]!);
        // The match above brought 6. Skipping is done on a stage saved as cleared, and two skipped
        // matches add 12, which makes 18.
        Change(("stair", new { stages = new Dictionary<int, object> { [1001101101] = new { cleared = true, mostCheers = 100000 } } }));
        Assert.Equal(Reason.None, player.Send("POST", "/orivelle_stairs/game_stages/1001101101/skip", new { skipCount = 2 }).Code);
        Assert.Equal(18, (int)Get($"/team_contests/{Round}")["battles"]![0]!["progress"]!);       // however the stamina was spent
        // Other stages count now, so a win in this one doesn't.
        GoTo(round.StartAt + 5 * Day);
        Assert.Equal(Reason.None, player.Send("POST", "/orivelle_stairs/game_stages/1001101101/skip", new { skipCount = 2 }).Code);
        // The four battles after the first two must show no progress, although the stage was just
        // skipped twice.
        Assert.Equal([0, 0, 0, 0], Get($"/team_contests/{Round}")["battles"]!.AsArray().Skip(2).Select(battle => (int)battle!["progress"]!));
        var scores = Get($"/team_contests/{Round}/battles/{battles[0]!["teamContestBattleId"]}/rankings")["scores"]!.AsArray();
        Assert.Equal(2, scores.Count);
        GoTo(round.CountedAt);
        Assert.True((bool)Get("/team_contests")["contest"]!["isAggregated"]!);
        // Rewards are asked for twice, but exactly one trophy may arrive.
        for (int i = 0; i < 2; i++) player.Send("POST", $"/team_contests/{Round}/rewards");
        Assert.Equal(1, Presents("Rewards from Red and White").Count(gift => (string)gift!["giftableType"]! == "Trophy"));
        GoTo(round.ResultEndAt);
        Assert.Null(Get("/team_contests")["contest"]);
    }

    [Fact]
    public void After_a_look_into_the_next_year_the_next_round_begins_as_always()
    {
        Rank(8);
        GoTo(Of(WeeklyEvent.Ranking).StartAt);
        Get("/mypage");
        // Thirteen rounds of four weeks are 52 weeks. Having seen round 53, the player finds round
        // 40 over when she returns, but round 41 must open as usual.
        GoTo(new EventRound(WeeklyEvent.Ranking, Round + 13).StartAt);
        Assert.NotNull(Get("/mypage")["mypage"]!["icon"]!["ranking"]);
        GoTo(Of(WeeklyEvent.Ranking).StartAt);
        Assert.Empty(Get("/rankings")["rankings"]!.AsArray());      // this one had already ended
        Assert.DoesNotContain("ranking", Banners());
        GoTo(new EventRound(WeeklyEvent.Ranking, Round + 1).StartAt);
        Assert.Single(Get("/rankings")["rankings"]!.AsArray());
        Assert.Contains("ranking", Banners());
    }

    /// <summary>
    /// Plays one match to its end and drops the score; Finish still fails the test if the server
    /// doesn't accept the end. The default stage is one that counts for the contest on its first
    /// day.
    /// </summary>
    void Play(int stage = 1001101101)
    {
        player.Send("POST", $"/orivelle_stairs/game_stages/{stage}/playball");
        Finish();
    }
}
