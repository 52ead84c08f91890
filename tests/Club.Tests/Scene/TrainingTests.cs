/*
 * Plays the training of girls from the buttons on the screen down to the stored result. Stock and
 * rank are mostly set with game.Become and then loaded into Player by sending the matching task,
 * while some tests change the Player objects directly and so touch the client alone. A test then
 * enters a scene, taps buttons by name, waits for the next scene or dialog and compares numbers.
 * Where a change must hold on the server too, the data is fetched once more and compared again.
 * The constructor's stock applies until a test replaces it.
 */
using Quorvin.Model;
using Quorvin.Scene.CharacterList;
using Quorvin.Scene.CharacterTraining;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// Girls are trained in the real game, with the real server.
public sealed class TrainingTests : GameFixture
{
    /// <summary>
    /// These are ids of single cards the player owns, while the materials below are characterIds,
    /// which name a kind. Mixing them up makes the lookups in Girl and Held fail.
    /// </summary>
    const ulong Pitcher = 1, Shortstop = 3;
    const int LittleDaruma = 2000011, Daruma = 2000012, TalentDaruma = 2000052, WishDaruma = 2000061, SouvenirBall = 2000071;

    public TrainingTests()
    {
        // An explanation that hasn't been seen yet would come up over the scene and take the taps
        // meant for it.
        TutorialData.SetTipsDisplayed([TutorialTipsType.CharacterTrainingExplanation, TutorialTipsType.CharacterListExplanation], true);
        int[] kinds = [LittleDaruma, Daruma, TalentDaruma, WishDaruma, SouvenirBall];
        // Twenty of each kind is the number later expectations count from, such as 16 left after
        // using 4, or 20 souvenirs sold.
        game.Become("materials", new { materials = kinds.Select((kind, i) => new { id = i + 1, characterId = kind, amount = 20 }) });
        game.Send(new CharacterMaterialsTask());
    }

    /// <summary>
    /// Looks her up anew at each call, so a card fetched before a training can be compared with the
    /// one fetched after it.
    /// </summary>
    static Character Girl(ulong id) => Player.Character.GetCharacterById(id)!;
    static int Held(int kind) => Player.MaterialCharacter.GetMaterialByCharacterId(kind)!.amount;
    static ulong Budget => Player.User.User!.clubBudget;

    /// <summary>
    /// Enters the scene directly, without the list beneath it. Tests that check the way back to the
    /// list open CharacterListScene themselves.
    /// </summary>
    void Train(ulong id)
    {
        CharacterTrainingScene.ChangeScene(id);
        Await<CharacterTrainingScene>();
    }

    /// Their ids begin with 901.
    static void AddSpares(int count)
    {
        // AddSpares(4) gives the ids 901 to 904. Tests recognise the spares by these numbers, so
        // the range has to stay clear of the player's other cards.
        for (int i = 1; i <= count; i++) School.Own(1550011, id: (ulong)(900 + i));
    }

    /// <summary>
    /// Searched again at each use, because the items may have been rebuilt since. The training
    /// scene must be open, or there is no SupplyList to search.
    /// </summary>
    List<MaterialListItem> Supplies => game.Host.World.Scenes.Find<SupplyList>()!.Object.AllInChildren<MaterialListItem>();
    /// <summary>
    /// Single also checks that a kind lies there exactly once: a missing or doubled item throws.
    /// </summary>
    MaterialListItem Supply(int kind) => Supplies.Single(item => item.MaterialData.characterId == kind);

    /// <summary>
    /// Goes from the pressed training button back to the training scene. The animation has to be
    /// active before the tap, since the tap is what skips it.
    /// </summary>
    void FinishTraining()
    {
        game.Until(() => game.Host.World.Scenes.Find<LevelupAnimation>()!.Object.ActiveInTree);
        Tap("fullScreenButton");
        Await<LevelupResultDialog>();
        Tap("closeButton");     // skipping shows the whole result at once
        Await<CharacterTrainingScene>();
    }

