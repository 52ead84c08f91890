/*
 * Checks the result scene and what hangs on it: its buttons and pages, the captain's advice, the
 * news at home, the cheers, the scores and the gauge of youth points. Most tests open a
 * ScreenGame, let Workbench.Baseball.Endings play a named ending and change its data before
 * MatchResultScene is shown, as the scene works from the result it is given. The ending also fills
 * Player and Match.Context, which later steps read. The last tests need no match and call the
 * rules directly with small numbers.
 */
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Scene.MatchResult;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.Ranking;
using Quorvin.Scene.Stair;
using Quorvin.Scene.TacticsTree;

namespace Quorvin;

public sealed class ResultTests
{
    /// <summary>
    /// Takes the names from the workbench, so a new ending is tested without a change here. Some
    /// assertions below go by the name, though.
    /// </summary>
    public static TheoryData<string> Endings => [.. Workbench.Baseball.Endings.Names];

    static bool CanTap(TestHost host, string name) => Living.Roots(host).Select(root => root.Find(name)?.InChildren<Button>())
        .Any(button => button is { CanUse: true });

    /// Players who only press the buttons that continue can't get stuck, and get all rewards.
    [Theory, MemberData(nameof(Endings))]
    public void Taps_lead_through_the_result_of_every_mode(string name)
    {
        using var game = new ScreenGame();
        var result = Workbench.Baseball.Endings.Play(name);
        var member = Player.Team.Data!.order!.GetStartingMembers()[0].Character!;
        int experience = member.exp;
        game.Go(() => MatchResultScene.ChangeScene(result));

        // At most 80 rounds of 0.3 seconds, so the result has 24 seconds to end. No dialog may
        // open on the way, because nothing in this loop would close it.
        for (int taps = 0; !CanTap(game.Host, "nextButton"); taps++)
        {
            Assert.True(taps < 80, "The result doesn't end");
            Assert.Null(DialogManager.FrontDialog);
            if (CanTap(game.Host, "buttonFullScreen")) game.Host.Tap("buttonFullScreen");
            game.Host.Seconds(0.3f);
        }
        // Offered after each ending that isn't a victory, except "main-drawn". A drawn league
        // match therefore has this button as well as the rematch.
        Assert.Equal(result is { IsVictory: false } && name != "main-drawn", CanTap(game.Host, "teamImproveButton"));
        Assert.Equal(name == "league-drawn"
            || result is { RestoreGame: false, MatchType: Match.MatchCommon.MatchType.Main or Match.MatchCommon.MatchType.Practice },
            CanTap(game.Host, "rematchButton"));
        // The order of the arms matters: a defeat is decided before the names are looked at, so an
        // ending listed for the rematch would still want teamImproveButton if it were lost. What
        // is left over goes on with nextButton.
        string wanted = name switch { _ when result.IsDefeat => "teamImproveButton",
            "main-drawn" or "league-drawn" or "main-condition" or "main-condition-missed" => "rematchButton", _ => "nextButton" };
        Assert.Equal([wanted], new[] { "teamImproveButton", "awakeningButton", "recordButton", "rematchButton", "nextButton" }
            .Where(way => CanTap(game.Host, way) && game.Host.Find(way).InChildren<Button>()!.OnEnter));
        Assert.Equal(experience + result.Result!.gainCharacterExp, member.exp);

        bool left = false;
        // The callback has to run within the call, as the flag is read on the next line. Only
        // after a new rank does it wait, until the dialog about the rank has been answered with
        // ok.
        game.Manager.CurrentScene!.Leave(() => left = true);
        Assert.Equal(name != "main-rank-up", left);
        if (!left)
        {
            game.Host.Until(() => DialogManager.FrontDialog is MatchEventActDialog && CanTap(game.Host, "okButton"));
            game.Host.Tap("okButton");
            game.Host.Until(() => left);
        }
        game.Go(() => MyPageScene.ChangeScene());
        Assert.Null(Match.Context.GameData);
        if (result.IsYouthRankUp) Assert.Equal(result.AfterUser!.youthRank, Player.User.User!.youthRank);
    }

