/*
 * Tests the views of the line-up screen by dragging, tapping and pressing keys, and then reading
 * the cells of the draft. A cell joins a girl's id with a batting order, a position and a
 * pitcher's role, and most assertions follow which of these move together. Batter, Pitcher and On
 * find a cell by one of them and return the live cell, so a test keeps ids or clones when it needs
 * the state before a move. A test calls Enter itself, because some have to change the team or the
 * cards first. A choice in progress stands in ReplaceBefore and ReplaceAfter, the seat and the
 * newcomer.
 */
using Quorvin.Match;
using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.OrderFormation.UI;
using static Quorvin.Scene.SchoolLineUp;

namespace Quorvin.Scene;

/// The batting order, the pitchers' roles, the possible substitutes, the saved line-ups and the first visit.
public sealed class LineUpViewsTests : GameFixture
{
    /// <summary>
    /// Turns from 10 on belong to the bench. The result is the cell itself, which changes with the
    /// next move.
    /// </summary>
    static TeamCharacter Batter(int battingOrder) => Draft.EditingOrder.Find(cell => cell.battingOrder == battingOrder)!;
    /// <summary>
    /// Tests the flag, so a pitcher with several roles is found for any of them. Null when the role
    /// is free.
    /// </summary>
    static TeamCharacter? Pitcher(Position.PitcherTurn turn) => Draft.EditingOrder.Find(cell => cell.PitcherTurn.HasFlag(turn));
    static TeamCharacter On(Position.Index position) => Draft.EditingOrder.Find(cell => cell.Position == position)!;

    void Enter()
    {
        OrderFormationScene.ChangeScene();
        game.Until(() => game.Shows<OrderFormationScene>());
        game.Host.Seconds(0.5f);
    }

    /// From the center of one to the center of the other.
    void Drop(string dragged, string place)
    {
        // Drag takes a distance and not a target, so the way is the difference between the two
        // centers.
        var way = Middle(place) - Middle(dragged);
        game.Host.Drag(dragged, way.X, way.Y);
        game.Host.Seconds(0.3f);

        // The pivot need not be the center, so the distance between them is added. A size of 100
        // by 40 with its pivot at (0, 0) gives (50, 20); a pivot in the middle gives nothing. The
        // pattern matches whatever it gets and only names the rectangle.
        System.Numerics.Vector2 Middle(string name) =>
            game.Host.Find(name).Rect is var rect ? rect.ToScreen(rect.Size * (new System.Numerics.Vector2(0.5f) - rect.Pivot)) : default;
    }

    [Fact]
    public void Batters_change_places_and_newcomers_take_over_place_and_position()
    {
        Enter();
        Tap("battingOrderButton");
        // Clones, because the drop rewrites these very cells.
        var (first, fourth) = (Batter(1).Clone(), Batter(4).Clone());
        Drop("batter4Icon", "batter1Icon");
        // The girl takes her position along to the new turn, so id and position are compared as a
        // pair.
        Assert.Equal((fourth.id, fourth.position, first.id, first.position), (Batter(1).id, Batter(1).position, Batter(4).id, Batter(4).position));

        // Also by her row.
        var (second, third) = (Batter(2).id, Batter(3).id);
        // Gives the area of the row a name of its own, by which Drop can find it.
        game.Host.Find("batter2").InChildren<RaycastBlocker>()!.Object.Name = "row2";
        Drop("row2", "batter3Icon");
        Assert.Equal((third, second), (Batter(2).id, Batter(3).id));

        ulong substitute = Batter(10).id;       // plays first base
        int place = On(Position.Index.First).battingOrder;
        Drop("bench10Icon", $"batter{place}Icon");
        // A substitute brings no position from the bench, so she takes over both the turn and
        // first base from the girl she replaces.
        Assert.Equal((substitute, place), (On(Position.Index.First).id, On(Position.Index.First).battingOrder));
    }