    [Fact]
    public void From_the_list_to_her_last_level()
    {
        CharacterListScene.ChangeScene(CharacterListViewMode.Default, Shortstop, SceneOption.None);
        Await<CharacterListScene>();
        Tap("trainingButton");
        Await<CharacterTrainingScene>();
        Tap("autoSelectButton");
        // Both are read before the button is pressed. The last comparison with her old batting
        // value works only because training leaves this object as it was.
        var (before, budget) = (Girl(Shortstop), Budget);
        // The rarest first. Small ones are enough for the rest.
        List<CharacterMaterial> chosen = [new() { characterId = Daruma, amount = 4 }, new() { characterId = LittleDaruma, amount = 2 }];
        // Calculates level, experience and price on the client from the cards Auto is expected to
        // lay. The scene isn't asked, so a different choice by Auto shows up as a difference
        // below.
        var training = new Training(before, [], chosen, null);
        var promised = training.After();
        Tap("levelupButton");
        FinishTraining();

        var after = Girl(Shortstop);
        // Four and two of the twenty are gone, which leaves 16 and 18.
        Assert.Equal((30, 16, 18), (after.level, Held(Daruma), Held(LittleDaruma)));
        Assert.Equal((promised.level, promised.exp, promised.FielderStatus!.meet), (after.level, after.exp, after.FielderStatus!.meet));
        Assert.Equal(budget - (ulong)training.Price, Budget);
        Assert.True(after.FielderStatus.meet > before.FielderStatus!.meet);
        // The budget was first compared as the client counted it. Now the server's own figure must
        // be the same.
        game.Send(new UserTask());
        Assert.Equal(budget - (ulong)training.Price, Budget);

        game.Host.Key(Key.Escape);
        Await<CharacterListScene>();
    }

    [Fact]
    public void A_leap_of_many_levels_leads_to_its_result_by_itself()
    {
        // Lowered on the client's card alone, so that the way up to level 30 is long enough for
        // the leap to be shown.
        Girl(Shortstop).level = 1;
        Train(Shortstop);
        Tap("autoSelectButton");
        Tap("levelupButton");
        // FinishTraining can't be used here, because it taps the animation away. The result has to
        // appear without any tap.
        game.Until(() => game.Host.World.Scenes.Find<TrainingLeap>() != null);
        Await<LevelupResultDialog>();
        game.Host.Seconds(0.5f);
        Assert.Equal("30", game.Host.Find("levelText")!.Get<Text>()!.Value);
        Tap("closeButton");
        Await<CharacterTrainingScene>();
    }

    /// <summary>
    /// Each stack is written as characterId:amount. In the second row stacks of 3 and 4 give 1 and
    /// 2, half of each rounded down. In the last row half of 99 would be 49, but 12 are enough.
    /// </summary>
    [Theory]
    [InlineData("2000011:3 2000031:3", "2000031:3")]        // material of her own element
    [InlineData("2000011:3 2000021:4", "2000011:1 2000021:2")]
    [InlineData("2000011:1 2000021:1", "")]                 // her friends have these elements
    [InlineData("2000031:8", "2000031:4")]                  // there is no other material for her friends
    [InlineData("2000031:99", "2000031:12")]                // enough to reach the highest level at once
    public void She_is_offered_a_fair_share(string held, string offered)
    {
        // The var pattern matches whatever Split returns. It is there to name the parts inside the
        // expression, and the null branch isn't reached.
        game.Become("materials", new { materials = held.Split(' ').Select((stack, i) => stack.Split(':') is var parts
            ? new { id = i + 1, characterId = int.Parse(parts[0]), amount = int.Parse(parts[1]) } : null) });
        game.Send(new CharacterMaterialsTask());
        // Sorted as text, so the order in which FairShare returns its stacks doesn't matter. An
        // expected row has to list its stacks in that same order.
        Assert.Equal(offered, string.Join(' ', AutoTraining.FairShare(Girl(Shortstop)).Select(stack => $"{stack.characterId}:{stack.amount}").Order()));
    }

