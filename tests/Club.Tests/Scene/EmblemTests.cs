/*
 * Tests the ring of twelve places on which a school lays its crests, by mouse, by keys, by
 * automatic placement and by calls to the logic alone. A position is a bit mask with one bit for
 * each place; a slot is the number of places by which a crest's shape is turned. Own gives the
 * client crests the server knows nothing of, while Learn changes the cards on the server so that
 * crests are really earned. Most checks compare Lies, a short text of what is on the ring.
 */
using System.Numerics;
using System.Text.Json.Nodes;
using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data.Emblem;
using Quorvin.Scene.OrderFormation.Logic.Emblem;
using Quorvin.Scene.OrderFormation.UI;
using Quorvin.Scene.OrderFormation.UI.Emblem;
using static Quorvin.Scene.SchoolLineUp;

namespace Quorvin.Scene;

/// Crests are earned, dragged onto the ring and saved, with the real server.
public sealed class EmblemTests : GameFixture
{
    const int Clover = 1, Bats = 2, Ball = 3, Crescent = 7;

    static EmblemOrderController Order => Draft.EmblemOrder;

    /// <summary>
    /// Writes each crest as group/rank:slot, sorted by group and separated by spaces: "1/2:4 3/2:8"
    /// is the Clover at rank 2 on slot 4 and the Ball at rank 2 on slot 8. The text relies on each
    /// crest in the order having a position.
    /// </summary>
    static string Lies =>
        string.Join(' ', Order.Emblems.OrderBy(emblem => emblem.groupId)
            .Select(emblem =>
                $"{emblem.groupId}/{emblem.settingRank}:{PositionConverter.PositionToSlot(emblem.Position!.Value, emblem.EmblemMaster!.ShapeBinary)}"));

    string WaitingCrests => game.Host.Find("waitingCrests").Find<Text>("label").Value;

    void Enter()
    {
        OpenLineUp();
        Tap("emblemDetailButton");
    }

    void OpenLineUp()
    {
        game.Become("user", new { loginDaysCount = 2 });     // there are no crests on the first day
        // Become changes the player on the server; this request brings the change to the client
        // before the scene reads it.
        game.Send(new UserTask());
        OrderFormationScene.ChangeScene();
        game.Until(() => game.Shows<OrderFormationScene>());
        game.Host.Seconds(2);
    }

    void Learn(int skill, params int[] cards)
    {
        // Card ids are padded to ten digits, so card 11 is card/0000000011. The skill given
        // replaces the card's whole list.
        foreach (int card in cards) game.Become($"card/{card:D10}", new { skills = new[] { new { skillId = skill, active = true } } });
        game.Send(new CharactersTask());
    }

    /// <summary>
    /// Replaces all crests in the client's data, lets the order begin anew from them, and notifies
    /// the open views. After that the order counts as the saved one, to which leaving without
    /// saving returns.
    /// </summary>
    static void Own(params (int Group, int Rank, int Slot)[] crests)
    {
        Player.Emblem.Set(new() { emblems = [.. crests.Select(crest => Crest(crest.Group, crest.Rank, crest.Slot))] });
        Order.Init();
        Order.ForceNotify();
    }

    static Emblem Crest(int group, int rank, int slot)
    {
        var emblem = new Emblem { groupId = group, rank = rank };
        // A negative slot means the crest is owned but not on the ring, so it gets neither a
        // setting rank nor a position.
        if (slot < 0) return emblem;
        emblem.settingRank = rank;
        emblem.SetPosition(PositionConverter.SlotToPosition(slot, emblem.EmblemMaster!.ShapeBinary));
        return emblem;
    }

    static Vector2 PlaceOf(int group, int slot) => EmblemPieceDropLogic.GetCandidateSlotPosList(SlotsOf(group))[slot];

    /// <summary>
    /// Lists the bits set in the shape at rank 1: a mask of 0b1001001 gives 0, 3 and 6. PlaceOf
    /// uses this list to find the points on the screen where this crest can be dropped.
    /// </summary>
    static List<int> SlotsOf(int group) => [.. Enumerable.Range(0, 12).Where(slot => (Manager.Master.Emblem.Get(group, 1)!.ShapeBinary >> slot & 1) == 1)];