    [Fact]
    public void The_bench_tells_what_a_swap_is_worth_and_a_bad_one_can_be_taken_back()
    {
        Enter();
        ulong regular = On(Position.Index.Third).id;
        int before = Draft.EditingStrength.Score.TotalScore;
        Tap("thirdIcon");
        // With third base chosen, the bench icons show what each swap would add or cost. Pitchers
        // are left out, since they can't play there.
        var worst = game.Host.Find("benchMemberSideBar").AllInChildren<OrderCharacterIcon>()
            .Where(icon => icon.TeamCharacterCache!.Character!.IsFielder()).MinBy(Told)!;
        int told = Told(worst);
        Tap(worst.Object.Name);
        Assert.NotEqual(regular, On(Position.Index.Third).id);
        // What the icon told must be the exact difference, not a rough one.
        Assert.Equal(before + told, Draft.EditingStrength.Score.TotalScore);
        Tap("moreButton");
        Assert.Equal(regular, On(Position.Index.Third).id);

        // The display uses a typographic minus, which int.Parse is not given to read here.
        // "−1,234" becomes "-1,234" and then -1234.
        static int Told(OrderCharacterIcon icon) =>
            int.Parse(icon.Object.Find<Text>("evaluationText").Value.Replace('−', '-'),
                System.Globalization.NumberStyles.AllowThousands | System.Globalization.NumberStyles.AllowLeadingSign,
                System.Globalization.CultureInfo.InvariantCulture);
    }

    [Fact]
    public void Batters_show_what_they_have_hit_so_far()
    {
        Enter();
        // Five plate appearances less one walk are four at bats, and one hit in four gives .250.
        Context.ResultStore.AddResult(
            new() { MatchRecords = [new() { TeamCharacter = Batter(1).Clone(), PlateAppearances = 5, FourBall = 1, Hits = 1, HomeRun = 1 }] });
        Tap("battingOrderButton");
        var rows = game.Host.Find("battingOrderView").AllInChildren<BulletinBoardElement>();
        // The second batter has no record and gets dashes, as long as somebody else in the order
        // has one.
        Assert.Equal([".250 1", "- -"], Figures());

        // The columns disappear together with her.
        var substitute = Draft.EditingOrder.Find(cell => cell is { IsBenchMember: true, Character: { } girl } && Batter(1).IsOpenTo(girl))!;
        // The only batter with a record goes to the bench.
        Draft.SwapPositionAndBattingOrder(Batter(1), substitute);
        game.Host.Step();
        // Two empty texts with the space between them: without any record even the dashes are
        // gone.
        Assert.Equal([" ", " "], Figures());

        // The rows are kept, but their texts are read anew at each call, so the same function
        // serves before and after the swap.
        IEnumerable<string> Figures() => rows.Take(2).Select(row => $"{Figure(row, "average")} {Figure(row, "homeRuns")}");
        static string Figure(BulletinBoardElement row, string name) => row.Object.Find(name)!.Get<Text>()!.Value;
    }

    [Fact]
    public void Pitchers_share_the_match()
    {
        Enter();
        Tap("pitcherReliefButton");
        var (reliever, closer) = (Pitcher(Position.PitcherTurn.Relief)!.id, Pitcher(Position.PitcherTurn.Stopper)!.id);
        Drop("relieverIcon", "closerIcon");
        Assert.Equal((closer, reliever), (Pitcher(Position.PitcherTurn.Relief)!.id, Pitcher(Position.PitcherTurn.Stopper)!.id));

        // Only pitchers without a role can leave the bench, even after another screen was open above it.
        Tap("orderSaveToSlotButton");
        game.Until(() => game.Shows<OrderSetScene>());
        game.Host.Key(Key.Escape);
        game.Until(() => game.Shows<OrderFormationScene>());
        // Checked after the return, because the lock on the girl without a pitcher's role has to
        // survive the visit to the other screen.
        Assert.True(game.Host.Find("bench10Icon").Get<DragDropUnit>()!.ForceFixed);
        Drop("bench10Icon", "closerIcon");
        // The drop onto the closer must have changed nothing.
        Assert.Equal(reliever, Pitcher(Position.PitcherTurn.Stopper)!.id);
    }