    /// The captain recommends the step that makes the team strongest, and its button is golden. If there is none, it is the
    /// rematch.
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_helps_most_after_a_defeat_has_the_golden_button_and_a_way_back(bool canTrain)
    {
        using var game = new ScreenGame();
        var result = Workbench.Baseball.Endings.Play("main-lost-strong");
        // With the strongest nine, no other line-up is better, unless the match has changed their strength.
        result.Result!.gainCharacterExp = 0;
        List<TeamCharacter>? best = null;
        // The calculation is a sequence that hands over its line-up by callback, so the world has
        // to go on until the callback has come. The strongest nine then become the team, which
        // leaves training as the only way to improve.
        game.Host.World.Sequences.Run(AutoFormation.CalculateRecommendedOrder(OrderRecommendEnum.Balance, cells => best = cells));
        game.Host.Until(() => best != null);
        // A girl without a position might be stronger.
        Player.Team.Data!.order!.Characters = best!.GetValidTeamCharacters().FindAll(cell => cell.Plays);
        Player.Character.Characters.RemoveAll(girl => !girl.IsInTeamOrder());
        if (!canTrain)
        {
            // Without materials and skill points no girl can be trained, and the advice falls back
            // to the rematch.
            Player.MaterialCharacter.Set(new() { materials = [] }, forceNotify: true);
            Player.User.User!.skillPoints = new();
        }
        game.Go(() => MatchResultScene.ChangeScene(result));
        // Skip returns false on purpose: it is only called while nextButton isn't ready, presses
        // the page on as a side effect, and lets the waiting continue.
        game.Host.Until(() => CanTap(game.Host, "nextButton") || Skip());
        string words = game.Host.Find("balloon").Find("label")!.Get<Text>()!.Value;
        Assert.Equal(canTrain, game.Host.Find("teamImproveButton").InChildren<Button>()!.OnEnter);
        Assert.Equal(!canTrain, game.Host.Find("rematchButton").InChildren<Button>()!.OnEnter);
        if (!canTrain) return;
        Assert.Contains(new TeamTraining().Shares,
            share => words.EndsWith(Localize.I.Format("MatchResultStepTogether", share.Girl.ProfileMaster!.firstName), StringComparison.Ordinal));
        game.Host.Tap("teamImproveButton");
        game.Host.Until(() => game.Manager.CurrentScene is CharacterMenuScene && !game.Manager.Requesting);
        game.Host.Seconds(0.6f);
        Assert.NotNull(game.Manager.History.Peek().Return);
        bool isBack = false;
        game.Manager.History.Peek().Return = () => isBack = true;       // the map would send requests
        game.Manager.CurrentScene!.SceneBackKeyDelegate();
        Assert.True(isBack);

        bool Skip()
        {
            if (CanTap(game.Host, "buttonFullScreen")) game.Host.Tap("buttonFullScreen");
            return false;
        }
    }

    /// However much stronger other girls would make the team. If the club has no material for her, her awakening shows what is
    /// missing.
    [Fact]
    public void With_whom_a_match_was_lost_is_helped_first()
    {
        using var game = new ScreenGame();
        Workbench.Baseball.Endings.Play("main-lost-strong");
        var pitcher = Player.Team.GetTeamCharacters().Find(cell => cell.Position == Model.Position.Index.Pitcher)!.Character!;
        string? name = pitcher.ProfileMaster!.firstName;
        // The loss is put down to the pitcher alone, as she is the only one in WeakArms. The step
        // found has to bear her name and the price of her next growth.
        var loss = new Loss { Behind = 3, RunsOffWeak = 13, WeakArms = [pitcher] };
        Assert.Equal(pitcher.NextGrowth!.WordsWithPrice(name), TeamStep.Find(null, loss)!.Title);

        Player.MaterialCharacter.Set(new() { materials = [] }, forceNotify: true);
        Player.User.User!.skillPoints = new();
        // Experience and level are raised together, so that they agree. At her highest level there
        // is no training left for her, and the awakening is named even though the club has nothing
        // to pay for it.
        pitcher.exp = pitcher.GetTotalExpLevelAt(pitcher.GetMaxLevel());
        pitcher.level = pitcher.GetMaxLevel();
        Assert.Equal(Localize.I.Format("MatchResultAwakening", name), TeamStep.Find(null, loss)!.Title);
    }

