/*
 * Tests the member list from no members to 500: its order, scrolling, selection, count and
 * explanation, and the choosing and selling of cards. Found or a test's own Player.Character.Set
 * replaces the members, and Open then enters the scene and waits until the grid is ready.
 * List.GetCharacterList gives the expected order, while Seen and Now read from the cells what is
 * on the screen, so that the two can be compared. The properties look their objects up on each
 * access and so follow the game from scene to scene.
 */
using Quorvin.Model;
using Quorvin.Scene.CharacterList;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// The list of members in the game, for schools of all sizes.
public sealed class MemberListTests : GameFixture
{
    /// <summary>
    /// Marks the explanation as already shown, so that its dialog doesn't open over the list; the
    /// test of the explanation takes this back.
    /// </summary>
    public MemberListTests() => TutorialData.SetTipsDisplayed(TutorialTipsType.CharacterListExplanation, true);

    CharacterListScene List => game.Host.World.Scenes.Find<CharacterListScene>()!;
    GridViewControllerForCharaList Grid => List.GetGridViewController();
    Rect Content => Grid.Get<ScrollView>()!.Content!;
    string Name => game.Host.Find("characterNurtureStatus").Find("nameText")!.Get<Text>()!.Value;

    static void Found(int members)
    {
        // Steps through the cards seven at a time and wraps round at the end, so kinds may repeat.
        // Ids run from 1: i = 2 takes card 14, if there are that many, and gets id 3. The exp of 1
        // makes each card a trained one; untrained doubles would be laid under another card, and
        // the list would be shorter than the members asked for.
        var cards = Manager.Master.Character.ObjectList.Where(card => !card.IsMaterial()).ToArray();
        Player.Character.Set(
            new() { characters = [.. Enumerable.Range(0, members).Select(i => cards[i * 7 % cards.Length].CreateCharacter(1 + i % 30)).Index().Select(card =>
        {
            (card.Item.id, card.Item.exp) = ((ulong)card.Index + 1, 1);
            return card.Item;
        })] });
    }

    void Open(ulong selected = 0)
    {
        CharacterListScene.ChangeScene(CharacterListViewMode.Default, selected, SceneOption.None);
        game.Until(() => game.Shows<CharacterListScene>() && Grid.IsReady);
        game.Host.Seconds(1);
    }

    [Fact]
    public void A_card_names_its_marks_when_the_pointer_rests_on_it()
    {
        Open();
        var card = Grid.GetAllCharacterListItems().First(item => item.Object.ActiveInTree);
        game.Host.World.Input.Move(card.Rect.ScreenPosition);
        game.Host.Seconds(1);
        Assert.Equal(Position.GetPositionName(card.Model!.CharacterMaster!.MarkedPosition),
            game.Host.World.Scenes.Find<CardLegendWords>()!.Object.Find("position")!.Find<Text>("words").Value);
    }

    /// The visible members in reading order.
    ulong[] Seen()
    {
        // Half a second lets the cells follow a change of scroll position before they are read.
        game.Host.Seconds(0.5f);
        return Now();
    }

    /// <summary>
    /// Reads the cells as they stand, without letting time pass, so it can be used on single
    /// frames.
    /// </summary>
    ulong[] Now()
    {
        var view = Grid.Rect;
        // Size times (1 - pivot) is the way from the pivot to the upper corner; with a height of
        // 600 and a pivot of 0.5 the top edge is 300 above it. Screen Y grows upwards, so the
        // bottom is top minus height.
        float top = view.ToScreen(view.Size * (System.Numerics.Vector2.One - view.Pivot)).Y, bottom = top - view.Height;
        // A cell counts when its own screen point lies between the edges, and inactive cells are
        // left out. Rounding Y keeps cells of one row together despite small fractions; otherwise
        // such a fraction would outweigh X and mix up the order from left to right.
        return [.. Grid.GetAllCharacterListItems()
            .Where(cell => cell.Object.ActiveInTree && cell.Rect.ScreenPosition.Y < top && cell.Rect.ScreenPosition.Y > bottom)
            .OrderByDescending(cell => MathF.Round(cell.Rect.ScreenPosition.Y)).ThenBy(cell => cell.Rect.ScreenPosition.X).Select(cell => cell.Model!.Id)];
    }

    [Fact]
    public void An_empty_list_leads_to_its_filter()
    {
        Found(0);
        Open();
        game.Tap("filterDoor");
        game.Until(() => game.Shows<CharacterSortDialog>());
    }

