/*
 * Tests sorting and filtering in the member list by way of the game's own buttons and keys. The
 * constructor sets up a user past the first day and enters the list through Visit, so each test
 * starts there with no dialog open. Shown and Badge then read the result from the scene. Tests
 * that need to see whether a choice is kept go to MyPageScene and call Visit again.
 */
using Quorvin.Model;
using Quorvin.Scene.CharacterList;

namespace Quorvin.Scene;

/// The player sorts and filters the members of the club.
public sealed class MemberFilterTests : GameFixture
{
    public MemberFilterTests()
    {
        game.Become("user", new { loginDaysCount = 2 });        // there is nothing to sort on the first day
        Visit();
    }

    void Visit()
    {
        CharacterListScene.ChangeScene(CharacterListViewMode.Default, 0, SceneOption.None);
        // Either the list or its explanation may come up first; the loop below taps through
        // whatever dialogs are open, so they can't cover the buttons.
        game.Until(() => game.Shows<CharacterListScene>() || game.Shows<TutorialCommentaryDialog>());
        game.Host.Seconds(1);
        while (DialogManager.FrontDialog != null) Tap("nextbutton");
    }

    void Escape()
    {
        game.Host.Key(Key.Escape);
        game.Host.Seconds(0.7f);
    }

    List<Character> Shown => game.Host.World.Scenes.Find<GridViewControllerForCharaList>()!.GetCharacters().OfType<Character>().ToList();

    string Badge => game.Host.Find("filteringButton").Find("badge") is { Active: true } badge ? badge.InChildren<Text>()!.Value : "";

    [Fact]
    public void Tabs_and_the_direction_change_the_list_at_once_and_stay()
    {
        // OrderByDescending is stable, so cards of equal rarity keep their places; the list equals
        // its own sorted copy exactly when rarity never rises from one card to the next.
        Assert.Equal(Shown.OrderByDescending(card => card.Rarity), Shown);
        Tap("sortButton");
        Assert.Equal(Shown.OrderBy(card => card.Rarity), Shown);
        Tap("infielder");
        Assert.All(Shown, card => Assert.Equal(Position.Group.Infielder, card.GetThumbnailPositionGroup()));
        game.Host.Key(Key.Q);
        game.Host.Seconds(0.7f);
        Assert.All(Shown, card => Assert.Equal(Position.Group.Catcher, card.GetThumbnailPositionGroup()));
        var before = Shown;

        MyPageScene.ChangeScene();
        game.Until(() => game.Shows<MyPageScene>());
        Visit();
        Assert.Equal(before, Shown);
        Tap("all");
        Assert.Equal(Player.Character.Characters.Count, Shown.Count);
    }

    [Fact]
    public void The_dialog_changes_the_list_only_when_the_player_settles_on_it()
    {
        int all = Shown.Count;
        Tap("filteringButton");
        Tap("currentN");
        Tap("sortButtonPriority2");
        // The first Escape closes just the choice of the second key and leaves the dialog; the
        // second closes the dialog too and drops the currentN change.
        Escape();
        Assert.IsType<CharacterSortDialog>(DialogManager.FrontDialog);
        Escape();
        Assert.Null(DialogManager.FrontDialog);
        Assert.Equal((all, ""), (Shown.Count, Badge));

        Tap("filteringButton");
        Tap("sortButtonPriority1");
        Tap("closeButton");
        Assert.Null(DialogManager.FrontDialog);

        Tap("filteringButton");
        Tap("currentN");
        Tap("addButton");
        Tap("submitButton");
        // The currentN switch and the added condition count one each.
        Assert.Equal("2", Badge);
        Assert.True(Shown.Count < all);

        Tap("filteringButton");
        Tap("resetButton");
        Tap("submitButton");
        Assert.Equal((all, ""), (Shown.Count, Badge));
    }

    [Fact]
    public void Sorted_by_form_each_card_shows_it()
    {
        Assert.DoesNotContain(Cards, card => card.ShowsForm);
        // The key is written to the saved settings, not chosen in the dialog, so the scene has to
        // be left and entered anew to take it up.
        new Conditions(Conditions.ConditionType.MYPAGE) { SortPriority1 = SortItem.Condition }.SavePrefs();
        MyPageScene.ChangeScene();
        game.Until(() => game.Shows<MyPageScene>());
        Visit();
        Assert.All(Cards, card => Assert.True(card.ShowsForm));
    }

    IEnumerable<CharacterListItemRectangular> Cards =>
        game.Host.World.Scenes.Find<GridViewControllerForCharaList>()!.Object.AllInChildren<CharacterListItemRectangular>().Where(card => card.Model != null);

    [Fact]
    public void How_well_she_fits_a_place_sorts_only_where_one_is_filled()
    {
        Tap("filteringButton");
        Tap("sortButtonPriority1");
        var offered = game.Host.Find("itemSelectField").AllInChildren<Text>().Select(text => text.Value).ToList();
        Assert.Contains(SortItem.Condition.Label, offered);
        Assert.DoesNotContain(SortItem.DefenceSuitability.Label, offered);
    }
}