    const int SacrificeBunt = 21401, HitAndRun = 21501, BreakingBalls = 23301;

    /// On the first day. The map behind the result has no way there yet.
    [Fact]
    public void New_tactics_are_a_press_away_from_the_rank_that_brings_them()
    {
        using var game = new ScreenGame();
        var result = Workbench.Baseball.Endings.Play("main-rank-up");
        // Set on both users, since AfterUser is the state that the match leaves behind. The 10
        // notes are only put there, as they belong to the time after the match.
        Player.User.User!.loginDaysCount = result.AfterUser!.loginDaysCount = 0;
        result.AfterUser.pieceOfWisdom = 10;
        Player.UnlockTactics.Set(new() { unlockTacticNodeIds = [SacrificeBunt] });
        game.Go(() => MatchResultScene.ChangeScene(result));
        game.Manager.CurrentScene!.Leave(() => Assert.Fail("She wanted to see them first"));
        game.Host.Until(() => CanTap(game.Host, "learnButton"));
        game.Host.Tap("learnButton");
        game.Host.Until(() => game.Manager.CurrentScene is TacticsOpeningScene);
        Assert.Equal(HitAndRun, TacticsCommon.NextToLearn!.id);      // not a tactic that she could have learned before
        Assert.NotNull(game.Manager.History.Peek().Return);
    }

    /// If the next match begins at once, as after a skipped game, there is no way to the tactics. With too few notes, none could
    /// be learned anyway.
    [Theory, InlineData(false, 10), InlineData(true, 9)]
    public void Where_nothing_leads_to_new_tactics_there_is_no_button_for_them(bool leadsToTactics, int notes)
    {
        // Each case lacks one thing: the first has the 10 notes but no way to the tactics, the
        // second has the way but is one note short. The new tactic is shown in both, just without
        // the button.
        using var game = new ScreenGame();
        Model.User firstDay = new() { youthRank = 2, pieceOfWisdom = notes };
        Player.User.Set(new() { user = firstDay });
        Player.UnlockTactics.Set(new() { unlockTacticNodeIds = [BreakingBalls] });
        MatchEventActDialog.Open(new(1, 0, firstDay, LeadsToTactics: leadsToTactics));
        game.Host.Until(() => CanTap(game.Host, "okButton"));
        Assert.Equal((true, false), (game.Host.Shows("tactic1"), game.Host.Shows("learnButton")));
    }

    /// Once, and only if there was something to pay back.
    [Fact]
    public void A_captain_whose_school_is_beaten_at_last_comes_to_say_so()
    {
        using var game = new ScreenGame();
        Workbench.Baseball.Endings.Play("main-lost");
        var match = Match.Context.GameData!;
        List<bool> visits = [];
        // A win, a defeat, a draw and two more wins. The first win has nothing to pay back, the
        // defeat opens the debt, and the draw neither pays nor cancels it. The fourth match brings
        // the visit, and the fifth is an ordinary win again. The last false also requires that the
        // visit before is no longer among the untold news.
        foreach (int lead in new[] { 1, -1, 0, 1, 1 })
        {
            match.playerScore = match.rivalScore + lead;
            ClubNews.Played(match);
            visits.Add(ClubNews.Untold.Any(line => line.Kind == ClubNews.Kind.Visit && line.Words != ""));
        }
        Assert.Equal([false, false, false, true, false], visits);
    }

    /// A single time can happen to anybody.
    [Fact]
    public void Starters_who_tire_early_time_and_again_are_talked_about_at_home()
    {
        using var game = new ScreenGame();
        Workbench.Baseball.Endings.Play("main-lost");
        var match = Match.Context.GameData!;
        // The same match is reported twice, so both times the starter tires equally. Only the
        // number of reports can make the difference.
        Assert.Equal([false, true], new[] { 1, 2 }.Select(_ =>
        {
            ClubNews.Played(match);
            return ClubNews.Untold.Any(line => line.Kind == ClubNews.Kind.Tiring);
        }));
    }