    /// She has brought ten, so she can play the same day.
    [Fact]
    public void The_dolls_of_a_new_girl_are_kept_for_her()
    {
        // She shares the shortstop's element, so both want the same kind of daruma and compete for
        // one stack.
        var card = Manager.Master.Character.First(card => card is { Rarity: RarityEnum.SSR } && card.element == Girl(Shortstop).CharacterMaster!.element);
        var newcomer = card.CreateCharacter(1);
        (newcomer.id, newcomer.isNew) = (999, true);
        Player.Character.Characters.Add(newcomer);
        // Of these 12, ten stay reserved for the newcomer, which leaves 2 for the shortstop. Card
        // and stock are placed in Player directly, and the server knows nothing of them.
        Player.MaterialCharacter.Set(new() { materials = [new() { id = 1, characterId = AutoTraining.DarumaFor(newcomer).id, amount = 12 }] }, forceNotify: true);
        var share = AutoTraining.FairShare(Girl(Shortstop));
        Assert.Equal((2, 2), (Assert.Single(share).amount, Assert.Single(AutoTraining.FairShare(newcomer)).amount));
        // KeptFor names the girl whose reserve limits the share, and the 10 dolls held back. If it
        // returned null, the pattern would fail and the comparison with default would fail the
        // test.
        Assert.Equal((newcomer, 10), AutoTraining.KeptFor(Girl(Shortstop), share) is var (girl, dolls) ? (girl, dolls.amount) : default);

        var friend = card.CreateCharacter(1);
        (friend.id, friend.isNew) = (1000, true);
        Player.Character.Characters.Add(friend);
        // With 22 dolls both new girls are offered 2. With 10 there is just one reserve, and it
        // goes to the girl added last: she is offered 2 and the other one nothing.
        foreach (var (held, hers, friends) in new[] { (22, 2, 2), (10, 0, 2) })
        {
            Player.MaterialCharacter.Set(new() { materials = [new() { id = 1, characterId = AutoTraining.DarumaFor(newcomer).id, amount = held }] }, forceNotify: true);
            // Summed instead of taken with Assert.Single, because a share of 0 needn't contain a
            // stack at all.
            Assert.Equal((hers, friends), (AutoTraining.FairShare(newcomer).Sum(stack => stack.amount), AutoTraining.FairShare(friend).Sum(stack => stack.amount)));
        }
    }

    [Fact]
    public void Auto_leaves_half_for_the_others_until_it_is_asked_again()
    {
        game.Become("materials", new { materials = new[] { (2000011, 3), (2000021, 4),
            (2000031, 1) }.Select((stack, i) => new { id = i + 1, characterId = stack.Item1, amount = stack.Item2 }) });
        game.Send(new CharacterMaterialsTask());
        Train(Shortstop);
        Tap("levelupTab");      // with so little material, another step is suggested first
        Tap("autoSelectButton");
        // Eight pieces are held. The first tap lays 5 and leaves 3, and the second one lays these
        // 3 as well.
        Assert.Equal((5, "3"), (Laid(), game.Host.Find("suppliesLeft")!.Get<Text>()!.Value));
        Tap("autoSelectButton");
        Assert.Equal((8, "0"), (Laid(), game.Host.Find("suppliesLeft")!.Get<Text>()!.Value));

        int Laid() => Supplies.Sum(item => item.SelectAmount);
    }

    [Fact]
    public void Auto_opens_as_soon_as_it_may_use_something()
    {
        // With no rarity allowed Auto has nothing to pick from, so its button has to be locked
        // when the scene opens.
        AutoSelectBearFilterUtil.RarityFilter = [];
        Train(Shortstop);
        Tap("levelupTab");
        var auto = game.Host.Find("autoSelectButton")!.Get<Button>()!;
        Assert.False(auto.Interactable);
        Tap("moreButton");
        // The lock must open on the change itself, since the scene isn't entered again in between.
        game.Host.World.Scenes.Find<AutoSelectFilterToggle>()!.Get<Toggle>()!.IsOn = true;
        Assert.True(auto.Interactable);
    }

