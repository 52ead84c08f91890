/*
 * Checks how a card changes for good: by awakening, by raising its talents and by entering the
 * hall of fame. The tests write the girl and the school's items into the stored school, send one
 * request and then read the girl again, because a refusal must leave her as she was. They work on
 * the card Target and rely on the constructor in the other part of the class, which takes the card
 * Free out of the line-up.
 */
using System.Text.Json.Nodes;
using Quorvin.Model;

namespace Quorvin.LocalServer;

// Awakenings, talents and the hall of fame.
public sealed partial class TrainingServerTests
{
    /// <summary>
    /// Character ids, which also serve as the id of the awakening that starts from them. An
    /// awakened girl has the next number, 1020010 becoming 1020011.
    /// </summary>
    const int Shortstop = 1020010, Catcher = 1030023;

    /// <summary>
    /// Asks the server anew at each use, so it shows the state after the last request. Keep it in a
    /// variable to compare several values of one state.
    /// </summary>
    JsonObject Girl => Girls.Single(girl => (ulong)girl!["id"]! == Target)!.AsObject();

    /// <summary>
    /// The key has ten digits, so card 3 is stored under card/0000000003.
    /// </summary>
    void Become(object changes) => Change($"card/{Target:D10}", changes);

    void Have(ItemType type, params (int Id, int Amount)[] items) =>
        Change("items", new { items = items.Select(item => new { itemType = type.ToString(), itemId = item.Id, amount = item.Amount, expireAt = 0 }) });

    static object Talent(int id, bool isInborn = true, bool active = true) => new { skillId = id, isInborn, active };

    /// <summary>
    /// The members are card ids separated by commas and go into the JSON as they are; an empty
    /// string gives an empty list.
    /// </summary>
    Visitor.Answer Awaken(int awakening, string members = "") =>
        player.Send("PUT", $"/characters/{Target}/awakenings/{awakening}", $$"""{"character_stuffs":[{{members}}]}""");

    [Fact]
    public void What_a_girl_has_earned_stays_when_she_awakens()
    {
        Become(new { level = 30, exp = 5000, favorite = true, excesses = new { meet = 2 },
            skills = new[] { Talent(30022), Talent(10011, isInborn: false, active: false) }, potential = new { willpower = 7 } });
        // Exactly what the awakening takes, so nothing is left of the five.
        Have(ItemType.AwakeningMaterial, (301, 5));
        var answer = Awaken(Shortstop);
        Assert.Equal(0, (int)answer.Body["items"]![0]!["amount"]!);
        var girl = Girl;
        Assert.Equal((Shortstop + 1, Shortstop + 1, 30, 5000, 1, true, 2),
            ((int)girl["characterId"]!, (int)girl["skinCharacterId"]!, (int)girl["level"]!, (int)girl["exp"]!, (int)girl["awakedCount"]!,
                (bool)girl["favorite"]!, (int)girl["excesses"]!["meet"]!));
        Assert.Equal(["30022 True", "10011 False"], girl["skills"]!.AsArray().Select(skill => $"{skill!["skillId"]} {skill["active"]!.GetValue<bool>()}"));
        // Potential she already had keeps its 7, while a value that wasn't set before has to come
        // out above zero.
        Assert.Equal((7, true), ((int)girl["potential"]!["willpower"]!, (int)girl["potential"]!["lucky"]! > 0));
        // The crystals are used up by now, yet the answer is about her level.
        Assert.Equal(Reason.LevelTooLow, Awaken(Shortstop).Code);       // a repeated request
    }

    /// <summary>
    /// Level 30, 5 crystals and a budget of 30000 are enough. In each row one of the three falls
    /// short, and the code has to name that one.
    /// </summary>
    [Theory]
    [InlineData(Reason.LevelTooLow, 29, 5, 30000)]
    [InlineData(Reason.NoAwakeningMaterials, 30, 4, 30000)]
    [InlineData(Reason.NoBudget, 30, 5, 4999)]
    public void Awakenings_are_refused(Reason code, int level, int crystals, int clubBudget)
    {
        Become(new { level });
        Have(ItemType.AwakeningMaterial, (301, crystals));
        Change("user", $$"""{"clubBudget":{{clubBudget}}}""");
        Assert.Equal(code, Awaken(Shortstop).Code);
        Assert.Equal(Shortstop, (int)Girl["characterId"]!);
    }

    /// <summary>
    /// Card 15 is free to be used, but this awakening asks for no members, so even she is refused
    /// instead of being lost for nothing.
    /// </summary>
    [Theory]
    [InlineData("1")]       // locked
    [InlineData("2")]       // in the line-up
    [InlineData("15")]
    [InlineData("99")]      // no such card
    public void An_awakening_uses_up_only_whom_it_asks_for(string member)
    {
        Become(new { level = 30 });
        Have(ItemType.AwakeningMaterial, (301, 5));
        int girls = Girls.Count;
        Assert.Equal(Reason.NoAwakeningMembers, Awaken(Shortstop, member).Code);
        Assert.Equal(girls, Girls.Count);
    }

