/*
 * Plays the tactics board against a running game: a test enters the scene, taps nodes and buttons
 * by name, and compares what is shown with the player's pages and unlocked nodes. The constructor
 * sets the rank, 15 pages and a told tutorial before each test. Tests that change the user, the
 * board file or a master row do so before Enter, so that the board is built from the changed data.
 */
using System.Text;
using Quorvin.Scene.TacticsTree;

namespace Quorvin.Scene;

/// New tactics are unlocked on the board, with the real server.
public sealed class TacticsBoardTests : GameFixture
{
    const string BoardFile = "data/Tactics/SheetAsset/TacticsDataBase.json";
    /// <summary>
    /// The numbers are also part of object names: node 21301 is tapped and found as tactic21301.
    /// </summary>
    const int LongLook = 21301, Bunt = 21401, IntentionalWalk = 23501, HitAndRun = 21501, FarRight = 24103;

    public TacticsBoardTests()
    {
        // Fifteen pages pay for Long Look at 10, but the 5 left over don't pay for Intentional
        // Walk.
        game.Become("user", new { youthRank = 2, pieceOfWisdom = 15 });
        TutorialData.SetTold("tacticsTree1");
    }

    /// <summary>
    /// Looked up on each use, because a test may leave the scene and come back, and a kept view
    /// could then be a closed one.
    /// </summary>
    TacticsTreeView Board => game.Host.World.Scenes.Find<TacticsTreeView>()!;
    TacticsDetailOverlay Details => game.Host.World.Scenes.Find<TacticsDetailOverlay>()!;
    TacticsListOverlay List => game.Host.World.Scenes.Find<TacticsListOverlay>()!;

    /// <summary>
    /// A missing part and a hidden one both give false.
    /// </summary>
    bool Has(string part) => Board.Object.Find(part) is { ActiveInTree: true };
    string TextOf(string part) => Board.Object.Find(part)!.Get<Text>()!.Value;

    void Enter()
    {
        SceneUtility.ChangeSceneByPath("tactic");
        game.Until(() => game.Shows<TacticsOpeningScene>());
        // The scene counts as shown before the board has had time to settle, hence the extra wait
        // before the first tap.
        game.Host.Seconds(0.8f);
    }

    [Fact]
    public void An_opened_tactic_can_be_called_in_the_next_match()
    {
        Enter();
        // The first value turns true when a node is unlocked: Long Look goes from false to true
        // below, while 25301 has it from the start.
        Assert.Equal((true, false), Board.GetNodeStatus(25301, Master.TacticNode.Get(25301)));
        Assert.Equal((false, false), Board.GetNodeStatus(LongLook, Master.TacticNode.Get(LongLook)));
        Assert.True(Board.Object.Find($"tactic{Bunt}")!.Find("learnedImage")!.Active);     // known from the start, although it comes after that one
        Tap($"tactic{LongLook}");
        Assert.True(Details.IsShown);
        // Pages held, then the price: 15 - 10 leaves the 5 checked after the unlock.
        Assert.Equal("15/10", TextOf("textWisdom"));
        Tap("buttonUnlock");
        game.Host.World.Scenes.Find<TacticsOpeningScene>()!.SceneBackKeyDelegate();       // not while it is being shown
        // The note marks the end of the unlock, so the balance and the status are compared only
        // after it.
        game.Until(() => game.Host.World.Scenes.Find<PassingNote>() != null);
        Assert.Equal(5, Player.User.User!.pieceOfWisdom);
        Assert.True(game.Shows<TacticsOpeningScene>());
        Assert.Equal((true, false), Board.GetNodeStatus(LongLook, Master.TacticNode.Get(LongLook)));

        Tap($"tactic{IntentionalWalk}");
        Assert.Equal((false, true), (Has("buttonUnlock"), Has("routesButton")));        // to more pages
    }

    [Fact]
    public void Pages_from_the_present_box_count_at_once()
    {
        game.Become("user", new { pieceOfWisdom = 0 });
        Enter();
        Tap($"tactic{LongLook}");
        Assert.Equal((false, true), (Has("buttonUnlock"), Has("routesButton")));
        SceneUtility.ChangeSceneByPath("gift");
        game.Until(() => game.Shows<GiftScene>());
        // The new pages arrive while another scene is open. Nothing is tapped after the return, so
        // the board itself must swap the buttons.
        game.Become("user", new { pieceOfWisdom = 15 });
        game.Send(new UserTask());
        SceneManager.I.ChangePrevious();
        game.Until(() => game.Shows<TacticsOpeningScene>());
        Assert.Equal((true, false), (Has("buttonUnlock"), Has("routesButton")));
    }

    [Fact]
    public void The_left_edge_cuts_no_name_off()
    {
        const float Blank = 6;      // beside its text
        Enter();
        foreach (int node in new[] { LongLook, IntentionalWalk, HitAndRun, FarRight })
        {
            Board.MoveSelectedIconToCenter(node);
            game.Host.Seconds(0.8f);
            // A name is cut when it reaches past the edge on both sides by more than the blank. At
            // width 40, a centre at 10 spans -10 to 30 and fails; a centre at 16 spans -4 to 36
            // and passes, as does a name wholly outside.
            Assert.DoesNotContain(Board.Object.Find("iconTransform")!.Children, child => child.Get<Text>() is { Value: not "" }
                && child.Rect.ScreenPosition.X - child.Rect.Width / 2 < -Blank && child.Rect.ScreenPosition.X + child.Rect.Width / 2 > Blank);
        }
    }

