/*
 * Walks through screens with SceneManager and checks the history, the screens that stay loaded and
 * what is left when a change fails. Each test has its own ScreenGame, which starts at Title. Go
 * carries a change through to its end, while a bare ChangeScene only requests it, so a test can
 * look at the frames between and then call Settle. Some tests set static hooks such as
 * FieldScene.Started and clear them in a finally, because they would otherwise reach later tests.
 */
using Quorvin.Scene;

namespace Quorvin;

public sealed class SceneManagerTests : IDisposable
{
    readonly ScreenGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Turns one word of a walk into a change: a plus opens the screen additively, and "&lt;" goes
    /// back. An unknown word does nothing.
    /// </summary>
    static void Change(string name)
    {
        switch (name)
        {
            case "Title": TitleScene.ChangeScene(); break;
            case "MyPage": MyPageScene.ChangeScene(); break;
            case "Field": FieldScene.ChangeScene("f"); break;
            case "Bench": BenchScene.ChangeScene("b"); break;
            case "Bench+": BenchScene.ChangeScene("b", SceneOption.Additive); break;
            case "Sheet+": SheetScene.ChangeScene("s", SceneOption.Additive); break;
            case "Replay": ReplayScene.ChangeScene("r"); break;
            case "Club": ClubScene.ChangeScene("c"); break;
            case "<": SceneManager.I.ChangePrevious(); break;
        }
    }

    /// <summary>
    /// The second text is the way back, the third what is loaded. Entering a screen that is already
    /// in the history cuts back to it: Field Bench Field ends in Field. Replay drops out once Bench
    /// follows it, and Club takes the place of Field. Bench+ keeps Field loaded below it, but after
    /// Sheet+ and Field, going back loads only Sheet.
    /// </summary>
    [Theory]
    [InlineData("MyPage", "Title MyPage", "MyPage")]
    [InlineData("MyPage Field Bench", "Title MyPage Field Bench", "Bench")]
    [InlineData("MyPage Field Replay Bench", "Title MyPage Field Bench", "Bench")]
    [InlineData("MyPage Field Bench Field", "Title MyPage Field", "Field")]
    [InlineData("MyPage Field Field", "Title MyPage Field", "Field")]
    [InlineData("MyPage Field Club", "Title MyPage Club", "Club")]
    [InlineData("MyPage Field Club < <", "Title", "Title")]
    [InlineData("MyPage Field Bench+", "Title MyPage Field Bench", "Field Bench")]
    [InlineData("MyPage Field Bench+ <", "Title MyPage Field", "Field")]
    [InlineData("MyPage Field Bench+ Replay", "Title MyPage Field Replay", "Replay")]
    [InlineData("MyPage Sheet+ Field", "Title MyPage Sheet Field", "Field")]
    [InlineData("MyPage Sheet+ Field <", "Title MyPage Sheet", "Sheet")]
    [InlineData("MyPage Sheet+ Club <", "Title MyPage Sheet", "Sheet")]
    [InlineData("MyPage Sheet+ Field < <", "Title MyPage", "MyPage")]
    [InlineData("MyPage Field <", "Title MyPage", "MyPage")]
    [InlineData("MyPage Title", "Title", "Title")]
    public void Walks_leave_a_history_and_just_the_screens_that_are_needed(string walk, string history, string loaded)
    {
        foreach (var step in walk.Split(' ')) game.Go(() => Change(step));
        Assert.Equal((history, loaded), (game.History, game.Loaded));
    }

    /// Also from a room behind the first one, and when that room is entered again.
    [Theory]
    [InlineData("Bench")]
    [InlineData("Bench Field")]
    [InlineData("Bench Replay Bench")]
    public void The_way_back_from_an_unrepeatable_screen_leads_on(string walk)
    {
        game.Go(() => MyPageScene.ChangeScene());
        game.Go(() => FieldScene.ChangeScene("match"));
        // Sets what LeaveRooms does later: it opens Club instead of going back from the match.
        game.Manager.ReturnBy(() => ClubScene.ChangeScene("next match"));
        foreach (var step in walk.Split(' ')) game.Go(() => Change(step));
        // Field and the rooms behind it leave the history together, so the way back from Club
        // reaches MyPage and not the old match.
        game.Go(game.Manager.LeaveRooms);
        Assert.Equal("Title MyPage Club", game.History);
        game.Go(game.Manager.ChangePrevious);
        Assert.Equal("Title MyPage", game.History);
    }

