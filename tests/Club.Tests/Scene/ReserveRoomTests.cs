/*
 * Moves girls between the roster, the reserve and the way out of the school, and checks who can be
 * chosen for it. The constructor frees one girl from the team, makes her the home character and
 * opens the reserve's entrance, where a test starts unless it goes to a list of its own. TapGirl
 * chooses by card id and Chosen reads the counter, so a refused choice shows as a count that stays
 * at 0. The later tests start from the warning about a full roster.
 */
using Quorvin.Scene.CharacterList;

namespace Quorvin.Scene;

/// One girl is no longer in the team.
public sealed class ReserveRoomTests : GameFixture
{
    /// <summary>
    /// Free is the girl the constructor takes out of the team. The other two must be refused by the
    /// reserve.
    /// </summary>
    const ulong Free = 15, OnTheBench = 14, Partner = 1;

    public ReserveRoomTests()
    {
        TakeOut(Free);
        // Makes her the home character, so that the first test can see who takes that place when
        // she goes.
        game.Send(new HomeCharacterTask(Free));
        WarehousesTopScene.ChangeScene();
        game.Until(() => game.Shows<WarehousesTopScene>());
    }

    /// <summary>
    /// A short tap chooses or releases a girl, a press of one second opens her details. Throws if
    /// no cell in the list shows her.
    /// </summary>
    void TapGirl(ulong id, float seconds = 0.1f)
    {
        var card = game.Roots.SelectMany(root => root.AllInChildren<CharacterListItemRectangular>()).First(cell => cell.Model?.Id == id);
        // Taps go by name, so the cell bears this one for the moment of the tap. It is taken away
        // afterwards, or the next call could find two girls.
        card.Object.Name = "girl";
        game.Host.Tap("girl", seconds);
        game.Host.Seconds(0.7f);
        card.Object.Name = "";
    }

    void Enter<T>(string door) where T : Component
    {
        Tap(door);
        game.Until(() => game.Shows<T>());
        game.Host.Seconds(1);
    }

    void EnterList(CharacterListViewMode mode)
    {
        CharacterListScene.ChangeScene(mode, 0, SceneOption.None);
        SkipTips();
    }

    void SkipTips()
    {
        // Either may come first: the list itself or an explanation before it. The wait after it
        // gives an explanation time to open before the loop closes them one by one.
        game.Until(() => game.Shows<CharacterListScene>() || game.Shows<TutorialCommentaryDialog>());
        game.Host.Seconds(1);
        while (DialogManager.FrontDialog != null) Tap("nextbutton");
    }

    void Warn()
    {
        game.Host.Seconds(1);
        CharacterCapacityWarningDialog.Open();
        game.Host.Seconds(1);
    }

    string Chosen => game.Host.Find("selectedCountText").Get<Text>()!.Value;

    [Fact]
    public void A_girl_goes_to_the_reserve_comes_back_and_leaves_the_school()
    {
        Enter<CharacterListScene>("putIn");
        foreach (ulong id in new[] { OnTheBench, Partner }) TapGirl(id);
        // A girl on the bench and the partner can't be chosen, so the counter doesn't move.
        Assert.Equal("0", Chosen);
        TapGirl(Free);
        Tap("confirmButton");
        Tap("okButton");
        Assert.Null(Player.Character.GetCharacterById(Free));
        // The free girl was the home character, and the captain has taken her place.
        Assert.Equal(Player.Team.Data!.order!.CaptainId, Player.Mypage.Data!.mypage!.playerHomeCharacterId);

        game.Host.Key(Key.Escape);
        game.Until(() => game.Shows<WarehousesTopScene>());
        game.Host.Seconds(1);
        Assert.Equal("1/100", game.Host.Find("warehousesCount").Get<Text>()!.Value);
        Enter<WarehousesListScene>("putOut");
        Tap("pitcher");
        // She is the only one in the reserve and no pitcher, so this filter leaves nobody. The
        // next tap shows all again, or she couldn't be chosen.
        Assert.Equal(Localize.I.Get("MemberNobody"), game.Host.Find("emptyAlertText").InChildren<Text>()!.Value);
        Tap("all");
        TapGirl(Free);
        Tap("confirmButton");
        Assert.NotNull(Player.Character.GetCharacterById(Free));

        ulong budget = Player.User.User!.clubBudget;
        EnterList(CharacterListViewMode.Sell);
        TapGirl(Free);
        // The amount is shown with separators, which a plain Parse of this type may refuse: 1,200
        // is read as 1200. It has to be read before the sale, since it is the price of the present
        // choice.
        ulong price = ulong.Parse(game.Host.Find("budget").Find("amount")!.Get<Text>()!.Value, System.Globalization.NumberStyles.AllowThousands);
        Tap("confirmButton");
        Tap("submitButton");
        Tap("closeButton");
        Assert.Equal(budget + price, Player.User.User!.clubBudget);
        Assert.Null(Player.Character.GetCharacterById(Free));
        Assert.Equal("0", Chosen);
    }

