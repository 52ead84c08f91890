/*
 * Walks through the town on a running game: it sets the clock, opens places, speaks to the people
 * there and plays their errands. Do joins the helpers for a whole step: SetTime, Go, Choose and
 * then Finish, which calls Pass for the event itself. Other tests check pictures and clothes by
 * season, the notes about who waits, and how people stand and talk. Time, quests and the player's
 * data are shared by the game, so a test has to set the time before it opens a place.
 */
using System.Text;
using System.Text.RegularExpressions;
using Quorvin.Characters;
using Quorvin.Model.Enum;
using Quorvin.Model.Master;
using Quorvin.Scene;
using Quorvin.Seasons;
using Quorvin.Skit;
using Quorvin.TownMap;
using Quorvin.WanderingSpace;

namespace Quorvin.Town;

/// A walk through the town with a real school.
public sealed class TownTests : GameFixture
{
    const int Jizo = 45;     // this one can be repeated at once

    /// <summary>
    /// The index is the time of day, 0 to 5, in which that round can be played.
    /// </summary>
    static readonly int[] RoundsOfBatting = [46, 47, 48, 49, 50, 51];     // once a day

    SpotDetail Detail => game.Host.World.Scenes.Find<SpotDetail>()!;
    /// <summary>
    /// Looks among inactive objects too, because the panel may be hidden while nobody asks.
    /// </summary>
    QuestDetailView Panel => Detail.Object.AllInChildren<QuestDetailView>(inactive: true).Single();
    static int Gems => Player.User.User!.freeStar;

    /// <summary>
    /// The scene alone isn't enough: the detail has to show the wanted place as well, since the map
    /// and its places share one scene.
    /// </summary>
    void Go(int spot)
    {
        SceneUtility.ChangeSceneByPath($"townmap/{spot}");
        game.Until(() => game.Shows<TownMapScene>() && Detail.Spot?.id == spot);
        game.Host.Seconds(0.5f);
    }

    /// <summary>
    /// A time of day lasts ten minutes, and this goes to its beginning in the next hour. At 12:25
    /// with time 2 it passes 20 + 60 - 25 = 55 minutes, which gives 13:20. A minute is at most 59,
    /// so the clock never goes back or stands still.
    /// </summary>
    void SetTime(int time) => game.Pass(TimeSpan.FromMinutes(time * 10 + 60 - TimeManager.Now.Minute));

    void Choose(QuestStep step)
    {
        // Fails early, with a clear cause, if the step's person isn't at the place at this time.
        Assert.Contains(TownManager.GetSpotCharacterData(step.location), somebody => somebody.QuestStep == step);
        string person = step.JizoStep ? "" : PersonIds.Of(step.keyCharacterProfileId);
        // Another girl may be in front of her.
        Detail.Object.AllInChildren<WanderingSdCharacter>()
            .Find(girl => girl.Object.InChildren<SmallFigure>(inactive: true)!.Person == person)!.Get<Button>()!.Click();
        // Only such a step opens the panel with its question; for the others, waiting for it would
        // never end.
        if (step.IsAgreedOnFirst) game.Until(() => Panel.Asks);
        game.Host.Seconds(0.5f);
    }

    /// Plays a step from her first words to her thanks.
    void Do(QuestStep step)
    {
        // Steps that control the world's time themselves are played at whatever time it is.
        if (!step.worldTimeControl) SetTime(step.timePeriod);
        Go(step.location);
        Choose(step);
        Finish(step);
    }

    void Finish(QuestStep step)
    {
        // Follows the order of the game: consent, the event, the reward, further questions. A step
        // without consent or reward skips that part, as its dialog would never come.
        if (step.IsAgreedOnFirst) Tap("submitButton");
        Pass(step);
        if (step.HasReward)
        {
            Await<QuestRewardDialog>();
            game.Host.Seconds(1.2f);
            Tap("thanks");
        }
        while (DialogManager.FrontDialog is OkCancelDialog) Tap("okButton");
        // A step may end on the map, where no place is open, or in the place with its choices
        // offered again. Either means that the next step can begin.
        game.Until(() => Detail.Spot == null || Detail.Object.AllInChildren<SpotSelectView>().Exists(view => view.Asks));
        game.Host.Seconds(0.5f);
    }