    [Fact]
    public void Nobody_becomes_UR_in_the_line_up()
    {
        // The awakening from Shortstop succeeds without taking her out of the line-up, so it is
        // this step that the line-up forbids.
        Become(new { characterId = Catcher, level = 60 });
        Assert.Equal(Reason.InLineUp, Awaken(Catcher).Code);
    }

    /// <summary>
    /// The request names the skill she is thought to have and the level she shall reach. Resource 0
    /// pays with stones and 1 with gems. Where held is given, she has that skill instead of the one
    /// named.
    /// </summary>
    [Theory]
    [InlineData(0, 30020, 1, 0, 30)]
    [InlineData(0, 30021, 3, 0, 150)]                    // both levels have to be paid
    [InlineData(0, 30021, 3, 1, 0)]
    [InlineData(Reason.NoStones, 30021, 5, 0, 0)]                  // large stones are missing
    [InlineData(Reason.SkillDone, 30021, 1, 0, 0, 30022)]
    [InlineData(Reason.SkillDone, 30021, 3, 0, 0, 30022)]           // only the next level can be learned
    [InlineData(Reason.SkillDone, 30022, 2, 0, 0)]
    [InlineData(Reason.SkillClosed, 30020, 2, 0, 0)]                  // her worry has to end first
    [InlineData(Reason.SkillClosed, 30021, 6, 0, 0)]
    [InlineData(Reason.SkillClosed, 10011, 2, 0, 0, 30021)]           // it isn't her skill
    public void Talents_rise_for_stones_or_gems(Reason code, int skill, int levelTo, int resource, int smallStones, int held = 0)
    {
        Become(new { skills = new[] { Talent(held == 0 ? skill : held) } });
        Change("user", """{"freeStar":50,"purchasedStar":0,"skillPoints":{"small":400,"medium":90,"large":0}}""");
        var answer = player.Send("PUT", $"/characters/{Target}/skills/{skill}", $$"""{"levelTo":{{levelTo}},"resource":{{resource}}}""");
        Assert.Equal(code, answer.Code);
        // The other answers bring no new level or price to compare.
        if (code != 0) return;
        // The last digit of a skill's id is its level: 30021 raised to 3 is 30021 - 1 + 3 = 30023.
        Assert.Equal(skill - skill % 10 + levelTo, (int)Girl["skills"]![0]!["skillId"]!);
        Assert.Equal((400 - smallStones, resource == 1 ? 0 : 50),
            ((int)answer.Body["user"]!["skillPoints"]!["small"]!, (int)answer.Body["user"]!["freeStar"]!));
    }

    [Fact]
    public void The_hall_of_fame_perfects_talents_and_teaches_one_skill_at_a_time()
    {
        Visitor.Answer Learn(int skill) => player.Send("POST", $"/characters/{Target}/hall_of_fames/learn_skill", $$"""{"skill_id":{{skill}}}""");
        Visitor.Answer Induct() => player.Send("POST", $"/characters/{Target}/hall_of_fames", "{}");

        Become(new { characterId = Catcher + 1, level = 80, skills = new[] { Talent(30034), Talent(20045) } });
        Have(ItemType.TrainingMaterial, (1, 1));
        Assert.Equal(Reason.NotForHallOfFame, Induct().Code);
        // Names just the skills and relies on the character and level set above. With 30034 one
        // talent was still a level short of 5.
        Become(new { skills = new[] { Talent(30035), Talent(20045) } });
        Assert.Equal(Reason.NotForHallOfFame, Learn(40811).Code);
        // There was one piece of material, so the refused induction before can't have taken it.
        Assert.Equal(0, (int)Induct().Body["item"]!["amount"]!);
        Assert.Equal([40021, 40241], Girl["skills"]!.AsArray().Select(skill => (int)skill!["skillId"]!));
        Assert.Equal(Reason.NotForHallOfFame, Induct().Code);

        Assert.Equal(Reason.None, Learn(40811).Code);
        Assert.Equal(Reason.NotForHallOfFame, Learn(40821).Code);            // without the book
        Have(ItemType.SkillBook, (8004, 1));
        Assert.Equal(Reason.None, Learn(40821).Code);
        // The second skill takes the place of 40811, and the two from the induction stay.
        Assert.Equal([40021, 40241, 40821], Girl["skills"]!.AsArray().Select(skill => (int)skill!["skillId"]!));
    }
}
