/*
 * Follows changes to the line-up from the first drag to the confirmed, refused, abandoned or
 * undone order. The constructor opens the screen, and the tests then compare two states: the draft
 * being edited, read by On, and the player's stored team, read by Stored. Confirming or leaving
 * with okButton carries the draft over to the team. Several tests write cells directly into the
 * draft to force a situation, and then drop the remembered strengths or reload the views before
 * they go on. The moreButton takes back a change that made the team weaker.
 */
using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.OrderFormation.UI;
using static Quorvin.Scene.SchoolLineUp;

namespace Quorvin.Scene;

public sealed class LineUpScreenTests : GameFixture
{
    public LineUpScreenTests() => Enter();

    /// <summary>
    /// The id of the girl at a position in the draft, 0 for a free seat. The position itself must
    /// be in the list, or the lookup fails.
    /// </summary>
    static ulong On(Position.Index position) => Draft.EditingOrder.Find(cell => cell.Position == position)!.id;
    static ulong Stored(Position.Index position) => Player.Team.GetTeamCharacters().Find(cell => cell.Position == position)!.id;

    void Enter()
    {
        OrderFormationScene.ChangeScene();
        game.Until(() => game.Shows<OrderFormationScene>());
        game.Host.Seconds(0.5f);
    }

    /// <summary>
    /// Third base and shortstop exchange their girls, so a second call puts both back where they
    /// were.
    /// </summary>
    void DragThirdToShort()
    {
        game.Host.Drag("thirdIcon", 94, 100);
        game.Host.Seconds(0.3f);
    }

    [Fact]
    public void What_is_confirmed_outlives_the_program_and_is_as_strong_for_everybody()
    {
        var (third, shortstop) = (On(Position.Index.Third), On(Position.Index.ShortStop));
        DragThirdToShort();
        Assert.Equal((shortstop, third), (On(Position.Index.Third), On(Position.Index.ShortStop)));
        // A drag changes the draft alone; the team still has the old third base.
        Assert.Equal(third, Stored(Position.Index.Third));
        int shown = Draft.EditingStrength.Score.TotalScore;
        // If the move were worth nothing, the comparison after saving could not tell the new order
        // from the old one.
        Assert.NotEqual(Draft.OriginStrength.Score.TotalScore, shown);
        Tap("orderConfirmButton");
        game.Until(() => Draft.EqualOrders);
        // The strength is worked out anew from the stored order and must equal the number the
        // screen showed.
        Assert.Equal((third, shown), (Stored(Position.Index.ShortStop), Player.Team.Data!.order!.CreateMyOrder().TeamGradePoint));

        game.Restart();
        game.Until(() => game.Shows<TitleScene>());
        // After the restart the team has to be fetched again, so what is read next comes from what
        // was saved and not from memory.
        game.Send(new UserTask(), new OrderTask());
        Assert.Equal(third, Stored(Position.Index.ShortStop));
    }

    [Fact]
    public void Leaving_asks_only_when_something_would_be_lost()
    {
        DragThirdToShort();
        game.Host.Key(Key.Escape);
        Assert.True(game.Shows<UnsavedLineUpDialog>());
        // Closing the question is no answer: the screen stays and the changes with it.
        Tap("closeButton");
        Assert.False(Draft.EqualOrders);
        // Undoes the first drag by hand. The orders are equal again, so Escape leaves without
        // asking.
        DragThirdToShort();
        game.Host.Key(Key.Escape);
        game.Until(() => game.Shows<MyPageScene>());
        // Leaving empties the draft, so no abandoned cells remain for the next visit.
        Assert.Empty(Draft.EditingOrder);
    }

    [Theory]
    [InlineData("okButton")]
    [InlineData("cancelButton")]
    public void Whoever_goes_on_can_take_her_changes_along(string answer)
    {
        var (third, shortstop) = (On(Position.Index.Third), On(Position.Index.ShortStop));
        DragThirdToShort();
        // The way onward is handed over as an action, which runs after either answer. The answers
        // differ only in whether the draft is stored first.
        OrderFormationScene.CurrentInstance!.Leave(() => CharacterTrainingScene.ChangeScene(third));
        game.Until(() => game.Shows<UnsavedLineUpDialog>());
        game.Host.Seconds(0.5f);
        Tap(answer);
        game.Until(() => game.Shows<CharacterTrainingScene>());
        Assert.Equal(answer == "okButton" ? third : shortstop, Stored(Position.Index.ShortStop));
    }

