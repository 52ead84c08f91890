/*
 * Tests single card rules on small decks whose order is known, so that outcomes can be worked out
 * by hand. Deal builds a start around one made-up card, Set lays out deck and partner, and Ids and
 * Pairs read the short notation of the test cases. The order matters: Set overwrites much of the
 * start, so a test makes its own changes after it and opens the game last. Slots then names the
 * hand to play, with the tested card in slot 0.
 */
using Quorvin.LocalServer;
using Quorvin.Model;
using Quorvin.SuccessCardGame;
using static Quorvin.StoryTraining.CardTable;
using Special = Quorvin.Model.StoryStartResponse.SpecialDeckCard;

namespace Quorvin.StoryTraining;

/// The conditions and effects of single cards. A partner for flower cards stays for ten days, and five more cards are in the
/// deck.
public sealed class CardRuleTests
{
    /// <summary>
    /// The made-up card has an id of its own, which Set leaves out when it looks up cards.
    /// </summary>
    const int Action = 999, Flower = 1, WindTask = 504;
    /// <summary>
    /// These five lie behind the first hand. A letter gives the tens and the points give the ones:
    /// F11 is 100 + 10 + 1 = 111 and M8 is 100 + 40 + 0 = 140. Ids checks neither, so a value
    /// outside its lists yields another id instead of an error.
    /// </summary>
    const string Deck = "F26 B26 W26 M8 F8";

    /// <summary>
    /// The tested card doesn't count itself: BatchLowerCount:2 needs two companions. The limits are
    /// tried on both sides of the true value, which is one partner, five cards left in the deck and
    /// six remaining turns on the first day.
    /// </summary>
    [Theory]
    [InlineData("", "F8", true)]
    [InlineData("BatchLowerCount:2", "F8 F8", true)]
    [InlineData("BatchLowerCount:2", "F8", false)]
    [InlineData("BatchUpperCount:1", "F8", true)]
    [InlineData("BatchUpperCount:1", "F8 F8", false)]
    [InlineData("BatchPlayGroup:9", "W8", true)]
    [InlineData("BatchPlayGroup:9", "", false)]
    [InlineData("BatchPlayGroup:9", "W8 F8", false)]
    [InlineData("BatchPlayGroup:2", "B8", true)]
    [InlineData("BatchPlayGroup:2", "M20", true)]         // from SR on, moon cards can be combined with another color
    [InlineData("BatchPlayGroup:2", "M20 B8", true)]
    [InlineData("BatchPlayGroup:2", "F8", false)]
    [InlineData("MultiBatchPlayGroup:5", "W8", true)]
    [InlineData("MultiBatchPlayGroup:5", "B8", false)]
    [InlineData("PartnerCountLowerLimit:1", "F8", true)]
    [InlineData("PartnerCountLowerLimit:2", "F8", false)]
    [InlineData("PartnerCountUpperLimit:1", "F8", true)]
    [InlineData("PartnerCountUpperLimit:0", "F8", false)]
    [InlineData("PartnerGroupExist:1", "F8", true)]
    [InlineData("PartnerGroupExist:2", "F8", false)]
    [InlineData("PartnerGroupNotExist:2", "F8", true)]
    [InlineData("PartnerGroupNotExist:1", "F8", false)]
    [InlineData("DeckCountLowerLimit:5", "F8", true)]
    [InlineData("DeckCountLowerLimit:6", "F8", false)]
    [InlineData("DeckCountUpperLimit:5", "F8", true)]
    [InlineData("DeckCountUpperLimit:4", "F8", false)]
    [InlineData("RemainTurnLowerLimit:6", "F8", true)]
    [InlineData("RemainTurnLowerLimit:7", "F8", false)]
    [InlineData("RemainTurnUpperLimit:6", "F8", true)]
    [InlineData("RemainTurnUpperLimit:5", "F8", false)]
    public void A_card_can_be_played_when_its_conditions_hold(string conditions, string companions, bool playable)
    {
        using var rules = Content.Rules.Consult();
        var game = Deal("", conditions, companions);
        Assert.Equal(playable, game.HandCombinationConfirmation(Slots(companions)));
    }