    [Fact]
    public void A_free_turn_is_taken_by_an_idle_pitcher_or_in_the_seat_of_the_weakest()
    {
        Enter();
        Tap("pitcherReliefButton");
        var idle = Pitcher(Position.PitcherTurn.Stopper)!;
        // Frees the closing role while its former holder stays on the bench without one.
        idle.pitcherTurn = 0;
        Draft.NotifyEditingOrderChanged();
        Tap("closer");
        // There is still a free seat, so the tap chooses that seat and remembers the role the
        // newcomer is to get.
        Assert.Equal((true, (int)Position.PitcherTurn.Stopper), (Draft.ReplaceBefore is { id: 0, IsBenchMember: true }, Draft.ReplaceBeforePitcherTurn));
        game.Host.Key(Key.Escape);
        game.Host.Seconds(0.5f);

        // Fills the free seats with one and the same card. Now nobody can be added, and the idle
        // pitcher gets the role at once.
        foreach (var cell in Draft.EditingOrder.Where(cell => cell.id == 0)) cell.id = 15;
        Draft.NotifyEditingOrderChanged();
        Tap("closer");
        Assert.Equal(idle.id, Pitcher(Position.PitcherTurn.Stopper)!.id);

        (idle.id, idle.pitcherTurn) = (15, 0);
        Draft.NotifyEditingOrderChanged();
        Tap("closer");
        var subs = Draft.EditingOrder.Where(cell => cell is { IsBenchMember: true, pitcherTurn: 0 });
        // Without an idle pitcher, the weakest on the bench without a role is to make way. Scores
        // are compared instead of cells, because several seats now hold card 15.
        Assert.Equal((subs.Min(cell => cell.EvaluationScore), (int)Position.PitcherTurn.Stopper),
            (Draft.ReplaceBefore!.EvaluationScore, Draft.ReplaceBeforePitcherTurn));
    }

    /// The player's cards besides those of her team; their ids begin with 100.
    static Character Own(int characterId)
    {
        var card = Master.Character.Get(characterId)!.CreateCharacter(30);
        // The count grows with each card added, so the next one gets a higher id: with 20 cards it
        // is 120, then 121.
        card.id = 100 + (ulong)Player.Character.Characters.Count;
        Player.Character.Characters.Add(card);
        return card;
    }

    string Read(string side, string text) => game.Host.Find(side).Find(text)!.Get<Text>()!.Value;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Somebody_else_comes_in(bool withKeys)
    {
        Enter();
        var newcomer = Own(1160023);        // as good in left field as anybody else
        var left = On(Position.Index.Left);
        if (withKeys)
        {
            // The focus must be on the icon first. Enter then opens the list, and the second Enter
            // picks the candidate that has the focus by then.
            game.Host.World.Focus.Set(game.Host.Find("leftIcon").Get<Button>(), byKeyboard: true);
            game.Host.Key(Key.Enter);
            game.Host.Seconds(0.6f);
            game.Host.Key(Key.Enter);
        }
        else
        {
            Tap("leftIcon");
            Tap("candidate");
        }
        game.Host.Seconds(0.6f);
        Assert.Equal((left.id, newcomer.id), (Draft.ReplaceBefore!.id, Draft.ReplaceAfter!.id));
        // Worked out before submitting, while the draft itself is still unchanged, and compared
        // afterwards with the strength that results.
        int promised = Draft.GetReplacedStrength().Score.TotalScore;
        // The displayed value is rounded up, so 61.2 reads 62.
        Assert.Equal(($"{promised:N0}", $"{MathF.Ceiling(newcomer.FetchStatusByType(SharedConstants.I.statusType.meet, Position.Index.Left)):N0}"),
            (Read("teamEvaluationDisplay", "score"), Read("afterCharacterDisplay", "meet")));

        if (withKeys)
        {
            game.Host.Key(Key.Enter);
            // The focus returns to where the choice began, so the keyboard can go on from there.
            Assert.Equal("leftIcon", game.Host.World.Focus.Current?.Object.Name);
        }
        else Tap("submitButton");
        Assert.Equal((newcomer.id, promised), (On(Position.Index.Left).id, Draft.EditingStrength.Score.TotalScore));
    }

    [Theory]
    [InlineData("すみれがみおに代わり先発！　みおはベンチへ。")]
    [InlineData("紫尾 すみれが鳴子沢 みおに代わり先発！　鳴子沢 みおはベンチへ。")]
    public void What_has_changed_stays_in_the_window(string words)
    {
        Enter();
        PassingNote.Show(words, () => { }, "ChangeToast");
        game.Host.Seconds(1);
        var note = game.Host.World.Scenes.Find<PassingNote>()!.Rect;
        // Half the width as it appears on the screen, after scaling: 400 at a scale of 0.5 gives
        // 100.
        float half = note.Width * note.OnScreen.Scale.X / 2;
        // If the middle keeps this distance from both sides, neither edge of the note leaves the
        // window.
        Assert.InRange(note.Middle.X, half, Screen.Width - half);
    }

