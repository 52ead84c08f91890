/*
 * Plays through the scouting screens in a running game: drawing, skipping the show, tickets,
 * exchanges and the nine of her dreams. The constructor brings the game to ScoutTopScene with a
 * known number of gems, and the tests go on from there by pressing buttons by name or by opening
 * GachaResultScene with girls of their own. Data for a case is either put in with Become and
 * fetched with the matching task, or written straight into Player. Scenes take several frames to
 * change, so steps end in game.Until before the next press. Choose, Draw and SkipShow are the
 * shared steps, and IsOver tells them whether the show has given way to the list of results.
 */
using Quorvin.Model;
using Quorvin.Scene.MyPage;
using Quorvin.Scene.MyPage.LoginAnimation;

namespace Quorvin.Scene;

public sealed class ScoutingTests : GameFixture
{
    /// <summary>
    /// Runs before each test, because xUnit creates a new instance of the class for every case. The
    /// wait at the end matters: a press that comes before ScoutTopScene is there would look for its
    /// buttons in the wrong scene.
    /// </summary>
    public ScoutingTests()
    {
        // 650 gems pay for two draws of ten at 300 each in scouting 1 and leave 50. The sums in
        // the tests below depend on this number.
        game.Become("user", new { freeStar = 650, loginDaysCount = 2 });
        game.Send(new UserTask());
        game.Tap("scoutButton");
        game.Until(() => game.Shows<ScoutTopScene>());
    }

    /// <summary>
    /// Counts cards, not different girls: a second card with the same characterId adds one as well.
    /// </summary>
    int Girls => Player.Character.Characters.Count;

    /// <summary>
    /// For buttons that ask before they draw. The free draw of the day opens no ScoutConfirmDialog,
    /// so the first wait here would not be met by it.
    /// </summary>
    void Draw(string button)
    {
        game.Tap(button);
        game.Until(() => game.Shows<ScoutConfirmDialog>());
        game.Host.Seconds(0.3f);
        game.Tap("scoutButton");
        // A draw from the list of results starts while GachaResultScene is still on screen.
        // Without !IsOver this would be true at once, for the old show instead of the new one.
        game.Until(() => game.Shows<GachaResultScene>() && !IsOver);
    }

    /// <summary>
    /// Opens the scouting with this id directly, without a press in the side bar.
    /// </summary>
    void Choose(int gacha)
    {
        ScoutTopScene.ChangeScene(new(gacha));
        // ScoutTopScene is often open already, and then the wait below would be met by the old
        // one. A few frames let the change begin first.
        game.Step(5);
        game.Until(() => game.Shows<ScoutTopScene>());
    }

    /// <summary>
    /// A view that doesn't exist gives false just like one that is inactive, so this can be asked
    /// at any moment, even before the first draw.
    /// </summary>
    bool IsOver => game.Host.World.Scenes.Find<GachaResultView>() is { Object.ActiveInTree: true };

    [Fact]
    public void A_girl_is_met_by_tapping_and_by_waiting()
    {
        int before = Girls;
        game.Tap("scoutConfirmButtonSingle"); // the free draw of the day comes first, without a question
        game.Until(() => game.Shows<GachaResultScene>() && !IsOver);
        // One card more and still 650 gems: the free draw costs nothing.
        Assert.Equal((before + 1, 650), (Girls, Player.User.User!.freeStar));
        // Alternates waiting and tapping, for twelve rounds at most, so that a show that gets
        // stuck fails the test instead of running on.
        for (int taps = 0; !IsOver; taps++)
        {
            Assert.True(taps < 12);
            game.Host.Seconds(4);
            // The four seconds may have ended the show by themselves. Without this second check
            // the tap would go to the list of results.
            if (!IsOver) game.Tap("fullScreenButton");
        }
        // The list can be active a moment before Shows reports the scene again, which is why
        // SkipShow waits for both.
        Assert.False(game.Shows<GachaResultScene>());       // an additional tap doesn't skip anybody
        game.Until(() => game.Sees("okButton"));
        game.Tap("okButton");       // everything visible can be pressed
        game.Until(() => game.Shows<ScoutTopScene>());
    }