    /// The last card has a different color than the others.
    [Theory]
    [InlineData("F8 F8 F8 B8", true)]
    [InlineData("F8 F8 W8 B8", false)]
    public void What_needs_three_of_a_color_waits_for_a_hand_that_has_them(string hand, bool today)
    {
        using var rules = Content.Rules.Consult();
        var game = Deal("", "BatchLowerCount:3 BatchPlayGroup:9", hand);
        // The tested card alone can still be completed by three flowers in slots 1 to 3. Once the
        // blue card in slot 4 is chosen too, no hand of one color is possible.
        Assert.Equal((today, false), (game.CanBePlayedToday([0]), game.CanBePlayedToday([0, 4])));
    }

    /// <summary>
    /// F8 gives 6 power and 2 speed, F11 gives 9 and 2. With PointUp:50, F8 and F11 come to 15 and
    /// 4 and give 22 and 6, the half point being lost. Only flower cards bring intimacy by
    /// themselves, 5 for F8 and 7 for F11. "Used" counts the tested card too: two companions make
    /// 3, and fewer remain when Discard removes some.
    /// </summary>
    [Theory]
    [InlineData("", "F8 F8", "12 4 0, bonds 0 0 0, intimacy 10, 9 days, day 2, used 3")]
    [InlineData("PointUp:50", "F8 F11", "22 6 0, bonds 0 0 0, intimacy 12, 9 days, day 2, used 3")]
    [InlineData("GetPointSpeed:4", "F8", "6 6 0, bonds 0 0 0, intimacy 5, 9 days, day 2, used 2")]
    [InlineData("GetBondsEvidencePower:1 GetBondsEvidenceSpeed:2 GetBondsEvidenceTechnique:3", "F8", "6 2 0, bonds 1 2 3, intimacy 5, 9 days, day 2, used 2")]
    [InlineData("IntimacyUp:8", "B8", "0 6 2, bonds 0 0 0, intimacy 8, 9 days, day 2, used 2")]
    [InlineData("IntimacyDuplationByGroup:1", "F11", "9 2 0, bonds 0 0 0, intimacy 14, 9 days, day 2, used 2")]
    [InlineData("IntimacyDuplationByGroup:2", "F11", "9 2 0, bonds 0 0 0, intimacy 7, 9 days, day 2, used 2")]
    [InlineData("DetainPartnerOneTurnByGroup:1", "B8", "0 6 2, bonds 0 0 0, intimacy 0, 10 days, day 2, used 2")]
    [InlineData("DetainPartnerTwoTurnsByGroup:1", "B8", "0 6 2, bonds 0 0 0, intimacy 0, 11 days, day 2, used 2")]
    [InlineData("Discard:0", "B8 B8", "0 12 4, bonds 0 0 0, intimacy 0, 9 days, day 2, used 1")]
    [InlineData("Discard:1", "B8 B8", "0 12 4, bonds 0 0 0, intimacy 0, 9 days, day 2, used 2")]
    [InlineData("Discard:2", "B8 B8", "0 12 4, bonds 0 0 0, intimacy 0, 9 days, day 2, used 2")]
    [InlineData("Discard:1", "B26", "0 21 5, bonds 0 0 0, intimacy 0, 9 days, day 2, used 2")]      // the best cards are protected
    [InlineData("NoTurnElapsed:1 Discard:2", "F8", "6 2 0, bonds 0 0 0, intimacy 5, 10 days, day 1, used 1")]
    [InlineData("Shuffle:1", "F8", "6 2 0, bonds 0 0 0, intimacy 5, 9 days, day 2, used 5")]
    [InlineData("Shuffle:2", "F8", "6 2 0, bonds 0 0 0, intimacy 5, 9 days, day 2, used 0")]
    [InlineData("Shuffle:0", "F8", "6 2 0, bonds 0 0 0, intimacy 5, 9 days, day 2, used 0")]
    public void A_card_does_what_its_effects_say(string effects, string companions, string outcome)
    {
        using var rules = Content.Rules.Consult();
        var game = Deal(effects, "", companions);
        game.UseHand(Slots(companions));
        var (score, bonds, partner) = (game.GameScore.CardScore, game.GameScore.BondsEvidence, game.Logic.PracticePartners[0]);
        // All values are in one text, so a failing case also shows side effects on values that its
        // effect shouldn't touch.
        Assert.Equal(outcome,
            $"{score.Power} {score.Speed} {score.Technique}, bonds {bonds.Power} {bonds.Speed} {bonds.Technique}, intimacy {partner.Intimacy}, "
            + $"{partner.RemainingTurnCount} days, day {game.Logic.Turn}, used {game.Logic.UsedCardCount}");
    }

