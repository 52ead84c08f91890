/*
 * Drives the global menu as a player would, by taps, keys and drags on a running game, and checks
 * where it leads, which cards it shows and when it refuses to open or close. The tests share the
 * fixture's game and two helpers: Open brings the menu up from a named button, and Press taps
 * inside it once it is up. Time has to be let pass between taps, or the next one does not register
 * as a new one. Several tests alter the player's data first and open the menu afterwards, so that
 * it is built from the altered data.
 */
using Quorvin.Scene;
using Quorvin.Tutorial;

namespace Quorvin.Title;

public sealed class GlobalMenuTests : GameFixture
{
    /// <summary>
    /// Waits both before the tap, so that it is not taken for part of an earlier one, and after the
    /// dialog has appeared, so that the caller can tap a card at once.
    /// </summary>
    void Open(string button)
    {
        game.Host.Seconds(0.6f);
        game.Tap(button);
        game.Until(() => game.Shows<GlobalMenuDialog>());
        game.Host.Seconds(0.6f);
    }

    [Fact]
    public void It_leads_from_anywhere_to_anywhere_and_then_only_home()
    {
        Places.Add(new("townmap", _ => { }) { Rank = () => 9 });
        Open("menuTab");
        game.Tap("mapButton");      // closed
        game.Host.Seconds(0.6f);
        // The refused tap must leave the menu standing, since the next tap needs one of its other
        // cards.
        Assert.True(game.Shows<GlobalMenuDialog>());
        game.Tap("characterMenuButton");
        game.Until(() => game.Shows<CharacterMenuScene>());
        game.Host.Seconds(0.6f);
        game.Tap("warehousesButton");
        game.Until(() => game.Shows<WarehousesTopScene>());
        Open("globalMenuButton");
        game.Tap("presentButton");
        game.Until(() => game.Shows<GiftScene>());
        game.Host.Seconds(0.6f);
        game.Tap("backButton");
        // Back from a scene reached through the menu goes home, not to the warehouses from which
        // the menu was opened.
        game.Until(() => game.Shows<MyPageScene>());
        Assert.True(game.Host.Find("homeTab").Get<Toggle>()!.IsOn);
    }

    [Fact]
    public void The_first_day_does_without_what_is_of_use_later()
    {
        // Two values for each day, item card first: day 1 gives true, false and day 2 gives true,
        // true.
        List<bool> seen = [];
        foreach (int days in (int[])[1, 2])
        {
            Player.User.User!.loginDaysCount = days;
            Open("menuTab");
            seen.AddRange(((string[])["itemButton", "charaStorageButton"]).Select(card => game.Host.Find("grid").Find(card)!.Find("card")!.Active));
            game.Host.Key(Key.Escape);
            // The old dialog has to be gone before the next round, or Open would find it and take
            // it for the new one.
            game.Until(() => DialogManager.FrontDialog == null);
        }
        Assert.Equal([true, false, true, true], seen);
    }

    [Fact]
    public void Escape_closes_it_and_it_opens_again()
    {
        // The second round shows that closing by key leaves nothing behind that keeps the menu
        // from opening.
        for (int i = 0; i < 2; i++)
        {
            Open("menuTab");
            game.Host.Key(Key.Escape);
            game.Until(() => DialogManager.FrontDialog == null);
            Assert.True(game.Shows<MyPageScene>());
        }
    }

    [Fact]
    public void It_counts_the_missions_done_since_home_asked()
    {
        game.Become("missions", new { totals = new { Login = 1, MatchWin = 9 } });
        Player.User.User!.loginDaysCount = 2;
        Open("menuTab");
        var badge = DialogManager.FrontDialog!.Object.Find("campaignMissionButton")!.InChildren<CountPopupBalloon>()!;
        Assert.Equal("2", badge.Object.InChildren<Text>()!.Value);
    }

    /// <summary>
    /// Only the first three active cells, in grid order, so hidden cards drop out and later ones
    /// are not compared.
    /// </summary>
    string Shown => string.Join(' ', game.Host.Find("grid").Children.Where(cell => cell.Active).Take(3).Select(cell => cell.Name));

    void Press(string button)
    {
        game.Tap(button);
        game.Host.Seconds(0.7f);
    }

    [Fact]
    public void The_player_arranges_its_cards_and_finds_them_so_again()
    {
        Open("menuTab");
        Press("openButton");
        Press("myPageButton");
        game.Host.Drag("mapButton", -176, 0);     // while it was being dragged, the card beside it has moved aside
        game.Host.Seconds(0.3f);
        Press("saveButton");
        game.Host.Seconds(3);
        game.Host.Key(Key.Escape);
        game.Host.Seconds(0.7f);
        Assert.Equal("gameButton mapButton drillButton", Shown);
        game.Host.Key(Key.Escape);
        game.Until(() => DialogManager.FrontDialog == null);

        // Empties the arrangement held in memory and asks for it again, so that the second check
        // sees what was saved and not what was left over.
        Player.GlobalMenuCustom.Clear();
        game.Send(new GlobalMenuCustomGetTask());
        Open("menuTab");
        Assert.Equal("gameButton mapButton drillButton", Shown);
    }

    /// Doors can't be opened while it is being arranged, and nothing is removed without a question.
    [Fact]
    public void One_card_has_to_stay()
    {
        Open("menuTab");
        Press("openButton");
        Press("hiddenAllMenuButton");
        // With every card hidden, saving brings up a question. Cancelling returns to the
        // arranging, where Escape asks as well, and only OK there leaves it, with the cards as
        // they were.
        Press("saveButton");
        Assert.True(game.Shows<OkCancelDialog>());
        Press("cancelButton");
        game.Host.Key(Key.Escape);
        game.Until(() => game.Shows<OkCancelDialog>());
        game.Host.Seconds(0.6f);
        Press("okButton");
        Assert.Equal("gameButton mapButton drillButton", Shown);
    }

    [Fact]
    public void It_asks_before_an_edited_line_up_is_lost()
    {
        SceneUtility.ChangeSceneByPath("order");
        game.Until(() => OrderFormationScene.CurrentInstance?.Draft.EditingOrder.Count > 0);
        // The right side is read before anything is assigned, so captain receives the old id while
        // the draft's becomes 0.
        var draft = OrderFormationScene.CurrentInstance!.Draft;
        (draft.EditingCaptainId, var captain) = (0, draft.EditingCaptainId);
        // Had the id been 0 already, the line above would have edited nothing and there would be
        // no change to ask about.
        Assert.NotEqual(0UL, captain);
        game.Host.Seconds(0.6f);
        game.Tap("globalMenuButton");
        game.Until(() => game.Shows<UnsavedLineUpDialog>());
    }

    [Fact]
    public void In_the_tutorial_it_stays_closed()
    {
        SceneUtility.ChangeSceneByPath("team");
        game.Until(() => game.Shows<CharacterMenuScene>());
        Player.TutorialProgress.Set(new() { progress = (int)TutorialProgress.TutorialGatcha });
        game.Host.Seconds(0.6f);
        game.Tap("globalMenuButton");
        // Gives a dialog time to appear, as the check for none would otherwise pass too early.
        game.Host.Seconds(1);
        Assert.Null(DialogManager.FrontDialog);
    }
}