    [Fact]
    public void Coming_back_hands_the_same_argument()
    {
        game.Go(() => FieldScene.ChangeScene("first"));
        game.Go(() => BenchScene.ChangeScene("second"));
        Assert.Equal("Field", game.Manager.PreviousSceneName);
        game.Go(game.Manager.ChangePrevious);
        Assert.Equal("first", ((FieldScene)game.Manager.CurrentScene!).Argument);
        // After going back, the previous scene is the one just left, not the one before it in the
        // history.
        Assert.True(game.Manager.PreviousSceneIs("Bench"));
    }

    [Fact]
    public void A_second_change_is_dropped_but_one_from_a_starting_screen_follows()
    {
        using var log = new LogLines();
        // Three requests come without a frame between them. The first wins, and the other two are
        // dropped with one log line each, hence the count of 2.
        FieldScene.ChangeScene("f");
        BenchScene.ChangeScene("b");
        game.Manager.ChangePrevious();
        game.Settle();
        Assert.Equal("Title Field", game.History);
        Assert.Equal(2, log.Lines.Count(line => line == "The screen is changing already"));

        // This change is requested while Bench starts. It must follow instead of being dropped, so
        // the count of log lines stays at 2.
        BenchScene.Started = _ => ClubScene.ChangeScene("on");
        try { game.Go(() => BenchScene.ChangeScene("b")); }
        finally { BenchScene.Started = null; }
        game.Settle();
        // Club has MyPage before it in the history, although this test never went there.
        Assert.Equal("Title MyPage Club", game.History);
        Assert.Equal(2, log.Lines.Count(line => line == "The screen is changing already"));
    }

    [Theory]
    [InlineData(SceneOption.None)]
    [InlineData(SceneOption.Additive)]
    public void What_opens_on_a_screen_that_is_being_left_goes_with_it_unless_it_lies_above_all(SceneOption option)
    {
        game.AddDialog("NoteDialog");
        game.Go(() => FieldScene.ChangeScene("f"));
        using var log = new LogLines(LogLevel.Error);
        var answers = new List<string>();
        BenchScene.ChangeScene("b", option);
        // One frame puts the change under way before the dialogs are asked for.
        game.Host.Step();
        NoteDialog.Ask("late", answer => answers.Add($"late {answer}"));
        NoteDialog.Ask("no connection", answer => answers.Add($"system {answer}"), createDialogOnLoadingScreen: true);
        game.Settle();
        // The ordinary dialog is closed with 0 along with the old screen. The one with
        // createDialogOnLoadingScreen is still open and has given no answer.
        Assert.Equal(["late 0"], answers);
        var front = (NoteDialog)DialogManager.FrontDialog!;
        Assert.Contains("no connection", front.Seen);
        // Looks up what is drawn at the middle of the screen. It must belong to the dialog, or the
        // new screen would cover it.
        Assert.Same(front, game.Host.World.DrawList.At(Screen.Size / 2)?.InParents<DialogBase>());
        front.Close(1);
        Assert.Equal(["late 0", "system 1"], answers);
        Assert.Null(DialogManager.FrontDialog);
        Assert.Empty(log.Lines);
    }

    [Fact]
    public void The_last_picture_stays_while_the_next_screen_loads()
    {
        var still = new List<bool>();
        FieldScene.ChangeScene("f");
        while (game.Manager.Requesting)
        {
            // The picture is held as long as StillUntil lies ahead of the real time. This is noted
            // before each frame of the change.
            still.Add(game.Host.World.StillUntil > game.Host.World.RealTime);
            game.Host.Step(1);
        }
        // The next check would also pass on an empty list, so this one makes sure that the loop
        // ran.
        Assert.NotEmpty(still);
        Assert.DoesNotContain(false, still);
    }