    [Fact]
    public void A_card_can_choose_what_comes_next()
    {
        using var rules = Content.Rules.Consult();
        var game = Deal("SearchByIndex:3", "", "F8");
        // The effect counts from 1, the list from 0. The card is noted before the hand is played,
        // because the hand changes what comes next.
        int third = game.Logic.ViewNextCard()[2]!.Id;
        game.UseHand([0, 1]);
        // The chosen card fills the first slot that became free.
        Assert.Equal(third, game.Logic.GetHand()[0]!.Id);
    }

    [Fact]
    public void A_free_day_does_not_bring_its_story_twice()
    {
        using var rules = Content.Rules.Consult();
        const int story = 300211, points = 25;
        // The same story is set for days 1 and 2, so each showing adds the same points.
        var game = Deal("NoTurnElapsed:1 Discard:2", "", "F8", storyDays: [1, 2], story);
        // The story of day 1 has already been told when the game opens.
        Assert.Equal(points, game.GameScore.CardScore.Technique);
        game.UseHand([0, 1]);
        // The free hand leaves the day at 1. The story mustn't run again, so technique stays at
        // 25.
        Assert.Equal((1, points), (game.Logic.Turn, game.GameScore.CardScore.Technique));
        game.UseHand([0]);
        // The second hand ends the day and brings the second story: 2 * 25 = 50.
        Assert.Equal((2, 2 * points), (game.Logic.Turn, game.GameScore.CardScore.Technique));
    }

    [Fact]
    public void Whoever_is_won_over_on_her_last_day_stays_for_the_special_practice()
    {
        using var rules = Content.Rules.Consult();
        // The partner has a single day left, and the effect fills her intimacy on that very day.
        var game = Deal("IntimacyUp:99", "", "F8", stay: 1);
        game.UseHand([0, 1]);
        Assert.True(game.Logic.IsSpecialPracticeMode);
        while (game.Logic.IsSpecialPracticeMode) game.UseHand(game.GetRecommendHandCombination());
        game.UseHand([0]);
        // Her stay is only prolonged for the practice; she is gone after the next ordinary hand.
        Assert.Empty(game.Logic.PracticePartners);
    }

    [Fact]
    public void Homework_costs_points_and_friendship_when_nobody_does_it()
    {
        using var rules = Content.Rules.Consult();
        const int homework = 421, days = 4;
        var start = Start(Exams);
        // Homework lies in slot 0 and is never played. Enough practice cards follow to play one
        // from slot 1 each day.
        Set(start, [homework, .. Ids($"B8 B8 B8 B8 {Deck} B8 B8 B8 B8 B8")]);
        var game = Open(start);
        for (int day = 1; day <= days; day++)
        {
            // The lifetime is 4 on the first day and 1 on the last, and nothing happens before the
            // hand of that last day.
            Assert.Equal(days - day + 1, game.Logic.GetHand()[0]!.CurrentLifetime);
            Assert.Null(game.Logic.ElapsedState.BombExplosion);
            game.UseHand([1]);
        }
        var told = game.Logic.ElapsedState;
        Assert.Equal([homework], told.BombExplosion!.Select(card => card.Id));
        // The loss is 25 points, and below it 10 intimacy, but neither falls under zero.
        Assert.Equal(Math.Max(0, told.ScoreAfterUseHand.Power - 25), told.ScoreAfterBomb.Power);
        Assert.Equal(Math.Max(0, told.PracticesAfterUseHand![0].Intimacy - 10), told.PracticesAfterBomb![0].Intimacy);
        // The expired card leaves the hand and its slot is filled again.
        Assert.NotEqual(homework, game.Logic.GetHand()[0]!.Id);
    }