    [Fact]
    public void Nobody_goes_to_a_full_reserve_and_a_refusal_keeps_the_player_there()
    {
        int capacity = Player.User.User!.warehouseCapacity;
        Enter<CharacterListScene>("putIn");
        TapGirl(Free);
        // Changes only what the game knows, not the server. The capacity is checked when a girl is
        // tapped, so she is released and tapped anew.
        Player.User.User!.warehouseCapacity = 0;
        Tap("clearButton");
        TapGirl(Free);
        Tap("okButton");
        Assert.Equal("0", Chosen);

        Player.User.User!.warehouseCapacity = capacity;
        game.Host.Key(Key.Escape);
        game.Until(() => game.Shows<WarehousesTopScene>());
        game.Host.Seconds(1);
        Enter<CharacterListScene>("putIn");
        TapGirl(Free);
        Tap("confirmButton");
        game.Send(new MypageUpdateTask(Free, 16));      // she has become the partner elsewhere
        // The first button sends the request, which the server refuses because of the change
        // above; the second closes the message. List and choice must outlast it.
        Tap("okButton");
        Tap("okButton");
        Assert.True(game.Shows<CharacterListScene>());
        Assert.Equal("1", Chosen);
    }

    [Fact]
    public void Favorites_are_kept_only_when_the_player_says_so()
    {
        EnterList(CharacterListViewMode.Lock);
        TapGirl(Free);
        // A tap only marks her. The favorite is set when the list is submitted.
        Assert.False(Player.Character.GetCharacterById(Free)!.favorite);
        Tap("submitButton");
        Tap("closeButton");
        Assert.True(Player.Character.GetCharacterById(Free)!.favorite);
        Tap("moreButton");
        Tap("sellButton");
        TapGirl(Free);
        // A favorite can't be chosen for leaving the school.
        Assert.Equal("0", Chosen);
    }

    [Fact]
    public void Who_becomes_a_favorite_in_her_details_is_chosen_no_longer()
    {
        EnterList(CharacterListViewMode.Sell);
        TapGirl(Free);
        Assert.Equal("1", Chosen);
        // The long press opens her details while she is chosen. Locking her there must take her
        // out of the choice, and a new tap must not bring her back.
        TapGirl(Free, seconds: 1);
        Tap("lockCharacterButton");
        game.Host.Key(Key.Escape);
        game.Host.Seconds(0.7f);
        Assert.Equal("0", Chosen);
        TapGirl(Free);
        Assert.Equal("0", Chosen);
    }

    [Fact]
    public void Who_becomes_the_partner_in_her_details_does_not_stay_chosen_for_the_reserve()
    {
        Enter<CharacterListScene>("putIn");
        TapGirl(Free);
        TapGirl(Free, seconds: 1);
        // Opening the details alone doesn't release her; only becoming the partner does.
        Assert.Equal("1", Chosen);
        Tap("myPageFavoriteButton");
        Assert.Equal("0", Chosen);
    }