    [Fact]
    public void Untrained_second_cards_lie_under_the_first_until_single_ones_are_chosen()
    {
        var cards = Manager.Master.Character.ObjectList.Where(card => !card.IsMaterial() && card.Rarity == RarityEnum.R).ToArray();
        // The ids are 9001 to 9004, and just 9002 has exp. It stays on top with the untrained 9001
        // and 9003 beneath it, hence Doubles is 2; 9004 is another card, so the list has two
        // entries while the count still says 4.
        Player.Character.Set(new() { characters = [.. new[] { cards[0], cards[0], cards[0], cards[1] }.Index().Select(card =>
        {
            var member = card.Item.CreateCharacter(1);
            (member.id, member.exp) = ((ulong)card.Index + 9001, card.Index == 1 ? 10 : 0);
            return member;
        })] });
        Open();
        Assert.Equal(2, List.GetCharacterList().Count);
        Assert.Equal(2, Grid.FindCharacterListStatus(9002)!.Doubles);
        Assert.Equal("4", game.Host.Find("characterNumText")!.Get<Text>()!.Value);
        game.Tap("moreButton");
        game.Tap("lockButton");
        game.Until(() => Grid.IsReady && List.GetCharacterList().Count == 4);
    }

    [Theory]
    [InlineData(0), InlineData(1), InlineData(8), InlineData(25), InlineData(200)]
    public void Everybody_is_there_in_order_however_the_player_scrolls(int members)
    {
        Found(members);
        Open();
        ulong[] all = [.. List.GetCharacterList().Select(card => card.id)];
        Assert.Equal(members, all.Length);
        Assert.Equal(members == 0, game.Sees("emptyAlertText"));

        // Slowly, in jumps, and back.
        float end = Math.Max(0, Content.Height - Grid.Rect.Height);
        // When the members fit the grid, end is 0 and each share means the top, so first and last
        // must both be in view.
        foreach (float share in (float[])[0, 0.01f, 0.03f, 0.5f, 1, 0.99f, 0.2f, 0.15f, 1, 0])
        {
            Content.Position = Content.Position with { Y = share * end };
            ulong[] seen = Seen();
            // The first visible member fixes the place in the full order; from there the screen
            // must show an unbroken run, with no member missing, doubled or swapped.
            if (members == 0) Assert.Empty(seen);
            else Assert.Equal(all.Skip(Array.IndexOf(all, seen[0])).Take(seen.Length), seen);
            if (share == 1 && members > 0) Assert.Equal(all[^1], seen[^1]);
            if (share == 0 && members > 0) Assert.Equal(all[0], seen[0]);
        }
    }

    [Fact]
    public void No_row_is_missing_for_a_frame_however_fast_the_wheel_turns()
    {
        Found(500);
        Open();
        ulong[] all = [.. List.GetCharacterList().Select(card => card.id)];
        game.Host.World.Input.Move(Grid.Rect.ScreenPosition);
        foreach (int turn in (int[])[-40, -3, 25, 30])
        {
            float place = Grid.Place;
            game.Host.World.Input.Turn(turn);
            for (int i = 0; i < 30; i++)
            {
                game.Step();
                ulong[] seen = Now();
                Assert.InRange(seen.Length, 21, 28);
                Assert.Equal(all.Skip(Array.IndexOf(all, seen[0])).Take(seen.Length), seen);
            }
            // Without movement the frame checks above would prove nothing about scrolling.
            Assert.NotEqual(place, Grid.Place);
        }
    }

    [Fact]
    public void She_who_was_chosen_is_found_again()
    {
        game.Become("user", new { loginDaysCount = 2 });
        Found(200);
        Open();
        // Place 180 lies far below the first screen, so the list has to scroll by itself to show
        // her.
        ulong last = List.GetCharacterList()[180].id;
        Open(selected: last);
        Assert.Contains(last, Seen());
        Assert.Equal(Player.Character.GetCharacterById(last)!.ProfileMaster!.FullName, Name);

        // Another mode has its own selection.
        string name = Name;
        game.Tap("moreButton");
        game.Tap("lockButton");
        game.Host.Seconds(0.6f);
        Assert.NotEqual(name, Name);
        game.Host.Key(Key.Escape);
        game.Host.Seconds(0.6f);
        Assert.Equal(name, Name);

        // When the order is reversed, the list begins at its top, and she stays selected.
        game.Tap("sortButton");
        Assert.Contains(List.GetCharacterList()[0].id, Seen());
        Assert.True(Grid.FindCharacterListStatus(last)!.IsFrameTarget);
        Assert.Single(Grid.GetCharacterElements(), element => element.IsFrameTarget);
    }

    [Fact]
    public void The_player_comes_back_to_the_place_that_she_left()
    {
        Found(200);
        Open();
        game.Tap("1");
        string chosen = Name;
        Content.Position = Content.Position with { Y = 2000 };
        ulong[] seen = Seen();
        OtherScene.ChangeScene();
        game.Until(() => game.Shows<OtherScene>());
        SceneManager.I.ChangePrevious();
        game.Until(() => game.Shows<CharacterListScene>() && Grid.IsReady);
        Assert.Equal(seen, Seen());
        Assert.Equal(chosen, Name);
    }