    [Fact]
    public void Two_cards_of_a_hand_may_be_no_practice_as_long_as_the_deck_has_some()
    {
        using var rules = Content.Rules.Consult();
        var start = Start(Exams);
        // Five homework cards lie on top, but the hand takes only two of them and fills up with
        // three practice cards from deeper in the deck.
        Set(start, [.. Enumerable.Repeat(421, 5), .. Ids(Deck)]);
        var game = Open(start);
        Assert.Equal(3, game.Logic.GetHand().Count(card => card!.TrainingCard));
        Assert.False(game.IsPossibleToPassThisTurn);
        // An empty hand is refused as long as something can be practised.
        Assert.ThrowsAny<InvalidOperationException>(() => game.UseHand([]));

        // Set can be used again on the same start, since it keeps the flower partner it looks for.
        // Now no practice card exists at all.
        Set(start, [.. Enumerable.Repeat(421, 8)]);
        game = Open(start);
        Assert.True(game.IsPossibleToPassThisTurn);
        // Homework can't be played alone, so passing with an empty hand is the only way on, and it
        // takes a day.
        Assert.ThrowsAny<InvalidOperationException>(() => game.UseHand([0]));
        game.UseHand([]);
        Assert.Equal(2, game.Logic.Turn);
    }

    /// The two wind cards would be the best hand, but the task requires three cards.
    [Theory]
    [InlineData("M8 M8 W8", "2")]
    [InlineData("M8 F8 F8", "0 1")]
    public void What_is_suggested_leaves_cards_for_a_task_that_the_next_ones_complete(string next, string suggested)
    {
        using var rules = Content.Rules.Consult();
        var start = Start(Exams);
        // The two wind cards are in slots 0 and 1 and the task in slot 4. If a third wind card
        // comes next, only the flower in slot 2 is suggested; otherwise both wind cards are
        // played.
        Set(start, [.. Ids("W8 W8 F8 M8"), WindTask, .. Ids(next)]);
        var game = Open(start);
        // Sorted, because the order within the suggestion doesn't matter here.
        Assert.Equal(suggested, string.Join(' ', game.GetRecommendHandCombination().Order()));
    }

    /// One card a day.
    [Theory]
    [InlineData("CalLimit", "F8 F8 F8", "1 2 0")]
    [InlineData("GrowApart", "F8 F8", "3 6")]
    [InlineData("HollyCrossroad", "F8 B8 W8 W8 W8 B8", "1 2 3 1 1 2")]
    [InlineData("HollyCrossroad", "M20 B8 W8", "1 2 3")]     // a single moon card only counts as moon
    [InlineData("CaringGame", "W8 W8 W8 F8 F8 F8", "4 4 10 10 10 10")]
    [InlineData("CaringGame", "F8 B8 F8 F8 F8 F8 F8", "4 4 4 9 9 9 13")]
    public void A_landmark_counts_along(string landmark, string hands, string counts)
    {
        using var rules = Content.Rules.Consult();
        var start = Start(Festival);
        int seedling = start.rules!.landmarkCards[0];
        int[] played = [.. Ids(hands)];
        // The seedling stays in slot 1. Slot 0 is refilled from the deck after each hand, so the
        // listed cards come up there one by one.
        Set(start, [played[0], seedling, .. Ids("M8 M8 M8"), .. played[1..], .. Ids(Deck)]);
        // Set only registers cards that are in the deck. The other landmark cards aren't, but a
        // landmark may bring them into the hand later.
        start.rules.cards.AddRange(start.rules.landmarkCards.Skip(1).Select(TrainingRules.Card));
        start.rules.sections[0].landmark = new() { landmark = landmark };
        var game = Open(start);
        // One number is noted after each day. For HollyCrossroad, F8 B8 W8 counts 1 2 3; the next
        // W8 starts again at 1, a repeated color stays at 1, and B8 makes it 2.
        Assert.Equal(counts, string.Join(' ', played.Select(_ =>
        {
            game.UseHand([0]);
            return landmark == "CaringGame" ? game.Logic.Landmark!.TargetNumber("status") : game.Logic.Landmark!.Count;
        })));
        // The card in slot 1 changes along with the status: a status of 10 shows card 910.
        if (landmark == "CaringGame") Assert.Equal(900 + game.Logic.Landmark!.TargetNumber("status"), game.Logic.GetHand()[1]!.Id);
        // The third card brings the count back to 0, and a second seedling is then in the hand.
        if (landmark == "CalLimit") Assert.Equal(2, game.Logic.GetHand().Count(card => card!.Id == seedling));
    }

