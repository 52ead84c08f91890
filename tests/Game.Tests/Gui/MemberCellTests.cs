/*
 * Tests one card cell of a member list together with the decoration controller that adds locks,
 * reasons and bonus marks to it. The constructor shows a controller with a single cell, and Fill
 * puts a character into it in two steps: the cell takes the character first, then the decoration
 * reads it from the cell. Seen, Words and Reason report what is visible. Cards come from
 * School.Own, and tests also change the player's shared data directly.
 */
using Quorvin.Model;

namespace Quorvin;

/// A card in a list of members.
public sealed class MemberCellTests
{
    readonly TestHost host = School.Open();
    readonly CharacterListItemRectangular cell;
    readonly ListItemRectangularDecorationController decoration;

    public MemberCellTests()
    {
        decoration = host.Show("""
            <Object size="300x300" component="ListItemRectangularDecorationController ListItemRectangularStatusMode">
              <Button name="cell" use="CharacterList/CharacterListItemRectangular" at="50,50" />
            </Object>
            """).Get<ListItemRectangularDecorationController>()!;
        cell = decoration.ListItems[0];
    }

    Character Fill(Character character)
    {
        cell.SetCharacter(new CharacterListElement { Chara = character });
        decoration.SetCharacterInfo(cell);
        // Lets the card's pop-up animation finish, since it starts at a scale of zero.
        host.Seconds(0.4f);
        return character;
    }

    /// <summary>
    /// Looks at the whole branch, so a part under a hidden parent counts as unseen.
    /// </summary>
    bool Seen(string part) => cell.Object.Find(part)!.ActiveInTree;
    string Words(string part) => cell.Object.Find(part)!.Get<Text>()!.Value;

    /// Only the most important reason is shown.
    string? Reason => Seen("reason") ? cell.Object.Find("reason")!.Get<UnselectableReasonText>()!.Shown.ToString() : null;

    [Fact]
    public void Who_is_needed_elsewhere_cannot_be_chosen()
    {
        var starter = Player.Team.GetCharactersInOrder()[0];
        var trainee = School.Own(1040010);
        Player.SuccessOrder.Set(new() { Orders = [new() { Characters = [new() { id = starter.id }, new() { id = trainee.id }] }] });
        (decoration.IncludeInOrderLock, decoration.OrderSelected, decoration.HallOfFameCharacter) = (true, true, true);
        // The starter now has three reasons at once: the line-up, the success order and the hall
        // of fame. InOrder must win over the others.
        starter.isHallOfFame = true;

        Fill(starter);
        Assert.Equal(("InOrder", true, true), (Reason, cell.IsLock, Seen("unselectableBg")));
        Fill(trainee);
        Assert.Equal(("InSuccessOrder", true, false), (Reason, cell.IsLock, Seen("successOrderSelectedBand")));
        // Applies to the cell already on show, without filling it again: the lock goes and the
        // band appears instead.
        decoration.SetCharactersInSuccessOrderSelectable(true);
        Assert.Equal((null, false, false, true), (Reason, cell.IsLock, Seen("unselectableBg"), Seen("successOrderSelectedBand")));
        Fill(School.Own(1050011));
        Assert.Equal((null, false, false), (Reason, cell.IsLock, Seen("unselectableBg")));
    }

    [Fact]
    public void A_copy_stands_there_though_she_was_just_popping_up()
    {
        cell.SetCharacter(School.Own(1050011), skinOn: true);
        // No time has passed, so the card is still at the first frame of its pop-up. A copy taken
        // now must have full size, or it would stay invisible without an animation of its own.
        Assert.Equal(0, cell.Rect.Scale.X);
        Assert.Equal(1, cell.Object.Copy(cell.Object.Parent).Rect.Scale.X);
    }

    /// <summary>
    /// Cells are reused while scrolling. The first card turns on as many marks as possible, and a
    /// plain one then takes its place, so anything not reset shows up as a leftover.
    /// </summary>
    [Fact]
    public void A_cell_keeps_nothing_of_whom_it_showed_before()
    {
        var star = School.Own(1010024, 99);
        star.favorite = true;
        PlayerCharacter.newCharacter.Add(star);
        // Stays on for the second card as well, so the lock marks must vanish because of the card,
        // not the setting.
        decoration.Lock = true;
        cell.SetCharacter(new CharacterListElement { Chara = star, IsDeleteTarget = true, DeleteFlagNumber = 3, IsFrameTarget = true });
        decoration.SetCharacterInfo(cell);
        cell.SetMode(CharacterStatusList.Mode.Status, animation: false);
        string[] marks = ["urEffect", "newTag", "lockTarget", "unselectableBg", "selectedDeleteTarget", "selectedDeleteTargetWithNumber"];
        Assert.All(marks, mark => Assert.True(Seen(mark), mark));
        Assert.Equal(("MAX", "3"), (Words("levelText"), Words("numberText")));
        var look = cell.Object.Find("characterImage")!.Get<Image>()!.Picture;

        var daruma = Fill(School.Own(2000011));
        // The condition is added here because this second card shows none.
        Assert.All(marks.Append("condition"), mark => Assert.False(Seen(mark), mark));
        Assert.Equal(("1", daruma.CharacterMaster!.asKnownAs), (Words("levelText"), Words("nameText")));
        Assert.NotSame(look, cell.Object.Find("characterImage")!.Get<Image>()!.Picture);
    }