    [Fact]
    public void A_page_that_turns_by_itself_lets_a_late_press_pass()
    {
        using var game = new ScreenGame();
        game.Go(() => MatchResultScene.ChangeScene(Workbench.Baseball.Endings.Play("main")));
        game.Host.Until(() => game.Host.Shows("deck"));
        // The page has turned without a press. 0.8 seconds later the button must still be closed,
        // so that a press meant for the old page doesn't leave the result.
        game.Host.Until(() => !game.Host.Shows("deck"));
        game.Host.Seconds(0.8f);
        Assert.False(CanTap(game.Host, "nextButton"));
        game.Host.Until(() => CanTap(game.Host, "nextButton"));
    }

    /// <summary>
    /// In the first case all girls are at their highest level, so there is no line for experience;
    /// in the second, a gain of 1 shows as "+1". The test never taps, so the result has to reach
    /// nextButton by itself. The partner's "+15" appears either way.
    /// </summary>
    [Theory]
    [InlineData(false, null)]
    [InlineData(true, "+1")]
    public void Nobody_taps_through_a_page_of_experience_on_which_nobody_rises(bool learns, string? experience)
    {
        using var game = new ScreenGame();
        var result = Workbench.Baseball.Endings.Play("main-lost");
        Player.User.User!.loginDaysCount = 2;
        if (learns) result.Result!.gainCharacterExp = 1;
        else
            foreach (var member in Player.Team.Data!.order!.Characters)
                if (member.Character is { } girl) girl.level = girl.GetMaxLevel();
        game.Go(() => MatchResultScene.ChangeScene(result));
        game.Host.Until(() => CanTap(game.Host, "nextButton"));
        Assert.Equal(("+15", experience), (Gain("partner"), Gain("experience")));

        string? Gain(string name)
        {
            var gain = game.Host.Find("heroineCharacter").Find(name)!;
            return gain.ActiveInTree ? gain.Find("amount")!.Get<Text>()!.Value : null;
        }
    }

    [Theory]
    [InlineData("main", "")]
    [InlineData("main-first-clear", "1-3")]
    public void A_game_that_is_won_for_the_first_time_is_named_as_a_step(string name, string step)
    {
        using var game = new ScreenGame();
        game.Go(() => MatchResultScene.ChangeScene(Workbench.Baseball.Endings.Play(name)));
        var frame = game.Host.Find("header").Find("condition")!;
        Assert.Equal(step, frame.ActiveInTree ? frame.Find("conditionType")!.Get<Text>()!.Value : "");
    }

    /// An awakening that the player can't pay for yet isn't mentioned.
    [Theory]
    [InlineData(1, "GrowthTraining")]
    [InlineData(0, "GrowthAwakening")]
    public void The_result_offers_what_the_club_can_pay_for(int missing, string key)
    {
        using var game = new ScreenGame();
        var result = Workbench.Baseball.Endings.Play("league");
        var girl = Player.Team.Data!.order!.GetStartingMembers()[0].Character!;
        girl.characterId = 1010023;
        girl.level = girl.GetMaxLevel();
        var awakening = girl.GetAwakening()!;
        // Gives exactly the crystals that the awakening asks for, so that only the money can
        // decide. The id and level of the girl have to be set before, as her awakening is looked
        // up by them.
        foreach (var crystal in Manager.Master.AwakeningMaterialRequirement.GetByAwakeningId(awakening.id))
            Player.Item.AddOrUpdateItem(new() { ItemType = ItemType.AwakeningMaterial, ItemId = crystal.awakeningMaterialId, Amount = crystal.amount });
        // One coin short in the first case, exactly enough in the second: a price of 5000 leaves
        // 4999 or 5000. Both users get the same budget, before and after the match.
        Player.User.User!.clubBudget = result.AfterUser!.clubBudget = (ulong)(awakening.clubBudgetRequirement - missing);
        game.Go(() => MatchResultScene.ChangeScene(result));
        game.Host.Until(() => game.Host.Find("awakeningButton").ActiveInTree);
        var named = Player.Character.NextToTrain()!;
        Assert.Equal(missing == 0, named == girl);
        Assert.StartsWith(Localize.I.Format(key, named.ProfileMaster!.firstName), game.Host.Find("awakeningButton").Find("label")!.Get<Text>()!.Value);
    }