    /// <summary>
    /// Of gets a card and a girl to compare it with. First the girl is somebody outside the team,
    /// then she carries the id of a starter.
    /// </summary>
    [Fact]
    public void A_card_is_compared_with_whoever_starts_unless_that_is_she_herself()
    {
        var (card, plain) = (Master.Character.Get(1180023)!, Master.Character.Get(1180011)!.CreateCharacter(1));
        Assert.False(GUI.Forerunner.Of(card, plain)!.IsHerself);
        // The girl is never added to the club. Taking over the id of the first starting member is
        // enough to make IsHerself true, so she is recognised by her id and not by her card.
        plain.id = Player.Team.GetTeamCharacters().First(cell => cell.IsStartingMember).id;
        Assert.True(GUI.Forerunner.Of(card, plain)!.IsHerself);
    }

    /// <summary>
    /// Expects (true, false) for a new girl and (true, true) for a known one: both get their
    /// honorName, but the star for known girls appears just for the second.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_rare_girl_who_is_in_the_club_already_is_greeted_as_such(bool isNew)
    {
        var girl = Master.Character.First(card => card.Rarity == RarityEnum.SSR && !card.IsMaterial()).CreateCharacter(1);
        girl.isNew = isNew;
        GachaResultScene.ChangeScene(new() { characters = [girl] });
        game.Until(() => game.Shows<GachaResultScene>());
        // Taps until the name is visible, ten times at most. If it doesn't appear, the loop ends
        // and the assertion below fails.
        for (int i = 0; i < 10 && !game.Sees("honorName"); i++)
        {
            game.Tap("fullScreenButton");
            game.Host.Seconds(1);
        }
        Assert.Equal((true, !isNew), (game.Sees("honorName"), game.Sees("knownStar")));
    }

    /// Players who train their first free girl at once would regret it when they have ten others.
    [Theory]
    [InlineData(150, true)]
    [InlineData(149, false)]
    public void The_ten_of_a_new_club_come_before_all_training(int gems, bool isAffordable)
    {
        // The two cases lie on both sides of the price: with 150 gems FirstTen is offered, with
        // 149 it is null.
        game.Become("user", new { freeStar = gems, loginDaysCount = 2 });
        game.Send(new UserTask());
        Player.Mypage.Data!.mypage!.isNewcomer = false;
        Assert.Equal(isAffordable, Player.Gacha.FirstTen != null);
        var girl = Master.Character.First(card => card.Rarity == Model.RarityEnum.SSR && !card.IsMaterial()).CreateCharacter(1);
        // With isShowOver the scene opens on the list of results, so IsOver comes true without a
        // tap.
        GachaResultScene.ChangeScene(new() { characters = [girl], isShowOver = true });
        game.Until(() => IsOver);
        // The button for training is hidden exactly when the first ten can be paid for. The way
        // out by okButton then has to end at the start dash, which is checked last.
        Assert.Equal(!isAffordable, game.Sees("trainButton"));
        game.Until(() => game.Sees("okButton"));
        game.Tap("okButton");
        game.Until(() => game.Shows<ScoutTopScene>());
        game.Step(5);
        Assert.Equal(isAffordable, game.Host.World.Scenes.Find<ScoutController>()!.Shown!.IsStartDash());
    }

    /// <summary>
    /// The daily free draw is switched off and the order of nine exists, so the number of free
    /// wishes alone decides: 1 gives true, 0 gives false.
    /// </summary>
    [Fact]
    public void Scouting_is_marked_as_free_until_the_dream_nine_are_invited()
    {
        var icon = Player.Mypage.Data!.mypage!.icon!;
        (icon.displayFreeGachaIcon, icon.hasAssortmentOrder) = (false, true);
        Assert.Equal([true, false], new[] { 1, 0 }.Select(left =>
        {
            // Set and read belong in the same step. If both counts were set before IsAnyFree was
            // read, both results would belong to the last one.
            icon.freeWishes = left;
            return ScoutButton.IsAnyFree;
        }));
    }