    [Fact]
    public void What_the_school_gets_meanwhile_lies_ready()
    {
        Train(Shortstop);
        Tap("levelupTab");
        SceneUtility.ChangeSceneByPath("items");
        Await<ItemListScene>();
        // The stock changes from 20 to 99 while another scene lies over the training. On the way
        // back the list has to show the new amount, not the one it was built with.
        game.Become("materials", new { materials = new[] { new { id = 1, characterId = LittleDaruma, amount = 99 } } });
        game.Send(new CharacterMaterialsTask());
        game.Host.Key(Key.Escape);
        Await<CharacterTrainingScene>();
        Assert.Equal(99, Supply(LittleDaruma).MaterialData.amount);
    }

    [Fact]
    public void Practice_is_offered_as_long_as_nothing_is_chosen()
    {
        game.Become("materials", new { materials = new[] { new { id = 1, characterId = LittleDaruma, amount = 1 } } });
        game.Send(new CharacterMaterialsTask());
        game.Become("user", new { youthRank = 30 });
        // The new rank has to be loaded together with the drills, and before the scene opens, for
        // practice to be on offer.
        game.Send(new UserTask(), new DrillsTask(forceReset: true));
        Train(Shortstop);
        Tap("levelupTab");
        var offers = new List<(bool, bool)>();
        // The second 0 checks that the offer also returns when the choice is taken back. Exactly
        // one of the two buttons is shown at each step.
        foreach (int amount in new[] { 0, 1, 0 })
        {
            Supply(LittleDaruma).SelectAmount = amount;
            offers.Add((game.Host.Shows("practiceButton"), game.Host.Shows("moreDarumasButton")));
        }
        Assert.Equal([(true, false), (false, true), (true, false)], offers);
    }

    [Fact]
    public void Whoever_goes_for_more_darumas_comes_back_to_the_girl()
    {
        game.Become("materials", new { materials = new[] { new { id = 1, characterId = LittleDaruma, amount = 1 } } });
        game.Send(new CharacterMaterialsTask());
        CharacterListScene.ChangeScene(CharacterListViewMode.Default, Shortstop, SceneOption.None);
        Await<CharacterListScene>();
        Tap("trainingButton");
        Await<CharacterTrainingScene>();
        Tap("levelupTab");
        // Something has to be chosen first: with nothing chosen, practice is shown in place of
        // moreDarumasButton.
        Tap("autoSelectButton");
        Tap("moreDarumasButton");
        Await<ItemObtainingRouteDialog>();
        game.Host.Seconds(1);
        Assert.Equal(LittleDaruma, ItemObtainingRouteDialog.Sought!.giftableId);
        Tap("row");
        Await<OrivelleStairTopScene>();
        // One press of Escape may close something that lies over the scene instead of the scene
        // itself, so it is repeated until the scene is gone.
        while (game.Shows<OrivelleStairTopScene>())
        {
            game.Host.Key(Key.Escape);
            game.Host.Seconds(1);
        }
        Await<CharacterTrainingScene>();
        // The view is searched for among inactive objects too, because it may exist before it is
        // shown. What counts is that it holds the same girl again.
        game.Until(() => game.Host.World.Scenes.Find<LevelupSetupView>(inactive: true)?.TargetCharacterId == Shortstop);
    }

    /// Everything except material that can only be sold. The selected material comes first when she is shown again.
    [Fact]
    public void Supplies_lie_open_and_are_chosen_there()
    {
        Train(Shortstop);
        // Sorted by id, so this checks which kinds lie there and not their places on the screen.
        // The souvenir ball is the one that is left out.
        Assert.Equal([LittleDaruma, Daruma, TalentDaruma, WishDaruma], Supplies.Select(item => item.MaterialData.characterId).Order());
        Assert.True(game.Host.Find("levelupButton")!.Get<Button>()!.Interactable); // useful material is already selected
        Supply(LittleDaruma).SelectAmount = 3;
        // Goes to the girls' tab, into the list of members and back again. The three chosen
        // darumas have to survive all of that.
        Tap("playerTab");
        Tap("button");
        Await<CharacterListScene>();
        game.Host.Key(Key.Escape);
        Await<CharacterTrainingScene>();
        Tap("bearTab");
        Assert.Equal(3, Supply(LittleDaruma).SelectAmount);
        Assert.True(game.Host.Find("levelupButton")!.Get<Button>()!.Interactable);
    }

