/*
 * Takes the player through the weekly events (ranking, scarecrow, collecting and contest) and
 * through the batting game. Most tests start with In, which opens the home screen at a given hour
 * of an event's week, and use GoTo to move on to the time when results are counted. GoTo always
 * ends in GoHome, because the way home is what opens a finished event's page. Celebrate then skips
 * the ceremony and waits for the reward. The batting test instead drives the pointer frame by
 * frame.
 */
using System.Numerics;
using Quorvin.Match;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Scene.Ranking;
using static Quorvin.MatchRoadTests;

namespace Quorvin;

/// The weeks of the events, as the player experiences them.
public sealed class EventWeekTests
{
    // Before spring, the home screen shows no seasonal story.
    static readonly int Round = EventRound.Nearest(WeeklyEvent.Ranking, new DateTimeOffset(2027, 2, 15, 0, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds()).Number;

    /// On the home screen, at this hour of an event's week.
    static TestGame In(WeeklyEvent what, int hour)
    {
        var game = AtHome();
        // Marks the guides as known before the first way home, so that none of them covers the
        // buttons that the tests tap.
        EventGuide.Know("rankingGuide", "scarecrowGuide", "contestGuide");
        TutorialData.SetOrivelleStoryPlayed();
        game.Become("user", new { youthRank = 20, act = 500 });
        // Hours count from the start of the event: 30 is six hours into the second day, and 167 is
        // the last hour of a week of 168.
        GoTo(game, new EventRound(what, Round).StartAt + hour * 3600L);
        return game;
    }

    static void GoTo(TestGame game, long time)
    {
        // Passes the difference between the wanted time and the clock, so the wanted time has to
        // lie ahead.
        game.Pass(TimeSpan.FromSeconds(time - game.Host.World.Clock.GetUtcNow().ToUnixTimeSeconds()));
        GoHome(game);
    }

    /// Skips the stamps of the day and returns to the home screen, until it or something that it has opened is shown.
    static void GoHome(TestGame game)
    {
        // The login comes first, so that the home screen opens with the state of the current day.
        game.Send(new LoginTask());
        MyPageScene.ChangeScene();
        game.Step(10);
        // Remembers whether stamps were shown on the way, because that decides about a second
        // round below.
        bool stamped = false;
        for (int taps = 0; !game.Shows<MyPageScene>() && !game.Shows<RankingTopScene>() && !game.Shows<ScarecrowTopScene>()
            && !game.Shows<TeamContestScene>(); taps++)
        {
            // 60 turns of 0.6 seconds give home 36 seconds of game time before the test fails.
            Assert.True(taps < 60, "Home doesn't come");
            stamped |= game.Shows<LoginBonusScene>();
            if (game.Shows<LoginBonusScene>() && game.Sees("touchArea")) game.Tap("touchArea");
            game.Host.Seconds(0.6f);
        }
        game.Host.Seconds(1);
        // After stamps the way home is taken once more, so that home can open what it held back.
        // The recursion ends with the first round that shows no stamps.
        if (stamped) GoHome(game);
    }

    static void GoBack<TFrom, TTo>(TestGame game) where TFrom : SceneBase where TTo : SceneBase
    {
        // Waits for the scene and one second more, because the back key goes to whatever scene is
        // current at that moment.
        game.Until(() => game.Shows<TFrom>());
        game.Host.Seconds(1);
        SceneManager.I.CurrentScene!.SceneBackKeyDelegate();
        game.Until(() => game.Shows<TTo>());
    }

    static void Play(TestGame game)
    {
        // Expects a match that is already running, plays it to its end and leaves the result by
        // "nextButton". The caller has to wait for the scene that follows.
        PlayOn(game, () => Ended(game));
        TapThrough(game);
        GoOnBy(game, "nextButton");
    }

    /// Skips the ceremony, however long it takes.
    static void Celebrate(TestGame game)
    {
        game.Until(() => game.Host.World.Scenes.Find<ChampionResultAnimation>() != null);
        Assert.NotEqual("", game.Host.Find("schoolName").Get<Text>()!.Value);
        // One press may only skip a part, so the back key is repeated once a second until the
        // ceremony is gone, at most ten times.
        for (int presses = 0; game.Host.World.Scenes.Find<ChampionResultAnimation>() != null; presses++)
        {
            Assert.True(presses < 10, "The ceremony doesn't end");
            SceneManager.I.CurrentScene!.SceneBackKeyDelegate();
            game.Host.Seconds(1);
        }
        game.Until(() => game.Shows<MissionRewardDialog>());        // the reward for the place
    }

    [Fact]
    public void A_ranking_is_played_survives_a_kill_and_is_celebrated_once()
    {
        using var game = In(WeeklyEvent.Ranking, 30);
        game.Tap("rankingButton");
        game.Until(() => game.Shows<RankingTopScene>());
        game.Until(() => game.Sees("challengeButton"));
        game.Host.Seconds(0.6f);
        game.Tap("challengeButton");
        game.Until(() => game.Shows<RankingMatchOpponentSelectWithDifficultyDialog>());
        game.Host.Seconds(1);
        game.Tap("o3");
        game.Host.Seconds(0.6f);
        game.Tap("d1");
        game.Until(() => game.Shows<MatchConfirmationScene>());
        game.Host.Seconds(0.6f);
        game.Tap("targetButton");
        game.Until(() => game.Shows<MatchAnimationScene>());

        // Ends and restarts the program in the middle of the match, then accepts the offer to
        // continue.
        ComeBack(game);
        GoOn(game);
        Play(game);
        // An interrupted match leads to the home screen.
        game.Until(() => game.Shows<MyPageScene>());
        game.Host.Seconds(1);
        game.Tap("rankingButton");
        // The data arrives after the scene, hence the wait: one score, two free tickets left and a
        // place, which shows that the interrupted match was counted once.
        game.Until(() => Player.UserRanking.Get((uint)Round) is { highScoreRecords.Count: 1, remainFreeTickets: 2, ranked: > 0 });
        LookAtAnotherSchool(game);
        GoBack<RankingTopScene, MyPageScene>(game);

        GoTo(game, new EventRound(WeeklyEvent.Ranking, Round).CountedAt);
        // GoTo went home, yet the ranking's page is open: home leads there while a result is
        // unseen.
        Assert.True(SceneManager.I.CurrentScene is RankingTopScene);
        Celebrate(game);
        GoHome(game);
        // The second way home stays at home, since the result has been celebrated.
        Assert.True(game.Shows<MyPageScene>());

        // The news still leads there until the results are removed.
        SceneUtility.ChangeSceneByPath($"ranking/{Round}");
        GoBack<RankingTopScene, MyPageScene>(game);
        // One second after the results end, the same path leads to the stairs instead of the
        // ranking.
        GoTo(game, TimeUtil.ToUnixTime(Master.Ranking.Get(Round)!.ResultEndAt) + 1);
        SceneUtility.ChangeSceneByPath($"ranking/{Round}");
        game.Until(() => game.Shows<OrivelleStairTopScene>());
    }

    static void LookAtAnotherSchool(TestGame game)
    {
        game.Host.Seconds(0.6f);
        game.Tap("rankingButton");
        game.Until(() => game.Shows<RankingBoardScene>() && game.Sees("scoreText"));
        var rows = game.Host.Find("scrollList").AllInChildren<RankingBoardItem>();
        // Game.Tap goes by name, and the rows can't be told apart by theirs. So the first row that
        // can be pressed gets a name of its own.
        rows.Find(row => row.Get<Button>()!.Interactable)!.Object.Name = "otherSchool";
        game.Host.Seconds(0.6f);
        game.Tap("otherSchool");
        game.Until(() => game.Shows<EnemyOrderFormationScene>());
        GoBack<EnemyOrderFormationScene, RankingBoardScene>(game);
        GoBack<RankingBoardScene, RankingTopScene>(game);
    }

    [Theory]
    [InlineData(RankingCommon.RankingStatusType.Transited, true)]
    [InlineData(RankingCommon.RankingStatusType.ResultVerified, false)]
    public void A_result_marks_its_tab_until_somebody_has_seen_it(RankingCommon.RankingStatusType known, bool marked)
    {
        using var game = In(WeeklyEvent.Ranking, 30);
        // Sets what the client remembers about the round before the time moves on. Only the
        // remembered status differs between the two cases.
        RankingCommon.SetRankingStatus((uint)Round, known);
        GoTo(game, new EventRound(WeeklyEvent.Ranking, Round).CountedAt);
        OrivelleStairTopSceneProxy.ChangeScene();
        game.Until(() => game.Shows<OrivelleStairTopScene>());
        Assert.Equal(marked, game.Host.Find("rankingButton").Find("todayBalloon")!.Active);
    }

    [Fact]
    public void The_scarecrow_counts_as_the_server_does_and_lets_nobody_stay_behind()
    {
        using var game = In(WeeklyEvent.Scarecrow, 30);
        game.Tap("rankingButton");
        game.Until(() => game.Shows<ScarecrowTopScene>());
        game.Until(() => game.Sees("challengeButton"));
        game.Host.Seconds(0.6f);
        game.Tap("button");
        game.Until(() => game.Shows<MatchConfirmationScene>());
        game.Host.Seconds(0.6f);
        game.Tap("targetButton");
        game.Until(() => game.Shows<MatchAnimationScene>());
        PlayOn(game, () => Ended(game));
        var result = Context.GameData!.resultArg;
        // The score kept during the match must equal the sum over the result's grades, each count
        // times its coefficient. Two of a grade worth 3 and one worth 5 would make 11.
        Assert.Equal(LuaHelper.GetScarecrowScore(),
            result.Result!.gainYellDetails.Sum(detail => detail.count * Master.MatchGradeEvaluate.Get(detail.id)!.coefficient));
        TapThrough(game);
        GoOnBy(game, "nextButton");
        game.Until(() => game.Shows<ScarecrowTopScene>());
        // With a single match played, the sum of all high scores is the score of that match.
        game.Until(() => Player.ScarecrowDetail.Data is { totalMatchTimes: 1 } detail
            && detail.rankings.Sum(ranking => ranking.highScoreRecords.Sum()) == result.Result.gainYell);

        // The event ends while its page is open.
        game.Pass(TimeSpan.FromHours(7 * 24 - 30));
        game.Host.Seconds(0.6f);
        game.Tap("button");
        game.Until(() => game.Shows<OkCancelDialog>());
        game.Host.Seconds(1);
        game.Tap("okButton");
        game.Until(() => SceneManager.I.CurrentScene is MyPageScene);
        GoTo(game, new EventRound(WeeklyEvent.Scarecrow, Round).CountedAt + 60);
        Assert.True(SceneManager.I.CurrentScene is ScarecrowTopScene);
        Celebrate(game);
        // Waits until the reward is recorded as received; going home earlier could bring the same
        // ceremony again.
        game.Until(() => Player.ScarecrowDetail.Data!.rankRewardReceivedAt > 0);
        game.Host.Seconds(1);
        GoHome(game);
        // Another event has begun by now, and may open.
        Assert.False(SceneManager.I.CurrentScene is ScarecrowTopScene);
    }

    [Fact]
    public void A_place_in_the_feather_class_alone_is_celebrated_as_such()
    {
        using var game = AtHome();
        var screen = SceneManager.I.CurrentScene!;
        var ceremony = ChampionResultAnimation.Open(screen);
        // There is no result for the first class (null), only one on tab 1 with place 3. The
        // ceremony must therefore open on the second tab and lock the first.
        screen.Run(ceremony.Play(null, [new(900, 3, Tab: 1)]));
        game.Host.Seconds(1);
        var tabs = ceremony.Object.Find("tabMenu")!.Get<TabController>()!;
        Assert.Equal((1, false), (tabs.GetActiveTabIndex(), tabs.GetTabButton(0).Interactable));
        Assert.Equal(Localize.I.Format("PlayerLeagueRankFormat", 3), ceremony.Object.Find("rank")!.Get<Text>()!.Value);
    }

    /// <summary>
    /// Both cases add up to the 300 finds that a school needs of its own: 120 + 180 and 300 + 0.
    /// </summary>
    [Theory, InlineData(120, 180), InlineData(300, 0)]
    public void What_all_schools_have_opened_is_ours_only_with_enough_finds_of_our_own(int found, int missing)
    {
        using var game = In(WeeklyEvent.Collecting, 167);
        game.Become("events", new { collecting = new { round = Round, amount = found } });
        // The finds were changed after In had gone home, so home has to be opened again to show
        // them.
        GoHome(game);
        var plate = game.Host.World.Scenes.Find<MyPageScene>()!.Object.Find("collecting")!;
        // The home screen only shows it while something is missing. The news leads there all week.
        Assert.Equal((missing > 0, true), (plate.Active, Places.FindOpen("search") != null));
        Places.Find("search")!.Go(new("search", false));
        game.Until(() => game.Shows<CollectingMobilizationEventDialog>());
        game.Host.Seconds(0.6f);
        // All steps are open in both cases, because they depend on all schools together. Only the
        // text about the own share differs.
        Assert.All(game.Host.Find("steps").Get<ScrollView>()!.Content!.Object.Children, step => Assert.True(step.Find("open")!.Active));
        Assert.Equal(missing > 0 ? Localize.I.Format("CollectingFindMore", missing) : Localize.I.Get("CollectingEnough"),
            game.Host.Find("ownShare").Get<Text>()!.Value);
    }

    [Fact]
    public void Whoever_asks_where_to_search_is_led_to_the_chapter_that_counts()
    {
        using var game = In(WeeklyEvent.Collecting, 30);
        var search = Player.CollectingMobilisation.Current!;
        ItemObtainingRouteDialog.Look(search.itemType, search.itemId);
        game.Until(() => game.Shows<ItemObtainingRouteDialog>());
        game.Host.Seconds(1);
        // Rows can exist without being visible, so the first one that is active in the tree
        // counts. Its title must be that of the current chapter.
        Assert.Equal(search.CurrentChapterInfo!.ChapterMaster!.title, game.Host.World.Scenes.Find<ItemObtainingRouteDialog>()!.Object
            .AllInChildren<ItemObtainingRouteRow>().First(row => row.Object.ActiveInTree).Object.Find("title")!.Get<Text>()!.Value);
    }

    // Before the scores are published, and after.
    [Theory, InlineData(30), InlineData(60)]
    public void The_contest_waits_for_the_school_and_tells_who_has_won(int hours)
    {
        using var game = In(WeeklyEvent.Contest, hours);
        game.Tap("teamContest");
        game.Until(() => game.Shows<TeamContestScene>());
        game.Host.Seconds(1);
        game.Tap("whiteJoinButton");
        game.Until(() => game.Shows<TeamContestEntryDialog>());
        game.Host.Seconds(0.6f);
        game.Tap("okButton");
        // The scene was already there behind the dialog, so its contents have to be awaited too:
        // six children in the battle area, under whichever root holds it.
        game.Until(() => game.Shows<TeamContestScene>() && game.Roots.Any(root => root.Find("battleBase") is { Children.Count: 6 }));
        Assert.False(Player.TeamContest.Current!.RedTeamJoined);
        Assert.Contains(game.Roots, root => root.Find("giftBase") is { Children.Count: > 0 });

        // By going home after the count, the test lets home open the contest's page, which then
        // shows the result by itself.
        GoTo(game, new EventRound(WeeklyEvent.Contest, Round).CountedAt);
        game.Until(() => game.Shows<TeamContestAggregateResultDialog>());
        game.Host.Seconds(1);
        game.Tap("tapButton");
        game.Until(() => game.Shows<DirarorevMainScene>());
        Assert.True(Player.TeamContest.Current.isReceived);
    }

    /// <summary>
    /// A centered swing at time 0 is a home run, and being slightly late and off center still makes
    /// a hit. With perfect timing, 0.15 off is a foul and 0.23 a miss. With perfect aim, 0.21 is
    /// too late, and even -0.01 is a miss.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, BattingResult.Kind.HomeRun)]
    [InlineData(0.03f, 0.1f, 0, BattingResult.Kind.Hit)]
    [InlineData(0, 0.15f, 0, BattingResult.Kind.Foul)]
    [InlineData(0, 0.23f, 0, BattingResult.Kind.Missed)]
    [InlineData(0.21f, 0, 0, BattingResult.Kind.Missed)]
    [InlineData(-0.01f, 0, 0, BattingResult.Kind.Missed)]
    public void A_ball_flies_as_far_as_it_was_met_well(float timing, float x, float y, BattingResult.Kind kind) =>
        Assert.Equal(kind, BattingResult.Of(new(x, y), new(0, 0), timing).Result);

    [Fact]
    public void Who_swings_when_the_ring_has_closed_beats_the_machine_as_often_as_she_likes()
    {
        using var game = TestGame.Ready();
        // Selects the other frame rate first, so that the test can see the game switch to the
        // default one and restore the player's choice at the end.
        SettingManager.SwitchTargetFrameRate();
        // Stays null until the game reports a score, and so reveals whether a visit that was
        // broken off has counted.
        int? homeRuns = null;
        Enter();
        game.Until(() => game.Shows<TutorialCommentaryDialog>());
        game.Host.Seconds(0.5f);
        var button = game.Host.Find("preparationButton").Rect;
        // Finds the button's center relative to its pivot. With size 200 by 80 and pivot (0, 0)
        // that is (100, 40); with pivot (0.5, 0.5) it is (0, 0).
        game.Host.World.Input.Move(button.ToScreen(button.Size * (new Vector2(0.5f) - button.Pivot)));
        game.Host.World.Input.Press();
        // The step between press and lift gives the game a frame in which the pointer is down.
        game.Step();
        game.Host.World.Input.Lift();           // the text disappears, and the ball comes
        var (pitched, words) = (game.Host.Find("ballController").Find("ball")!, game.Host.Find("uiController").Parent!.Find("shout")!);
        // Waits for the ball to appear and then to vanish, so that the swing surely comes too
        // late.
        game.Until(() => pitched.ActiveInTree);
        game.Until(() => !pitched.ActiveInTree);
        game.Host.Key(Key.Space);
        game.Until(() => words.ActiveInTree);
        Assert.Equal(Localize.I.Get("BattingLate"), words.Get<Text>()!.Value);
        // The next ball passes without a swing. A key pressed after that message must still turn
        // it into "late".
        game.Until(() => words.Get<Text>()!.Value == Localize.I.Get("BattingNoSwing"));
        game.Host.Key(Key.Space);               // even later
        game.Until(() => words.Get<Text>()!.Value == Localize.I.Get("BattingLate"));
        BackActionManager.I.BackAction();       // without a hit, the game hasn't been played yet
        game.Until(() => game.Shows<MyPageScene>());
        Enter();
        BackActionManager.I.BackAction();       // neither before the first ball
        game.Until(() => game.Shows<MyPageScene>());
        // Neither of the two visits that were left early has called back with a score.
        Assert.Null(homeRuns);
        Enter();
        Assert.Equal(SettingManager.DefaultTargetFrameRate, game.Host.World.FrameRate);
        var cage = game.Host.World.Scenes.Find<MiniGameViewBase>()!.Object;
        // Fetched once, because both rounds are played with the same objects.
        var (ready, ring, result) = (cage.Find("preparationButton")!, cage.Find("closing")!, cage.Find("finishPart")!);
        for (int round = 0; round < 2; round++)
        {
            if (round > 0) game.Tap("againButton");
            game.Host.Seconds(0.6f);
            game.Until(() => ready.ActiveInTree);
            game.Tap("preparationButton");      // the other balls come by themselves
            for (int ball = 0; ball < 10; ball++)       // the practice ball was only for the first visit
            {
                // At scale 1 the ring has closed, which is the moment to swing. Requiring it to be
                // active keeps the scale of a hidden ring from counting.
                game.Until(() => ring.ActiveInTree && ring.Rect.Scale.X == 1);
                game.Host.World.Input.Move(ring.Rect.ScreenPosition);
                game.Step(2);       // no player reacts faster
                // Balls 1, 3, 5, 7 and 9 are struck from beside the zone. As ten home runs are
                // demanded below, these must count as fully as the others.
                if (ball % 2 > 0) game.Host.World.Input.Move(ready.Rect.ScreenPosition);        // a press beside the zone also swings
                game.Host.World.Input.Press();
                game.Step();
                game.Host.World.Input.Lift();
            }
            game.Until(() => result.Active);
        }
        game.Until(() => game.Host.Find("finishButton").Get<Button>()!.Interactable);
        game.Tap("finishButton");
        game.Until(() => !game.Shows<MiniGameScene>());
        // Ten and not twenty: the score is that of the last round alone, and it is reported when
        // the game is finished.
        Assert.Equal((10, SettingManager.AnotherTargetFrameRate), (homeRuns, game.Host.World.FrameRate));

        void Enter()
        {
            // Opened on top of the home screen, which is why leaving the game shows home again.
            // The callback writes into the test's own variable.
            MiniGameScene.ChangeScene(new() { GameId = 1, CharacterProfileId = 1, AfterGameCallBack = score => homeRuns = score }, SceneOption.Additive);
            game.Until(() => game.Shows<MiniGameScene>());
        }
    }
}