    /// <summary>
    /// Introductions start when the scouting is opened without an id. Whoever names a scouting, as
    /// the game does after a draw, isn't interrupted.
    /// </summary>
    [Fact]
    public void The_girls_of_a_theme_introduce_themselves_unasked_only_once()
    {
        Player.Mypage.Data!.mypage!.icon!.displayFreeGachaIcon = false;
        var theme = Player.Gacha.Data!.gachas[^1];
        // Replaces the list of login animations until the end of the test. Its one entry belongs
        // to the theme because both have the same backgroundImagePath. In this kind of string,
        // single braces are JSON and double ones insert a value.
        using var weeks = new MemoryContent
        {
            [$"data/{LoginAnimationLibrarian.Path}.json"] = $$"""
                { "DataList": [{ "id": 3, "CharacterIds": [1010011], "startAt": "2020-01-01T00:00:00", "endAt": "2090-01-01T00:00:00",
                    "Scouting": { "backgroundImagePath": "{{theme.backgroundImagePath}}" } }] }
                """,
        };
        Choose(theme.id);       // as after a draw
        // Nothing is supposed to happen, so there is nothing to wait for. The second gives an
        // unwanted change of scene the time to show itself.
        game.Host.Seconds(1);
        Assert.True(game.Shows<ScoutTopScene>());
        ScoutTopScene.ChangeScene();
        game.Until(() => game.Shows<LoginAnimationScene>());
        game.Tap("skipButton");
        game.Until(() => game.Shows<ScoutTopScene>());

        // With a new id the introduction counts as unseen again. So the scene below stays where it
        // is because a scouting was named, not because the girls have been met already, and the
        // trailerButton still starts it on request.
        LoginAnimationLibrarian.I!.DataList[0].id++;        // another week
        Choose(theme.id);
        game.Host.Seconds(1);
        Assert.True(game.Shows<ScoutTopScene>());
        game.Tap("trailerButton");
        game.Until(() => game.Shows<LoginAnimationScene>());
    }

    /// <summary>
    /// Skips one show by button right after its start, then draws again from the results and skips
    /// the second show with the Escape key.
    /// </summary>
    [Fact]
    public void The_show_can_be_skipped_at_any_moment_and_drawn_again()
    {
        Choose(1);
        int before = Girls;
        Draw("scoutConfirmButtonMultiple");
        game.Host.Seconds(0.1f);
        SkipShow();
        Draw("retryButton");
        // Six taps without any time between them, to see that a hurried player doesn't upset the
        // skipping that follows.
        for (int taps = 0; taps < 6; taps++) game.Tap("fullScreenButton");
        for (int i = 0; i < 10 && !IsOver; i++)
        {
            game.Host.Seconds(0.6f);
            game.Host.Key(Key.Escape);
            game.Step(2);
        }
        Assert.True(IsOver);
        // Two draws of ten: 20 cards more, and 650 - 2 × 300 = 50 gems left.
        Assert.Equal((before + 20, 50), (Girls, Player.User.User!.freeStar));
    }

    /// The button for more gems is in the same place as the one that skips the show.
    [Fact]
    public void A_skip_too_many_opens_nothing()
    {
        Choose(1);
        Draw("scoutConfirmButtonMultiple");
        SkipShow();
        game.Until(() => game.Host.Shows("commands"));
        // This press comes in the very frame in which the commands are found, as if the player was
        // still skipping, and has to be ignored.
        game.Tap("plus");
        game.Host.Seconds(0.7f);
        Assert.Null(DialogManager.FrontDialog);
        // The same press 0.7 seconds later does open a dialog. Without this half, the test would
        // also pass if the button did nothing at all.
        game.Tap("plus");
        game.Until(() => DialogManager.FrontDialog != null);
    }

    /// <summary>
    /// The row has a new regular, a known SSR, a new SSR and another new regular. A skip has to
    /// pass the first two and stop at the third.
    /// </summary>
    [Fact]
    public void A_skip_leads_on_to_whoever_is_rare_and_new()
    {
        var rare = Master.Character.First(card => card.Rarity == Model.RarityEnum.SSR && !card.IsMaterial()).CreateCharacter(1);
        // Copied before isNew is set below. Afterwards the copy would be new as well, and the skip
        // could rightly stop at her.
        var known = rare.Copy();
        var regular = Master.Character.First(card => card.Rarity == Model.RarityEnum.R && !card.IsMaterial()).CreateCharacter(1);
        rare.isNew = regular.isNew = true;
        GachaResultScene.ChangeScene(new() { characters = [regular, known, rare, regular] });
        game.Until(() => game.Shows<GachaResultScene>());
        game.Tap("skipButton");
        game.Host.Seconds(0.6f);
        game.Tap("skipButton");     // before she has appeared
        // Nine seconds without a tap are long enough for the show to run on, if the second skip
        // had passed her over.
        game.Host.Seconds(9);
        Assert.False(IsOver);
        Assert.Equal("SSR", game.Host.World.Scenes.Find<ScoutGachaResultAnimation>()!.Object.InChildren<GUI.RarityPlate>()!.Rarity.ToString());
        // The plate alone doesn't prove that it is she, because the known girl before her is SSR
        // too. The icon for new girls tells them apart.
        game.Host.Find("newIcon");
        game.Tap("fullScreenButton");
        game.Until(() => IsOver);
    }