    [Fact]
    public void Home_names_everything_that_an_unseen_match_has_brought()
    {
        using var game = new ScreenGame();
        var result = Workbench.Baseball.Endings.Play("main-rank-up");
        var won = result.Result!;
        int lists = 0;
        // Finds the lists by their type, so a new list of rewards is covered as well. Each gets
        // the same item in the next power of two, and home adds them up under one icon: three
        // lists give 1 + 2 + 4 = 7, which is (1 << 3) - 1. If the second were left out, it would
        // show 5.
        foreach (var list in typeof(MatchResult).GetFields().Where(field => field.FieldType == typeof(List<MatchReward>)))
            list.SetValue(won, new List<MatchReward> { new("PointResource::Star", 0, 1 << lists++) });

        UnseenResult.Keep(Match.Context.GameData!, new() { User = result.AfterUser, Result = won });
        game.Host.World.Sequences.Run(UnseenResult.Show());
        game.Host.Until(() => DialogManager.FrontDialog is MissionRewardDialog);
        var dialog = DialogManager.FrontDialog!.Object;
        int[] amounts = [.. dialog.AllInChildren<GiftableObjectIcon>().Select(icon => (int)icon.CurrentAmount)];
        Assert.Contains((1 << lists) - 1, amounts);
        Assert.Contains(won.gainClubBudget, amounts);
        string words = dialog.Find("words")!.Get<Text>()!.Value;
        Assert.Contains(Localize.I.Format("MatchUnseenResultPoints", won.gainYouthPoint), words);
        Assert.EndsWith(Localize.I.Format("MatchUnseenResultRank", result.AfterUser!.youthRank), words);
    }

    /// The parts of the cheers add up to their sum, even if there were only a few.
    [Fact]
    public void The_lines_of_the_cheers_add_up()
    {
        using var game = new ScreenGame();
        var result = Workbench.Baseball.Endings.Play("main");
        // A play with a negative coefficient brings the sum below zero, while the result still
        // grants 50. With a coefficient of -2, ten plays make -20, and the other lines have to
        // make up the missing 70.
        var rows = Manager.Master.MatchGradeEvaluate.Where(row => row.coefficient < 0).Take(1);
        result.Result!.gainYellDetails = [.. rows.Select(row => new MatchYellDetail { id = row.id, count = 10 })];
        result.Result.gainYell = 50;
        // NumberStyles.Number accepts a sign and group separators, which the shown points may
        // contain.
        Assert.Equal(50, ButtonYellDetail.LinesOf(result).Sum(line => int.Parse(line.Points!, System.Globalization.NumberStyles.Number)));
    }

    /// Each kind of play has one line for each scarecrow, however often it happened.
    [Fact]
    public void Plays_against_the_same_scarecrow_are_counted_together()
    {
        using var game = new ScreenGame();
        var result = Workbench.Baseball.Endings.Play("scarecrow");
        var play = Manager.Master.MatchGradeEvaluate.First(row => row.groupId == result.MatchGradeEvaluateGroupId);
        result.ScarecrowMatchParam.ScarecrowScoreLogs =
            [.. new[] { 1, 1, 2 }.Select(level => new ScarecrowScoreLog { enemyLevel = level, playType = play.playType, count = 1 })];
        // Levels 1, 1 and 2 become two groups, each with a heading that has no points (null) and
        // one line for the play. The two plays at level 1 are added up, so that line has twice the
        // coefficient.
        Assert.Equal([null, $"{2 * play.coefficient:N0}", null, $"{play.coefficient:N0}"], ButtonYellDetail.LinesOf(result).Select(line => line.Points));
    }

    /// The result can always be left, whatever else goes wrong.
    [Fact]
    public void The_way_on_opens_when_a_step_fails()
    {
        using var game = new ScreenGame();
        var result = Workbench.Baseball.Endings.Play("main");
        game.Go(() => MatchResultScene.ChangeScene(result));
        // Taken away only after the scene has opened, so the failure comes in the middle of the
        // steps. The exception has to reach the test, and still nextButton has to be open
        // afterwards.
        result.Result!.yellRewards = null!;
        Assert.ThrowsAny<Exception>(() =>
        {
            for (int taps = 0; taps < 20; taps++)
            {
                if (CanTap(game.Host, "buttonFullScreen")) game.Host.Tap("buttonFullScreen");
                game.Host.Seconds(0.3f);
            }
        });
        Assert.True(CanTap(game.Host, "nextButton"));
    }