    /// <summary>
    /// Gets through the event in the shortest way for its kind. A skit is skipped within the place,
    /// while the last kind has a scene of its own and has to return to the town.
    /// </summary>
    void Pass(QuestStep step)
    {
        if (step.EventType == QuestStep.QuestEventType.Skit)
        {
            Await<SkitDialog>();
            Tap("skipButton");
            return;
        }
        if (step.EventType == QuestStep.QuestEventType.MiniGame)
        {
            Await<MiniGameScene>();
            // Ends the game by calling its own finish with 0, so that nobody has to play it.
            game.Host.World.Scenes.Find<MiniGameViewBase>()!.AfterGame!(0);
            return;
        }
        Await<DirarorevMainScene>();
        Tap("buttonFullSkip");
        game.Until(() => game.Shows<TownMapScene>());
    }

    /// Bad form only gets less bad, and girls whose form can't improve aren't named.
    [Fact]
    public void Good_spirits_show_everybody_who_gains_and_how_she_feels_from_now_on()
    {
        var team = Player.Team.GetCharactersInOrder();
        // Everybody starts at the best form, so nobody can gain except the two who are set lower
        // next.
        foreach (var girl in team) girl.condition = (int)Condition.Zone;
        (team[0].condition, team[1].condition) = ((int)Condition.Slump, (int)Condition.Normal);
        GoodSpiritsDialog.Open([new QuestCharacterConditionBonus { element = -1, bonusValue = 1, duration = 1 }]);
        // One step up makes Slump to Bad and Normal to Good. Sorting leaves the order of the marks
        // open, as only who is shown matters.
        Assert.Equal([Condition.Bad, Condition.Good], game.Host.Find("signs").AllInChildren<ConditionMark>().Select(mark => mark.Condition).Order());
    }

    [Fact]
    public void Good_spirits_show_those_who_were_there_without_being_in_the_team()
    {
        // Picks two cards of girls whom the player doesn't have in any version, and of two
        // different girls, so each bonus fits just one of them.
        var reserves = Manager.Master.Character.ExceptBy(Player.Character.Characters.Select(girl => girl.CharacterProfileId), card => card.characterProfileId)
            .DistinctBy(card => card.characterProfileId).Take(2)
            .Select(card => new Model.Character { characterId = card.id, condition = (int)Condition.Normal }).ToList();
        // They join the player's characters but not the team, so the dialog must find them by
        // their profile.
        Player.Character.Characters.AddRange(reserves);
        GoodSpiritsDialog.Open([.. reserves.Select(girl => new QuestCharacterConditionBonus { element = -1,
            profileId = girl.CharacterProfileId, bonusValue = 1, duration = 1 })]);
        Assert.Equal(2, game.Host.Find("signs").AllInChildren<ConditionMark>().Count());
    }