    /// <summary>
    /// None of these girls is marked as new here. The show is expected to pause for the SR and to
    /// run on by itself after her.
    /// </summary>
    [Fact]
    public void Whoever_is_in_the_club_already_goes_by_without_a_tap()
    {
        var regular = Master.Character.First(card => card.Rarity == Model.RarityEnum.R && !card.IsMaterial());
        Model.Character known = regular.CreateCharacter(1),
            rare = Master.Character.First(card => card.Rarity == Model.RarityEnum.SR && !card.IsMaterial()).CreateCharacter(1);
        GachaResultScene.ChangeScene(new() { characters = [known, known, rare, known] });
        game.Until(() => game.Shows<GachaResultScene>());
        for (int taps = 0; taps < 4; taps++) game.Tap("fullScreenButton");
        // The show still isn't over after nine seconds, so it waits at somebody. One more tap is
        // enough for the rest, which includes the known girl who comes last.
        game.Host.Seconds(9);
        Assert.False(IsOver);
        game.Tap("fullScreenButton");
        game.Host.Seconds(3);
        Assert.True(IsOver);
    }

    /// <summary>
    /// The results of a draw that was cut off by a restart replace the home screen once. After
    /// okButton, home opens normally.
    /// </summary>
    [Fact]
    public void Who_came_while_the_game_was_closed_is_met_at_the_next_start_and_only_then()
    {
        Choose(1);
        Draw("scoutConfirmButtonMultiple");
        // ToList fixes the ids now. A lazy query would look at the club as it is after the
        // restart.
        var drawn = Player.Character.Characters.TakeLast(10).Select(girl => girl.id).ToList();
        game.Restart();
        game.Until(() => game.Shows<TitleScene>());
        game.Send(new LoginTask(), new UserTask());
        MyPageScene.ChangeScene();
        game.Until(() => IsOver);
        // Sorts the side of the screen but not the drawn girls, so this relies on new cards being
        // added with rising ids.
        Assert.Equal(drawn, game.Host.World.Scenes.Find<GUI.ScoutResult>()!.RemainItems.Select(item => item.Model.Id).Order());
        game.Host.Seconds(0.6f);
        game.Tap("okButton");
        game.Until(() => game.Shows<ScoutTopScene>());
        MyPageScene.ChangeScene();
        // Home is given until its banners are loaded and another second after that. A second
        // detour to the results would have begun by then.
        game.Until(() => game.Shows<MyPageScene>() && Player.MypageBanner.IsValid());
        game.Host.Seconds(1);
        Assert.True(game.Shows<MyPageScene>());
    }

    /// <summary>
    /// Five scoutings fit into the bar and six don't. With five, neither arrow appears and the loop
    /// below isn't entered.
    /// </summary>
    [Theory]
    [InlineData(5, false)]
    [InlineData(6, true)]
    public void Arrows_lead_to_every_scouting_that_is_out_of_sight(int scoutings, bool hides)
    {
        // Repeats the existing scoutings until there are enough, then cuts the row to the wanted
        // length. One scouting in the data would do.
        game.Host.World.Scenes.Find<ScoutSideBar>()!.Init([.. Enumerable.Repeat(Player.Gacha.Data!.gachas, scoutings).SelectMany(all => all)
            .Take(scoutings)], null);
        game.Host.Seconds(1);
        Assert.Equal((false, hides), (game.Sees("upButton"), game.Sees("downButton")));
        for (int taps = 0; game.Sees("downButton"); taps++)
        {
            Assert.True(taps < 20);
            game.Tap("downButton");
            game.Host.Seconds(1);
        }
        // At the lower end the arrow upwards is visible if there was anything to scroll.
        Assert.Equal(hides, game.Sees("upButton"));
    }