    [Fact]
    public void The_list_leads_over_the_board()
    {
        Enter();
        Assert.True(Details.IsShown);       // the best tactic to learn next
        Tap("tacticsListButton");
        var rows = List.Object.Find("rows")!.Get<ScrollView>()!.Content!.Object.Children;
        // Five headings, and one row for each node in the master data.
        Assert.Equal((5, Master.TacticNode.Count()),
            (rows.Count(row => row.Get<TacticsListHeaderElement>() != null), rows.Count(row => row.Get<TacticsListElement>() != null)));
        // The first row is a heading, so the nodes start at the second.
        Assert.Equal([21101, 21102], rows.Skip(1).Take(2).Select(row => row.Get<TacticsListElement>()!.NodeId));
        Assert.True(Has("openDetailButton"));

        List.OnSelectedElement(FarRight);
        game.Host.Seconds(0.5f);
        // Choosing a row scrolls the board until the node lies in this strip, and leaves the
        // details closed until their button is tapped.
        Assert.InRange(Board.Object.Find($"tactic{FarRight}")!.Rect.ScreenPosition.X, 426, 520);
        Assert.False(Details.IsShown);
        Tap("openDetailButton");
        Assert.Equal((true, false), (Details.IsShown, List.IsShown));

        Tap($"tactic{LongLook}");
        Tap("buttonUnlock");
        game.Until(() => game.Host.World.Scenes.Find<PassingNote>() != null);
        Tap("tacticsListButton");
        List.OnSelectedElement(IntentionalWalk);     // the rows have been replaced
        // The same button opens and closes the list. Had the choice above closed it already, this
        // tap would open it and the next check would fail.
        Tap("tacticsListButton");
        Assert.False(List.IsShown);
    }

    [Fact]
    public void A_refused_unlock_leaves_the_board_as_it_was()
    {
        Enter();
        // Only the game's own copy is raised, so it offers the unlock while the server still goes
        // by rank 2 and refuses.
        Player.User.User!.youthRank = 9;        // the server has the correct value
        Tap($"tactic{HitAndRun}");
        Tap("buttonUnlock");
        game.Until(() => game.Shows<OkCancelDialog>());
        Assert.Equal(SharedConstants.I.errors.Find(error => error.errorCode == 440000)!.errorMessage,
            DialogManager.FrontDialog!.Object.Find("descriptionText")!.Get<Text>()!.Value);
        Assert.Equal(15, Player.User.User!.pieceOfWisdom);
        Assert.False(TacticsCommon.IsUnlocked(HitAndRun));
    }

    [Fact]
    public void A_film_that_never_ends_holds_nobody_up()
    {
        using var content = new MemoryContent();
        // The layout keeps the component that reports the end but has no animation to set it off.
        content["layouts/Prefabs/TacticsTree/Pre_TacticsOpening_Senjutu.xml"] = """<Object component="TacticUnlockAnimationFinishEvent" />""";
        Enter();
        Tap($"tactic{LongLook}");
        Tap("buttonUnlock");
        // Without a note after three seconds, the board is really waiting for the film; the note
        // that comes later shows that the wait has a limit.
        game.Host.Seconds(3);
        Assert.Null(game.Host.World.Scenes.Find<PassingNote>());
        game.Until(() => game.Host.World.Scenes.Find<PassingNote>() != null);
    }

    [Fact]
    public void A_tactic_at_two_places_is_open_or_in_reach_with_either()
    {
        const int Twin = 24402;
        using var content = new MemoryContent();
        // Replace changes each empty list in the file, so other nodes get the link to Long Look as
        // well.
        content[BoardFile] = Encoding.UTF8.GetString(ContentFiles.Read(BoardFile)!)
            .Replace("\"identicalLinkTacticIds\": []", $"\"identicalLinkTacticIds\": [{LongLook}]");
        var twin = Master.TacticNode.Get(Twin)!;
        (int tactic, int rank) = (twin.tacticId, twin.youthRank);
        // The master row is changed in place, so it is put back even when a check fails; otherwise
        // later tests would read the twin's values.
        try
        {
            (twin.tacticId, twin.youthRank) = (LongLook, 1);
            Enter();
            Assert.True(TacticsTreeView.IsAnyParentLocked(Twin));
            Assert.Equal((false, false), Board.GetNodeStatus(Twin, twin));
            // Only Long Look is set as unlocked, directly in the game's data. The twin must follow
            // through the shared tactic although its own id isn't in the list.
            Player.UnlockTactics.Set(new() { unlockTacticNodeIds = [LongLook] });
            Assert.Equal((true, true), Board.GetNodeStatus(Twin, twin));        // neither do its parents
        }
        finally { (twin.tacticId, twin.youthRank) = (tactic, rank); }
    }

    [Fact]
    public void A_damaged_board_is_an_empty_one()
    {
        using var content = new MemoryContent();
        // A lone brace can't be parsed as JSON. The scene must still open, show its list and let
        // the player go back.
        content[BoardFile] = "{";
        Enter();
        Tap("tacticsListButton");
        Assert.True(List.IsShown);
        Assert.Null(Board.Object.Find($"tactic{LongLook}"));
        Tap("backButton");
        game.Until(() => game.Shows<MyPageScene>());
    }
}