    [Fact]
    public void Places_blossom_in_spring_and_lie_under_snow_in_winter_unless_they_name_a_season()
    {
        // A function and not a list, because the same names are looked up again after the date has
        // changed.
        string[] Now() => [PlacePictures.Of("beach"), PlacePictures.Of("match-ground-2"), PlacePictures.Of("corridor"), PlacePictures.Of("gym"),
            PlacePictures.Of("school-ground"), PlacePictures.Of("school-ground", cleared: true), PlacePictures.Of("beach-summer"),
            PlacePictures.Of("school-gate-summer")];
        // The game starts in spring. Names without a spring picture stay as they are, a cleared
        // ground makes no difference yet, and a summer named for the beach leads to its plain
        // picture.
        Assert.Equal(["beach", "match-ground-2-spring", "corridor", "gym", "school-ground-spring", "school-ground-spring", "beach",
            "school-gate-summer"], Now());
        // A season that is told beats both the calendar and the one in the name: a summer ground
        // told in spring becomes the spring one. Told in summer, the plain picture is used.
        Assert.Equal(["school-ground-spring", "school-ground", "school-gate-autumn"],
            new[] { ("school-ground-summer", Season.Spring), ("school-ground", Season.Summer),
            ("school-gate-summer", Season.Autumn) }.Select(told => PlacePictures.Of(told.Item1, told: told.Item2)));
        // Goes to noon on 9 January of the next year, well within winter whatever the present date
        // is.
        game.Pass(new DateTime(TimeManager.Now.Year + 1, 1, 9, 12, 0, 0) - TimeManager.Now);
        // Now most outdoor places lie under snow, the cleared ground has its own picture, and the
        // names with a summer in them keep it.
        Assert.Equal(["beach-winter", "match-ground-2-winter", "corridor-winter", "gym", "school-ground-winter", "school-ground-cleared",
            "beach", "school-gate-summer"], Now());

        // Builds a real image with the InSeason component, so that the path from a layout to the
        // picture is checked too.
        string Behind(string screen) => Layouts.Parse($"""<Image component="InSeason" picture="ui/backgrounds/{screen}" />""")
            .Copy(SceneManager.I.CurrentScene!.Canvas.Object)
            .Get<Image>()!.Picture!.Name;
        // Unlike the lookup above, the component replaces a season in the name by the present one.
        // A time of day after the dot is kept behind the season.
        Assert.Equal(["clubroom-winter.svg", "school-gate-winter.svg", "school-ground-winter.evening.svg", "gym.svg"],
            new[] { "clubroom", "school-gate-summer", "school-ground.evening", "gym" }.Select(Behind).Select(Path.GetFileName));
    }

    [Fact]
    public void A_story_that_tells_its_season_has_no_snow_behind_any_window_in_the_others()
    {
        // It must be winter, as only then could snow get behind a window by the calendar.
        game.Pass(new DateTime(TimeManager.Now.Year + 1, 1, 9) - TimeManager.Now);
        var stories = ContentFiles.List("story/dramas").Where(file => file.EndsWith(".txt")).Select(file => (file, places: Places(file))).ToList();
        // Proves that the places are still found in the files. If the pattern no longer fitted,
        // the next check would pass on nothing.
        Assert.Contains(stories, story => story.places.Contains("clubroom-spring"));
        // Collects the offenders as file and place, so that a failure names them. A story counts
        // as soon as one of its places names another season; then none of its places may turn out
        // wintry.
        Assert.Empty(from story in stories
                     where story.places.Any(place => Regex.IsMatch(place, "-(spring|summer|autumn)$"))
                     from place in story.places
                     where Regex.IsMatch(PlacePictures.Of(place, cleared: true), "-(winter|cleared)$")
                     select $"{story.file}: {place}");

        // The camp is always in summer.
        static string[] Places(string file) =>
            [.. Regex.Matches(Encoding.UTF8.GetString(ContentFiles.Read(file)!).Replace("BG_camp_inn,", "BG_camp_inn_summer,"),
                @"Prefab/(?:BG|Moment(?:_[\w-]+?){4}_(?:day|evening|night))_([\w-]+)")
                .Select(found => found.Groups[1].Value.Replace('_', '-'))];
    }

    [Fact]
    public void Nobody_has_bare_arms_in_winter()
    {
        const int School = 1, Summer = 2, Practice = 3;
        // One girl of the player's club and one whom the player doesn't have, since the practice
        // outfit depends on that.
        int InClub = Player.Character.Characters[0].CharacterProfileId,
            Elsewhere = Master.CharacterProfile.First(girl => girl.constancy && Player.Character.GetCharactersByProfileId(girl.id).Count == 0).id;
        string?[] Worn() => [.. new[] { School, Summer, Practice }.Select(costume => WanderingSdCharacter.OutfitOf(costume, InClub))];
        Assert.Equal(["school", "summer", "practice"], Worn());
        Assert.Equal("school", WanderingSdCharacter.OutfitOf(Practice, Elsewhere));      // the shirt is a part of the club
        game.Pass(new DateTime(TimeManager.Now.Year + 1, 1, 9) - TimeManager.Now);
        // In winter the summer uniform gives way to the school one and the practice shirt to the
        // track suit.
        Assert.Equal(["school", "school", "track"], Worn());
    }

