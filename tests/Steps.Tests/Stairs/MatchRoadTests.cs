/*
 * Plays matches from the home screen to the end and checks what follows: the next match, the
 * rematch, the price in stamina, the money gained, and the return after the program has ended at
 * some moment. A test gets its game from AtHome, starts a match by Begin or the same taps, and
 * lets it run in PlayOn until a condition holds. TapThrough presses through the result and GoOnBy
 * leaves it by a named button. For an interrupted match, ComeBack restarts the program and GoOn
 * accepts the offered match. The helpers share static state such as Context.GameData,
 * MatchRestoreManager and Player, so their order matters.
 */
using Quorvin.Match;
using Quorvin.Scene;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.MatchSetting;
using Quorvin.Utility;
using Speed = Quorvin.Match.Game.Ui.Speed;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;

namespace Quorvin;

/// From the home screen through a match and on to the next, with the real server.
public sealed class MatchRoadTests
{
    /// <summary>
    /// Shifts bind tighter than |, so the value is 24576 + 32768 = 57344, with bits 13, 14 and 15
    /// set. It is stored as one integer.
    /// </summary>
    const int Fastest = 3 << 13 | 1 << 15;

    internal static TestGame AtHome()
    {
        var game = TestGame.Ready(whole: true);
        Preferences.SetInt("GamePreference", Fastest);
        MatchFocusSetting.FocusEnable = false;
        // The setting is a local object that nothing else here reads, so it only counts through
        // SavePrefs.
        var stops = new MatchStopSetting { SimpleStopTiming = SimpleStopTiming.NoStop };
        stops.SavePrefs();
        return game;
    }

    /// <summary>
    /// Runs the match until the condition holds. It is checked before each round, so nothing moves
    /// if it holds already. A round asks the world for 0.2 seconds and then steps the game; 6000
    /// rounds make 1200 seconds, after which the test fails instead of hanging.
    /// </summary>
    internal static void PlayOn(TestGame game, Func<bool> end)
    {
        for (int frame = 0; !end(); frame++)
        {
            Assert.True(frame < 6000, "The match stands still");
            if (Speed.IsStop) Speed.Play();     // a resumed match waits for the player
            game.Host.World.Step(0.2f);
            game.Step();
        }
    }

    /// The server has answered, and the result is shown.
    internal static bool Ended(TestGame game) => game.Shows<MatchResultScene>();

    /// Also receives the rewards on the way.
    internal static void GoOnBy(TestGame game, string way)
    {
        game.Host.Seconds(1);       // the buttons ignore presses in the first moments
        game.Tap(way);
        // The dialog with the rewards may need a moment to open after the tap. Looking for it at
        // once could miss it, and the method would return with it still in front.
        game.Host.Seconds(1);
        if (DialogManager.FrontDialog is not MatchEventActDialog) return;
        game.Until(() => Waits("okButton"));
        game.Tap("okButton");
        game.Host.Seconds(1);

        bool Waits(string name) => game.Roots.Any(root => root.Find(name)?.InChildren<Button>() is { CanUse: true });
    }

    /// Step by step.
    internal static void TapThrough(TestGame game)
    {
        // A round presses okButton or, failing that, buttonFullScreen, since FirstOrDefault
        // follows the order of the array. If neither can be used it only waits, but the round
        // still counts: 40 rounds of 0.6 seconds give the result 24 seconds to reach nextButton.
        for (int taps = 0; !Waits("nextButton"); taps++)
        {
            Assert.True(taps < 40, "The result doesn't end");
            if (new[] { "okButton", "buttonFullScreen" }.FirstOrDefault(Waits) is { } button) game.Tap(button);
            game.Host.Seconds(0.6f);
        }

        bool Waits(string name) => game.Roots.Select(root => root.Find(name)?.InChildren<Button>()).Any(button => button is { CanUse: true });
    }