    /// <summary>
    /// The card runs through six faces: the level, a first status, four more, and back. Each turn
    /// is given 0.4 seconds to finish before the cell is read.
    /// </summary>
    [Fact]
    public void A_turned_card_tells_its_statuses_instead_of_the_level()
    {
        var status = decoration.Get<ListItemRectangularStatusMode>()!;
        Fill(School.Own(1010024, 10));
        var picture = cell.Object.Find("statusImage")!.Get<Image>()!;
        cell.SetAttentionParameterMode(CharacterListItemRectangular.AttentionParameterMode.Excesses);
        Assert.True(Seen("excessText"));
        status.NextStatusMode();
        host.Seconds(0.4f);
        // The excess text belongs to the level face alone, and a scale of 1 shows that the card
        // has turned fully round.
        Assert.Equal((false, true, 1), (Seen("excessText"), picture.Picture != null, cell.Rect.Scale.X));
        for (int turn = 0; turn < 4; turn++)     // her skills, her practice card, and the two cards that she sells
        {
            status.NextStatusMode();
            host.Seconds(0.4f);
            Assert.NotNull(picture.Picture);
        }
        status.NextStatusMode();
        host.Seconds(0.4f);
        Assert.Equal((true, null), (Seen("excessText"), picture.Picture));
    }

    [Fact]
    public void What_a_card_brings_as_material_is_told_one_after_the_other()
    {
        Fill(School.Own(1010011));
        cell.SetMaterialLevelUpBonusIndication([LevelupBonusEnum.Exp, LevelupBonusEnum.Ability]);
        var told = new List<int>();
        // The wait stands in the loop's last part, so the first bonus is read at once and the
        // others 1.5 seconds apart; after the last bonus the first returns.
        for (int i = 0; i < 3; i++, host.Seconds(1.5f)) told.Add(cell.GetBonusSuffix());
        Assert.Equal([0, 1, 0], told);
        // A locked card cannot serve as material, so its bonus disappears even though the bonuses
        // are still set.
        cell.SetLock(true);
        Assert.False(Seen("levelUpBonus"));
        cell.SetLock(false);
        cell.SetMaterialLevelUpBonusIndication([]);
        Assert.False(Seen("levelUpBonus"));
    }

    [Fact]
    public void On_the_first_day_no_only_card_of_a_girl_is_marked_as_material()
    {
        var target = School.Own(1010011);
        (decoration.LevelupBonus, decoration.levelUpTargetCharacterId) = (true, target.id);
        // Taken before the new card is added; otherwise the search below could not tell whom the
        // player lacks.
        var club = Player.Character.Characters.Select(card => card.CharacterProfileId).ToHashSet();
        // Picks a card that would give the target a bonus by element and rarity, of a girl the
        // player does not have yet.
        int friend = Master.Character.First(card => card.element == target.CharacterMaster!.element && card.rarity == target.CharacterMaster.rarity
            && card.combineStuffCharacter == 0 && !club.Contains(card.characterProfileId)).id;
        Player.User.User!.loginDaysCount = 0;
        Fill(School.Own(friend));
        Assert.False(Seen("levelUpBonus"));
        // Now there are two cards of her, so one can be spared even on the first day.
        Fill(School.Own(friend));
        Assert.True(Seen("levelUpBonus"));

        // Back to a single card of her, so the mark that follows is owed to the login days alone.
        Player.Character.Characters.RemoveAt(Player.Character.Characters.Count - 1);
        Player.User.User.loginDaysCount = 2;
        Fill(Player.Character.Characters[^1]);
        Assert.True(Seen("levelUpBonus"));
    }

    [Fact]
    public void A_new_look_of_a_girl_is_seen_wherever_her_card_is()
    {
        var star = Fill(School.Own(1010024));
        var image = cell.Object.Find("characterImage")!.Get<Image>()!;
        var before = image.Picture;
        star.skinCharacterId = 1030024;
        // The card is not filled again: the cell notices the changed look by itself within one
        // step.
        host.Step();
        Assert.NotSame(before, image.Picture);
    }

    /// <summary>
    /// A character made straight from the master data is not owned, and its condition must be
    /// explained by no text instead of failing.
    /// </summary>
    [Fact]
    public void Whoever_is_only_offered_has_no_form_yet() =>
        Assert.Equal("", ConditionMark.Explain((Model.Enum.Condition)Manager.Master.Character.Get(1010011)!.CreateCharacter(1).Condition));
}
