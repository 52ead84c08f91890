/*
 * Plays the card scenes through a test game by tapping named objects, as a player would, and
 * compares what the scenes show with what the card manager holds. A test calls Begin to start a
 * story and wait for its card scene, then GoOn, which closes whatever comes until cards can be
 * chosen again. Choose and Tap lay out and play a hand, and the next GoOn leads to the following
 * one. Object searches the scene that is current at that moment, so tests look things up again
 * after each step.
 */
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Success;
using Quorvin.Success.Data;
using Quorvin.SuccessCardGame;
using Quorvin.SuccessCardGame.UI;

namespace Quorvin.StoryTraining;

/// The card table, played by hand.
public sealed class CardSceneTests : IDisposable
{
    const float LongestTurn = 3, LongestShortTurn = 2;

    readonly TestGame game = TestGame.Ready();
    readonly List<string> told = [];

    public void Dispose() => game.Dispose();

    static SuccessCardManager Cards => SuccessCardManager.I;

    /// <summary>
    /// The scene is asked first, because the other two names are looked up in the current scene and
    /// may be missing in another one.
    /// </summary>
    bool CanChoose => game.Shows<SuccessCardScene>() && !Object("touchBlock").Active && !Object("schedule").Active;

    /// <summary>
    /// Looks only in the current scene. A name that isn't there gives null, which fails where the
    /// caller uses it.
    /// </summary>
    SceneObject Object(string name) => SceneManager.I.CurrentScene!.Object.Find(name)!;
    ChoiceSuccessCard Card(int slot) => Object($"card{slot + 1}").Get<ChoiceSuccessCard>()!;

    /// Begins a story that the player already knows, without its dramas.
    void Begin(int story = CardTable.Exams, UserSuccessStory.Difficulty difficulty = UserSuccessStory.Difficulty.Normal)
    {
        if (story != CardTable.FirstStory) game.Become("training", CardTable.AfterFirstStory);
        game.Become("training-orders",
            new { orders = new[] { new { storyId = story, characters = Enumerable.Range(1, 9)
                .Select(n => new { id = n, battingOrder = n, position = n }).ToArray() } } });
        game.Send(new SuccessOrderTask(story));
        // Has to be set before the story starts. Tests that want to read dramas delete it again
        // once Begin has returned.
        Preferences.SetInt(StorySession.EventSkipSetting, 1);
        SuccessManager.I.RequestChapterStarting(new() { storyId = story, requireAct = 30, finishCount = story == CardTable.FirstStory ? 0 : 1,
            StoryDifficulty = difficulty }, null);
        // The skip dialog may come before the cards or not at all, so both are awaited and only a
        // dialog that is there gets tapped.
        game.Until(() => game.Shows<SuccessCardScene>() || game.Shows<SuccessEventSkipDialog>());
        if (game.Shows<SuccessEventSkipDialog>()) Tap("skipButton");
        game.Until(() => game.Shows<SuccessCardScene>());
    }

    void ReadOn(DirarorevMainScene screen)
    {
        string scene = Path.GetFileName(screen.SceneParameter!.File);
        // One drama takes many calls, so its name is added only if it differs from the last one.
        if (told.LastOrDefault() != scene) told.Add(scene);
        if (screen.rewardManager.IsPlaying)
        {
            // The points are booked before the reward is shown: with 10 points before and 5 as
            // reward, the score is already 15 while the reward plays.
            var (booked, reward) = (Cards.GameScore.CardScore, screen.SceneParameter.Reward!);
            Assert.Equal(booked, reward.CurrentPoints + reward.RewardPoints);
        }
        game.Tap(screen.rewardManager.IsPlaying ? "buttonInterception" : screen.ComponentDirarorevSelectorDefault.Object.Active ? "first" : "buttonScreenTap");
        game.Step(20);
    }

    /// Closes and skips everything between two choices.
    void GoOn(bool stopsBetween = false)
    {
        // Each round deals with one screen or waits a step, so 3000 counts rounds and turns a
        // screen that never changes into a failure. With stopsBetween it also halts at the end of
        // a section instead of claiming and going on.
        for (int frames = 0; !CanChoose && !game.Shows<SuccessSkillSelectionScene>() && !(stopsBetween && game.Shows<SuccessSectionClearScene>()); frames++)
        {
            Assert.True(frames < 3000, "nothing goes on");
            if (game.Shows<SuccessEventSkipDialog>()) Tap("skipButton");
            else if (game.Shows<TutorialCommentaryDialog>()) Tap("nextbutton");
            else if (SceneManager.I.CurrentScene is DirarorevMainScene drama && game.Shows<DirarorevMainScene>()) ReadOn(drama);
            else if (game.Shows<SuccessCardScene>() && Object("schedule").Active) Tap("closeButton");
            else if (game.Shows<SuccessMatchScene>()) Tap(Object("resultView").Active ? "nextButton" : "skipButton");
            else if (game.Shows<SuccessSectionClearScene>()) Tap(Object("claimButton").Active ? "claimButton" : "nextButton");
            else game.Step();
        }
    }