    /// <summary>
    /// Two rounds, because the second starts from the confirmation scene that the first has reached
    /// by nextButton and playButton. What a finished match leaves behind in static state could
    /// disturb it there.
    /// </summary>
    [Fact]
    public void One_match_leads_to_the_next()
    {
        using var game = AtHome();
        game.Become("card/0000000001", new { characterId = 1010024, level = 80 });      // only a win unlocks the next one
        game.Send(new CharactersTask(), new StairStoryStageTask(1001101201));       // the story between the two has already been read
        ulong budget = Player.User.User!.clubBudget;
        game.EnterFirstMatch();
        for (int match = 1; match <= 2; match++)
        {
            game.Tap("targetButton");
            game.Until(() => game.Shows<MatchAnimationScene>());
            // A running match can be restored, but no longer once its result shows. The stored
            // answer that TidePlayed reads is therefore used before PlayOn.
            Assert.True(MatchRestoreManager.MatchRestorable);
            Assert.Equal(TideShown(), TidePlayed());
            PlayOn(game, () => Ended(game));
            Assert.False(MatchRestoreManager.MatchRestorable);
            CheersAgreeWithTheBoxScore(Context.GameData!);
            TapThrough(game);
            GoOnBy(game, "nextButton");
            game.Until(() => game.Shows<Scene.Stair.StairStageDetailOverlayDialog>());
            game.Host.Seconds(0.6f);
            game.Tap("playButton");
            game.Until(() => game.Shows<MatchConfirmationScene>());
            Assert.Null(Context.GameData);
            Assert.Null(Context.Cameras);       // otherwise the whole screen of the match would stay in memory
        }
        Assert.True(Player.User.User!.clubBudget > budget);
    }

    /// <summary>
    /// The stage is written back as started, seen and not cleared, so it doesn't matter how the
    /// match really ended. This has to happen before nextButton is tapped, as the tap now leads to
    /// MyPageScene instead of the stage.
    /// </summary>
    [Fact]
    public void The_first_evening_leads_to_the_club_room_without_a_win_too()
    {
        using var game = AtHome();
        game.Become("user", new { loginDaysCount = 1 });
        Preferences.DeleteKey("Tutorial.Told");
        game.EnterFirstMatch();
        game.Tap("targetButton");
        game.Until(() => game.Shows<MatchAnimationScene>());
        PlayOn(game, () => Ended(game));
        TapThrough(game);
        // as if it had been lost
        game.Become("stair", new { stages = new Dictionary<string, object> { ["1001101101"] = new { starts = 1, seen = true, cleared = false } } });
        GoOnBy(game, "nextButton");
        game.Until(() => game.Shows<MyPageScene>());
    }

    /// A rematch has the same price as the match. A drink refills the stamina, but isn't used if it is full.
    [Fact]
    public void A_rematch_is_paid_for_and_stamina_comes_back()
    {
        using var game = AtHome();
        game.Become("user", new { youthPoint = -999 });     // a new rank would bring stamina
        Assert.True(Player.Mypage.IsNewcomer);
        game.EnterFirstMatch();
        game.Tap("targetButton");
        game.Until(() => game.Shows<MatchAnimationScene>());
        PlayOn(game, () => Ended(game));
        var result = Context.GameData!.resultArg;
        TapThrough(game);
        GoOnBy(game, "rematchButton");
        game.Until(() => game.Shows<MatchConfirmationScene>());
        Assert.False(Player.Mypage.IsNewcomer);     // her first start only happens once
        // The rematch starts from the total after this match: with 1000 points before and 120
        // gained by cheers, the argument has to carry 1120.
        Assert.Equal(result.MainMatchParam.PreMainTotalEvaluationPoint + result.Result!.gainYell,
            MatchConfirmationScene.ArgumentForRematch!.argMain!.mainTotalEvaluationPoint);
        Assert.Equal(result.RivalSchoolNameFull, MatchConfirmationScene.ArgumentForRematch!.opponent!.SchoolNameCompletion());
        // Rewards that were already won aren't promised again.
        Assert.Equal(result.Result.firstWinRewards.Count > 0, MatchConfirmationScene.ArgumentForRematch!.argMain!.firstWinRewards.Count == 0);

        var (act, drinks) = (Player.User.User!.CurrentAct, Drinks());
        Assert.True(act < Player.User.User.actMax);
        Drink<ActRecoveryResultDialog>(game);
        // A drink adds the whole maximum to what is left instead of filling up to it: 44 left of
        // 50 would become 94. The stamina is then above the maximum, which is why the next drink
        // is cancelled and the stock stays the same.
        Assert.Equal((act + Player.User.User.actMax, drinks - 1), (Player.User.User.CurrentAct, Drinks()));
        Drink<ActRecoveryCancelledDialog>(game);
        Assert.Equal(drinks - 1, Drinks());

        // From there the player returns after making the team stronger.
        foreach (bool isPayable in (bool[])[true, false])
        {
            MyPageScene.ChangeScene();
            game.Until(() => game.Shows<MyPageScene>());
            game.Host.Seconds(1);
            // CurrentAct recovers with time, so the moment of the last update is set together with
            // the amount. With an old moment, some stamina could have come back already.
            if (!isPayable) (Player.User.User!.act, Player.User.User.actUpdatedAt) = (0, TimeManager.ClientTimeStamp);
            result.Mode.ReturnStronger(result);
            game.Until(() => isPayable ? game.Shows<MatchConfirmationScene>() : game.Shows<OrivelleStairTopScene>());
        }

        static int Drinks() => Player.Item.Data!.GetItemAmount(Model.ItemType.RecoverItem, 901);
    }