    [Fact]
    public void The_way_back_leads_over_the_menu_of_the_team()
    {
        game.Tap("teamTab");
        game.Until(() => game.Shows<CharacterMenuScene>());
        game.Host.Seconds(0.6f);
        game.Tap("characterListButton");
        game.Until(() => game.Shows<CharacterListScene>() && Grid.IsReady);
        game.Host.Seconds(0.6f);
        game.Host.Key(Key.Escape);
        game.Until(() => game.Shows<CharacterMenuScene>());
        game.Host.Seconds(0.6f);
        game.Host.Key(Key.Escape);
        game.Until(() => game.Shows<MyPageScene>());
    }

    [Fact]
    public void A_full_school_counts_in_red()
    {
        Found(12);
        Player.User.User!.characterCapacity = 12;
        Open();
        Player.User.User!.characterCapacity = 12;
        List.UpdateCharacterNum();
        string Count() => game.Host.Find("characterNumText").Get<Text>()!.Value;
        Assert.Contains("<color", Count());
        // 12 of 12 is full and coloured; with room for 13 the same 12 must be plain text.
        // UpdateCharacterNum is called after each change to write the text again.
        Player.User.User!.characterCapacity = 13;
        List.UpdateCharacterNum();
        Assert.Equal("12", Count());
    }

    [Fact]
    public void Whoever_would_be_one_too_many_is_refused_with_the_reason()
    {
        var kind = Manager.Master.Character.ObjectList.First(card => !card.IsMaterial() && card.Rarity == RarityEnum.R);
        Player.Character.Set(new() { characters = [.. Enumerable.Range(9001, 101).Select(i =>
        {
            var card = kind.CreateCharacter(1);
            card.id = (ulong)i;
            return card;
        })] });
        CharacterListScene.ChangeScene(CharacterListViewMode.Sell, 0, SceneOption.None);
        game.Until(() => game.Shows<CharacterListScene>() && Grid.IsReady);
        game.Host.Seconds(1);
        game.Tap("sparesButton");
        Assert.Equal("99", game.Host.Find("selectedCountText").Get<Text>()!.Value);
        // Two of the 101 cards are still free after 99 were chosen. The click handler is called
        // directly with one of them, wherever on the list its cell is.
        Grid.OnNodeButtonClicked!(Grid.GetAllCharacterListItems().OfType<CharacterListItemRectangular>()
            .First(cell => cell.CharacterListStatus is { IsDeleteTarget: false }));
        game.Until(() => DialogManager.FrontDialog != null);
        Assert.Contains(DialogManager.FrontDialog!.Object.AllInChildren<Text>(), text => text.Value == Localize.I.Format("MostChosen", 99));
    }

    [Theory]
    [InlineData(false, "Release")]
    [InlineData(true, "Sell what")]
    public void Members_leave_and_things_are_sold(bool thing, string question)
    {
        var card = Manager.Master.Character.ObjectList.First(card => card.IsMaterial() == thing).CreateCharacter(1);
        card.id = 1;
        Player.Character.Set(new() { characters = [card] });
        CharacterSellConfirmDialog.Open(new() { selectedItems = [1] });
        game.Until(() => DialogManager.FrontDialog is CharacterSellConfirmDialog);
        Assert.StartsWith(question, game.Host.Find("question").Get<Text>()!.Value);
    }

    [Theory]
    [InlineData(new ulong[] { 1 }, "The girls all stay")]
    [InlineData(new ulong[] { 1, 2 }, "leaves for good")]
    public void Who_has_another_card_stays(ulong[] leaving, string words)
    {
        // Both cards are made from one row and so are the same girl. With card 1 gone she still
        // has card 2; only when both go does she leave.
        var row = Manager.Master.Character.ObjectList.First(card => !card.IsMaterial());
        Player.Character.Set(new() { characters = [.. new ulong[] { 1, 2 }.Select(id =>
        {
            var card = row.CreateCharacter(1);
            card.id = id;
            return card;
        })] });
        CharacterSellConfirmDialog.Open(new() { selectedItems = [.. leaving] });
        game.Until(() => DialogManager.FrontDialog is CharacterSellConfirmDialog);
        Assert.Contains(words, game.Host.Find("question").Get<Text>()!.Value);
    }

    [Fact]
    public void The_list_is_explained_once_it_is_long()
    {
        Found(30);
        game.Become("user", new { loginDaysCount = 2 });
        TutorialData.SetTipsDisplayed(TutorialTipsType.CharacterListExplanation, false);
        Found(20);
        Open();
        Assert.Null(DialogManager.FrontDialog);
        // 20 members were too few for the explanation and 60 are enough; since it hadn't been
        // shown at 20, it is still due here.
        Found(60);
        Open();
        game.Until(() => game.Shows<Dialog.TutorialCommentaryDialog>());
        while (game.Shows<Dialog.TutorialCommentaryDialog>())
        {
            game.Tap("nextbutton");
            game.Host.Seconds(0.6f);
        }
        Open();
        Assert.True(game.Shows<CharacterListScene>());
        Assert.Null(DialogManager.FrontDialog);
    }
}