    [Fact]
    public void What_has_made_the_team_weaker_can_still_be_taken_back_after_a_look_at_the_crests()
    {
        ulong third = On(Position.Index.Third);
        DragThirdToShort();
        Assert.True(game.Host.Shows("moreButton"));
        // storeInfoForBack lets Escape return to the present view instead of leaving the screen.
        OrderFormationScene.CurrentInstance!.ChangeView(new(ViewType.EmblemDetail, ViewType.TeamEvaluation), storeInfoForBack: true);
        game.Host.Seconds(0.5f);
        Assert.False(game.Host.Shows("moreButton"));
        game.Host.Key(Key.Escape);
        game.Host.Seconds(0.5f);
        // The offer was only hidden while the crests were shown, and it still knows the move it
        // takes back.
        Tap("moreButton");
        Assert.Equal(third, On(Position.Index.Third));
    }

    [Fact]
    public void A_refused_line_up_stays_as_it_is()
    {
        DragThirdToShort();
        // Written straight into the cell: two girls now stand at second base and none at first, an
        // order that the drags of the screen don't produce here.
        Draft.EditingOrder.Find(cell => cell.Position == Position.Index.First)!.position = (int)Position.Index.Second;
        Tap("orderConfirmButton");
        game.Until(() => game.Shows<OkCancelDialog>());
        game.Host.Seconds(0.5f);
        Tap("okButton");
        Assert.True(game.Shows<OrderFormationScene>());
        // The draft keeps its unsaved changes, and the animation of a successful save must not
        // have started.
        Assert.Equal((false, false), (Draft.EqualOrders, game.Host.World.Scenes.Find<OrderSaveAnimation>()!.Object.Find("orderSaveAnimation")!.Active));
    }

