/*
 * Checks which cards and materials the server accepts for training a girl, what the training costs
 * and which lessons she can take. The constructor prepares each test with a free card and three
 * stacks of material; a test then changes budget or stock where it needs to, sends its request and
 * reads cards, bag and budget back from the server. Refusals are compared with the state before,
 * accepted requests with amounts worked out by hand.
 */
using System.Text.Json.Nodes;

namespace Quorvin.LocalServer;

/// What the server accepts as training material for a girl, and the result.
public sealed partial class TrainingServerTests : SchoolFixture
{
    /// <summary>
    /// Target is the girl who is trained, and Free is a card that may be used up for her.
    /// </summary>
    const ulong Target = 3, Free = 15;

    public TrainingServerTests()
    {
        // A card in the line-up is refused, so without this step the training that uses her up
        // would fail, and the row "15,15" would no longer test the repetition.
        player.TakeOut(Free);
        // Material 1 causes no limit break, material 2 causes one apiece, and material 3 can't be
        // used for training. The tests below count on these amounts.
        Change("materials",
            """{"materials":[{"id":1,"characterId":2000011,"amount":5},{"id":2,"characterId":2000061,"amount":12},{"id":3,"characterId":2000071,"amount":1}]}""");
    }

    /// <summary>
    /// The arguments are pieces of JSON without the outer brackets. Excesses is a whole value, and
    /// "null" means that no limit break is assigned.
    /// </summary>
    Visitor.Answer Train(string stuffs, string materials, string excesses = "null") =>
        player.Send("PUT", $"/characters/{Target}/levelup", $$"""{"stuffs":[{{stuffs}}],"materials":[{{materials}}],"excesses":{{excesses}}}""");

    JsonArray Girls => player.Send("GET", "/characters").Body["characters"]!.AsArray();

    /// <summary>
    /// The values in excesses have to add up to the limit breaks that the material causes, with
    /// none negative and none above 5. So {"meet":3,"power":-1} is wrong for two pieces although
    /// its sum is 2.
    /// </summary>
    [Theory]
    [InlineData(Reason.UnknownCard, "", "")]
    [InlineData(Reason.UnknownCard, "99", "")]                                       // no such card
    [InlineData(Reason.UnknownCard, "15,15", "")]
    [InlineData(Reason.UnknownCard, "3", "")]                                        // herself
    [InlineData(Reason.UnknownCard, "", """{"materialId":1,"amount":6}""")]          // more than available
    [InlineData(Reason.UnknownCard, "", """{"materialId":1,"amount":0}""")]
    [InlineData(Reason.UnknownCard, "", """{"materialId":1,"amount":1},{"materialId":1,"amount":1}""")]
    [InlineData(Reason.UnknownCard, "", """{"materialId":3,"amount":1}""")]          // can only be sold
    [InlineData(Reason.CardLocked, "1", "")]                                        // locked
    [InlineData(Reason.CardInLineUp, "2", "")]                                        // in the line-up
    [InlineData(Reason.WrongBreaks, "", """{"materialId":2,"amount":1}""")]          // this would cause a limit break, but the request doesn't say for which value
    [InlineData(Reason.WrongBreaks, "", """{"materialId":2,"amount":1}""", """{"meet":2}""")]
    [InlineData(Reason.WrongBreaks, "", """{"materialId":2,"amount":2}""", """{"meet":3,"power":-1}""")]
    [InlineData(Reason.WrongBreaks, "", """{"materialId":2,"amount":6}""", """{"meet":6}""")]
    [InlineData(Reason.WrongBreaks, "", """{"materialId":2,"amount":1}""", """{"stamina":1}""")]     // she isn't a pitcher
    [InlineData(Reason.WrongBreaks, "", """{"materialId":1,"amount":1}""", """{"meet":1}""")]
    public void Refused(Reason code, string stuffs, string materials, string excesses = "null")
    {
        // Kept as text, so that a change to any card shows, not just one to the girl who is
        // trained.
        string before = Girls.ToJsonString();
        Assert.Equal(code, Train(stuffs, materials, excesses).Code);
        Assert.Equal(before, Girls.ToJsonString());
    }

    [Fact]
    public void Who_is_raised_past_a_level_counts_once_for_its_mission()
    {
        Change("user", """{"clubBudget":10000000}""");
        Change("materials", """{"materials":[{"id":1,"characterId":2000011,"amount":5000}]}""");
        // Progress is read after each training. One piece isn't enough for the level, 4000 pieces
        // carry her past it, and the last one finds her already there and must not count again.
        // 5000 in stock cover the 4002 used.
        int[] raised = [.. new[] { 1, 4000, 1 }.Select(amount =>
        {
            Train("", $$"""{"materialId":1,"amount":{{amount}}}""");
            return (int)player.Send("GET", "/mission_sheets/?category=3").Body["missionSheets"]!.AsArray().SelectMany(sheet => sheet!["missions"]!.AsArray())
                .First(mission => (int)mission!["id"]! == 30211)!["progress"]!;
        })];
        Assert.Equal([0, 1, 1], raised);
    }

