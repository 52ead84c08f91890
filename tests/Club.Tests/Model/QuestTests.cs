/*
 * Checks errands: when a step appears or falls due, what finishing it changes, how errands end,
 * and how bonuses lift the condition of cards. Errand writes table rows for one errand from short
 * texts and resets the player's progress. The tests then set trust, items or the clock, and move
 * on with StartQuest, OperateFlag and FinishQuest. Steps are judged from the current data at each
 * reading, so the same step can be asked again after a change. Dispose takes the rows out again.
 */
using Quorvin.Model.Master;
using Quorvin.TownMap;

namespace Quorvin.Model;

public sealed class QuestTests : IDisposable
{
    readonly TestHost host = School.Open();
    readonly Constants.Quest codes = SharedConstants.I.quest;
    /// <summary>
    /// Empty until Errand is called, so that Dispose also works for tests that use the game's own
    /// tables.
    /// </summary>
    IDisposable rows = R3.Disposable.Empty;

    public void Dispose() => rows.Dispose();

    /// The steps of errand 1, each with its conditions and its results: "Start 1, Custom_a 2 > Finish 0".
    void Errand(params string[] steps)
    {
        // Each step gets two groups, ten times its number for conditions and one more for results:
        // step 2 has 20 and 21. Without a ">" the second group has no flags.
        var flags = steps.SelectMany((step, i) => step.Split('>').SelectMany((side, s) => Flags(side, 10 * (i + 1) + s))).ToList();
        rows = R3.Disposable.Combine(School.With(Manager.Master.QuestFlag, flags),
            School.With(Manager.Master.QuestStep, [.. steps.Select((_, i) => new QuestStep
            {
                id = i + 1, questId = 1, requireFlagGroup = 10 * (i + 1), operationFlagGroup = 10 * (i + 1) + 1, keyCharacterProfileId = 5, timePeriod = 3,
                worldTimeControl = true,
            })]));
        Player.Quest.Set(new() { quests = [new() { QuestId = 1, State = codes.state.start }] });
        Player.QuestFlag.Set(new());
    }

    /// <summary>
    /// Each flag is a name, one space and a whole number. Empty text gives no flags, and so a step
    /// without conditions.
    /// </summary>
    static IEnumerable<QuestFlag> Flags(string side, int group) => side.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
        .Select(flag => flag.Split(' ')).Select(flag => new QuestFlag { groupId = group, flagType = flag[0], flagValue = int.Parse(flag[1]) });

    static QuestStep Step(int id) => Manager.Master.QuestStep.Get(id)!;

    /// <summary>
    /// A positive rank is a minimum and a negative one a maximum: -2 lets rank 2 pass and stops 3.
    /// Without a profile the rank is too low for 3 but fits 0 and -2. Items need at least the
    /// amount. A flag whose number is missing or unreadable holds the step back, while Secret
    /// doesn't.
    /// </summary>
    [Theory]
    [InlineData("TrustRank_1 0", null, true)]
    [InlineData("TrustRank_1 3", null, false)]
    [InlineData("TrustRank_1 3", 3, true)]
    [InlineData("TrustRank_1 -2", 3, false)]
    [InlineData("TrustRank_1 -2", 2, true)]
    [InlineData("TrustRank_1 -2", null, true)]
    [InlineData("TrustRank 3", 3, false)]
    [InlineData("Item::Medal_1 5", null, true)]
    [InlineData("Item::Medal_1 6", null, false)]
    [InlineData("Item::Medal_x 1", null, false)]
    [InlineData("Enrollment 0", null, false)]
    [InlineData("Secret 1", null, true)]
    [InlineData("Custom_a 1", null, false)]
    [InlineData("", null, true)]
    public void A_step_waits_until_it_is_due(string flags, int? trustRank, bool valid)
    {
        Errand(flags);
        Player.CharacterProfiles.Set(new() { characterProfiles = trustRank is { } rank ? [new() { characterProfileId = 1, trustRank = rank }] : [] });
        Player.Item.Set(new() { items = [new() { ItemType = ItemType.Medal, ItemId = 1, Amount = 5 }] });
        Assert.Equal(valid, Step(1).Valid);
    }