    /// <summary>
    /// Compares the contents of the files, not their names: a picture copied from another season
    /// would count once and leave three.
    /// </summary>
    [Fact]
    public void The_practice_grounds_have_a_picture_for_each_season() =>
        Assert.Equal(4, Enum.GetValues<Season>().Select(season => $"art/ui/backgrounds/practice-grounds-{TimeOfYear.NameOf(season)}.svg")
            .Select(path => Convert.ToHexString(ContentFiles.Read(path)!)).Distinct().Count());

    [Fact]
    public void Every_errand_can_be_done_to_its_end()
    {
        // Collects errors during the whole walk, so that one which doesn't stop an errand is still
        // noticed at the end.
        using var log = new LogLines(LogLevel.Error);
        // Gives trust in all these girls beforehand. The task then brings it to the player, as the
        // change is made on the server.
        game.Become("profiles", new { characterProfiles = Master.CharacterProfile.Where(girl => girl.constancy)
            .Select(girl => new { characterProfileId = girl.id, trustRank = 3, trustLevel = 1 }) });
        game.Send(new CharacterProfilesTask());
        int gems = Gems, promised = 0;
        // During the special one, no other errand with several steps can begin.
        foreach (var quest in Player.Quest.StartQuests.OrderBy(quest => !quest.IsHighLight).ThenBy(quest => quest.AllSteps.Any(step => step.LoopStep)).ToList())
            foreach (var step in quest.AllSteps)
            {
                // Adds up the promised stars before the step is played, to compare them at the end
                // with what the player really got.
                promised += step.Rewards.Where(gift => Model.GiftableTypeHelper.IsStar(gift.giftableType, gift.giftableId)).Sum(gift => gift.quantity);
                Do(step);
            }

        Assert.Equal([], log.Lines);
        Assert.Equal(gems + promised, Gems);
        // Only the errand that can be repeated at once is left after everything was done.
        Assert.Equal(Jizo, Assert.Single(Player.Quest.StartQuests).QuestId);
        game.Pass(TimeSpan.FromDays(1));
        // The player's list is emptied and fetched again, so the rounds of batting must come back
        // from the server and not from what was left in memory.
        Player.Quest.Clear();
        game.Send(new QuestTask());
        Assert.Equal([Jizo, .. RoundsOfBatting], Player.Quest.StartQuests.Select(quest => quest.QuestId));
    }

    /// The school's pin opens the clubroom if there is no errand.
    [Fact]
    public void A_pin_leads_straight_to_whoever_waits()
    {
        // The school's pin has number 2 but must lead to room 14, because somebody waits there.
        const int School = 2, Classroom = 14;
        SetTime(0);
        SceneUtility.ChangeSceneByPath("townmap");
        game.Until(() => game.Shows<TownMapScene>() && Detail.Spot == null);
        // A pin's hint has words only if there is an errand, so the empty ones are left out.
        var errands = SceneManager.I.CurrentScene!.Object.AllInChildren<Spot>().Select(pin => pin.Get<Hint>()!.Words).Where(words => words != "").ToList();
        Assert.NotEmpty(errands);
        Assert.All(errands.SelectMany(words => words.Split('\n')), line => Assert.Matches(@"^[^×\s]", line)); // each gift has a name
        game.Host.World.Scenes.Find<Spot>()!.SelectAction!(TownMapSpotLibrary.GetById(School)!);
        game.Until(() => Detail.Spot != null);
        Assert.Equal(Classroom, Detail.Spot!.id);
        // The talk begins by itself; no further tap is needed.
        Await<SkitDialog>();
    }