    Vector2 RowOf(int group) => game.Host.World.Scenes.Find<EmblemSettingList>()!.Object.AllInChildren<EmblemSettingListItem>()
        .First(row => row.ItemData[0].groupId == group).Rect.ScreenPosition;

    void Drag(Vector2 from, Vector2 to, Action? end = null)
    {
        var input = game.Host.World.Input;
        input.Move(from);
        input.Press();
        // Moves in eight parts with a game step after each, so that the game sees a pointer under
        // way and not a jump.
        for (int i = 1; i <= 8; i++)
        {
            input.Move(Vector2.Lerp(from, to, i / 8f));
            game.Step();
        }
        // Runs while the crest is still held, which lets a test interrupt the drag before the
        // button is lifted.
        end?.Invoke();
        input.Lift();
        game.Host.Seconds(0.5f);
    }

    [Fact]
    public void A_crest_that_is_saved_does_not_turn_the_arrow_of_a_line_up_that_is_not()
    {
        OpenLineUp();
        int saved = Draft.SavedStrength.Score.TotalScore;
        // Changes the line-up without saving it, so that the draft and the saved team differ when
        // the crest arrives.
        game.Host.Drag("thirdIcon", 94, 100);
        game.Host.Seconds(0.3f);
        Own((Clover, 1, 0));
        // The crest must lift the score of the line-up above the old value, while the saved score
        // stays exactly where it was.
        Assert.True(Draft.OriginStrength.Score.TotalScore > saved);
        Assert.Equal(saved, Draft.SavedStrength.Score.TotalScore);
    }

    [Fact]
    public void The_best_crests_are_offered_as_long_as_another_one_fits()
    {
        Enter();
        Own((Clover, 1, -1));
        game.Host.Seconds(0.3f);
        Tap("autoPlacementButton");
        // With its one crest on the ring, the button has nothing more to offer and can't be
        // pressed.
        Assert.Equal(("1/1:0", false), (Lies, game.Host.Find("autoPlacementButton").Get<Button>()!.Interactable));
    }

    [Fact]
    public void A_crest_earned_by_skills_helps_the_whole_team_in_the_next_match()
    {
        Learn(10021, 11, 12);
        OpenLineUp();
        Assert.Equal("2", WaitingCrests);       // every school begins with one
        Tap("emblemDetailButton");
        Tap("acquisitionTab");
        Tap("completedButton");
        Assert.True(game.Shows<EmblemAcquisitionDialog>());
        Tap("okButton");
        Tap("settingTab");
        // Dropped a little beside the point, to show that the crest snaps to the nearest place.
        // The next drag takes hold at place 4 and would grasp nothing if it had landed elsewhere.
        Drag(RowOf(Bats), PlaceOf(Bats, 4) + new Vector2(20, 10));
        Drag(EmblemPieceDropLogic.GetSlotPointPosList!()[4], PlaceOf(Bats, 9));
        Assert.Equal("2/1:9", Lies);
        Assert.True(Order.Modified());
        Tap("submitButton");
        Assert.False(OrderFormationScene.CurrentInstance!.CheckViewActive(ViewType.EmblemDetail));
        Assert.False(Order.Modified());
        Assert.Equal("1", WaitingCrests);

        // When a crest improves, it also improves on the ring, and nothing has to be saved.
        Learn(10022, 11, 12, 13);
        Tap("emblemDetailButton");
        Tap("acquisitionTab");
        Tap("receiveAllButton");
        Tap("okButton");
        Assert.Equal("2/2:9", Lies);
        Assert.False(Order.Modified());

        var start = new StartedMatch();
        // Asks the server to start a match, because its answer shows whether the saved crest
        // counts there.
        game.Send(start);
        Assert.Contains(61022, start.OwnSkills);
    }

    /// <summary>
    /// Takes the player's team from the answer by who bats first, and keeps its skill ids. The list
    /// is empty until the answer has come.
    /// </summary>
    sealed class StartedMatch() : ApiTask<JsonNode>(Post, "/orivelle_stairs/game_stages/1001101101/playball")
    {
        public int[] OwnSkills { get; private set; } = [];

        protected override void UpdateModel() =>
            OwnSkills = [.. Answer![(bool)Answer["batFirst"]! ? "batFirstTeam" : "fieldFirstTeam"]!["skills"]!.AsArray().Select(skill => (int)skill!)];
    }