    [Fact]
    public void A_place_where_the_chosen_one_cannot_play_says_so()
    {
        Enter();
        Own(1160023);
        Tap("leftIcon");
        Tap("leftIcon");        // the list stays open, without a position
        Tap("candidate");
        ulong newcomer = Draft.ReplaceAfter!.id;
        Tap("pitcherIcon");
        Assert.Equal(Localize.I.Get("ReplacePitchersOnly"), game.Host.World.Scenes.Find<PassingNote>()?.Object.InChildren<Text>()?.Value);
        // The refused seat isn't taken over, but the chosen girl stays chosen, so another place
        // can be tried.
        Assert.Equal((null, newcomer), (Draft.ReplaceBefore, Draft.ReplaceAfter!.id));
    }

    [Fact]
    public void The_list_opens_where_somebody_is()
    {
        // Comes before Enter, so the draft already starts without these two.
        TakeOut(11, 15);
        Enter();
        Tap("catcherIcon");     // there is no other catcher
        // The list must open at card 11, the one who can catch, and not at its beginning.
        Assert.Equal(11ul, game.Host.Find("candidate").Get<OrderCharacterIcon>()!.TeamCharacterCache!.id);
    }

    [Fact]
    public void A_drag_brings_somebody_in_or_takes_her_out()
    {
        TakeOut(11, 15);
        Enter();
        Tap("bench15");
        Tap("candidate");       // the first girl who isn't in the team
        Drop("candidate", "rightIcon");
        Assert.Equal(11ul, On(Position.Index.Right).id);
        // Far to the left and away from any seat, which takes her out of the team.
        game.Host.Drag("rightIcon", -1093, -95, frames: 30);
        game.Host.Seconds(0.3f);
        // Only the id is cleared. The seat keeps its position, or right field could no longer be
        // found.
        Assert.Equal((0ul, Position.Index.Right), (On(Position.Index.Right).id, On(Position.Index.Right).Position));
    }

    [Fact]
    public void Two_who_are_chosen_change_places()
    {
        Enter();
        var (left, right, substitute) = (On(Position.Index.Left).id, On(Position.Index.Right).id, Batter(10).id);
        Tap("leftIcon");
        Tap("rightIcon");
        Assert.Equal((right, left, null), (On(Position.Index.Left).id, On(Position.Index.Right).id, Draft.ReplaceBefore));
        Tap("bench10Icon");
        Tap("leftIcon");
        // After the first exchange the former right fielder stands in left, so she is the one who
        // goes to seat 10.
        Assert.Equal((substitute, right), (On(Position.Index.Left).id, Batter(10).id));

        Tap("pitcherIcon");
        Tap("leftIcon");        // she can't pitch, so another girl is needed for her old position
        // The pair can't be exchanged, so the second tap becomes the seat to fill instead of a
        // swap.
        Assert.Equal(substitute, Draft.ReplaceBefore!.id);
        Drop("leftIcon", "rightIcon");
        // The drop still works during that choice. The first left fielder had moved to right, so
        // she comes home and the substitute takes right field.
        Assert.Equal((left, substitute), (On(Position.Index.Left).id, On(Position.Index.Right).id));
    }

    [Fact]
    public void Two_pitchers_who_are_chosen_change_jobs()
    {
        Enter();
        Tap("pitcherReliefButton");
        foreach (var (button, job) in new[] { ("starter", Position.PitcherTurn.Starter), ("reliever", Position.PitcherTurn.Relief) })
        {
            // Looked up in each round, because the first exchange has already changed who closes.
            var (chosen, closer) = (Pitcher(job)!.id, Pitcher(Position.PitcherTurn.Stopper)!.Clone());
            Tap($"{button}Icon");
            Tap($"bench{closer.battingOrder}Icon");
            // Only the girls change places; the roles stay with their jobs, be it the start, which
            // is on the mound, or relief from the bench.
            Assert.Equal((closer.id, chosen), (Pitcher(job)!.id, Pitcher(Position.PitcherTurn.Stopper)!.id));
            game.Host.Key(Key.Escape);
            game.Host.Seconds(0.5f);
        }
    }