    [Fact]
    public void The_batting_center_says_who_waits_who_comes_next_and_when_all_have_batted()
    {
        const int Cages = 9;
        string Note() => Detail.Object.AllInChildren<ErrandNote>().Single().Object.Find("words")!.Get<Text>()!.Value;
        // Turns a time of day into its round through the index of RoundsOfBatting. Single holds
        // because a round has just one step.
        static QuestStep Round(int time) => Player.Quest.GetById(RoundsOfBatting[time])!.AllSteps.Single();
        static string NameIn(int time) => Round(time).CharacterProfile!.firstName;
        SetTime(0);
        Go(Cages);
        Assert.Equal(Localize.I.Format("TownWaitsToBat", NameIn(0)), Note());
        Tap("errandNote");
        game.Until(() => Panel.Asks);
        game.Host.Seconds(0.5f);
        Finish(Round(0));
        // The next girl comes at minute 10. SetTime(0) began at minute 0, so if the round took
        // until minute 3, the note says 7.
        Assert.Equal(Localize.I.Format("TownComes", NameIn(1), 10 - TimeManager.Now.Minute), Note());
        // Round 0 was played above, so this begins with 1. Do moves the clock to each girl's time.
        for (int time = 1; time < RoundsOfBatting.Length; time++) Do(Round(time));
        Assert.Equal(Localize.I.Get("TownDoneToday"), Note());
    }

    [Fact]
    public void The_map_says_when_somebody_has_an_errand_again()
    {
        const int Later = 3;
        var next = Player.Quest.GetById(RoundsOfBatting[Later])!;
        // Finishes everything else, so that the note on the map can only mean this one errand.
        foreach (var errand in Player.Quest.ValidQuests.Where(errand => errand != next)) errand.State = SharedConstants.I.quest.state.finish;
        SetTime(Later - 1);
        // The states were changed directly, so remembered answers about errands would be out of
        // date.
        QuestOracle.ClearCache();
        SceneUtility.ChangeSceneByPath("townmap");
        game.Until(() => game.Shows<TownMapScene>());
        var note = game.Host.Find("nextErrand");
        game.Until(() => note.Active);
        Assert.Contains(next.AllSteps.Single().CharacterProfile!.firstName, note.Find("words")!.Get<Text>()!.Value);
        // As soon as her time has come she is there, and the note about later must go without
        // reopening the map.
        SetTime(Later);
        game.Until(() => !note.Active);
    }

    [Fact]
    public void A_press_on_the_stone_jizo_begins_its_errand()
    {
        SetTime(0);
        Go(1);
        Tap("jizo");
        game.Until(() => Panel.Asks);
    }

    [Fact]
    public void Whoever_leaves_a_talk_has_done_nothing()
    {
        SetTime(2);
        Go(13);
        var ways = Detail.Object.AllInChildren<SpotSelectView>(inactive: true).Single();
        // Takes somebody who has an errand, as only her talk could wrongly count as done.
        Choose(TownManager.GetSpotCharacterData(13).Last(somebody => somebody.QuestStep != null).QuestStep!);
        Await<SkitDialog>();
        // Her earlier lines can be read while she is still talking.
        game.Host.Seconds(3);
        Tap("logButton");
        game.Host.Seconds(1);
        Assert.Contains(game.Roots, root => root.AllInChildren<SkitLogTalkItem>().Count > 0);
        // The first Escape closes the log, the second one leaves the talk itself.
        game.Host.Key(Key.Escape);
        game.Host.Seconds(1);
        game.Host.Key(Key.Escape);
        game.Until(() => DialogManager.FrontDialog == null);
        // Looks once more after a second, in case the talk opens again by itself.
        game.Host.Seconds(1);
        Assert.Null(DialogManager.FrontDialog);
        Assert.True(ways is { Asks: true, Object.Active: true });
        // No quest may have left its starting state, although the talk was already under way.
        Assert.DoesNotContain(Player.Quest.Data!.quests, quest => quest.State != SharedConstants.I.quest.state.start);
    }