    [Fact]
    public void A_hint_in_the_bag_makes_a_step_appear()
    {
        Errand("Custom_a 1, ItemToAppearance::Medal_1 1", "Custom_a 1");
        Player.Item.Set(new());
        Assert.False(Step(1).IsAppearing);
        Player.Item.Set(new() { items = [new() { ItemType = ItemType.Medal, ItemId = 1, Amount = 1 }] });
        // The item only makes step 1 visible; it isn't due, because Custom_a is still unset. Step
        // 2 waits for the same flag but has no hint, so it stays hidden.
        Assert.Equal((true, false, false), (Step(1).IsAppearing, Step(1).Valid, Step(2).IsAppearing));
    }

    [Fact]
    public void An_errand_is_done_step_by_step()
    {
        Errand("Start 1 > Custom_a 1", "Custom_a 1 > Custom_a 2, Item::Medal_1 2", "Custom_a 2 > Finish 0");
        Player.Item.Set(new() { items = [new() { ItemType = ItemType.Medal, ItemId = 1, Amount = 5 }] });
        Assert.True(Player.Quest.ExistStartQuestByProfileId(5));
        Assert.Equal([true, false, false], Manager.Master.QuestStep.Select(step => step.Valid));

        // Starting the quest is what ends step 1, which asks for Start; OperateFlag then sets
        // Custom_a to 1 and opens step 2. Both calls are needed to move on.
        Player.Quest.StartQuest(1);
        Step(1).OperateFlag();
        Assert.Equal([false, true, false], Manager.Master.QuestStep.Select(step => step.Valid));
        // The medals are among the results of step 2, and there they are a price: 5 held, 2 taken,
        // 3 left.
        Assert.Equal(2, Step(2).RequireItems.Single().Amount);
        Step(2).OperateFlag();
        // Custom flags must match exactly. If 2 also satisfied a condition of 1, step 2 would stay
        // due and could take medals again.
        Assert.Equal([false, false, true], Manager.Master.QuestStep.Select(step => step.Valid));
        Assert.Equal(3, Player.Item.Data!.items.Single().Amount);
        Player.Quest.FinishQuest(1, Step(3).LoopStep);
        // The last step counts as a loop step here, so finishing puts the errand back among those
        // that can be started.
        Assert.Equal(1, Player.Quest.StartQuests.Single().QuestId);
    }

    /// Otherwise its time of day would depend on itself.
    [Fact]
    public void A_step_can_hold_the_time_of_day()
    {
        Errand("Start 1", "TimePeriod 3");
        // Moves on to the next full hour, so the period doesn't depend on the minute at which the
        // school opens.
        host.World.Clock.Start += TimeSpan.FromMinutes(60 - TimeManager.Now.Minute);
        Assert.Equal(TimePeriod.Morning, CharacterAllocator.CurrentTimePeriod);
        Assert.False(Step(2).Valid);
        Player.Quest.StartQuest(1);
        // The clock hasn't moved since Morning was read. Starting the errand alone changes the
        // period, and step 2, which asks for period 3, falls due.
        Assert.Equal(TimePeriod.InPractice, CharacterAllocator.CurrentTimePeriod);
        Assert.True(Step(2).Valid && Step(2).TimeFixed);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(-1, false)]
    public void An_errand_lasts_through_its_last_day(int days, bool valid)
    {
        // The end is written as the first moment of its day, yet the errand must last until that
        // day is over. The invariant culture keeps the year and digits the same on every machine.
        string end = TimeManager.ToGameDate(TimeManager.Now).AddDays(days).ToString("yyyy-MM-dd", System.Globalization.CultureInfo.InvariantCulture)
            + "T00:00:00.000+09:00";
        Player.Quest.Set(GameJson.ReadFields<PlayerQuest>($$"""{"quests":[{"questId":1,"endAt":"{{end}}"},{"questId":2,"endAt":"soon"}]}"""));
        // An end that can't be read, such as "soon", counts as no end. Finished errands leave the
        // list but can still be fetched with force.
        Assert.Equal(valid ? [1, 2] : [2], Player.Quest.ValidQuests.Select(quest => quest.QuestId));
        Assert.NotNull(Player.Quest.GetById(1, force: true));
    }