    [Fact]
    public void Whoever_drives_others_out_asks_first()
    {
        Enter();
        var (highest, pitcher) = (new TeamCharacter(Own(1010024)), On(Position.Index.Pitcher));     // two cards of one girl
        // A seat on the bench would leave both of her cards in the team, so the pitcher would have
        // to go, and that needs a question.
        OrderFormationScene.CurrentInstance!.Appoint(highest, Batter(13));
        Assert.True(game.Shows<OkCancelDialog>());
        game.Host.Seconds(0.5f);
        Tap("cancelButton");
        Assert.NotEqual(highest.id, Batter(13).id);

        // In the pitcher's own seat the other card leaves by the exchange itself, so no question
        // may appear.
        OrderFormationScene.CurrentInstance!.Appoint(highest, pitcher);      // nobody else has to leave
        Assert.Equal((null, highest.id), (DialogManager.FrontDialog, On(Position.Index.Pitcher).id));
    }

    [Fact]
    public void A_kept_line_up_comes_back_as_far_as_it_can_be_played()
    {
        Enter();
        var (third, pitcher) = (On(Position.Index.Third).id, On(Position.Index.Pitcher).id);
        // Text that can't be read as a line-up; loading it must give an empty one and not fail.
        PrefUtil.SetString("order2", "{ damaged");
        // Saved by another school: a fielder on the mound, and a girl who is no longer there.
        PrefUtil.SetString("order3",
            $$"""{"characters":[{"id":{{third}},"battingOrder":1,"position":1,"pitcherTurn":1},{"id":99,"battingOrder":2,"position":2}],"captainId":99,"orderSetTitle":""}""");
        Tap("orderSaveToSlotButton");
        game.Until(() => game.Shows<OrderSetScene>());
        // Records the present line-up, before the drag and the loss of the pitcher that follow.
        Tap("recordButton");
        Tap("okButton");
        Tap("titleRenameButton");
        game.Host.Type("<Nine>");
        Tap("submitButton");
        Tap("okButton");
        // The angle brackets typed above don't reach the title.
        Assert.Equal("Nine", game.Host.Find("orderSetTitle").Get<Text>()!.Value);
        // The other slot can be read, but neither of its girls may stay: one can't pitch, and card
        // 99 isn't owned.
        Assert.Equal((true, false),
            (OrderSetTemplate.Load("order2", Draft).IsEmpty, OrderSetTemplate.Load("order3", Draft).characters.Exists(cell => cell.id != 0)));

        game.Host.Key(Key.Escape);
        game.Until(() => game.Shows<OrderFormationScene>());
        game.Host.Drag("thirdIcon", 94, 100);
        game.Host.Seconds(0.3f);
        // The recorded line-up now names a girl who has left the school.
        Player.Character.Remove(pitcher);
        Tap("orderSaveToSlotButton");
        game.Until(() => game.Shows<OrderSetScene>());
        Tap("overReadButton");
        game.Until(() => game.Shows<OrderFormationScene>());
        // Third base is as recorded and undoes the drag. The lost pitcher leaves a free seat, and
        // the list keeps all its 18 cells.
        Assert.Equal((third, 0ul, 18), (On(Position.Index.Third).id, On(Position.Index.Pitcher).id, Draft.EditingOrder.Count));
    }

    [Fact]
    public void A_full_disk_keeps_the_slot_as_it_was()
    {
        Assert.True(new OrderSetTemplate { orderSetTitle = "before" }.Store("order1"));
        string inTheWay = DataFolder.Of("preferences.old");
        File.Delete(inTheWay);
        // A folder under this name can't be replaced by a file, so writing the preferences fails
        // as it would on a full disk.
        Directory.CreateDirectory(inTheWay);
        Assert.False(OrderSetTemplate.Rename("order1", "after"));
        // The obstacle goes before loading, so that only the failed write is tested.
        Directory.Delete(inTheWay);
        Assert.Equal("before", OrderSetTemplate.Load("order1", Draft).orderSetTitle);
    }