    /// <summary>
    /// At most three scores count, and a new one has to be higher than the lowest of them to
    /// replace it. In the last case 1680 takes the place of 1039: 3926 - 1039 + 1680 = 4567, and
    /// 1369 is now the lowest and so the one to beat. With three at 100, 200 and 300, another 100
    /// changes nothing, but 101 is a record.
    /// </summary>
    [Theory]
    [InlineData(new int[0], 500, true, 0, 500, 500)]
    [InlineData(new[] { 100, 200 }, 50, true, 300, 350, 50)]
    [InlineData(new[] { 100, 200, 300 }, 100, false, 600, 600, 100)]
    [InlineData(new[] { 100, 200, 300 }, 101, true, 600, 601, 101)]
    [InlineData(new[] { 1518, 1369, 1039 }, 1680, true, 3926, 4567, 1369)]
    public void Only_the_best_scores_count(int[] best, int score, bool record, int before, int after, int toBeat)
    {
        var standing = ScoreStanding.Of([.. best], score, kept: 3);
        Assert.Equal((record, before, after, toBeat), (standing.IsHighScore, standing.Before, standing.After, standing.Border));
    }

    /// The rank and points before, the gain, and then the new rank, the missing points, and the points that counted.
    [Theory]
    [InlineData(1, 20, 30, "1", "30", "+30")]
    [InlineData(1, 60, 50, "2", "100", "+50")]
    [InlineData(1, 0, 340, "3", "70", "+340")]
    [InlineData(1, 0, 80, "2", "130", "+80")]
    public void The_gauge_fills_rank_by_rank(int rank, int points, int gain, string rankAfter, string missing, string counted)
    {
        // Runs each case to its end and then once more cut short by Complete; both must show the
        // same. The cases imply 80 points for rank 1, 130 for rank 2 and 200 for rank 3: a gain of
        // 340 leaves 340 - 80 - 130 = 130 in rank 3, so 70 are missing.
        foreach (bool skips in (bool[])[false, true])
        {
            var host = School.Open();
            host.Show("""<Object use="Match/Result/YouthPoints" active="true" />""");
            var gauge = host.World.Scenes.Find<YouthPointGainingComponent>()!;
            gauge.Fire(gain, points, rank, 0);
            host.Step(3);
            if (skips) gauge.Complete();
            host.Until(() => gauge.IsCompleted);
            string Shown(string name) => gauge.Object.Find(name)!.Get<Text>()!.Value;
            Assert.Equal((rankAfter, Localize.I.Format("YouthRankNext", int.Parse(rankAfter) + 1, missing), counted),
                (Shown("textYouthRank"), Shown("textRemaining"), Shown("gained")));
        }
    }

    [Fact]
    public void A_score_opens_the_next_level_once()
    {
        School.Open();
        var levels = SharedConstants.I.ranking.difficulties;
        int enough = levels[0].scoreLimit;
        // Pairs of the scores so far and the new one. A level opens when the limit is reached
        // exactly, one point less isn't enough, and a limit that an earlier score has reached
        // opens nothing again. The explicit List<int> in the last pair is needed: it gives the
        // array its type, which a bare [] can't.
        Assert.Equal([null, levels[1].id, null, levels[2].id, null],
            new[] { ([], enough - 1), ([], enough), ([enough], enough), ([enough], levels[1].scoreLimit),
                (new List<int> { levels[1].scoreLimit }, int.MaxValue) }
                .Select(trial => RankingDifficultyHelper.GetUnlockDifficultyId(trial.Item1, trial.Item2)));
    }

    [Fact]
    public void The_newspaper_knows_the_day()
    {
        // The host is created for its setup alone, before anything is localized. The first
        // comparison relies on the language it starts with, so it has to come before SetLanguage.
        // The era year is the Western year less 2018: 2026 gives 8.
        _ = new TestHost();
        var day = new DateTime(2026, 12, 18);
        Assert.Equal("2026年（令和8年）12月18日 金曜日", ClassUpExtraAnimationController.DateOf(day));
        Localize.I.SetLanguage("English");
        Assert.Equal("Friday, December 18, 2026", ClassUpExtraAnimationController.DateOf(day));
    }
}