    [Fact]
    public void Good_news_lifts_those_whom_it_is_for()
    {
        var cards = Player.Character.Characters;
        int top = SharedConstants.I.condition.levelMax;
        cards.ForEach(card => card.condition = top - 1);
        cards[0].condition = 1;
        // Element -1 means any, and upperLimit 1 picks only cards at condition 1 or lower: the
        // first rises from 1 to 3, the others stay.
        new QuestCharacterConditionBonus { element = -1, upperLimit = 1, bonusValue = 2 }.ReceiveConditionBonus();
        Assert.Equal((3, top - 1), (cards[0].condition, cards[1].condition));
        // No upper limit is set here, so a card near the top qualifies too, and the result stops
        // at levelMax instead of going one past it.
        new QuestCharacterConditionBonus { element = -1, profileId = cards[1].CharacterProfileId, bonusValue = 2 }.ReceiveConditionBonus();
        Assert.Equal(top, cards[1].condition);

        Assert.Equal("部員の調子が1段階上がりました。", new QuestCharacterConditionBonus { element = -1, bonusValue = 1 }.DescriptionText);
        Assert.Equal("<color=#6E3FD6>蝶属性</color>の調子が普通以下の部員の調子が2段階上がりました。\n朝4時まで、試合で前より力が出ます。",
            new QuestCharacterConditionBonus { element = 1, upperLimit = 3, bonusValue = 2, duration = 2 }.DescriptionText);
    }

    /// A girl whose form can't improve leaves it to the others.
    [Fact]
    public void Those_who_were_there_feel_better_before_others_do()
    {
        var cards = Player.Character.Characters;
        // Takes a real step that has a bonus for somebody the player owns, so the test depends on
        // the cards of the opened school.
        var step = Manager.Master.QuestStep.First(step => step.ConditionBonuses.Any(bonus => cards.Exists(card => card.CharacterProfileId == bonus.profileId)));
        var there = cards.FindAll(card => step.ConditionBonuses.Any(bonus => bonus.profileId == card.CharacterProfileId));
        there.ForEach(card => card.condition = 1);
        // Several cards can show the same girl, but her bonus comes once, hence Distinct.
        Assert.Equal(there.Select(card => card.CharacterProfileId).Distinct().Order(), step.BonusesFor(cards).Select(bonus => bonus.profileId).Order());
        there.ForEach(card => card.condition = SharedConstants.I.condition.levelMax);
        // With all of them at the top, only the bonus with profileId 0 is left, which is for
        // everybody.
        Assert.Equal([0], step.BonusesFor(cards).Select(bonus => bonus.profileId));
    }

    /// The game's errands can be started and finished, and their rewards exist.
    [Fact]
    public void Real_errands_lead_to_their_end()
    {
        Player.Quest.Set(new());
        using var log = new LogLines(LogLevel.Warning);
        // A step needs a character to talk to, unless it is a JizoStep. The query runs only when
        // Assert.Empty goes through it.
        var faults = from quest in Manager.Master.QuestStep.GroupBy(step => step.questId)
            where !quest.Any(step => step.StartStep) || !quest.Any(step => step.FinishStep)
                || quest.Any(step => step.CharacterProfile == null && !step.JizoStep
                    || step.Rewards.Exists(reward => GiftableTypeHelper.GetMaster(reward.giftableType, reward.giftableId) is null or UnknownItem))
            select quest.Key;
        Assert.Empty(faults);
        // The values don't matter here. Reading them makes each flag and text of the game's tables
        // pass through the code, and one it can't handle shows up as a warning. Concat is needed
        // because Select alone would build no description.
        foreach (var step in Manager.Master.QuestStep)
            _ = (step.Valid, step.IsAppearing, step.Detail, string.Concat(step.ConditionBonuses.Select(bonus => bonus.DescriptionText)));
        Assert.Empty(log.Lines);
    }
}