    [Fact]
    public void A_screen_that_cannot_be_loaded_leaves_the_player_where_she_was()
    {
        game.Go(() => FieldScene.ChangeScene("f"));
        game.Go(() => ReplayScene.ChangeScene("r"));
        using (var log = new LogLines())
        {
            game.Go(() => NowhereScene.ChangeScene("n"));
            Assert.Contains("Nowhere", log.Lines[0]);
        }
        // Replay would drop out of the history if another screen followed. As the change failed,
        // it must still be there and loaded.
        Assert.Equal(("Title Field Replay", "Replay"), (game.History, game.Loaded));
        game.Go(game.Manager.ChangePrevious);
        Assert.Equal("Field", game.Loaded);
    }

    [Fact]
    public void A_screen_that_fails_at_its_start_can_be_left()
    {
        // Started throws when Field is already in the history, so the exception reaches the caller
        // of Go, but the screen counts as entered and can be left by the usual way.
        FieldScene.Started = _ => throw new InvalidOperationException("no ball");
        try { Assert.Throws<AggregateException>(() => game.Go(() => FieldScene.ChangeScene("f"))); }
        finally { FieldScene.Started = null; }
        game.Settle();
        Assert.Equal("Title Field", game.History);
        game.Go(game.Manager.ChangePrevious);
        Assert.Equal("Title", game.Loaded);
    }

    [Fact]
    public void A_change_that_fails_on_its_way_ends_in_one_whole_screen()
    {
        game.Go(() => FieldScene.ChangeScene("f"));
        // Left throws in the middle of the change, when Field is being left. The change must still
        // end with Bench alone, not with both screens or none.
        FieldScene.Left = () => throw new InvalidOperationException("no ball");
        try { Assert.Throws<AggregateException>(() => game.Go(() => BenchScene.ChangeScene("b"))); }
        finally { FieldScene.Left = null; }
        game.Settle();
        Assert.Equal(("Title Field Bench", "Bench"), (game.History, game.Loaded));
        game.Go(game.Manager.ChangePrevious);
        Assert.Equal("Field", game.Loaded);
    }

    [Fact]
    public void Screens_on_top_of_each_other_hide_those_below_and_give_them_back()
    {
        // Field gets one canvas that is disabled from the start and one that is enabled, to see
        // whether both come back as they were. The differing music tells which screen leads.
        game.Add("Field", """<Canvas name="off" enabled="false" /><Canvas name="on" />""", "bgm_005");
        game.Add("Bench", bgm: "bgm_006");
        game.Add("Club", bgm: "bgm_003");
        game.Go(() => FieldScene.ChangeScene("f"));
        // SubAdditive puts Club beside Field: Field stays the current scene and its music goes on.
        game.Go(() => ClubScene.ChangeScene("side", SceneOption.SubAdditive));
        Assert.Equal("bgm_005", AudioManager.I.CurrentBgmName);
        var field = (FieldScene)game.Manager.CurrentScene!;
        // Lists the enabled canvases of Field, including its own outer one, even if their objects
        // are inactive.
        string Shown() => string.Join(' ', field.Canvas.Object.AllInChildren<Canvas>(inactive: true).Where(c => c.Enabled).Select(c => c.Object.Name));

        game.Go(() => BenchScene.ChangeScene("over", SceneOption.Additive));
        game.Go(() => ReplayScene.ChangeScene("top", SceneOption.Additive));
        Assert.Equal(("", false), (Shown(), field.MainCamera.Enabled));
        game.Go(game.Manager.ChangePrevious);
        // Replay is gone, but Bench still covers Field, so Field's canvases stay off and the music
        // is that of Bench.
        Assert.Equal(("", "bgm_006"), (Shown(), AudioManager.I.CurrentBgmName));
        game.Go(game.Manager.ChangePrevious);
        // The canvas named "off" isn't in the list: uncovering gives back the earlier state and
        // doesn't enable everything.
        Assert.Equal(("canvas on", "bgm_005"), (Shown(), AudioManager.I.CurrentBgmName));
        Assert.Equal("Field Club", game.Loaded);
    }
}