    [Fact]
    public void One_potential_at_the_top_leaves_the_others_to_be_raised()
    {
        // Auto must pass over this potential. There is no assertion at the end because
        // FinishTraining returns only when a result was shown and closed.
        Girl(Shortstop).Potential.Lucky = PotentialRank.S;
        Train(Shortstop);
        Tap("autoSelectPotentialButton");
        Tap("levelupButton");
        FinishTraining();
    }

    [Fact]
    public void Limits_are_broken_where_the_player_wants_and_placed_anew()
    {
        Train(Pitcher);
        // Two of these make two limit breaks, so the dialog has two places to give away.
        Supply(WishDaruma).SelectAmount = 2;
        Tap("levelupButton");
        Await<ExcessConfirmDialog>();
        Assert.True(game.Host.Find("okButton")!.Get<Button>()!.Interactable);       // the game has selected them
        Tap("clearButton");
        Tap("accuracyButton");
        Tap("okButton");
        Assert.True(game.Shows<ExcessConfirmDialog>());     // one card is left
        Tap("staminaButton");
        Tap("okButton");
        FinishTraining();
        Assert.Equal((1, 1), (Girl(Pitcher).Excesses.accuracy, Girl(Pitcher).Excesses.stamina));

        // Read after the training, so that the 1000 at the end is the price of the new placement
        // alone.
        var budget = Budget;
        Tap("moreButton");
        Tap("redoExcessButton");
        Await<RedoExcessConfirmDialog>();
        Tap("nextButton");
        Await<RedoExcessDialog>();
        Tap("accuracyButton");
        Tap("accuracyButton");
        Tap("submitButton");
        Await<RedoExcessConfirmDialog>();
        Assert.Equal((2, 0), (Girl(Pitcher).Excesses.accuracy, Girl(Pitcher).Excesses.stamina));
        // The placement was first seen in the client's data. Fetching user and cards again shows
        // that the server has stored both it and the payment.
        game.Send(new UserTask(), new CharactersTask());
        Assert.Equal((2, 0), (Girl(Pitcher).Excesses.accuracy, Girl(Pitcher).Excesses.stamina));
        Assert.Equal(budget - 1000, Budget);
    }

    [Fact]
    public void A_limit_break_that_is_placed_moves_to_what_is_pressed()
    {
        Train(Pitcher);
        Supply(WishDaruma).SelectAmount = 2;
        Tap("levelupButton");
        Await<ExcessConfirmDialog>();
        // Nothing is cleared first. After two presses both breaks are on stamina and none is free,
        // so pressing accuracy has to take one from there: (0, 2) becomes (1, 1).
        Tap("staminaButton");
        Tap("staminaButton");
        Tap("accuracyButton");
        Tap("okButton");
        FinishTraining();
        Assert.Equal((1, 1), (Girl(Pitcher).Excesses.accuracy, Girl(Pitcher).Excesses.stamina));
    }

    /// Her second cards also give her experience.
    [Fact]
    public void An_offered_limit_break_makes_her_as_strong_as_it_says()
    {
        TakeOut(14, 15);
        // Turns cards 14 and 15 into second cards of the shortstop, at level 1 and without
        // experience. The key has ten digits, as in card/0000000014.
        foreach (ulong id in new ulong[] { 14, 15 }) game.Become($"card/{id:D10}", new { Girl(Shortstop).characterId, level = 1, exp = 0 });
        // Without materials, the second cards are all that can make her stronger.
        game.Become("materials", new { materials = Array.Empty<object>() });
        game.Send(new CharactersTask(), new CharacterMaterialsTask());
        // Taken before the training, since the offer describes the growth from her present state.
        var offer = Girl(Shortstop).NextGrowth!;
        Assert.True(offer.IsLimitBreak);
        Train(Shortstop);
        Tap("playerTab");
        Tap("limitBreakButton");
        Tap("levelupButton");
        Await<ExcessConfirmDialog>();
        Tap("okButton");
        FinishTraining();
        Assert.Equal(offer.After.Evaluation.EvaluationScore, Girl(Shortstop).Evaluation.EvaluationScore);
    }