    [Fact]
    public void The_same_views_edit_the_line_up_of_another_screen()
    {
        Enter();
        var school = OrderFormationScene.CurrentInstance!;
        string before = Look(school);
        // Both screens have objects of the same names, so the first one is hidden while the second
        // is played.
        school.Canvas.Object.Active = false;
        var company = Layouts.Parse(CompanyScene.Layout).Copy().Get<CompanyScene>()!;
        company.Initialize(CompanyScene.CreateIntent(
            [new() { id = 5, battingOrder = 1, position = (int)Position.Index.Third },
                new() { id = 6, battingOrder = 2, position = (int)Position.Index.ShortStop }, new() { id = 12, battingOrder = 14 }]));
        game.Host.Seconds(0.5f);

        Drop("thirdIcon", "shortStopIcon");
        Drop("bench14Icon", "first");
        Drop("batter1Icon", "batter2Icon");
        // Each entry is id, turn and position. The first drop exchanges positions and gives 5:1:6
        // and 6:2:5. Card 12 then leaves turn 14 for first base, in turn 5. The last drop
        // exchanges the girls with their positions between turns 1 and 2.
        Assert.Equal("6:1:5 5:2:6 12:5:3", Look(company));
        var rows = game.Host.Find("battingOrderView").AllInChildren<BulletinBoardElement>();
        Assert.Equal("Ann", rows[1].Object.Find("nameText")!.Get<Text>()!.Value);
        var open = company.Draft.EditingOrder.Find(cell => cell.battingOrder == 4)!;
        var mark = rows[3].Object.Find("positionMark")!;
        // Nobody bats fourth yet, but the row still shows which position is open.
        Assert.Equal((null, true, open.Position), (open.Character, mark.Active, mark.Get<PositionMark>()!.Position));
        var strength = company.Draft.EditingStrength.Score;
        // Here the total consists of these two parts alone, without further bonuses.
        Assert.Equal((strength.CharacterScore + strength.CaptainSkillScore, $"{strength.TotalScore:N0}"), (strength.TotalScore, Read("teamScore", "score")));
        Tap("catcher");     // there is nobody else
        Assert.Null(company.Draft.ReplaceBefore);

        company.ChangeView(new(ViewType.CaptainSetting, ViewType.TeamEvaluation), true);
        game.Host.Seconds(0.5f);
        Tap("settingButton");
        Assert.Equal(6ul, company.Draft.EditingCaptainId);
        company.SceneBackKeyDelegate();
        // Going back reverts the captain who wasn't confirmed, as on the school's screen, and
        // returns to the formation.
        Assert.Equal((5ul, true), (company.Draft.EditingCaptainId, company.CheckViewActive(ViewType.Formation)));

        company.Object.DestroyNow();
        school.Canvas.Object.Active = true;
        // The two screens have drafts of their own, so the moves over there must not have touched
        // this one.
        Assert.Equal(before, Look(school));
        Drop("thirdIcon", "shortStopIcon");
        Assert.NotEqual(before, Look(school));

        // Leaves out free seats and sorts by turn, so two looks differ only if somebody has moved.
        static string Look(ILineUpScreen screen) =>
            string.Join(' ', screen.Draft.EditingOrder.Where(cell => cell.id != 0).OrderBy(cell => cell.battingOrder)
                .Select(cell => $"{cell.id}:{cell.battingOrder}:{cell.position}"));
    }

    [Fact]
    public void Quick_hands_leave_every_line_up_whole()
    {
        for (int seed = 1; seed < 6; seed++)
        {
            // The walk may have ended on another screen, so the scene is opened only when it isn't
            // there.
            if (!game.Shows<OrderFormationScene>()) Enter();
            new RandomWalk(game, seed, []).Go(300);
            // The rules below hold once things have settled. A request or a scene change under way
            // could still replace the cells.
            game.Until(() => !SceneManager.I.Requesting && !NetworkManager.I.ApiRunning && ModalScreenManager.I.GetLoadingHandler().Hidden);
            foreach (var cells in (List<TeamCharacter>[])[Draft.EditingOrder, Player.Team.GetTeamCharacters()])
            {
                var members = cells.FindAll(cell => cell.Character != null);
                Assert.Equal(members.Count, members.DistinctBy(cell => cell.id).Count());
                Assert.Equal(cells.Count, cells.DistinctBy(cell => cell.battingOrder).Count());
                // Those who start are those with a position, and no position occurs twice: a
                // doubled one would shorten the right list, and a substitute with a position would
                // lengthen it.
                Assert.Equal(cells.FindAll(cell => cell.battingOrder < 10), cells.FindAll(cell => cell.position > 0).DistinctBy(cell => cell.position));
                Assert.All(members,
                    cell => Assert.True(LineUpRules.MayStand(cell.Character!.IsPitcher(), cell.Character.IsFielder(), cell.Position, cell.PitcherTurn)));
            }
            // A dialog left open would catch the input of the next walk, and there may be another
            // one behind it.
            while (DialogManager.FrontDialog is { } dialog)
            {
                DialogManager.CloseDialog(dialog);
                game.Host.Seconds(0.5f);
            }
        }
    }
}