    [Fact]
    public void One_can_read_again_what_was_said_and_give_up()
    {
        var quest = Player.Quest.StartQuests.Find(quest => quest.QuestId == 43)!;
        Do(quest.AllSteps[0]);
        Assert.Null(Detail.Spot);
        // The first step has moved the time of day on, and the second continues from there.
        Assert.Equal(TimePeriod.AfterPractice, CharacterAllocator.CurrentTimePeriod);
        Tap("logButton");
        Assert.Contains(game.Roots, root => root.AllInChildren<SkitLogTalkItem>().Count > 0);
        game.Host.Key(Key.Escape);
        game.Until(() => DialogManager.FrontDialog == null);
        Assert.False(game.Host.World.Scenes.Find<TownMapScene>()!.Object.Find("resetButton")!.Active);
        // The map shows where it continues.
        Assert.Equal([quest.AllSteps[1]], TownManager.GetErrands(quest.AllSteps[1].location));
    }

    [Fact]
    public void The_door_at_home_tells_of_errands_that_are_new()
    {
        var mark = game.Host.Find("townMapButton")!.Find("badge")!;
        Assert.True(mark.Active);
        // Finishes just the errands that don't repeat. Those that do are still open, yet they are
        // nothing new and mustn't light the badge.
        foreach (var errand in Player.Quest.ValidQuests.Where(errand => !errand.Repeats)) errand.State = SharedConstants.I.quest.state.finish;
        QuestOracle.ClearCache();
        game.Host.Seconds(0.3f);
        Assert.NotEmpty(QuestOracle.GetNowStep());
        Assert.False(mark.Active);
    }

    [Theory]
    [InlineData(13, TimePeriod.Morning)]
    [InlineData(3, TimePeriod.InPractice)]
    [InlineData(7, TimePeriod.AfterSchool)]
    public void Everybody_in_a_room_is_seen_and_hides_nobody(int spot, TimePeriod time)
    {
        // The least distance between two girls at which neither hides the other.
        const float Narrowest = 80;
        SetTime((int)time);
        Go(spot);
        // People walk and talk, so one look isn't enough; they are watched for forty seconds.
        for (int second = 0; second < 40; second++)
        {
            game.Host.Seconds(1);
            var girls = Detail.Object.AllInChildren<WanderingSdCharacter>();
            Assert.Equal(TownManager.GetSpotCharacterData(spot).Count, girls.Count);
            // SingleOrDefault also fails if two talk at once. The middle of another errand's mark
            // must lie at least half a balloon's width from the balloon's middle: with a width of
            // 200, 100 or more.
            if (girls.SingleOrDefault(girl => girl.Talks)?.Object.Find("balloon")!.Rect is { } words)
                Assert.DoesNotContain(girls, girl => girl is { HasErrand: true, Talks: false }
                    && Math.Abs((girl.Mark.Left + girl.Mark.Right) / 2 - words.Middle.X) < words.Width / 2);
            // Sorted by place, so comparing each girl with the next one covers all pairs.
            float[] places = [.. girls.Select(girl => girl.Way.From).Order()];
            Assert.All(places.Zip(places.Skip(1)), pair => Assert.True(pair.Second - pair.First >= Narrowest, $"{pair}"));
        }
    }

    [Fact]
    public void Whoever_stands_about_turns_to_the_player_while_she_is_listened_to()
    {
        SetTime((int)TimePeriod.InPractice);
        Go(3);
        // Leaves out those who walk and those with errands, since a click on the latter would
        // begin the errand.
        var girls = Detail.Object.AllInChildren<WanderingSdCharacter>().FindAll(girl => girl is { IsIdle: true, HasErrand: false });
        Assert.NotEmpty(girls);
        foreach (var girl in girls)
        {
            var figure = girl.Object.InChildren<SmallFigure>()!;
            string before = figure.Motion;
            Assert.NotEqual("stand", before);
            while (!girl.Talks) girl.Get<Button>()!.Click();
            // Clicks again while she is talking: she must still stand, and later return to the
            // motion she had before.
            girl.Get<Button>()!.Click();
            Assert.Equal("stand", figure.Motion);
            game.Until(() => !girl.Talks);
            Assert.Equal(before, figure.Motion);
        }
    }