    /// <summary>
    /// TAnswer is the dialog that the press has to bring up, so the type argument says whether the
    /// drink should work. Closing the dialogs and pausing at the end leaves the screen free for the
    /// next call.
    /// </summary>
    static void Drink<TAnswer>(TestGame game) where TAnswer : DialogBase
    {
        MainStoryActRecoveryConfirmDialog.Open(new(IsShortageMode: false));
        game.Host.Seconds(0.6f);
        game.Tap("useStaminaButton");
        game.Until(() => game.Shows<TAnswer>());
        DialogManager.CloseAll();
        game.Host.Seconds(0.6f);
    }

    static int TideShown() => Momentum.AtStart(Context.GameData!.playerTeam.teamGradeScore);

    /// <summary>
    /// Reads the start of the match from the stored answer of the server. The teams are named there
    /// by batting order, so batFirst picks the player's: if it is false, hers is fieldFirstTeam.
    /// </summary>
    static int TidePlayed()
    {
        var start = GameJson.Read<LocalServer.MatchStart>(MatchRestoreManager.LoadPlayBallResponseData()!)!;
        return (start.batFirst ? start.batFirstTeam : start.fieldFirstTeam).tide;
    }

    static void CheersAgreeWithTheBoxScore(Match.Data.Game match)
    {
        var result = match.resultArg.Result!;
        // Keyed by the kind of play. ToDictionary throws on a repeated key, so two details of the
        // same kind fail the test as well.
        var cheered = result.gainYellDetails.ToDictionary(detail => Master.MatchGradeEvaluate.Get(detail.id)!.playType, detail => detail.count);
        var records = match.Record.Records;
        (int Play, int Count)[] expected =
        [
            (1004, match.Record.Hits), (1007, records.Sum(record => record.HomeRun)), (1008, records.Sum(record => record.FourBall)),
            (1009, records.Sum(record => record.BaseSteal)),
            (1010, match.playerScore), (1013, match.EnemyCalculator.OpponentError), (1014, records.Sum(record => record.Strikeouts)), (1015, match.rivalScore),
            (match.IsWin ? 4001 : match.IsDraw ? 4002 : 4003, 1),
        ];
        // A kind of play that didn't happen may be missing among the cheers, since
        // GetValueOrDefault then gives the 0 that is expected. Of 4001, 4002 and 4003 only the one
        // that fits the outcome is asked for, with a count of 1.
        Assert.Equal(expected, expected.Select(play => (play.Play, cheered.GetValueOrDefault(play.Play))));
        // The sum of count times coefficient has a floor of 50: two plays at 10 bring 50 and not
        // 20, while twelve bring 120.
        Assert.Equal(Math.Max(50, result.gainYellDetails.Sum(detail => detail.count * Master.MatchGradeEvaluate.Get(detail.id)!.coefficient)), result.gainYell);
    }

    /// Whenever the program ends, the match can be completed afterwards, and is settled only once.
    [Fact]
    public void Whoever_closes_the_game_on_the_final_score_reads_it_at_home()
    {
        using var game = AtHome();
        Begin(game);
        PlayOn(game, () => Ended(game));
        ComeBack(game);
        game.Until(() => game.Roots.Any(root => root.Find("words")?.Get<Text>()?.Value is { Length: > 0 }
            || root.Find("description")?.Get<Text>()?.Value is { Length: > 0 }));
        game.Host.Seconds(3);
        game.Tap("okButton");
        game.Until(() => game.Shows<MyPageScene>());
        Assert.Equal(1, Context.ResultStore.GetMatchResultCount());
    }