    /// The practice cards behind the action card count as on any other day.
    [Theory]
    [InlineData("HollyCrossroad", 1, 2, 0)]
    [InlineData("GrowApart", 1, 7, 0)]
    [InlineData("GrowApart", 99, 60, 1)]        // never beyond the end, and the last step brings the reward
    [InlineData("TwillHorizontalLine", 1, 1, 0)]
    public void An_action_moves_a_landmark_on_by_its_own_rule(string landmark, int steps, int count, int bonds)
    {
        using var rules = Content.Rules.Consult();
        // F8 counts first by the landmark's usual rule. GrowApart gets 3 from it, so a single step
        // of the action adds 4 to reach 7; 99 steps stop at 60.
        var game = Deal($"LandmarkCounterManipulation:{steps}", "BatchPlayGroup:9", "F8", landmark: landmark);
        game.UseHand([0, 1]);
        Assert.Equal((count, bonds), (game.Logic.Landmark!.Count, game.GameScore.BondsEvidence.Speed));
    }

    /// <summary>
    /// The tested card is in slot 0 and its companions follow, so "F8 B8" gives 0 1 2 and an empty
    /// text gives 0 alone.
    /// </summary>
    static int[] Slots(string companions) => [0, .. Ids(companions).Select((_, place) => place + 1)];

    // The card to test comes first, followed by its companions.
    static CardGame Deal(string effects, string conditions, string companions, int[]? storyDays = null, int story = 0, int stay = 10, string? landmark = null)
    {
        var start = Start(Exams);
        // Moon cards fill the hand up to five, so that the cards of Deck stay undealt at first. A
        // fifth companion would be cut off.
        Set(start, [Action, .. Ids($"{companions} M8 M8 M8 M8").Take(4), .. Ids(Deck)]);
        // Added after Set, which replaces the list of cards.
        start.rules!.cards.Add(new()
        {
            id = Action, cardGroup = ISuccessPlanningCard.ActionCardGroupId,
            effects = [.. Pairs(effects).Select(pair => new Special.Effect { positive = true, effect = pair.Name, value = pair.Value })],
            conditions = [.. Pairs(conditions).Select(pair => new Special.Condition { condition = pair.Name, value = pair.Value })],
        });
        // Set has left only the flower partner, so index 0 is surely her.
        start.partnerCharacterEncounters[0].duration = stay;
        if (landmark != null) start.rules.sections[0].landmark = new() { landmark = landmark };
        // Turns are counted within the first month of the first section. Set clears this list, so
        // it can only be filled afterwards.
        start.episodeEncounters =
            [.. (storyDays ?? []).Select(day => new EpisodeEncounter { monthId = start.rules.sections[0].months[0].id, turn = day, episodeId = story })];
        return Open(start);
    }

    /// <summary>
    /// Changes the start in place: the deck in exactly this order, one partner and no scenes.
    /// </summary>
    static void Set(StoryStartResponse start, int[] deck)
    {
        // Each card is described once, however often it lies in the deck. The made-up card is
        // skipped and must be added by the caller.
        start.rules!.cards = [.. deck.Distinct().Where(id => id != Action).Select(TrainingRules.Card)];
        start.normalDeckCards = Array.ConvertAll(deck, id => new StoryStartResponse.NormalCard { id = id });
        start.shopCards = [];
        start.rules.stacked = true;
        // A short fixed curve, so that the expected intimacy doesn't hang on the tables: 5 for 8
        // points and 7 for 11.
        start.rules.intimacyCurve = [new() { totalPoint = 8, intimacy = 5 }, new() { totalPoint = 11, intimacy = 7 }];
        start.episodeEncounters = [];
        // Only the first flower partner remains, and she is there from day 1. Other partners would
        // change scores and partner counts.
        start.partnerCharacterEncounters = [start.partnerCharacterEncounters.First(partner => partner.planningCardGroup == Flower)];
        (start.partnerCharacterEncounters[0].monthId, start.partnerCharacterEncounters[0].startTurn) = (start.rules.sections[0].months[0].id, 1);
    }

    // "F8" is the flower card with 8 points.
    static IEnumerable<int> Ids(string cards) => cards.Split(' ', StringSplitOptions.RemoveEmptyEntries)
        .Select(card => 100 + ("FBWM".IndexOf(card[0]) + 1) * 10 + Array.IndexOf(["8", "11", "15", "20", "26"], card[1..]));

    /// <summary>
    /// Reads "Shuffle:1 Discard:2" as two pairs and keeps their order. An empty text gives none,
    /// and a name without a number throws.
    /// </summary>
    static IEnumerable<(string Name, int Value)> Pairs(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries)
        .Select(pair => pair.Split(':')).Select(pair => (pair[0], int.Parse(pair[1])));
}