    [Fact]
    public void Limit_breaks_that_cannot_be_paid_for_say_so()
    {
        // An empty budget is a second reason to refuse. The first check thus also shows that an
        // unchanged placement is named before the missing money.
        Player.User.User!.clubBudget = 0;
        // Works on a copy, so the placement tried out here can't reach the player's own card.
        RedoExcessDialog.Open(new(Girl(Pitcher).DeepCopy(), new() { accuracy = 1, stamina = 1 }));
        Await<RedoExcessDialog>();
        Tap("accuracyButton");
        Tap("staminaButton");
        Assert.Equal(Localize.I.Get("NothingChangedYet"), WhyNot());
        Tap("clearButton");
        Tap("accuracyButton");
        Tap("accuracyButton");
        Assert.Equal(Localize.I.Get("ClubBudgetShort"), WhyNot());

        // Reads the hint from the dialog in front, so the dialog must still be open.
        string? WhyNot() => DialogManager.FrontDialog!.Object.Find("submitButton")!.Get<Hint>()!.WhyNot;
    }

    /// The tab of the girls stays open, and girls who are needed elsewhere can't be selected.
    [Fact]
    public void Girls_are_chosen_in_the_list_of_members()
    {
        TakeOut(11, 15);
        Train(Pitcher);
        Tap("playerTab");
        Tap("button");
        Await<CharacterListScene>();
        var list = game.Host.World.Scenes.Find<CharacterListScene>()!.GetGridViewController();
        var cells = list.GetAllCharacterListItems().OfType<CharacterListItemRectangular>().Where(cell => cell.Object.ActiveInTree).ToList();
        Assert.DoesNotContain(cells, cell => cell.Model!.Id == Pitcher);
        // Presses every visible cell, including girls who are held elsewhere. Those presses must
        // have no effect, which the comparison with the free girls shows.
        cells.ForEach(cell => list.OnNodeButtonClicked!(cell));
        // There may be at most ten of them, because the list doesn't let more be chosen.
        ulong[] free = [.. Player.Character.Characters.Where(card => PlayerClubLife.I.HoldOn(card) == Hold.None).Select(card => card.id).Order()];
        Assert.Equal(free, list.GetCharacterElements().Where(element => element.IsDeleteTarget).Select(element => element.Chara!.id).Order());
        game.Host.Key(Key.Escape);
        Await<CharacterTrainingScene>();
        Assert.Equal((int)LevelupSetupView.TabMode.Player, LevelupSetupView.SelectTab);
        Tap("levelupButton");
        Await<CharacterLevelupConfirmDialog>();
        var question = game.Host.World.Scenes.Find<CharacterLevelupConfirmDialog>()!;
        // The dialog is filled a second time after the cancel. An equal size shows that nothing
        // from the first time was left in it or added twice.
        var size = question.Object.Rect.Size;
        Tap("cancelButton");
        Tap("levelupButton");
        Await<CharacterLevelupConfirmDialog>();
        Assert.Equal(size, question.Object.Rect.Size);  // the same dialog asks again
        Tap("submitButton");
        FinishTraining();
        Assert.DoesNotContain(Player.Character.Characters, card => free.Contains(card.id));
        game.Send(new CharactersTask());
        Assert.DoesNotContain(Player.Character.Characters, card => free.Contains(card.id));
    }