    /// <summary>
    /// The first four moments come back into a match that has to be played to its end, while
    /// "result" goes straight home. The money has to be the same for all five.
    /// </summary>
    [Theory]
    [InlineData("inning 0")]
    [InlineData("inning 4")]
    [InlineData("inning 6")]
    [InlineData("last play")]       // the server hasn't been told about the end
    [InlineData("result")]          // the server knows
    public void A_match_survives_the_end_of_the_program(string moment)
    {
        using var game = AtHome();
        ulong money = Player.User.User!.pocketMoney;
        Begin(game);
        var (team, uniform) = (Team(), RivalUniform());
        // If both uniforms were null, the comparison after the return would hold without proving
        // anything.
        Assert.NotNull(uniform);
        // The last character of the name is the index of the inning: "inning 4" gives '4' - '0' =
        // 4. An index in a new case has to be a single digit.
        PlayOn(game, () => moment switch
        {
            "last play" => Context.GameData!.LogicCore.IsGameSet(),
            "result" => Ended(game),
            _ => Sequence.Instance!.InningIndex == moment[^1] - '0',
        });
        // Leaves out the inning in progress, which can still change. After the return the score
        // has to begin with these innings: "0 2 1" may grow to "0 2 1 0 3", but not to "0 2 0 0
        // 3".
        string score = Score();

        ComeBack(game);
        if (moment != "result")
        {
            GoOn(game);
            Assert.Equal((team, uniform), (Team(), RivalUniform()));
            PlayOn(game, () => Ended(game));
            Assert.StartsWith(score, Score());
            Assert.NotEmpty(Context.GameData!.Record.Records);
            TapThrough(game);
            Assert.DoesNotContain(game.Roots, root => root.Find("globalMenuButton")?.ActiveInTree == true);    // only the home screen loads the whole school
            GoOnBy(game, "nextButton");
        }
        game.Until(() => game.Shows<MyPageScene>());
        // Fetches the user again, so that the money compared is what the server has on record. One
        // settlement brings 10; if the match had been settled again after the restart, it would be
        // 20.
        game.Send(new UserTask());
        Assert.Equal(money + 10, Player.User.User!.pocketMoney);
        Assert.False(MatchRestoreManager.MatchRestorable);
    }

    [Fact]
    public void The_other_school_is_called_as_in_the_language_of_today()
    {
        using var game = AtHome();
        Begin(game);
        string name = Context.GameData!.rivalTeam.schoolName;
        MatchRestoreManager.CallOpponent("潮鳴り");
        ComeBack(game);
        GoOn(game);
        Assert.Equal(name, Context.GameData!.rivalTeam.schoolName);
    }

    /// A match of which only the result is shown is paid for, too.
    [Fact]
    public void A_match_played_at_once_survives_the_end_of_the_program_too()
    {
        using var game = AtHome();
        game.Become("user", new { youthPoint = -999 });     // a new rank would bring stamina
        var (money, act) = (Player.User.User!.pocketMoney, Player.User.User.CurrentAct);
        Player.Mypage.EndMatch();
        SceneUtility.ChangeSceneByPath("match/1001101/1001101101");
        game.Until(() => game.Shows<Scene.Stair.StairStageDetailOverlayDialog>());
        game.Host.Seconds(0.8f);
        game.Tap("simplifiedAutoButton");
        // The moment to end the program: the match is stored, but its result hasn't been shown.
        // GoOn then leads into the match scene, although only a result was asked for.
        game.Until(() => MatchRestoreManager.MatchRestorable);
        ComeBack(game);
        GoOn(game);
        PlayOn(game, () => Ended(game));
        game.Send(new UserTask());
        Assert.Equal((money + 10, false), (Player.User.User.pocketMoney, MatchRestoreManager.MatchRestorable));
        // A match costs 6, and up to 5 may have come back meanwhile: from 50, the range is 44 to
        // 49. The upper end makes sure that something was paid.
        Assert.InRange(Player.User.User.CurrentAct, act - 6, act - 1);      // it recovers during a long match
    }

    /// The server has taken the stamina, but the game crashed before it could store the answer.
    [Fact]
    public void A_match_is_paid_for_once()
    {
        using var game = AtHome();
        int act = Player.User.User!.CurrentAct;
        Begin(game);
        // Kept for the comparison at the end. After the stored copy is deleted, the resumed match
        // has to get the same answer again, and the stamina has to be down by 6, not by 12.
        string answer = MatchRestoreManager.LoadPlayBallResponseData()!;
        CryptedStoryStore.DeleteBackup("MatchPlayBall");
        ComeBack(game);
        GoOn(game);
        game.Send(new UserTask());
        Assert.Equal((answer, act - 6), (MatchRestoreManager.LoadPlayBallResponseData(), Player.User.User.CurrentAct));
    }