    [Fact]
    public void Who_was_selected_before_she_left_the_school_gives_way_to_the_first()
    {
        string Shown() => game.Host.Find("characterNurtureStatus").Find("nameText")!.Get<Text>()!.Value;
        EnterList(CharacterListViewMode.Default);
        // Nobody has been tapped yet, so this is the girl the list selects by itself.
        string first = Shown();
        TapGirl(Free);
        Assert.NotEqual(first, Shown());
        foreach (string button in new[] { "moreButton", "sellButton" }) Tap(button);
        TapGirl(Free);
        foreach (string button in new[] { "confirmButton", "submitButton", "closeButton", "moreButton", "sellButton" }) Tap(button);
        // The girl selected before is gone, so the status must fall back to the first instead of
        // looking for her.
        Assert.Equal(first, Shown());
    }

    /// As after the end of a login, until the title appears.
    [Fact]
    public void The_room_stands_when_its_school_is_forgotten()
    {
        Player.Clear();
        // There is no assertion: the test passes if the open room gets through two steps without
        // the player's data.
        game.Step(2);
    }

    [Fact]
    public void Second_cards_make_room_at_once_and_the_player_goes_on()
    {
        const ulong second = 16;
        int wentOn = 0;
        // Hides the class's Warn and hands over a callback, so the test can count how often the
        // player is let go on.
        void Warn() => CharacterCapacityWarningDialog.Open(new() { Again = () => wentOn++ });
        // Same characterId as the free girl, which makes it her second card. The id is filled to
        // ten digits: card/0000000016.
        game.Become($"card/{second:D10}", new { id = second, Player.Character.GetCharacterById(Free)!.characterId, level = 1, condition = 3 });
        game.Send(new CharactersTask());
        Warn();
        game.Host.Seconds(1);
        Tap("storeSparesButton");
        // Only the second card went to the reserve, and the player was let go on once.
        Assert.Equal((1, 1), (wentOn, Player.Warehouses.Count));
        Assert.NotNull(Player.Character.GetCharacterById(Free));

        game.Send(new WarehousesPutOutTask([second]));
        game.Send(new CharactersTask());
        // First the card is brought back, then the reserve is closed, so that selling is what
        // makes room this time. The counter goes on from 1 to 2.
        Player.User.User!.warehouseCapacity = 0;
        Warn();
        game.Host.Seconds(1);
        foreach (string button in new[] { "sellSparesButton", "submitButton", "closeButton" }) Tap(button);
        Assert.Equal(2, wentOn);
        Assert.Null(Player.Character.GetCharacterById(second));
    }

    [Fact]
    public void Making_room_spends_no_stamina()
    {
        const ulong second = 16;
        game.Become($"card/{second:D10}", new { id = second, Player.Character.GetCharacterById(Free)!.characterId, level = 1, condition = 3 });
        game.Send(new CharactersTask());
        // Makes the roster exactly full, so that starting the chapter runs into the warning.
        Player.User.User!.characterCapacity = Player.Character.Characters.Count;
        Success.SuccessManager.I.RequestChapterStarting(new() { storyId = 1, requireAct = 1 }, null);
        game.Host.Seconds(1);
        Tap("storeSparesButton");
        game.Host.Seconds(1);
        // The spare card is stored, but no chapter session was begun and the player is still at
        // the reserve.
        Assert.Equal((1, false), (Player.Warehouses.Count, Success.Data.StorySession.HasBackup));
        Assert.True(game.Shows<WarehousesTopScene>());
    }

    [Fact]
    public void A_full_roster_leaves_three_ways_out()
    {
        Warn();
        Tap("extendButton");
        Assert.True(game.Shows<CapacityExtensionConfirmDialog>());
        Tap("cancelButton");
        // Each way out closes the warning, so it is opened again before the next one is tried.
        Warn();
        Tap("farewellButton");
        SkipTips();
        Assert.Equal(CharacterListViewMode.Sell, game.Host.World.Scenes.Find<CharacterListScene>()!.GetCurrentViewMode());
        Warn();
        Enter<WarehousesTopScene>("warehousesButton");
    }
}