    /// There may be little room beside others with errands.
    [Fact]
    public void Whoever_is_asked_can_be_read_to_the_end()
    {
        foreach (var time in (TimePeriod[])[TimePeriod.Morning, TimePeriod.LunchBreak, TimePeriod.AfterSchool])
            foreach (int spot in (int[])[14, 13])
            {
                SetTime((int)time);
                Go(spot);
                // The edges of what can be seen, in the same measure as the balloon's position.
                var (left, right) = Detail.Object.InChildren<CharacterWanderingSpace>()!.InSight;
                foreach (var girl in Detail.Object.AllInChildren<WanderingSdCharacter>().Where(girl => !girl.HasErrand))
                {
                    girl.Get<Button>()!.Click();
                    game.Host.Seconds(0.3f);
                    var words = girl.Object.Find("balloon")!.Rect;
                    // Both ends of the balloon must be in sight, with one unit allowed at each
                    // edge for rounding.
                    Assert.InRange(words.Middle.X - words.Width / 2, left - 1, right);
                    Assert.InRange(words.Middle.X + words.Width / 2, left, right + 1);
                }
            }
    }

    [Fact]
    public void The_people_go_with_the_time_and_the_way_back_leads_to_the_map_and_home()
    {
        Go(13);
        var before = TownManager.GetSpotCharacterData(13);
        // Within one time of day the same list is handed out, so a new one after ten minutes shows
        // that the people were chosen again.
        Assert.Same(before, TownManager.GetSpotCharacterData(13));
        game.Pass(TimeSpan.FromMinutes(10));
        game.Step(2);
        var after = TownManager.GetSpotCharacterData(13);
        Assert.NotSame(before, after);
        Assert.Equal(after.Count, Detail.Object.AllInChildren<WanderingSdCharacter>().Count);
        game.Host.Key(Key.Escape);
        game.Until(() => game.Shows<TownMapScene>() && Detail.Spot == null);
        game.Host.Seconds(0.5f);
        // The map must be back at its normal size after leaving a place.
        Assert.Equal(1, game.Host.World.Scenes.Find<MapInAnimation>()!.Rect.Scale.X);
        Tap("beach");
        game.Until(() => game.Shows<TownMapScene>() && Detail.Spot != null);
        game.Host.Seconds(0.5f);
        Tap("backButton");
        game.Until(() => game.Shows<TownMapScene>() && Detail.Spot == null);
        game.Host.Seconds(0.5f);
        // Escape in a place leads to the map, but on the map it leads home.
        game.Host.Key(Key.Escape);
        Await<MyPageScene>();
    }

    [Fact]
    public void Whoever_asks_for_help_waits_for_the_answer()
    {
        SetTime(0);
        Go(9);
        Tap("errandNote");
        game.Until(() => Panel.Asks);
        // Passes into the next time of day, in which another girl would bat. The open question
        // must stay, and the round must still be playable to its end.
        game.Pass(TimeSpan.FromMinutes(10));
        game.Step(2);
        Assert.True(Panel.Asks);
        Finish(Player.Quest.GetById(RoundsOfBatting[0])!.AllSteps.Single());
    }

    [Fact]
    public void A_way_opens_while_somebody_waits_for_it()
    {
        SetTime((int)TimePeriod.InPractice);
        Go(13);
        // Checked before the time passes, to prove that the way opens because of the change and
        // wasn't there from the start.
        Assert.False(LeadsToClassroom());
        game.Pass(TimeSpan.FromMinutes(10));
        game.Step(2);
        Assert.True(LeadsToClassroom());

        // Finds the way by its translated title, so the key has to belong to room 14.
        bool LeadsToClassroom() => Detail.Object.AllInChildren<NextSpotButton>()
            .Exists(way => way.Object.Find("title")!.Get<Text>()!.Value == Localize.I.Get("TownSpot14"));
    }
}