    /// If the player doesn't want to wait any longer, the title offers the match again.
    [Fact]
    public void Without_a_connection_a_match_waits_to_be_settled()
    {
        using var game = AtHome();
        Begin(game);
        PlayOn(game, () => Context.GameData!.LogicCore.IsGameSet());
        // The real client is kept while the fake server fails each request, and is put back at the
        // end.
        var connected = WebRequestHelper.Client;
        var server = new FakeServer(_ => throw new HttpRequestException("cut"));
        PlayOn(game, () => game.Shows<OkCancelDialog>());
        game.Host.Seconds(1);
        Assert.Contains("/match/gameset", server.Paths);
        game.Tap("cancelButton");
        game.Until(() => game.Shows<TitleScene>());
        Assert.True(MatchRestoreManager.MatchRestorable);
        WebRequestHelper.Client = connected;
    }

    /// The server has settled the match, but the game crashed before it got the answer.
    [Fact]
    public void A_match_that_is_over_already_leads_home_without_a_word()
    {
        using var game = AtHome();
        ulong money = Player.User.User!.pocketMoney;
        Begin(game);
        // Read while the match is running, because it can't be restored after its end. Stored
        // again after the result, they put the client back to where it hasn't heard of the
        // settlement, though the server has made it.
        var (argument, response) = (MatchRestoreManager.LoadRestoreInformation()!.Argument!, MatchRestoreManager.LoadPlayBallResponseData()!);
        PlayOn(game, () => Ended(game));
        MatchRestoreManager.StoreConfirmationArgument(argument, "");
        MatchRestoreManager.StorePlayBallResponseData(response);
        ComeBack(game);
        GoOn(game);
        PlayOn(game, () => !game.Shows<MatchAnimationScene>());
        game.Until(() => game.Shows<MyPageScene>());
        Assert.Equal((money + 10, false), (Player.User.User!.pocketMoney, MatchRestoreManager.MatchRestorable));
        Assert.Equal(1, Context.ResultStore.GetMatchResultCount());
    }

    [Theory]
    [InlineData(MatchCommon.MatchType.Main)]
    [InlineData(MatchCommon.MatchType.Competition)]
    public void A_stored_match_that_nobody_can_take_up_leads_home_with_a_word(MatchCommon.MatchType type)
    {
        using var game = AtHome();
        using var log = new LogLines();
        if (type == MatchCommon.MatchType.Competition) MatchRestoreManager.StoreCompetitionMatch(new(), 1, "7");
        else MatchRestoreManager.StoreConfirmationArgument(new() { matchType = type }, "7");
        ComeBack(game);
        // First comes the offer to go on, then the word that the match has expired. The second
        // dialog follows the ok to the first.
        Answer("MatchRestoreConfirmDescription");
        Answer("MatchRestoreConfirmExpiredDescription");
        game.Until(() => game.Shows<MyPageScene>());
        Assert.False(MatchRestoreManager.MatchRestorable);
        Assert.Single(log.Lines, line => line.Contains($"({type})"));

        // Compares the text before it accepts the dialog. The pause after the tap lets the dialog
        // go; without it, the next call could find the same one still open.
        void Answer(string key)
        {
            game.Until(() => game.Shows<OkCancelDialog>());
            game.Host.Seconds(1);
            Assert.Equal(Localize.I.Get(key), game.Host.Find("descriptionText").Get<Text>()!.Value);
            game.Tap("okButton");
            game.Host.Seconds(0.5f);
        }
    }

    [Theory]
    [InlineData("MatchRestoreDamaged")]
    [InlineData("MatchRestoreConfirmExpiredDescription")]
    public void A_stored_match_that_is_damaged_or_too_old_is_not_given_up_in_silence(string reason)
    {
        using var game = AtHome();
        // Each case has a single reason to fail: the damaged match has no end that could have
        // passed, and the one that ended a minute ago keeps its file intact.
        MatchRestoreManager.StoreMatch(new() { Argument = new() }, "7",
            end: reason == "MatchRestoreDamaged" ? null : TimeManager.Now.AddMinutes(-1));
        if (reason == "MatchRestoreDamaged") File.WriteAllText(CryptedStoryStore.FilePath("MatchConfirmation"), "damaged");
        ComeBack(game);
        game.Until(() => game.Shows<OkCancelDialog>());
        Assert.Equal(Localize.I.Get(reason), game.Host.Find("descriptionText").Get<Text>()!.Value);
    }