    [Fact]
    public void What_a_drop_does_depends_on_what_lies_there()
    {
        Enter();
        Own((Clover, 2, 0), (Crescent, 2, 4), (Ball, 2, 8));
        game.Host.Seconds(0.3f);
        var points = EmblemPieceDropLogic.GetSlotPointPosList!();

        Drag(points[0], PlaceOf(Clover, 4));                // a crest with the same shape: they change places
        Assert.Equal("1/2:4 3/2:8 7/2:0", Lies);
        Drag(points[0], PlaceOf(Crescent, 8));              // another shape: it goes back without a message
        Assert.Equal("1/2:4 3/2:8 7/2:0", Lies);
        // These three drags end at the same point as the one that later takes the crest off.
        // Escape, a lost focus and a reload of the views must each cancel the drag, so that
        // lifting the button afterwards does nothing.
        Drag(points[0], new(560, 300), () => game.Host.Key(Key.Escape));
        Drag(points[0], new(560, 300), () => game.Host.World.Input.LoseFocus());
        Drag(points[0], new(560, 300), () => OrderFormationScene.CurrentInstance!.ReloadAllActiveViews());
        Assert.Equal("1/2:4 3/2:8 7/2:0", Lies);            // the pointer was never released
        Assert.True(OrderFormationScene.CurrentInstance!.CheckViewActive(ViewType.EmblemDetail));
        Drag(points[0], new(560, 300));                     // off the ring
        Assert.Equal("1/2:4 3/2:8", Lies);

        Drag(RowOf(Clover), PlaceOf(Clover, 5));            // it only covers itself
        Assert.Equal("1/2:5 3/2:8", Lies);
        // At slot 6 the Crescent would cover part of the Clover at 5 without having its shape, so
        // the game asks first. Cancel leaves both as they were, and OK takes the Clover off.
        Drag(RowOf(Crescent), PlaceOf(Crescent, 6));
        Assert.True(game.Shows<OkCancelDialog>());
        Tap("cancelButton");
        Assert.Equal("1/2:5 3/2:8", Lies);
        Drag(RowOf(Crescent), PlaceOf(Crescent, 6));
        Tap("okButton");
        Assert.Equal("3/2:8 7/2:6", Lies);

        Tap("submitButton");                                // the server refuses this, because the school has never earned them
        Tap("okButton");
        Assert.Equal("3/2:8 7/2:6", Lies);
        game.Host.Key(Key.Escape);
        game.Host.Seconds(0.5f);
        Tap("okButton");                                    // leaves without saving
        // Leaving goes back to the crests as Own set them, past all the moves above.
        Assert.Equal("1/2:0 3/2:8 7/2:4", Lies);
    }

    [Fact]
    public void One_click_takes_a_crest_and_the_next_one_places_it()
    {
        Enter();
        Own((Clover, 2, 0), (Ball, 2, -1));
        game.Host.Seconds(0.3f);
        Click(RowOf(Ball));
        Click(PlaceOf(Ball, 4));
        Assert.Equal("1/2:0 3/2:4", Lies);
        Click(EmblemPieceDropLogic.GetSlotPointPosList!()[4]);          // also from the ring
        Click(PlaceOf(Ball, 8));
        Assert.Equal("1/2:0 3/2:8", Lies);
        Click(RowOf(Clover));
        // The second click on the same row puts the crest down again, so the click on the ring
        // that follows must find nothing to place.
        Click(RowOf(Clover));                                           // and back again
        Click(PlaceOf(Clover, 4));
        Assert.Equal("1/2:0 3/2:8", Lies);
    }

    /// <summary>
    /// Presses and lifts at one point with a single step between, so that it isn't taken for a
    /// drag.
    /// </summary>
    void Click(Vector2 place)
    {
        var input = game.Host.World.Input;
        input.Move(place);
        input.Press();
        game.Step();
        input.Lift();
        game.Host.Seconds(0.5f);
    }