    [Fact]
    public void The_keys_do_what_the_mouse_does()
    {
        var (third, shortstop) = (On(Position.Index.Third), On(Position.Index.ShortStop));
        var world = game.Host.World;
        world.Focus.Set(game.Host.Find("thirdIcon").Get<Button>(), byKeyboard: true);
        // Space picks her up, Up moves the target from third base to shortstop, and Space drops
        // her there.
        game.Host.Key(Key.Space);
        Assert.NotNull(DragDropUnit.UnitInDrag);
        game.Host.Key(Key.Up);
        game.Host.Key(Key.Space);
        Assert.Equal((shortstop, third), (On(Position.Index.Third), On(Position.Index.ShortStop)));
        // Picked up once more, so that Escape has something to let go. It must do only that: the
        // draft is unsaved, and an Escape that also reached the screen would open the question
        // about leaving.
        game.Host.Key(Key.Space);
        game.Host.Key(Key.Escape);
        Assert.Null(DragDropUnit.UnitInDrag);
        Assert.Null(DialogManager.FrontDialog);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_captain_leads_on_with_another_card_and_whoever_follows_her_is_named(bool isHerself)
    {
        var captain = Player.Character.GetCharacterById(Draft.EditingCaptainId)!;
        // The two comparisons are read from the left: whether the profiles are equal is compared
        // with isHerself. So true finds another card of the captain and false a card of somebody
        // else. She has to be the same kind of player to fit the captain's seat.
        var newcomer = School.Own(School.Girls.First(card => card.IsPitcher() == captain.IsPitcher() && card.Rarity == RarityEnum.SSR
            && card.characterProfileId == captain.CharacterProfileId == isHerself).id);
        OrderFormationScene.CurrentInstance!.Appoint(new(newcomer), Draft.EditingOrder.Find(cell => cell.id == captain.id)!);
        var leader = Player.Character.GetCharacterById(Draft.EditingCaptainId)!;
        Assert.Equal(isHerself, leader.CharacterProfileId == captain.CharacterProfileId);
        // Null when no note is shown, which is what is expected if the captain only changes her
        // card.
        string? note = game.Host.World.Scenes.Find<PassingNote>()?.Object.InChildren<Text>()?.Value;
        Assert.Equal(isHerself ? null : Localize.I.Format("LineUpCaptainLeft", leader.ProfileMaster!.firstName, captain.ProfileMaster!.firstName), note);
    }

    /// The bench counts by its average.
    [Fact]
    public void A_full_bench_can_make_the_number_smaller_and_is_welcome_all_the_same()
    {
        LineUpByItself();
        Keep(3);
        // Has to be set before SeeWhatItCosts is called, which uses it for the expected loss.
        int strength = Draft.EditingStrength.Score.TotalScore;
        SeeWhatItCosts();
        string note = Localize.I.Format("LineUpBenchFilled", AddWeakest());
        // The weakest girl pulls the average down, so the total must be lower than with three on
        // the bench.
        Assert.InRange(Draft.EditingStrength.Score.TotalScore, 0, strength - 1);
        game.Until(() => game.Host.World.Scenes.Find<PassingNote>()?.Object.AllInChildren<Text>().Exists(text => text.Value == note) == true);

        static void Keep(int onBench)
        {
            var cells = Draft.EditingOrder.Copies();
            // Keeps the strongest and frees the other seats by setting their id to 0. The cells
            // stay, so somebody can be put there later.
            foreach (var cell in cells.Where(cell => cell is { id: not 0, IsBenchMember: true })
                .OrderByDescending(cell => cell.EvaluationScore).Skip(onBench)) cell.id = 0;
            Draft.SetEditingOrder(cells, Draft.EditingCaptainId);
            // Comes after the new cells are set, so the strength read next belongs to them.
            Draft.ForgetStrengths();
        }

        void LineUpByItself()
        {
            Tap("orderAutoFormationButton");
            game.Host.Seconds(1);
        }

        void SeeWhatItCosts()
        {
            // The seats were emptied behind the views' back, and they must be drawn again before a
            // free one can be tapped.
            OrderFormationScene.CurrentInstance!.ReloadAllActiveViews();
            Tap($"bench{Draft.EditingOrder.Find(cell => cell.id == 0)!.battingOrder}");
            Tap("candidate");
            game.Host.Seconds(0.6f);
            var display = game.Host.Find("teamEvaluationDisplay");
            // The sign is the typographic minus, not a hyphen. With 10,000 now and 9,950 promised,
            // the display reads "−50" and gives the average as the reason.
            Assert.Equal(($"−{strength - Draft.GetReplacedStrength().Score.TotalScore}", Localize.I.Get("LineUpBenchAverage")),
                (display.Find<Text>("gain").Value, display.Find<Text>("remark").Value));
        }

        static string AddWeakest()
        {
            // Only girls outside the draft, so that the one appointed isn't already in a seat.
            var girl = Player.Character.Characters.Where(girl => !Draft.EditingOrder.Exists(cell => cell.id == girl.id))
                .MinBy(girl => girl.Evaluation.EvaluationScore)!;
            OrderFormationScene.CurrentInstance!.Appoint(new(girl), Draft.EditingOrder.Find(cell => cell is { id: 0, IsBenchMember: true })!);
            return girl.ProfileMaster!.firstName;
        }
    }

    [Fact]
    public void Auto_says_why_the_number_gets_smaller_when_free_seats_go_to_relievers()
    {
        School.Own(School.Girls.Where(row => !row.IsPitcher()).Take(60), 40);
        Tap("orderAutoFormationButton");
        game.Host.Seconds(1);
        var cells = Draft.EditingOrder.Copies();
        // Fielders sort first, then pitchers, then free seats, whose null comes last in descending
        // order. Skipping three keeps the best fielders and frees the rest, roles included, which
        // leaves room for relievers.
        foreach (var cell in cells.Where(cell => cell.IsBenchMember).OrderByDescending(cell => cell.Character?.IsFielder())
            .ThenByDescending(cell => cell.EvaluationScore).Skip(3)) (cell.id, cell.pitcherTurn) = (0, 0);
        // Makes the thinned order the origin too, so Auto's result is measured against it.
        Draft.ReplaceNewOrder(cells, Draft.EditingCaptainId);
        Draft.ForgetStrengths();
        Tap("orderAutoFormationButton");
        game.Until(() => Draft.EditingOrder.CountRelievers() == 2);
        Assert.True(Draft.EditingStrength.Score.IsLoweredByBench(Draft.OriginStrength.Score));
        game.Until(() => game.Host.World.Scenes.Find<PassingNote>()?.Object.AllInChildren<Text>()
            .Exists(text => text.Value.Contains(Localize.I.Get("LineUpBenchAverage"))) == true);
        Assert.False(game.Host.Find("teamScore").Find("downArrow")!.Active);
    }

    /// A weak hitter in the middle of the order can earn a bonus, but Auto prefers a better order.
    [Fact]
    public void Auto_says_why_the_number_gets_smaller_with_a_better_batting_order()
    {
        LineUpMany();
        // The seed makes the shuffles the same in each run. The copy keeps Auto's own order as the
        // starting point for the attempts.
        var (proposed, captain, random) = (Draft.EditingOrder.Copies(), Draft.EditingCaptainId, new Random(1));
        int strength = Draft.EditingStrength.Score.TotalScore;
        // Tries random batting orders until one is worth more than what Auto proposed, so that
        // pressing Auto again must lower the number.
        do
        {
            int[] turns = [.. Enumerable.Range(1, MyOrder.StartingMemberOrderMax)];
            random.Shuffle(turns);
            var cells = proposed.Copies();
            // Zip ends with the shorter list, so only the first cells, the starters, get new turns
            // and the bench keeps its own.
            foreach (var (cell, turn) in cells.Zip(turns)) cell.battingOrder = turn;
            // Sorted by turn again, so the list stays in batting order after the shuffle.
            Draft.SetEditingOrder([.. cells.OrderBy(cell => cell.battingOrder)], captain);
            Draft.ForgetStrengths();
        } while (Draft.EditingStrength.Score.TotalScore <= strength);
        Tap("orderAutoFormationButton");
        game.Until(() => game.Host.World.Scenes.Find<PassingNote>()?.Object.AllInChildren<Text>()
            .Exists(text => text.Value.Contains(Localize.I.Get("LineUpBetterAtBat"))) == true);
        // Auto is back at its own proposal, although the shuffled order was worth more.
        Assert.Equal(strength, Draft.EditingStrength.Score.TotalScore);
        game.Host.Seconds(0.5f);
        Tap("moreButton");
        Assert.InRange(Draft.EditingStrength.Score.TotalScore, strength + 1, int.MaxValue);
    }

    [Fact]
    public void Two_batters_who_earn_less_in_new_turns_can_be_put_back()
    {
        LineUpMany();
        int strength = Draft.EditingStrength.Score.TotalScore;
        Tap("battingOrderButton");
        // Exchanges 1 with 4, then 2 with 5 and so on, until a swap costs something and the offer
        // to undo it appears.
        for (int turn = 1; !game.Sees("moreButton"); turn++)
        {
            Tap($"batter{turn}");
            Tap($"batter{turn + 3}");
            game.Host.Seconds(0.3f);
        }
        int lower = Draft.EditingStrength.Score.TotalScore;
        Assert.InRange(lower, 0, strength - 1);
        Tap("moreButton");
        // Only the last swap is taken back. Earlier ones stay, so the total must rise but need not
        // reach the first one.
        Assert.InRange(Draft.EditingStrength.Score.TotalScore, lower + 1, strength);
    }

    /// Strong enough for bonuses.
    void LineUpMany()
    {
        School.Own(School.Girls.Take(100), 40);
        Tap("orderAutoFormationButton");
        game.Host.Seconds(1);
    }

    /// Otherwise it would offer to undo a change that is no longer needed.
    [Fact]
    public void The_warning_of_a_weaker_team_goes_with_what_it_warned_of()
    {
        int strength = Draft.EditingStrength.Score.TotalScore;
        DragThirdToShort();
        game.Until(() => game.Sees("moreButton"));
        Assert.InRange(Draft.EditingStrength.Score.TotalScore, 0, strength - 1);
        Tap("orderAutoFormationButton");
        game.Until(() => Draft.EditingStrength.Score.TotalScore >= strength);
        // One more frame, in which the view can react to the new strength and withdraw its offer.
        game.Step();
        Assert.False(game.Sees("moreButton"));
    }

    [Fact]
    public void Those_who_refuse_each_other_by_now_are_parted()
    {
        // The constructor has already opened the screen, but the check is made on entering. So it
        // is left first and entered again once the cards have changed.
        game.Host.Key(Key.Escape);
        game.Until(() => game.Shows<MyPageScene>());
        // Her card has awakened, and another card of hers is on the bench.
        Player.Character.GetCharacterById(1)!.characterId = 1010024;
        Player.Character.GetCharacterById(12)!.characterId = 1010011;
        OrderFormationScene.ChangeScene();
        // Waits for the dialog, which comes up in front of the screen on entering.
        game.Until(() => game.Shows<OkCancelDialog>());
        Assert.DoesNotContain(Draft.EditingOrder, cell => cell.id == 12);
        // She has left the draft and the stored team alike, so the parting doesn't count as an
        // unsaved change.
        Assert.True(Draft.EqualOrders);
        Assert.DoesNotContain(Player.Team.GetTeamCharacters(), cell => cell.id == 12);
    }
}