    /// <summary>
    /// For up to 240 frames, Enter and the button that fits the open screen are pressed together,
    /// until the show begins.
    /// </summary>
    [Fact]
    public void A_hammered_button_draws_once()
    {
        Choose(1);
        int before = Girls;
        for (int i = 0; i < 240 && !game.Shows<GachaResultScene>(); i++)
        {
            game.Host.Key(Key.Enter);
            // The dialog is asked for first, because the scene below it may still count as shown,
            // and a press there would miss the dialog.
            if (game.Shows<ScoutConfirmDialog>()) game.Tap("scoutButton");
            else if (game.Shows<ScoutTopScene>()) game.Tap("scoutConfirmButtonMultiple");
            game.Step();
        }
        // A second draw that had slipped through would have changed the cards or the gems by now.
        // One draw of ten leaves 650 - 300 = 350.
        game.Host.Seconds(2);
        Assert.Equal((before + 10, 350, null), (Girls, Player.User.User!.freeStar, DialogManager.FrontDialog));
    }

    [Fact]
    public void The_odds_can_be_read_until_a_theme_is_over()
    {
        // Takes the first scouting that ends less than fifteen days from now, counted in seconds.
        // The start dash is left out.
        int theme = Player.Gacha.Data!.gachas.Find(gacha => gacha.endAt < TimeManager.ClientTimeStamp + 86400 * 15 && !gacha.IsStartDash())!.id;
        Choose(theme);
        game.Tap("scoutDetailButton");
        Answer<ScoutLineupDialog>("ratioButton");
        Answer<ScoutLineupDialog>("closeButtonBelow");
        game.Pass(TimeSpan.FromDays(14));
        // The same button as before, but after the jump in time it brings a message instead of the
        // odds. Confirming it leads back to a list from which the theme is gone.
        game.Tap("scoutDetailButton");
        Answer<OkCancelDialog>("okButton");
        game.Until(() => game.Shows<ScoutTopScene>());
        Assert.Null(Player.Gacha.GetScout(theme));
    }

    [Fact]
    public void A_ticket_from_the_exchange_leads_to_the_scouting_that_takes_it()
    {
        game.Become("items", new { items = new[] { new { itemId = 2, itemType = "GachaTicket", amount = 1, expireAt = 0 } } });
        game.Send(new ItemsTask());
        ExchangeItemResultDialog.Open(new("", 1, "Item::GachaTicket", 2));
        Answer<ExchangeItemResultDialog>("scoutButton");
        // The ids of tickets and scoutings are different things: ticket 2 leads to scouting 7.
        // While there is no controller yet, the comparison with null is false and the wait goes
        // on.
        game.Until(() => game.Host.World.Scenes.Find<ScoutController>()?.Shown?.id == 7);
    }

    /// <summary>
    /// Two ways to a girl of one's choice, one after the other: first the exchange of 200 ties in
    /// scouting 1, then a ticket with itemId 4 in scouting 6.
    /// </summary>
    [Fact]
    public void Ties_and_promises_bring_whom_the_player_wants()
    {
        game.Become("scouting", new { ties = new Dictionary<string, int> { ["1"] = 200 } });
        game.Become("items", new { items = new[] { new { itemId = 4, itemType = "GachaTicket", amount = 1, expireAt = 0 } } });
        game.Send(new ItemsTask());
        Choose(1);
        game.Tap("scoutConfirmButtonSingle"); // no more bonds would appear
        Answer<OkCancelDialog>("okButton");
        Answer<ScoutPointExchangeLineupDialog>("exchangeButton");
        Answer<OkCancelDialog>("okButton");
        game.Until(() => game.Shows<ScoutWelcomeAnimationDialog>());
        game.Host.Seconds(1);
        game.Tap("fullScreenButton");       // to her card
        game.Host.Seconds(1);
        game.Tap("fullScreenButton");
        game.Until(() => game.Shows<ExchangeItemResultDialog>());
        Assert.Contains("×10", game.Host.Find("broughtText").Get<Text>()!.Value);      // her darumas
        Answer<ExchangeItemResultDialog>("okButton");
        Answer<ScoutPointExchangeLineupDialog>("closeBelow");

        Choose(6);
        // Counted again after the exchange, so that the card from the first way isn't part of the
        // sum.
        int before = Girls;
        game.Tap("scoutConfirmButtonSingle");
        Answer<ScoutCharacterSelectDialog>("card");
        Answer<OkCancelDialog>("okButton");
        game.Until(() => game.Shows<GachaResultScene>());
        // The last card is the one from the ticket, the one before it came from the exchange. Both
        // are 1010023, so the second isn't new any more.
        Assert.Equal((before + 1, 1010023, 1010023), (Girls, Player.Character.Characters[^1].characterId, Player.Character.Characters[^2].characterId));
        Assert.False(Player.Character.Characters[^1].isNew);
        Assert.False(Player.Item.HasOneOrMore(Model.ItemType.GachaTicket, 4));
    }