    [Fact]
    public void The_list_says_how_many_girls_may_be_chosen_when_there_are_more()
    {
        // One more than the ten that may be chosen, so the last press is the one that has to be
        // refused.
        AddSpares(11);
        Train(Shortstop);
        Tap("playerTab");
        Tap("button");
        Await<CharacterListScene>();
        var list = game.Host.World.Scenes.Find<CharacterListScene>()!.GetGridViewController();
        var spares = list.GetAllCharacterListItems().OfType<CharacterListItemRectangular>()
            .Where(cell => cell.Object.ActiveInTree && cell.Model!.Id > 900).ToList();
        spares[..10].ForEach(cell => list.OnNodeButtonClicked!(cell));
        Assert.Null(game.Host.World.Scenes.Find<PassingNote>());
        list.OnNodeButtonClicked!(spares[10]);
        game.Host.Seconds(0.5f);
        Assert.Equal(Localize.I.Format("MostChosen", 10), game.Host.World.Scenes.Find<PassingNote>()?.Object.InChildren<Text>()?.Value);
    }

    [Fact]
    public void A_closed_step_up_says_that_enough_kinds_are_chosen()
    {
        Train(Shortstop);
        var supply = Supply(Daruma);
        // With amount 0 this is a kind that isn't chosen yet, so a step up would add another kind.
        supply.SelectAmount = 0;
        // Set by hand, which saves choosing ten kinds. The arrows change only when ShowArrows is
        // called afterwards.
        supply.IsMaxSelected = true;
        supply.ShowArrows();
        var up = supply.Object.Find("upArrow")!;
        Assert.Equal((false, Localize.I.Format("MaterialMostKinds", 10)), (up.Get<Selectable>()!.Interactable, up.Get<Hint>()!.WhyNot));
        supply.IsMaxSelected = false;
        supply.ShowArrows();
        Assert.Equal((true, null), (up.Get<Selectable>()!.Interactable, up.Get<Hint>()!.WhyNot));
    }

    /// As many as she can use. No girls who play, and no cards that another girl needs for a limit break.
    [Fact]
    public void Without_a_second_card_of_hers_Auto_picks_spare_ones()
    {
        Train(Shortstop);
        Tap("playerTab");
        Assert.False(game.Host.Find("limitBreakButton").Get<Button>()!.Interactable);
        AddSpares(4);
        // Entered again so that the scene takes in the four new cards.
        Train(Shortstop);
        Tap("playerTab");
        Tap("limitBreakButton");
        var chosen = game.Host.World.Scenes.Find<LevelupSetupView>()!.StuffCharacterId;
        Assert.Equal(3, chosen.Count(id => id is >= 901 and <= 904));      // one card is kept
        // Together with the line before, this shows that nothing but spare cards was picked: three
        // lie in the range, and there are three in all.
        Assert.Equal(3, chosen.Count);
        Assert.True(game.Host.Find("levelupButton").Get<Button>()!.Interactable);
    }

    [Fact]
    public void Souvenirs_are_sold_at_once_and_leave_the_list()
    {
        CharacterListScene.ChangeScene(CharacterListViewMode.Default, 0, SceneOption.None);
        Await<CharacterListScene>();
        Tap("moreButton");
        Tap("materialButton");
        Await<MaterialCharacterListScene>();
        ulong budget = Budget;
        Tap("sellButton");
        Await<CharacterAutoSellConfirmDialog>();
        Tap("submitButton");
        Await<CharacterSellResultDialog>();
        Tap("closeButton");
        // All 20 souvenir balls are sold at 2000 each, which makes 40000.
        Assert.Equal(budget + 20 * 2000, Budget);
        Assert.DoesNotContain(game.Host.World.Scenes.Find<MaterialSelectGridViewController>()!.Items, item => item.MaterialData.characterId == SouvenirBall);
        Tap("playerModeButton");
        Await<CharacterListScene>();
        // The way back from the materials leads to the list in its selling mode, although it was
        // opened in the default one.
        Assert.Equal(CharacterListViewMode.Sell, game.Host.World.Scenes.Find<CharacterListScene>()!.GetCurrentViewMode());
    }
}