    [Fact]
    public void Practice_against_a_neighbor_costs_and_brings_nothing()
    {
        using var game = AtHome();
        var search = new UserSearchTask(1001);
        game.Send(search);
        var neighbor = search.Result!;
        var order = new FriendOrderTask(new() { Friend = neighbor, Weather = 1, CalledInning = 9, TeamSkillAvailability = true });
        game.Send(order);
        var match = order.FriendOrder!;
        Assert.Equal((true, true), (match.order!.isPvp, match.order.teamSkill != null));
        MatchConfirmationScene.ChangeScene(new()
        {
            opponent = MatchConfirmationUser.Opponent(match.schoolName, match.schoolSuffix, match.batFirst, match.order),
            matchType = MatchCommon.MatchType.Practice, isPvp = true,
            stadiumId = match.stadiumId, weather = match.weather,
            argPractice = new() { Friend = neighbor, FriendOrderDetail = match, TeamSkillAvailability = true },
        });
        game.Step();
        game.Until(() => game.Shows<MatchConfirmationScene>());
        // Four amounts in one tuple, so that one comparison finds a change in any of them. It
        // takes the stored act and not CurrentAct, which can rise by itself while the match runs.
        var before = Purse();
        game.Tap("targetButton");
        game.Until(() => game.Shows<MatchAnimationScene>());
        PlayOn(game, () => Ended(game));
        Assert.False(MatchRestoreManager.MatchRestorable);
        TapThrough(game);
        GoOnBy(game, "nextButton");
        game.Until(() => game.Shows<SisterSchoolListScene>());
        Assert.Equal(before, Purse());

        static (int, ulong, ulong, int) Purse() => Player.User.User is { } user ? (user.act, user.clubBudget, user.pocketMoney, user.youthPoint) : default;
    }

    [Fact]
    public void Developers_may_go_straight_to_the_result()
    {
        using var game = AtHome();
        (GameDefine.isDebugBuild, MatchPreference.IsSkippingMatchAnimation) = (true, true);
        // The flag is static and would stay set for later tests, so it is reset even if an
        // assertion fails.
        try
        {
            game.EnterFirstMatch();
            game.Tap("targetButton");
            game.Until(() => game.Shows<MatchResultScene>());
            CheersAgreeWithTheBoxScore(Context.GameData!);
        }
        finally { GameDefine.isDebugBuild = false; }
    }

    /// From the first button to the rematch, all automatic.
    [Fact]
    public void Matches_may_play_themselves()
    {
        using var game = AtHome();
        (GameDefine.isDebugBuild, MatchPreference.IsAutomaticLapsPlayingMatch) = (true, true);
        try
        {
            game.EnterFirstMatch();
            PlayOn(game, () => MatchAutomaticLapsPlaying.MatchCount == 2);
            Assert.True(MatchAutomaticLapsPlaying.PeakOf("GcTotalMemory") is { Bytes: > 0, MatchCount: 1 or 2 });
        }
        finally { GameDefine.isDebugBuild = false; }
    }

    static void Begin(TestGame game)
    {
        game.EnterFirstMatch();
        game.Tap("targetButton");
        game.Until(() => game.Shows<MatchAnimationScene>());
    }

    /// Ends the program and starts it again.
    /// <param name="time">The real time, if the test has moved the clock.</param>
    internal static void ComeBack(TestGame game, DateTimeOffset? time = null)
    {
        // The clock may show another time after the restart, so the difference is passed to bring
        // the new program to the wanted moment. If it was 12:20 before and is 12:00 afterwards, 20
        // minutes pass.
        var now = time ?? game.Host.World.Clock.GetUtcNow();
        game.Restart();
        game.Pass(now - game.Host.World.Clock.GetUtcNow());
        game.Until(() => game.Shows<TitleScene>());
        game.Host.Seconds(10);
        game.Tap("startButton");        // ends the animation
        game.Host.Seconds(1);
        game.Tap("startButton");
    }

    internal static void GoOn(TestGame game)
    {
        game.Until(() => game.Shows<OkCancelDialog>());
        game.Host.Seconds(1);
        game.Tap("okButton");
        game.Until(() => game.Shows<MatchAnimationScene>());
    }

    /// The score of the finished innings.
    static string Score() => string.Join(' ', (Context.GameData!.resultArg.InningScores?.top ?? []).SkipLast(1));

    static Model.Uniform? RivalUniform() => Context.GameData!.rivalTeam.members[0].PlayerCharacter?.Uniform;

    /// <summary>
    /// Joined to one string because the tuples that hold it compare strings by content, while two
    /// lists with the same ids would count as different.
    /// </summary>
    static string Team() => string.Join(' ', Context.GameData!.playerTeam.members.Select(member => member.characterId));
}