    [Fact]
    public void Tickets_that_expire_soonest_are_used_first()
    {
        const int Tickets = 5;
        long now = TimeManager.ClientTimeStamp, soon = now + 86400, later = now + 9 * 86400;
        // Amount and end of four stacks: three tickets without an end, two for nine days, one for
        // a day, and seven that ended a minute ago.
        var stacks = new[] { (3, 0L), (2, later), (1, soon), (7, now - 60) }
            .Select(stack => new { itemId = 1, itemType = "GachaTicket", amount = stack.Item1, expireAt = stack.Item2 });
        game.Become("items", new { items = stacks });
        game.Send(new ItemsTask());
        Choose(Tickets);
        var way = Player.Gacha.GetScout(Tickets)!.variations[0];
        // Zero means that a ticket doesn't expire, so it goes last although it is the smallest
        // number. The seven that are over don't appear at all.
        Assert.Equal([soon, later, 0], way.Tickets.Select(ticket => ticket.ExpireAt));
        game.Tap("expireDetailButton");
        Answer<ScoutTicketExpirationInformationDialog>("closeButton");
        game.Tap("scoutConfirmButtonSingle");
        Answer<ScoutConfirmDialog>("scoutButton");
        game.Until(() => game.Shows<GachaResultScene>());
        // The draw took the one ticket that would have ended tomorrow. Its stack is gone and the
        // other two are untouched.
        Assert.Equal([(later, 2), (0, 3)], way.Tickets.Select(ticket => (ticket.ExpireAt, ticket.Amount)));
    }

    [Fact]
    public void Marks_lead_to_every_draw_without_gems()
    {
        const int Daily = 3, Rare = 7;
        // These four tickets belong to scouting 7. The number 4 is also what the badge on the home
        // screen has to say.
        game.Become("items", new { items = new[] { new { itemId = 2, itemType = "GachaTicket", amount = 4, expireAt = 0 } } });
        game.Send(new ItemsTask());
        Choose(Daily);
        // Goes through the rows of the bar and lists the marks that are switched on. Two marks in
        // a row would give two entries, so the comparison also excludes marks too many.
        Assert.Equal([(Daily, "free"), (Rare, "tickets")], game.Host.Find("scoutSideBar").AllInChildren<ScoutSideBarElement>()
            .SelectMany(row => new[] { "free", "tickets" }.Where(mark => row.Object.Find(mark)!.Active).Select(mark => (row.Gacha!.id, mark))));
        // The arrows point at marks that are out of sight: from the daily scouting the tickets are
        // further down, from the tickets the free draw is further up.
        Assert.Equal((false, true), Arrows());
        Choose(Rare);
        Assert.Equal((true, false), Arrows());

        MyPageScene.ChangeScene();
        game.Until(() => game.Shows<MyPageScene>());
        var door = game.Host.Find("scoutButton");
        Assert.Equal((true, true, "4"), (door.Find("free")!.Active, door.Find("badge")!.Active, door.Find("badge")!.Find("label")!.Get<Text>()!.Value));

        // After the free draw, tickets are used.
        Choose(Daily);
        game.Tap("scoutConfirmButtonSingle");
        game.Until(() => game.Shows<GachaResultScene>());
        SkipShow();
        // Without an id the scene chooses by itself. The free draw is used up, so the choice falls
        // on the scouting with tickets.
        ScoutTopScene.ChangeScene();
        game.Until(() => game.Shows<ScoutTopScene>());
        Assert.Equal(Rare, game.Host.World.Scenes.Find<ScoutContent>()!.Scout!.id);

        (bool Up, bool Down) Arrows() => (game.Sees("upMark"), game.Sees("downMark"));
    }