    /// However lucky the training is.
    [Fact]
    public void What_she_doesn_t_need_for_her_last_level_stays_in_the_bag()
    {
        // All 5000 pieces would cost 500,000, so the budget can't be what stops the training.
        const int Budget = 10_000_000, Given = 5000, Price = 100;
        Change("user", $$"""{"clubBudget":{{Budget}}}""");
        Change("materials", $$"""{"materials":[{"id":1,"characterId":2000011,"amount":{{Given}}}]}""");
        var done = Train("", $$"""{"materialId":1,"amount":{{Given}}}""");
        int left = Left();
        // How many are needed depends on luck, so there is no fixed number: some must be used and
        // some must be left.
        Assert.InRange(left, 1, Given - 1);
        Assert.Equal(left, (int)done.Body["spared"]![0]!["amount"]!);
        // She pays for what was used. If 2000 were left, 3000 pieces would cost 300,000.
        Assert.Equal(Budget - Price * (Given - left), (int)player.Send("GET", "/user").Body["user"]!["clubBudget"]!);
        // At her last level even a single piece stays in the bag.
        Train("", """{"materialId":1,"amount":1}""");
        Assert.Equal(left, Left());

        int Left() => (int)player.Send("GET", "/character/materials").Body["materials"]![0]!["amount"]!;
    }

    [Fact]
    public void A_training_takes_what_it_costs_and_breaks_ten_limits_at_most()
    {
        // Twelve pieces would cause twelve breaks, but 5 + 3 + 2 = 10 are assigned and accepted.
        var done = Train($"{Free}", """{"materialId":2,"amount":12},{"materialId":1,"amount":5}""", """{"meet":5,"power":3,"defence":2}""");
        Assert.Equal(Reason.None, done.Code);
        Assert.Equal((5, 3, 2), ((int)done.Body["character"]!["excesses"]!["meet"]!, (int)done.Body["character"]!["excesses"]!["power"]!,
            (int)done.Body["character"]!["excesses"]!["defence"]!));
        Assert.DoesNotContain(Girls, girl => (ulong)girl!["id"]! == Free);
        // The two pieces beyond the tenth break are used up as well. The third stack wasn't part
        // of the request.
        Assert.Equal([0, 0, 1], player.Send("GET", "/character/materials").Body["materials"]!.AsArray().Select(stack => (int)stack!["amount"]!));
        // One card and 12 + 5 pieces make 18, at 100 each: 1800 of 30000.
        Assert.Equal(30000 - 18 * 20 * 5, (int)player.Send("GET", "/user").Body["user"]!["clubBudget"]!);

        Change("user", """{"clubBudget":0}""");
        Change("materials", """{"materials":[{"id":1,"characterId":2000011,"amount":5}]}""");
        Assert.Equal(Reason.NoBudget, Train("", """{"materialId":1,"amount":1}""").Code);
    }

    [Fact]
    public void Lessons_follow_one_another_and_those_without_a_slot_rest()
    {
        const int First = 13021, Second = 13022, OfSomebodyElse = 10051, NeverOffered = 30011;
        // Tried before the books are there, so that the price is what stands in the way.
        Assert.Equal(Reason.LessonTooDear, Teach(First).Code);
        Change("items",
            """{"items":[{"itemId":8000,"itemType":"SkillBook","amount":13,"expireAt":0},{"itemId":8001,"itemType":"SkillBook","amount":6,"expireAt":0}]}""");
        Change("user", """{"clubBudget":19000}""");
        // The second level can't be taken before the first.
        Assert.Equal(Reason.SkillTooHard, Teach(Second).Code);
        Assert.Equal(Reason.SkillTooHard, Teach(OfSomebodyElse).Code);
        Assert.Equal(Reason.LessonOver, Teach(NeverOffered).Code);

        // These refusals must cost nothing, because the budget is counted down to exactly 0 below.
        Assert.Equal([(First, true)], Learned(Teach(First)));
        Assert.Equal(Reason.SkillKnown, Teach(First).Code);
        // The higher level takes the place of the lower one instead of standing beside it.
        Assert.Equal([(Second, true)], Learned(Teach(Second)));
        Teach(13051);
        Assert.Equal([(Second, true), (13051, true), (13061, true)], Learned(Teach(13061)));
        Assert.Equal(0, (int)player.Send("GET", "/user").Body["user"]!["clubBudget"]!);
        Assert.Equal(Reason.LessonTooDear, Teach(13071).Code);
        Change("user", """{"clubBudget":3000}""");
        // Three learned skills are active. The fourth is learned and paid for but finds no slot,
        // so it rests.
        Assert.Equal([(Second, true), (13051, true), (13061, true), (13071, false)], Learned(Teach(13071)));
        // Skills after an inactive one are inactive, too.
        Change("items", """{"items":[{"itemId":8001,"itemType":"SkillBook","amount":9,"expireAt":0}]}""");
        Change("user", """{"clubBudget":90000}""");
        Assert.Equal([(Second, true), (13051, true), (13061, true), (13072, false)], Learned(Teach(13072)));

        Visitor.Answer Teach(int skill) => player.Send("PUT", $"/characters/1/skills/{skill}/exchange", "");
        // Leaves out the skills she was born with, as these lessons don't concern them.
        static IEnumerable<(int, bool)> Learned(Visitor.Answer answer) => answer.Body["character"]!["skills"]!.AsArray()
            .Where(skill => !(bool)skill!["isInborn"]!).Select(skill => ((int)skill!["skillId"]!, (bool)skill["active"]!));
    }

    [Fact]
    public void Notes_of_older_schools_are_still_there()
    {
        Change("items", """{"items":[{"itemId":2,"itemType":"SkillBook","amount":3,"expireAt":0},{"itemId":2,"itemType":"Medal","amount":4,"expireAt":0}]}""");
        var items = player.Send("GET", "/items").Body["items"]!.AsArray();
        // The old book number 2 comes back as 8001. The medal has the same number and keeps it, so
        // the type has to be looked at, too.
        Assert.Equal([8001, 2], items.Select(item => (int)item!["itemId"]!));
    }
}