    [Fact]
    public void Keys_place_a_crest_and_take_it_off()
    {
        Enter();
        Own((Clover, 2, 0), (Ball, 2, -1));
        game.Host.Seconds(0.3f);
        var row = game.Host.World.Scenes.Find<EmblemSettingList>()!.Object.AllInChildren<EmblemPieceKeys>()
            .First(keys => keys.Get<EmblemSettingListItem>()!.ItemData[0].groupId == Ball);
        game.Host.World.Focus.Set(row, byKeyboard: true);

        // Escape gives up the held crest only; the panel around it has to stay open.
        Press(Key.Space, Key.Right, Key.Escape);
        Assert.Equal("1/2:0", Lies);
        Assert.True(OrderFormationScene.CurrentInstance!.CheckViewActive(ViewType.EmblemDetail));
        // One arrow key moves one place, so two steps that end at 4 have begun at 2.
        Press(Key.Space, Key.Right, Key.Right, Key.Enter);          // begins with the first free place
        Assert.Equal("1/2:0 3/2:4", Lies);
        // The focus has followed the crest onto the ring, so Space takes it up there, and one step
        // back leads from 4 to 3.
        Press(Key.Space, Key.Left, Key.Space);
        Assert.Equal("1/2:0 3/2:3", Lies);
        Press(Key.Delete);
        Assert.Equal("1/2:0", Lies);
    }

    void Press(params Key[] keys)
    {
        foreach (var key in keys)
        {
            game.Host.Key(key);
            // A step after each key, so that the game has handled it before the next one comes.
            game.Step();
        }
    }

    [Fact]
    public void The_first_crest_comes_late_when_the_game_ended_before_it_did()
    {
        // The release is already noted on the server, but no crest has been given. Opening the
        // crests must make up for it.
        game.Become("user", new { emblemReleasedAt = 1 });
        game.Send(new UserTask());
        game.Send(new EmblemTask());
        Assert.Empty(Player.Emblem.Data!.emblems);
        Enter();
        Assert.Equal([Clover], Player.Emblem.Data!.emblems.Select(emblem => emblem.groupId));
    }

    [Fact]
    public void The_best_crests_that_fit_fill_the_ring()
    {
        // The third rank of the Ball needs four adjacent places, and there are only three left.
        Own((Clover, 3, 0), (Crescent, 3, -1), (Ball, 3, -1), (Bats, 1, -1));
        var taken = Crest(9, 2, 3);
        var recommended = EmblemOrderRecommendLogic.RecommendEmblems([.. Player.Emblem.EmblemOrder, taken, Crest(10, 2, 6)]);
        // The Crescent is owned at rank 3 but recommended at rank 2, so a crest may be laid at a
        // lower rank when the higher one no longer fits. The sequence is part of the check.
        Assert.Equal([(Clover, 3), (9, 2), (10, 2), (Crescent, 2)], recommended.Select(emblem => (emblem.groupId, emblem.settingRank)));
        // Taken collects the places of the crests so far, and Twice those that a further crest
        // covers again. Masks 0b0011 and 0b0110 would give 0b0010; a correct ring gives 0.
        Assert.Equal(0,
            recommended.Aggregate((Taken: 0, Twice: 0),
                (sum, emblem) => (sum.Taken | emblem.Position!.Value, sum.Twice | sum.Taken & emblem.Position.Value)).Twice);

        Enter();
        // The Clover already lies at 3 and must stay there while the others are placed around it.
        Own((Clover, 2, 3), (Ball, 2, -1), (Bats, 2, -1));
        Tap("autoPlacementButton");
        Assert.Equal("1/2:3 2/2:0 3/2:5", Lies);
    }

    [Fact]
    public void A_shape_turns_round_the_ring()
    {
        // Places 0, 1 and 11 move on by one to 1, 2 and 0, as the last place is followed by the
        // first. Twelve steps are a full turn and change nothing.
        Assert.Equal(0b000000000111, PositionConverter.RotatePosition(0b100000000011, 1));
        Assert.Equal(0b100000000011, PositionConverter.RotatePosition(0b100000000011, 12));
        // The shape with places 0, 3 and 6 becomes 3, 6 and 9 when turned by 3. Places 0 and 2
        // can't come from two neighbours by any turn, and that is answered with -1.
        Assert.Equal((3, -1), (PositionConverter.PositionToSlot(0b001001001000, 0b001001001), PositionConverter.PositionToSlot(0b101, 0b11)));
    }
}