    /// <summary>
    /// After a draw of ten, the regulars can be sold straight from the results, except for the
    /// partner on the home screen and a girl who is new.
    /// </summary>
    [Fact]
    public void Regulars_who_have_only_come_can_go_again()
    {
        Choose(1);
        Draw("scoutConfirmButtonMultiple");
        SkipShow();
        var come = Player.Character.Characters.TakeLast(10).Where(girl => girl.Rarity == Model.RarityEnum.R).ToList();
        game.Send(new MypageUpdateTask(come[1].id, come[1].CharacterProfileId));    // a partner stays in the club
        foreach (var girl in come) girl.isNew = girl == come[0];    // and so does she
        // With seven regulars among the ten, for example, five may go: the first is new and the
        // second is the partner. Five cards then stay on the screen. The test needs at least three
        // regulars, so that the last is neither of these two.
        int regulars = come.Count - 2, before = Girls;
        Assert.False(game.Sees("sellButton"));     // there was nobody to let go
        game.Step(2);
        var (cards, large) = (game.Host.World.Scenes.Find<GUI.ScoutResult>()!, game.Host.World.Scenes.Find<GUI.SingleGachaResult>()!);
        // Calls the handler that a press on this card would call. That opens the choice of girls
        // to let go.
        cards.OnScoutResultItemClick!(cards.RemainItems.First(item => item.Model.Id == come[^1].id));
        game.Tap("sellButton");
        // Empties the queue of notes, so that the one found below can only come from the press on
        // the partner.
        while (PassingNote.Drop()) { }      // the other messages
        game.Host.Seconds(0.5f);
        cards.OnScoutResultItemClick!(cards.RemainItems.First(item => item.Model.Id == come[1].id));
        game.Host.Seconds(0.5f);
        Assert.Equal(Localize.I.Get("ScoutStaysNeeded"), game.Host.World.Scenes.Find<PassingNote>()?.Object.InChildren<Text>()?.Value);
        game.Tap("regulars");
        game.Host.Seconds(0.5f);
        game.Tap("confirmButton");
        Answer<CharacterSellConfirmDialog>("submitButton");
        Answer<CharacterSellResultDialog>("closeButton");
        Assert.Equal(before - regulars, Girls);
        Assert.Equal(10 - regulars, cards.RemainItems.Count());
        // Whoever is shown in large must still be in the club. Otherwise the picture would belong
        // to a girl who has just been sold.
        Assert.NotNull(Player.Character.GetCharacterById(large.Shown));
    }

    [Fact]
    public void The_nine_of_her_dreams_are_chosen_and_invited_in_one_go()
    {
        game.Tap("dreamNine");
        game.Until(() => game.Shows<GuideDialog>());        // the first time it is explained
        Answer<GuideDialog>("closeButton");
        game.Until(() => game.Shows<AssortmentTopScene>());
        game.Host.Seconds(0.6f);
        game.Tap("slot1");
        // Each choice moves on to the next place, so the dialog stays open. Eight are chosen by
        // hand and the autoButton has to fill the ninth.
        for (int i = 0; i < 8; i++) Answer<WishSelectDialog>("card");       // one place after the other
        Answer<WishSelectDialog>("closeButton");
        game.Tap("autoButton");
        game.Host.Seconds(0.6f);
        game.Tap("submitButton");
        game.Until(() => game.Shows<GachaResultScene>());
        int invited = Player.Character.Characters[^1].characterId;
        Assert.Contains(invited, Player.AssortmentMyOrder.CharacterModels!.Select(girl => girl.characterId));
        SkipShow();
        game.Tap("okButton");
        game.Until(() => game.Shows<AssortmentTopScene>());
        game.Host.Seconds(0.6f);
        // Just one place may carry the mark, and it has to be that of the girl who came.
        Assert.Equal([invited], SceneManager.I.CurrentScene!.Canvas.Object.AllInChildren<OrderCharacter>()
            .FindAll(slot => slot.Object.Find("joined")!.Active).Select(slot => slot.Model!.CharacterId));

        // With no changes left, a press on her place gives a note instead of the dialog.
        Player.AssortmentMyOrder.Data!.myOrder!.orderChangeableCount = 0;
        game.Tap("slot1");
        Assert.NotNull(game.Host.World.Scenes.Find<PassingNote>());     // the reason why she can't be replaced
    }

