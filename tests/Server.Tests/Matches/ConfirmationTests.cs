/*
 * Plays through the screen before a match in a simulated game: starting, refusals, hints that make
 * the team stronger, and the ways in and out. The constructor brings the game to this screen,
 * which also fills ArgumentForRematch, from which several tests take the opponent. Tests then tap
 * objects by name and let game time pass with Until, Step or Seconds until the expected scene or
 * dialog is there. Where the server's answer matters, a FakeServer takes the requests. Data set
 * with Become reach the player's state when the matching task is sent.
 */
using Quorvin.Match;
using Quorvin.Match.Animation;
using Quorvin.Match.Data;
using Quorvin.Scene;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Tutorial;

namespace Quorvin;

/// The screen that shows both teams before a match.
public sealed class ConfirmationTests : IDisposable
{
    readonly TestGame game = TestGame.Ready(whole: true);

    public ConfirmationTests()
    {
        game.EnterFirstMatch();
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Waits for the dialog, reads its text while it is still there, confirms it and waits until it
    /// has gone. The pause before the tap is needed because presses on something that has just
    /// appeared are ignored.
    /// </summary>
    string Say()
    {
        game.Until(() => game.Shows<OkCancelDialog>());
        game.Host.Seconds(0.6f);
        string text = DialogManager.FrontDialog!.Object.Find("descriptionText")!.Get<Text>()!.Value;
        game.Tap("okButton");
        game.Until(() => DialogManager.FrontDialog == null);
        game.Host.Seconds(0.6f);
        return text;
    }

    [Theory]
    [InlineData(270000)]    // not enough stamina
    [InlineData(90006)]     // no ticket
    [InlineData(70000)]     // the line-up can't play
    [InlineData(290000)]    // the stage has closed
    public void A_refused_start_is_explained_and_the_player_stays(int code)
    {
        // Creating the server is enough to have it answer the game's requests. Its message is
        // empty, so the text in the dialog has to come from the shared constants.
        var server = new FakeServer(_ => FakeServer.Json($$$"""{"error":{"code":{{{code}}},"message":""}}""", 400));
        game.Tap("targetButton");
        Assert.Equal(SharedConstants.I.errors.Find(error => error.errorCode == code)!.errorMessage, Say());
        Assert.True(game.Shows<MatchConfirmationScene>());
        // A refused match must not be offered for resumption later.
        Assert.False(MatchRestoreManager.MatchRestorable);
        // The button has to work again after the refusal: two presses make two requests.
        game.Tap("targetButton");
        Say();
        Assert.Equal(2, server.Requests.Count);
    }

    [Theory]
    [InlineData(1001101u, "The Year's Steps")]
    [InlineData(2000002u, "New Year's Festival")]
    public void A_festival_gives_its_games_their_name(uint chapter, string title) =>
        Assert.Equal(title, new StairMode().TitleOf(new() { argMain = new() { chapterId = chapter } }));

    /// Another press leads back there.
    [Fact]
    public void Whoever_sat_on_the_bench_in_the_only_match_so_far_has_her_first_start()
    {
        game.Until(() => game.Host.Shows("strongerLineUp"));
        Assert.Equal(0, FirstStarts());
        var before = LineUp();
        string words = Words();
        game.Tap("strongerLineUp");
        game.Until(() => FirstStarts() == 1);
        Assert.Equal("Undo", Words());
        // Without this pause the second press could be ignored, as the button has just changed its
        // words.
        game.Host.Seconds(0.5f);
        game.Tap("strongerLineUp");
        // Waits for the button too, since Words reads from it right afterwards.
        game.Until(() => FirstStarts() == 0 && game.Host.Shows("strongerLineUp"));
        Assert.Equal((words, before), (Words(), LineUp()));

        string Words() => game.Host.Find("strongerLineUp").Find<Text>("gain").Value;

        // Puts the captain and each girl's id and position, in batting order, into one string, so
        // that a single comparison covers the whole arrangement.
        static string LineUp() => $"{Player.Team.Data!.order!.CaptainId}: {string.Join(' ', Player.Team.GetTeamCharacters().OrderBy(cell => cell.battingOrder).Select(cell => (cell.id, cell.position)))}";
    }

    /// <summary>
    /// Counts the rows in the current scene whose "debut" mark is visible. A row without such an
    /// object fails the pattern and isn't counted.
    /// </summary>
    static int FirstStarts() => SceneManager.I.CurrentScene!.Object.Scene!.Roots
        .Sum(root => root.AllInChildren<MatchConfirmationMember>().Count(member => member.Object.Find("debut") is { Active: true }));

    [Fact]
    public void Whoever_has_joined_since_the_first_match_has_her_first_start()
    {
        Player.Mypage.EndMatch();
        ulong[] starters = [.. Player.Team.GetTeamCharacters().Where(cell => cell.IsStartingMember).Select(cell => cell.id).Order()];
        // Gives a record to each starter but the last by id, so exactly one of them has no match
        // behind her and one mark is expected.
        Match.Context.ResultStore.AddResult(new() { MatchRecords = [.. starters.SkipLast(1).Select(id => new RecordCalculator.Record { TeamCharacter = new() { id = id } })] });
        MatchConfirmationScene.ChangeScene();
        game.Until(() => FirstStarts() == 1);
    }

    [Fact]
    public void Trust_that_can_be_deepened_makes_the_team_stronger_before_the_match()
    {
        // Several cards can share a profile, hence Distinct. The many points at the lowest rank
        // and level leave trust that can be deepened.
        game.Become("profiles", new
        {
            characterProfiles = Player.Team.GetCharactersInOrder().Select(card => card.CharacterProfileId).Distinct()
                .Select(girl => new { characterProfileId = girl, trustRank = 1, trustLevel = 1, trustPoint = 9999 }),
        });
        game.Send(new CharacterProfilesTask());
        Player.Mypage.EndMatch();
        MatchConfirmationScene.ChangeScene();
        game.Host.Seconds(1);
        // One after the other.
        game.Until(() => game.Host.Shows("strongerLineUp") || game.Host.Shows("strongerNow"));
        // The hint about the line-up comes before the one about trust and has to be dealt with
        // first.
        LineUpAndReturn();
        game.Until(() => game.Host.Shows("strongerNow"));
        game.Host.Seconds(0.5f);        // presses on something that has just appeared are ignored
        // Read after the line-up has changed, so that the rise below can come only from the trust.
        int before = Player.Team.StrengthWith();
        game.Tap("strongerNow");
        game.Until(() => game.Shows<TrustDeepeningDialog>());
        game.Host.Seconds(0.6f);
        game.Tap("okButton");
        // This wait is the check itself: the dialog has to close and the strength has to grow.
        game.Until(() => !game.Shows<TrustDeepeningDialog>() && Player.Team.StrengthWith() > before);
    }

    /// Until she leaves, she can undo the change.
    void LineUpAndReturn()
    {
        // Makes the method usable whether or not the hint about the line-up has come up.
        if (!game.Host.Shows("strongerLineUp")) return;
        game.Tap("strongerLineUp");
        game.Host.Seconds(1);
        if (game.Shows<OrderFormationScene>()) game.Tap("orderConfirmButton");      // if more than one girl changes places
        game.Host.Seconds(2);
        // Opening the screen anew ends the chance to undo, so the button makes way for the next
        // hint.
        MatchConfirmationScene.ChangeScene();
        game.Host.Seconds(1);
    }

    /// Also for a team that is strong enough.
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void Before_the_last_game_of_a_chapter_an_awakening_is_one_press_away(int won, bool isNamed)
    {
        // Material, level and budget are raised together so that an awakening is within reach, and
        // the three tasks below fetch them.
        game.Become("items", new { items = new[] { new { itemType = "AwakeningMaterial", itemId = 301, amount = 20, expireAt = 0 } } });
        game.Become("card/0000000003", new { level = 30 });
        game.Become("user", new { clubBudget = 1_000_000 });
        game.Send(new UserTask(), new CharactersTask(), new ItemsTask());
        Player.Mypage.EndMatch();
        // The goal must name the school of the coming match, so its name is taken from the
        // argument of this screen.
        var rival = MatchConfirmationScene.ArgumentForRematch!.opponent!;
        var home = Player.Mypage.Data!.mypage!;
        // With 1 of 2 games won, the next is the last one and the hint is expected. With 0 won
        // there are two to go, and no hint may appear.
        home.goal = new() { school = rival.schoolName, schoolSuffix = rival.schoolSuffix, won = won, games = 2 };
        home.icon.displayFreeGachaIcon = false;     // otherwise the free draw would come first
        MatchConfirmationScene.ChangeScene();
        game.Host.Seconds(2);
        // A hint about the line-up would otherwise take the turn of the one about the awakening.
        LineUpAndReturn();
        game.Host.Seconds(2);
        Assert.Equal(isNamed, game.Host.Shows("strongerNow"));
        if (!isNamed) return;
        game.Tap("strongerNow");
        game.Until(() => game.Shows<CharacterTrainingScene>() && game.Host.Shows("awakeningView"));
    }

    [Fact]
    public void A_confirmed_line_up_leads_back_to_the_match()
    {
        game.Tap("orderButton");
        game.Until(() => game.Shows<OrderFormationScene>());
        game.Host.Seconds(2);
        game.Tap("orderConfirmButton");
        game.Until(() => game.Shows<MatchConfirmationScene>());
    }

    /// As after an awakening from the result: the next match has another opponent.
    [Fact]
    public void Nobody_comes_back_to_a_match_that_was_played()
    {
        game.Tap("targetButton");
        game.Until(() => game.Shows<MatchAnimationScene>());
        // Leaves the running match for the training, so that both the match and the screen before
        // it lie on the way back. The step back has to pass over them.
        CharacterTrainingScene.ChangeScene(Player.Character.Characters[0].id);
        game.Until(() => game.Shows<CharacterTrainingScene>());
        game.Host.Seconds(1);
        SceneManager.I.ChangePrevious();
        game.Until(() => game.Shows<OrivelleStairTopScene>());
    }

    /// Not every match there was started from the steps; the player may have come from the league.
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void From_the_steps_no_way_back_leads_to_the_match_again(bool isPlayed)
    {
        // Clears the history, so that the three screens counted below come from this visit and not
        // from the way the constructor took.
        SceneManager.I.ForgetWay();
        MatchConfirmationScene.ChangeScene(MatchConfirmationScene.ArgumentForRematch);
        game.Until(() => SceneManager.I.History.Count == 3 && game.Shows<MatchConfirmationScene>());
        game.Host.Seconds(1);
        // Both cases share the same ending: going back from the screen itself and from a training
        // after the match must lead to the same place.
        if (isPlayed)
        {
            game.Tap("targetButton");
            game.Until(() => game.Shows<MatchAnimationScene>());
            CharacterTrainingScene.ChangeScene(Player.Character.Characters[0].id);
            game.Until(() => game.Shows<CharacterTrainingScene>());
            game.Host.Seconds(1);
        }
        AssertBackLeadsToSteps();
    }

    [Fact]
    public void Who_got_stronger_for_the_next_match_comes_home_from_there()
    {
        // The way back is set before the menu opens; the back key pressed there has to follow it.
        SceneManager.I.ReturnBy(() => OrivelleStairTopSceneProxy.ChangeScene());
        CharacterMenuScene.ChangeScene(new(HasLost: true));
        game.Until(() => game.Shows<CharacterMenuScene>());
        game.Host.Seconds(1);
        AssertBackLeadsToSteps();
    }

    /// And from there to the home screen.
    void AssertBackLeadsToSteps()
    {
        SceneManager.I.CurrentScene!.SceneBackKeyDelegate();
        game.Until(() => game.Shows<OrivelleStairTopScene>());
        // The history lists the newest screen first. The comparison is exact, so a confirmation
        // screen left anywhere in it would fail.
        Assert.Equal(["OrivelleStairTop", "MyPage", "Title"], SceneManager.I.History.Select(screen => screen.SceneName));
    }

    [Fact]
    public void A_restless_finger_pays_for_one_match()
    {
        // A refusal keeps the game on this screen, so the requests can be counted without a match
        // starting.
        var server = new FakeServer(_ => FakeServer.Json("""{"error":{"code":270000,"message":""}}""", 400));
        // No game time passes between the ten presses, so they arrive before any answer could have
        // closed the way.
        for (int press = 0; press < 10; press++)
        {
            game.Host.World.Input.PressKey(Key.Enter);
            game.Host.World.Input.LiftKey(Key.Enter);
        }
        game.Until(() => game.Shows<OkCancelDialog>());
        Assert.Single(server.Paths, path => path.EndsWith("/playball"));
    }

    [Fact]
    public void The_momentum_keeps_the_secret_of_a_rivals_strength()
    {
        Preferences.SetInt(Match.Data.Game.MomentumKey, 0);
        var rivals = game.Host.Find("other").Get<MatchConfirmationTeam>()!;
        rivals.SetMood(20_000, factor: 3000);
        game.Step();
        // The two numbers are shares of one whole. Seeing them would let a player work out the
        // rival's strength, which is why the meter disappears below when the rival is
        // unidentified.
        Assert.Equal(100, new[] { "ownMood", "otherMood" }.Sum(name => int.Parse(game.Host.Find(name).Get<Text>()!.Value)));
        var mood = game.Host.Find("mood");
        rivals.SetUnIdentified();
        game.Step();
        Assert.False(mood.Active);
    }

    [Fact]
    public void A_strength_that_nobody_knows_is_not_told_right_before_the_first_pitch()
    {
        var match = MatchConfirmationScene.ArgumentForRematch!;
        match.argMain!.recommendedTeamGrade = Model.TeamEvaluateEnum.g2;
        // The view is copied from its layout and run on its own, without starting a match.
        var view = Layouts.Get("Match/Versus").Copy<MatchAnimationVsView>(game.Host.Find("other"));
        game.Host.World.Sequences.Run(view.Play(MatchEntry.CreateGame(match)));
        game.Until(() => view.Object.Active);
        Assert.Contains("???", view.Object.Find("rivalRank")!.AllInChildren<Text>().Select(text => text.Value));
        Assert.False(view.Object.Find("tideMeter")!.Active);
    }

    /// <summary>
    /// Conditions 1 and 2 set off a warning, while 3 stays calm. The unknown 99 must hide the icon
    /// and not fail, and position 0 shows no icon for the place either.
    /// </summary>
    [Theory]
    [InlineData(1, 4, true, true, "Worst")]
    [InlineData(2, 9, true, true, "Bad")]
    [InlineData(3, 1, true, true, "Idle")]
    [InlineData(99, 0, false, false, "Idle")]    // an unknown value
    public void Bad_form_catches_the_eye(int condition, int position, bool showsForm, bool showsPosition, string warning)
    {
        // Any row will do, because Init fills it with the values of the case.
        var row = game.Roots.SelectMany(root => root.AllInChildren<MatchConfirmationMember>()).First();
        row.Init(new() { battingOrder = 1, characterId = 1010010, condition = condition, position = position }, 0);
        var (form, place) = (row.Object.Find("conditionIcon")!, row.Object.Find("positionIcon")!);
        Assert.Equal((showsForm, showsPosition, warning), (form.Active, place.Active, form.Get<Animator>()!.State));
    }

    /// <summary>
    /// The match costs 60. With 59 of 60 a recovery helps and is offered, but a gauge that ends at
    /// 59 gets the plain dialog, even with 90 asked for as the current amount.
    /// </summary>
    [Theory]
    [InlineData(60, 60, null)]
    [InlineData(60, 59, typeof(MainStoryActRecoveryConfirmDialog))]
    [InlineData(59, 90, typeof(OkCancelDialog))]     // even a full gauge wouldn't be enough
    public void Too_little_stamina_is_explained(int most, int now, Type? dialog)
    {
        // Works on a copy, so the player's data change in one go with Set.
        var user = Player.User.User!.Copy();
        user.actMax = most;
        // Spends the difference to the wanted amount: with 80 in hand and 59 wanted, that is 21.
        user.ConsumeAct(user.CurrentAct - now);
        Player.User.Set(new() { user = user });
        Assert.Equal(dialog != null, MatchNotEnoughAct.NotEnoughAct(60));
        game.Host.Seconds(0.5f);
        Assert.Equal(dialog, DialogManager.FrontDialog?.GetType());
    }

    [Fact]
    public void Broken_start_data_lead_to_the_title_and_are_not_in_the_way_any_more()
    {
        // The answer is valid JSON and no error, but holds next to nothing of a match. The game
        // notices this only when it reads the data.
        _ = new FakeServer(_ => FakeServer.Json("""{"seed":1}"""));
        game.Tap("targetButton");
        Say();
        game.Until(() => game.Shows<TitleScene>());
        // A loading cover left behind would lie over the title screen and take the presses there.
        Assert.True(ModalScreenManager.I.GetLoadingHandler().Hidden);
    }

    [Theory]
    [InlineData(MatchCommon.MatchType.Main, "")]
    [InlineData(MatchCommon.MatchType.RankingMatch, "rankingPart")]
    [InlineData(MatchCommon.MatchType.Scarecrow, "scarecrowPart")]
    public void Only_what_counts_in_this_match_is_shown(MatchCommon.MatchType type, string shown)
    {
        var first = MatchConfirmationScene.ArgumentForRematch!;
        // The arguments for all three kinds are filled in every case, so just the type can decide
        // which part is shown.
        MatchConfirmationScene.ChangeScene(new()
        {
            matchType = type, opponent = first.opponent, argMain = first.argMain,
            argRanking = new() { rankingId = 1, difficultyId = 1 }, argScarecrow = new() { scarecrowId = 1 },
        });
        game.Host.Seconds(1);
        string[] terms = ["recommendation", "rankingPart", "tagPointDisplay", "scarecrowPart", "vipTopChallengePop"];
        var active = game.Host.Find("sides").Parent!.Children.Where(part => part.Active).Select(part => part.Name);
        // Parts outside the list are ignored. A second visible part from it would lengthen the
        // string, as in "rankingPart scarecrowPart", and fail.
        Assert.Equal(shown, string.Join(' ', active.Intersect(terms)));
    }

    [Fact]
    public void The_first_match_is_explained_and_begins_without_the_server()
    {
        // A real start is fetched from the server first and then turned into the canned file, so
        // its shape is the one the game reads.
        var playball = new StairPlayballTask(1001101101, 1001101);
        game.Send(playball);
        var start = GameJson.Read<LocalServer.MatchStart>(playball.ResponseText)!;
        // Which team is the player's own depends on who bats first. The tides are set to -1 and -2
        // as marks that can be found again in the written text.
        var (own, rival) = start.batFirst ? (start.batFirstTeam, start.fieldFirstTeam) : (start.fieldFirstTeam, start.batFirstTeam);
        (own.tide, rival.tide) = (-1, -2);
        // Puts names in quotes where the marks were, so the file holds text in place of the
        // numbers for the tide.
        using var canned = new MemoryContent
        {
            ["data/Tutorial/tutorialPlayballA.json"] = GameJson.Write(start).Replace("-1", "\"tutorial_tide_a_f\"").Replace("-2", "\"tutorial_tide_a_b\""),
        };
        Player.TutorialProgress.Set(new() { progress = (int)TutorialProgress.MatchPartAStart });
        // Created after the real start was fetched; from here on it notes each request, and none
        // may come.
        var server = new FakeServer();
        MatchConfirmationScene.ChangeScene();
        game.Step();
        game.Until(() => game.Shows<TutorialGuideFingerDialog>());
        game.Host.Seconds(1); // the cover disappears
        game.Tap("targetButton");
        game.Until(() => game.Shows<MatchAnimationScene>());
        Assert.Empty(server.Requests);
        int[] grades = [Context.GameData!.playerTeam.teamGradeScore, Context.GameData.rivalTeam.teamGradeScore];
        // The names in the file have to become numbers worked out from the grades of both teams,
        // in the order player, rival.
        Assert.Equal(grades.Select(Momentum.AtStart),
            Match.Game.Sequence.Sequence.Instance!.Data.CurrentTide.Select(tide => (int)tide.CurrentTide()));
        Assert.False(MatchRestoreManager.MatchRestorable);
    }
}
