/*
 * Places single layouts of the detail screens on the canvas of a running game, fills them with one
 * girl or bond, and reads back what they show. Place makes the copy and Words collects the texts
 * that carry a given object name. The expected values come from the master data or from the bond
 * itself, so most of the checks follow changes in that data.
 */
using Quorvin.Model;

namespace Quorvin.Scene;

/// The parts of a member's details, filled for one girl.
public sealed class DetailPartsTests : GameFixture
{
    T Place<T>(string layout) where T : Component => Layouts.Get(layout).Copy<T>(game.Host.Find("canvas"));

    /// <summary>
    /// The query is lazy: it reads the texts when the assertion goes through it, so it has to be
    /// used before the part is filled again.
    /// </summary>
    static IEnumerable<string> Words(Component part, string name) => part.Object.AllInChildren<Text>().Where(text => text.Object.Name == name)
        .Select(text => text.Value);

    [Fact]
    public void Pitches_begin_with_the_best_and_fielders_have_none()
    {
        var pitcher = Player.Character.GetCharacterById(1)!.DeepCopy();
        pitcher.breakingBalls = [new() { breakingBallId = 2, skilled = true }, new() { breakingBallId = 5 }, new() { breakingBallId = 1 }];
        var pitches = Place<BreakingBallDetail>("UI/BreakingBallDetail");
        pitches.Set(pitcher);
        // The expected titles keep the order of the girl's own list, 2, 5, 1, and not the order of
        // the ids.
        Assert.Equal(new[] { 2, 5, 1 }.Select(id => Master.BreakingBall.Get(id)!.title), Words(pitches, "words"));
        // The second girl is a fielder. The same part is filled again, so it also has to hide what
        // it showed for the pitcher.
        pitches.Set(Player.Character.GetCharacterById(2)!);
        Assert.False(pitches.Object.Active);
    }

    /// The line leads from the letter before it to the one after it.
    [Theory]
    [InlineData(2960, 0.95f)]
    [InlineData(4140, 0.14f)]
    [InlineData(20_000, 1)]
    public void A_bar_between_two_letters_is_as_full_as_the_way_is_long(int value, float full)
    {
        var line = Place<StatusChangeLine>("Growth/StatusChangeLine");
        // The same value is passed twice, so the bar stands still and its fill can be read at
        // once, within a tolerance of 0.01.
        line.Show(value, value);
        Assert.Equal(full, line.Object.Find<Gauge>("gauge").Value, 0.01f);
    }

    /// Even if it has shown a girl with fewer skills before.
    [Fact]
    public void Skills_come_before_free_slots_and_those_before_locked_ones()
    {
        var slots = Place<SkillsDetail>("UI/SkillsDetail");
        Show([11011], 2);
        // One skill in two open slots out of five leaves 2 - 1 = 1 free place and 5 - 2 = 3 locked
        // ones.
        Assert.Equal(["11011", "free", "locked", "locked", "locked"], Shown());
        Show([11011, 10131, 10051], 4);
        Assert.Equal(3, Shown().TakeWhile(place => place is not ("free" or "locked")).Count());
        // Now three skills fill three of four open slots, which leaves one free and one locked
        // place. The skills are only counted above, because StrongestFirst decides their order.
        Assert.Equal(["free", "locked"], Shown().Skip(3));

        // A place with a skill gives its id. Without one, the visibility of its "locked" object
        // tells a locked place from a free one.
        List<string> Shown() =>
            [.. slots.Cells.Select(place => place.Skill is { } skill ? $"{skill.skillId}" : place.Object.Find("locked")!.Active ? "locked" : "free")];
        void Show(int[] skills, int slotCount) => slots.Set([.. skills.Select(id => new Skill { skillId = id, active = true }).StrongestFirst()], slotCount, 5);
    }

    [Fact]
    public void Worries_stand_under_their_own_heading()
    {
        var girl = Player.Character.GetCharacterById(1)!.DeepCopy();
        var (worry, talent) = (Master.Skill.First(skill => skill.isWorry), Master.Skill.Get(30011)!);
        // The worry comes first in her list, so the order expected below can only come from the
        // part itself.
        girl.skills = [.. new[] { worry, talent }.Select(skill => new Skill { skillId = skill.id, isInborn = true, active = true })];
        var talents = Place<InbornSkillListPart>("UI/InbornSkillListPart");
        // Another girl is shown first, so that rows left over from her would appear in the final
        // list.
        talents.SetInbornSkills(Player.Character.GetCharacterById(2)!);
        talents.SetInbornSkills(girl);
        // This list and the arrow below only have to accept their values and survive the next two
        // steps; nothing is read from them.
        Place<SkillListPart>("UI/SkillListPart").SetSkills(girl);
        Place<PostingArrow>("UI/PostingArrow").SetByValue(3, 4);
        game.Host.Step(2);
        // The null in the middle is a row without a skill item, the heading between the talent and
        // the worry.
        Assert.Equal([talent.id, null, worry.id], talents.Object.Find("inbornSkillBase")!.Children.Select(row => row.Get<SkillTitleListItem>()?.Skill?.id));
    }

    [Fact]
    public void Bonds_count_together()
    {
        var effects = Place<LinkEffectStatusComponent>("UI/LinkEffectStatus");
        var bond = Bond(Model.Master.MemorialLink.Type.Status);
        effects.Set(bond, bond);
        Assert.Equal($"+{2 * bond.ToPitcherStatus().stamina}", Words(effects, "staminaText").Single());
        // Without this a bond worth nothing would pass the check above, because twice zero is
        // zero.
        Assert.True(bond.ToPitcherStatus().stamina > 0);

        var positions = Place<LinkEffectPositionComponent>("UI/LinkEffectPosition");
        positions.Set(Bond(Model.Master.MemorialLink.Type.Suitability));
        Assert.Equal((int)PositionSuitabilityEnum.DoubleCircle, (int)positions.Object.Find("starter")!.Get<SuitabilityMark>()!.Suitability);
    }

    /// <summary>
    /// Takes the first master row whose link has the wanted kind, and throws if there is none. The
    /// base character is set last, on the finished bond.
    /// </summary>
    static DummyMemorialLink Bond(Model.Master.MemorialLink.Type kind)
    {
        int id = Master.CharacterMemorialLink.First(row => row.MemorialLinkMaster?.LinkType == kind).id;
        var bond = new DummyMemorialLink { characterMemorialLinkId = id, characterId = 1010024, linkCharacterLevel = 60, level = 5,
            levelAffectedLinkCharaExcessCount = 5 };
        bond.SetBaseCharacter(Player.Character.GetCharacterById(2)!);
        return bond;
    }
}