    /// She joins with the skills of the card that was chosen.
    [Fact]
    public void A_girl_can_be_chosen_once_for_each_set_of_skills_that_her_cards_know()
    {
        game.Tap("dreamNine");
        game.Until(() => game.Shows<AssortmentTopScene>() && Player.AssortmentMyOrder.IsValid());
        var girl = AssortmentLineupBuilder.GetFilteredCharacters(Position.Index.Pitcher)[0];
        // Cards that she has already would bring further sets of skills and spoil the count.
        Player.Character.Characters.RemoveAll(card => card.characterId == girl.characterId);
        int[] skills = [.. AssortmentLineupBuilder.TakeoverableSkills(girl).Take(2)];
        // Makes three cards of her with the skills A, B and A. The two equal ones count as one
        // choice, so two entries are expected.
        foreach (int skill in skills.Append(skills[0])) School.Own(girl.characterId).AllSkills.Add(new() { skillId = skill });
        WishSelectDialog.Open(new(Position.Index.Pitcher, _ => null));
        game.Until(() => game.Shows<WishSelectDialog>());
        Assert.Equal(2, game.Host.World.Scenes.Find<WishSelectDialog>()!.Object.AllInChildren<ScoutResultCharacterItem>()
            .Count(item => item.Model?.CharacterId == girl.characterId));
    }

    [Fact]
    public void Among_the_nine_of_her_dreams_the_game_prefers_new_faces()
    {
        game.Tap("dreamNine");
        game.Until(() => game.Shows<AssortmentTopScene>() && Player.AssortmentMyOrder.IsValid());
        // Starts from an empty club, so that the first proposal for a position isn't influenced by
        // cards the player happens to own.
        Player.Character.Characters.Clear();
        foreach (var position in AssortmentLineupBuilder.Positions)
        {
            var first = AssortmentLineupBuilder.GetBest(position);
            var own = first.CharacterMaster!.CreateCharacter(1);
            // Gives the cards different ids, one for each position, because they stay in the club
            // together while the loop goes on.
            own.id = 900 + (ulong)position;
            Player.Character.Characters.Add(own);
            Assert.NotEqual(first.CharacterProfileId, AssortmentLineupBuilder.GetBest(position).CharacterProfileId);
        }

        // If the club knows them all, a better card comes before a second one.
        foreach (var better in AssortmentLineupBuilder.GetFilteredCharacters(Position.Index.Third).DistinctBy(card => card.characterId).ToList())
        {
            Player.Character.Characters.Clear();
            // The club gets every candidate for third base as she is, except the one in question.
            // Of her it has just the lowest rarity of her group, so she is the one for whom a
            // better card is left.
            foreach (var known in AssortmentLineupBuilder.GetFilteredCharacters(Position.Index.Third).ToList())
                Player.Character.Characters.Add(known.characterId != better.characterId ? known
                    : Master.Character.GetByGroupId(known.CharacterMaster!.groupId).MinBy(card => card.rarity)!.CreateCharacter(1));
            Assert.Equal(better.characterId, AssortmentLineupBuilder.GetBest(Position.Index.Third).characterId);
        }
    }

    [Fact]
    public void The_way_back_from_her_dreams_leads_to_the_scouting_she_had_chosen()
    {
        var usual = game.Host.World.Scenes.Find<ScoutController>()!.Shown!;
        // Has to differ from the scouting that is shown by default. Otherwise the way back would
        // look right even if the choice was forgotten.
        int chosen = Player.Gacha.Data!.gachas.Find(other => other.id != usual.id)!.id;
        Choose(chosen);
        game.Tap("dreamNine");
        Answer<GuideDialog>("closeButton");
        game.Tap("backButton");
        game.Until(() => game.Shows<ScoutTopScene>());
        Assert.Equal(chosen, game.Host.World.Scenes.Find<ScoutController>()!.Shown!.id);
    }

    // Rare new girls are shown all the same.
    void SkipShow()
    {
        // One press isn't enough when the show stops at a rare new girl, so it is repeated with a
        // pause in between, ten times at most. If that fails, the wait below reports it.
        for (int i = 0; i < 10 && !IsOver; i++)
        {
            game.Tap("skipButton");
            game.Host.Seconds(0.6f);
        }
        game.Until(() => IsOver && game.Shows<GachaResultScene>());
    }
}