    void Tap(string name)
    {
        // A tap soon after another has no effect, as the test with the quick pair shows, so this
        // waits first. Measured times have to leave out this half second.
        game.Host.Seconds(0.5f);
        game.Tap(name);
    }

    void Choose(IEnumerable<int> slots)
    {
        // A tap on a chosen card puts it back, so the same call also takes cards out of the hand.
        // It doesn't wait as Tap does, since cards accept quick taps.
        foreach (int slot in slots)
        {
            game.Tap($"card{slot + 1}");
            game.Step(8);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]      // special practices run automatically, and animations are short
    public void A_whole_run_can_be_played_by_hand(bool asMaster)
    {
        if (asMaster)
        {
            Preferences.SetInt(StorySession.MasterModeSetting, 1);
            Preferences.SetInt(StorySession.AnimationSkipSetting, 1);
        }
        Begin(difficulty: asMaster ? UserSuccessStory.Difficulty.Hard : UserSuccessStory.Difficulty.Normal);
        if (!asMaster) Preferences.DeleteKey(StorySession.EventSkipSetting);    // also reads the scenes with rewards
        float longest = 0;
        int practices = 0;
        for (GoOn(); !game.Shows<SuccessSkillSelectionScene>(); GoOn())
        {
            var (section, month, special, scenes) = (Cards.Section, Cards.Month, Cards.IsSpecialPracticeMode, told.Count);
            var hand = Cards.GetRecommendHandCombination();
            Choose(hand);
            double before = game.Host.World.Time;
            Tap(hand.Count > 0 ? "executionButton" : "skipButton");
            GoOn();
            if (special && !Cards.IsSpecialPracticeMode) practices++;
            // Only a turn with one card is timed, and only if no new section, month, drama, deck
            // or finished practice could add time of its own. The half second that Tap waits is
            // taken off: 2.9 measured seconds count as 2.4.
            if (game.Shows<SuccessCardScene>() && (section, month, special, scenes) == (Cards.Section, Cards.Month, Cards.IsSpecialPracticeMode, told.Count)
                && Cards.GetElapsedState() is { DeckReset: false, SpecialPracticeFinished: false } && hand.Count == 1)
                longest = Math.Max(longest, (float)(game.Host.World.Time - before - 0.5f));
        }
        Assert.Equal(StorySessionStep.SkillSelection, ((Intent<StorySession?>)SceneManager.I.History.Peek()).Argument!.CurrentStep);
        // Works both ways: by hand at least one practice must be finished, as master none may be.
        Assert.Equal(asMaster, practices == 0);
        // The lower limit also fails a run in which no turn was timed, because longest then stays
        // 0.
        Assert.InRange(longest, 1, asMaster ? LongestShortTurn : LongestTurn);
        game.Until(() => game.Shows<SkillSelectionConfirmDialog>());
        Tap("okButton");    // the best skills are already selected
        game.Until(() => game.Shows<SuccessResultScene>());
        Assert.NotEmpty(Object("learnedLines").Children);
    }

    /// The rewards of the scenes are the ones that were booked.
    [Fact]
    public void Each_section_opens_with_a_scene_and_each_match_ends_with_one()
    {
        foreach (string setting in new[] { StorySession.MasterModeSetting, StorySession.AnimationSkipSetting }) Preferences.SetInt(setting, 1);
        Begin(difficulty: UserSuccessStory.Difficulty.Hard);
        Preferences.DeleteKey(StorySession.EventSkipSetting);
        for (GoOn(); !game.Shows<SuccessSkillSelectionScene>(); GoOn())
        {
            Choose(Cards.GetRecommendHandCombination());
            Tap("executionButton");
        }
        // Names with won or lost become match, so the outcome of the games doesn't matter but
        // their place between the dramas does.
        Assert.Equal(
            ["t2_1", "match", "t2_open2", "t2_2", "match", "t2_open3", "t2_3", "match", "t2_open4", "t2_4", "t2_last", "match"],
            told.Where(scene => scene.StartsWith("t2")).Select(scene => scene.Contains("won") || scene.Contains("lost") ? "match" : scene));
    }

    [Fact]
    public void What_the_chosen_cards_promise_a_partner_she_gets()
    {
        Begin();
        GoOn();
        int compared = 0;
        for (int day = 0; day < 5; day++, GoOn())
        {
            Choose(Cards.GetRecommendHandCombination());
            // Read before the hand is played, while the gauges show what the chosen cards would
            // bring. A share of 0.4 is compared, but empty and full ones are left out.
            var promised = Gauges("ahead").Where(partner => partner.Value is > 0 and < 1).ToList();
            Tap("executionButton");
            GoOn();
            game.Host.Seconds(1);       // they fill up while the next hand is already shown
            var kept = Gauges("intimacy");
            foreach (var (partner, share) in promised.Where(partner => kept.ContainsKey(partner.Key)))
            {
                Assert.Equal(share, kept[partner], 0.001);
                compared++;
            }
        }
        // Fails if every partner was left out, since the loop alone would then have checked
        // nothing.
        Assert.True(compared > 0);

        Dictionary<int, float> Gauges(string name) => Object("partnerArea").AllInChildren<PracticePartner>()
            .ToDictionary(partner => partner.Model.Model.id, partner => partner.Object.Find(name)!.Get<Gauge>()!.Value);
    }

    [Fact]
    public void With_nothing_chosen_the_suggested_cards_are_laid_out_before_they_are_played()
    {
        Begin();
        GoOn();
        int turns = Cards.RemainTurnThisSection;
        Tap("executionButton");
        // The first tap only selects the suggestion, which is sorted here because the slots are
        // read from 0 to 4. The turn is used by the second tap.
        Assert.Equal(Cards.GetRecommendHandCombination().Order(), Enumerable.Range(0, 5).Where(slot => Card(slot).IsSelected));
        Assert.Equal(turns, Cards.RemainTurnThisSection);
        Tap("executionButton");
        GoOn();
        Assert.Equal(turns - 1, Cards.RemainTurnThisSection);
    }

    [Fact]
    public void A_tap_passes_over_what_is_shown_but_not_the_second_of_a_quick_pair()
    {
        Begin();
        GoOn();
        Choose([Cards.Hand.FindIndex(card => card!.TrainingCard)]);
        game.Tap("executionButton");
        game.Step(8);
        // Comes too soon after the tap before it and is ignored, so the button is still there 0.4
        // seconds later. The next tap is far enough away and closes it within 5 steps.
        game.Tap("nextButton");
        game.Host.Seconds(0.4f);
        Assert.True(Object("nextButton").Active);
        game.Tap("nextButton");
        game.Step(5);
        Assert.False(Object("nextButton").Active);
    }

    [Fact]
    public void Quick_hands_play_one_turn_and_put_a_card_back()
    {
        Begin();
        GoOn();
        int turns = Cards.RemainTurnThisSection;
        var place = Card(0).Rect.Position;
        // The first tap chooses the card and the second takes it back, although no step lies
        // between them. Half a second later it has to lie exactly where it was.
        game.Tap("card1");
        game.Tap("card1");
        game.Host.Seconds(0.5f);
        Assert.Equal((false, place), (Card(0).IsSelected, Card(0).Rect.Position));
        Choose(Cards.GetRecommendHandCombination());
        game.Tap("executionButton");
        // The hand is already being played, so the button can't be tapped again, and neither that
        // nor Escape may cost a second turn.
        Assert.ThrowsAny<Exception>(() => game.Tap("executionButton"));
        game.Host.Key(Key.Escape);
        GoOn();
        Assert.Equal(turns - 1, Cards.RemainTurnThisSection);
    }

    [Fact]
    public void A_card_that_cannot_join_leaves_several_where_they_are_and_replaces_a_single_one()
    {
        Begin();
        GoOn();
        int[] slots = [.. Enumerable.Range(0, 5)];
        Choose(Cards.GetRecommendHandCombination());
        // ToArray keeps the slots as they are now. A lazy query would ask IsSelected again after
        // the later taps.
        var chosen = slots.Where(slot => Card(slot).IsSelected).ToArray();
        var apart = slots.Where(slot => Card(slot).IsApart).ToArray();
        Assert.True(chosen.Length > 1);
        Assert.NotEmpty(apart);
        Choose(apart);
        Assert.Equal(chosen, slots.Where(slot => Card(slot).IsSelected));
        // Puts back all but the first card. With 0, 2 and 3 chosen and 1 apart, tapping 2 and 3
        // leaves 0, and then tapping 1 leaves only 1.
        Choose(chosen[1..]);
        Choose(apart[..1]);
        Assert.Equal(apart[..1], slots.Where(slot => Card(slot).IsSelected));
    }

    /// No card in the hand attracts a partner.
    [Fact]
    public void A_card_says_whether_it_lacks_cards_or_partners()
    {
        Begin();
        GoOn();
        int partners = Cards.GetPartnerNow().Count;
        Assert.InRange(partners, 0, 1);
        Assert.Equal(Localize.I.Format("SuccessApartTooFew", 1), LackOf(302));
        Assert.Equal(Localize.I.Format("SuccessApartPartners", 2, partners), LackOf(507));

        static string LackOf(int card) =>
            MissingCards.TooFew(new SuccessPlanningCard(Master.SuccessPlanningCard.Get(card)!, SuccessPlanningCard.CardRootCategory.Story), chosen: 1);
    }

    [Fact]
    public void As_many_cards_can_be_added_as_the_table_says()
    {
        Begin();
        int compared = 0;
        for (int day = 0; day < 8; day++)
        {
            GoOn();
            // Starts from each card that can be played alone. All are put back at the end of a
            // round, so the hand is the same for the next one.
            foreach (int first in Enumerable.Range(0, 5).Where(slot => Cards.HandCombinationConfirmation([slot])))
            {
                Choose([first]);
                string words = Object("missingText").Get<Text>()!.Value;
                int added = 0;
                for (int slot = 0; slot < 5; slot++)
                {
                    // Looked up anew for each slot, because every card added can change which
                    // others still fit.
                    if (!Card(slot).Object.Find("sameFrame")!.Active) continue;
                    Choose([slot]);
                    added++;
                }
                // If two more cards could be added, the text must have said 2. With none to add,
                // the text isn't checked.
                if (added > 0) Assert.Equal(Localize.I.Format("SuccessRoomForMore", added), words);
                compared += added;
                for (int slot = 0; slot < 5; slot++)
                    if (Card(slot).IsSelected) Choose([slot]);
            }
            Choose(Cards.GetRecommendHandCombination());
            Tap("executionButton");
        }
        Assert.True(compared > 0);
    }

    [Fact]
    public void Whoever_wants_to_end_early_finds_a_way_back()
    {
        Begin();
        GoOn();
        SuccessSectionClearScene.ChangeScene(((Intent<StorySession?>)SceneManager.I.History.Peek()).Argument);
        game.Until(() => game.Shows<SuccessSectionClearScene>());
        Tap("abortButton");
        game.Until(() => game.Shows<SuccessSkillSelectionScene>());
        Tap("backButton");
        game.Until(() => game.Shows<SuccessSectionClearScene>());
    }

    [Fact]
    public void Home_names_the_part_that_comes_when_a_run_is_put_off_between_two()
    {
        Begin();
        // At the end of the section CanChoose is false, which ends the loop there with the next
        // section still to come.
        for (GoOn(stopsBetween: true); CanChoose; GoOn(stopsBetween: true))
        {
            Choose(Cards.GetRecommendHandCombination());
            Tap("executionButton");
        }
        Tap("pauseButton");
        game.Until(() => game.Shows<MyPageScene>() && SuccessManager.I.PutOff != null);
        Assert.Equal(Localize.I.Format("SuccessGoesOnWith", 2), Object("orivelleStoryButton").Find("note")!.Get<Text>()!.Value);
    }

    /// The hand from before a new deck is a copy, so the days of its homework don't change.
    [Fact]
    public void A_card_that_stays_shows_the_one_that_lies_there_now()
    {
        Begin();
        GoOn();
        var now = Cards.Hand[0]!;
        Card(0).Init(now, 0, _ => { });
        Assert.Same(now, Card(0).Model);
    }

    [Fact]
    public void A_hand_counts_although_the_program_ends_while_it_is_shown()
    {
        Begin();
        GoOn();
        Choose(Cards.GetRecommendHandCombination());
        Tap("executionButton");
        // Long enough for the hand to be booked, but no GoOn follows, so the program ends before
        // the next hand is reached.
        game.Host.Seconds(0.4f);
        var (score, turns) = (Cards.GameScore.CardScore, Cards.RemainTurnThisSection);
        Assert.True(score.Exists());
        game.Restart();
        game.Until(() => game.Shows<TitleScene>());
        // The restarted program has to log in and load the user before the home scene can offer to
        // go on with the run.
        game.Send(new LoginTask(), new UserTask());
        MyPageScene.ChangeScene();
        game.Until(() => game.Shows<OkCancelDialog>());
        Tap("okButton");
        game.Until(() => game.Shows<SuccessCardScene>());
        GoOn();
        Assert.Equal((score, turns), (Cards.GameScore.CardScore, Cards.RemainTurnThisSection));
    }

    [Fact]
    public void Whoever_buys_a_card_keeps_what_she_has_chosen()
    {
        Begin();
        GoOn();
        while (!Cards.ShopLineup!.Lineup.Any(product => Cards.GameScore.CardScore.IsEnoughOf(product.CardModel.Price)))
        {
            Choose(Cards.GetRecommendHandCombination());
            Tap("executionButton");
            GoOn();
        }
        var chosen = Cards.GetRecommendHandCombination();
        Choose(chosen);
        // Both piles are added up, so it doesn't matter which one the new card goes to: 12 and 3
        // before must give 16 after.
        var (purse, deck) = (Cards.GameScore.CardScore, Cards.DeckRemainCount + Cards.UsedCardCount);
        Tap("addCardButton");
        game.Host.Seconds(0.3f);
        var affordable = Object("products").Children.Select(item => item.Get<ChoiceSuccessShopProduct>()!)
            .First(item => purse.IsEnoughOf(item.Model.CardModel.Price));
        // Taps go by name, so the product gets one that no other has.
        affordable.Object.Name = "wanted";
        game.Tap("wanted");
        Tap("buyButton");
        GoOn();
        Assert.Equal(purse - affordable.Model.CardModel.Price, Cards.GameScore.CardScore);
        Assert.Equal(deck + 1, Cards.DeckRemainCount + Cards.UsedCardCount);
        Assert.Equal(chosen, [.. chosen.Where(slot => Card(slot).IsSelected)]);
        Assert.True(Object("executionButton").Get<Button>()!.Interactable);
    }

    /// A card that was bought comes up once in ten days.
    [Theory]
    [InlineData(CardTable.FirstStory, false)]
    [InlineData(CardTable.Exams, true)]
    public void The_store_calls_where_a_card_comes_back(int story, bool calls)
    {
        Begin(story);
        GoOnLed();
        while (!Cards.BuyableProductExsit)
        {
            Choose(Cards.GetRecommendHandCombination());
            Tap("executionButton");
            GoOnLed();
        }
        Assert.Equal(calls, Object("addCardButton").Find("badge")!.Active);
    }

    /// Reads the texts of the announcer and the story until there are no more.
    void GoOnLed()
    {
        // The next text may open a moment after the last one closed, so the cards have to be free
        // three times in a row, 0.4 seconds apart. Anything that opens in between starts the count
        // again.
        for (int calm = 0; calm < 3; game.Host.Seconds(0.4f))
        {
            calm = CanChoose && DialogManager.FrontDialog == null ? calm + 1 : 0;
            // GoOn returns at once when the cards are free, even with a commentary in front, so
            // that is closed here.
            if (calm == 0 && !game.Shows<TutorialCommentaryDialog>()) GoOn();
            else if (calm == 0) Tap("nextbutton");
        }
    }

    [Fact]
    public void In_the_first_run_any_card_can_be_chosen_from_the_first_day_and_it_can_be_put_off()
    {
        Begin(CardTable.FirstStory);
        GoOnLed();
        Assert.True(Object("guideFinger").Active);
        int other = Enumerable.Range(0, 5).First(slot => Cards.Hand[slot] is { TrainingCard: true } && !Cards.GetRecommendHandCombination().Contains(slot));
        Choose([other]);
        Tap("executionButton");
        GoOnLed();
        Assert.Equal((2, false), (Cards.TurnInSection, Object("guideFinger").Active));
        // Escape opens and closes the menu in turn. The third press leaves it open for the pause.
        foreach (bool open in new[] { true, false, true })
        {
            game.Host.Key(Key.Escape);
            Assert.Equal(open, Object("menu").Active);
        }
        Tap("pauseButton");
        game.Until(() => game.Shows<MyPageScene>() && SuccessManager.I.PutOff != null);
    }

    [Theory]
    [InlineData(300001, "itemBase")]      // only points
    [InlineData(300111, "itemBase")]
    [InlineData(300101, "noRewardMessage")]
    public void Whoever_may_skip_a_drama_sees_what_it_brings(int episode, string shown)
    {
        SuccessEventSkipDialog.Open(episode);
        game.Host.Seconds(0.5f);
        var dialog = game.Host.World.Scenes.Find<SuccessEventSkipDialog>()!.Object;
        // Single fails unless exactly one of the two is active, and returns its name.
        Assert.Equal(shown, Assert.Single(new[] { "itemBase", "noRewardMessage" }, name => dialog.Find(name)!.Active));
    }
}
