/*
 * Tests how dialogs stack, answer, close and get reused, with a ScreenGame whose dialogs are
 * declared in the constructor. NoteDialog is declared with caching allowed, while ListDialog has a
 * clear shade, no animation and no back key, so the two serve as opposites. Most tests open
 * dialogs, let time pass and then look at DialogManager.FrontDialog or at the answers gathered by
 * Ask. Time matters: a dialog that is still opening ignores the back key, so tests wait half a
 * second before pressing it.
 */
using System.Collections;
using R3;

namespace Quorvin;

public sealed class DialogTests : IDisposable
{
    readonly ScreenGame game = new();
    readonly List<string> answers = [];

    public DialogTests()
    {
        game.AddDialog("NoteDialog", """cacheAllow="true" """);
        game.AddDialog("ListDialog", """backKeyEnable="false" animationEnable="false" shade="clear" """);
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Each answer is stored as "argument answer", and the returned Wait can be yielded from a
    /// sequence to pause it until the dialog is over.
    /// </summary>
    Wait Ask(string argument, bool system = false) => NoteDialog.Ask(argument, answer => answers.Add($"{argument} {answer}"), system);

    /// <summary>
    /// The cast throws when a dialog of another type is in front, so use this just where a
    /// NoteDialog is expected.
    /// </summary>
    static NoteDialog Front => (NoteDialog)DialogManager.FrontDialog!;

    [Fact]
    public void Stacked_dialogs_rise_and_only_the_front_one_dims_the_screen_unless_it_is_clear()
    {
        Ask("a");
        var list = ListDialog.Open()!;
        // The list in front has a clear shade, so the note beneath keeps its mask; the next note
        // is not clear and takes the masks of both away.
        Assert.Equal([true, true], Masks());
        Ask("c");
        Assert.Equal([false, false, true], Masks());
        Assert.Equal((100, 200), (list.Canvas.Order, Front.Canvas.Order));
        list.Close();
        Ask("d");
        // The order is the front dialog's plus 100, not a count of open dialogs: with the list
        // gone, two remain, yet the new one gets 300 because the front one holds 200.
        Assert.Equal(300, Front.Canvas.Order);
        // Closing the uncached list destroys it by the next step, which is why the masks are
        // counted after it.
        game.Host.Step();
        Assert.Equal([false, false, true], Masks());
        Assert.False(list.Alive());
    }

    /// <summary>
    /// Follows the scene tree, so the values come in the order the dialogs stand there, lowest
    /// first in these tests.
    /// </summary>
    IEnumerable<bool> Masks() => game.Host.World.Scenes.Active.Roots.SelectMany(root => root.AllInChildren<DialogBase>())
        .Select(dialog => dialog.MaskObject!.Active);

    [Fact]
    public void A_passing_note_takes_the_place_of_the_one_before()
    {
        PassingNote.Show("a");
        game.Host.Seconds(0.5f);
        PassingNote.Show("b");
        game.Host.Step();
        Assert.Equal(["b"], game.Host.World.Scenes.Active.Roots.SelectMany(root => root.AllInChildren<PassingNote>())
            .Select(note => note.Object.InChildren<Text>()!.Value));
    }

    /// <summary>
    /// The subscriber opens the second dialog from within first.Close. The first still holds order
    /// 0 at that moment, so the second gets 100, and finishing the close must hide the first
    /// without disturbing the new front dialog.
    /// </summary>
    [Fact]
    public void An_answer_arrives_while_its_dialog_is_in_front_and_what_it_opens_stays_above()
    {
        NoteDialog? second = null;
        NoteDialog.OpenAsObservable("first").Subscribe(answer => second = NoteDialog.Open($"after {answer}"));
        var first = Front;
        first.Close(3);
        Assert.Same(second, DialogManager.FrontDialog);
        Assert.Contains("after 3", second!.Seen);
        Assert.Equal(100, second.Canvas.Order);
        Assert.False(first.Object.Active);
    }

    /// <summary>
    /// Each case runs a sequence that yields on Ask and counts up once the wait is over. A close
    /// that forgot to answer would leave its sequence hanging, and the count would fall short of
    /// the number of cases.
    /// </summary>
    [Fact]
    public void Every_way_to_close_ends_the_wait_for_an_answer()
    {
        var closings = new (string Name, Action Close)[]
        {
            ("back", () => Front.Back()),
            ("taken", () => Front.Close(1)),
            ("answer at once", () => { }),
            ("cleared", DialogManager.Clear),
            ("destroyed", () => Front.Object.DestroyNow()),
        };
        using var log = new LogLines();
        int over = 0;
        foreach (var (name, close) in closings)
        {
            game.Host.World.Sequences.Run(Steps(name));
            game.Host.Seconds(0.5f);
            close();
            // Gives the waiting sequence frames in which to notice the answer and go on.
            game.Host.Step(2);
        }
        // Destroying an open dialog is the one case that is logged, though it still answers 0 like
        // back and clear.
        Assert.Single(log.Lines, line => line.Contains("was destroyed while it was open"));
        UndrawnDialog.Ask("u", _ => answers.Add("undrawn"));
        Assert.Equal(["back 0", "taken 1", "answer at once 7", "cleared 0", "destroyed 0", "undrawn"], answers);
        Assert.Equal(closings.Length, over);
        Assert.Null(DialogManager.FrontDialog);

        IEnumerator Steps(string name)
        {
            yield return Ask(name);
            over++;
        }
    }

    /// <summary>
    /// A closed NoteDialog is kept and shown again, while a ListDialog is made anew. Reuse shows in
    /// the record: "load" stands there once but "show" twice.
    /// </summary>
    [Fact]
    public void Only_a_dialog_that_takes_long_to_make_is_kept_until_the_screen_changes()
    {
        var made = ListDialog.Open()!;
        made.Close();
        Assert.NotSame(made, ListDialog.Open());
        DialogManager.Clear();

        var first = NoteDialog.Open("1")!;
        var second = NoteDialog.Open("2")!;
        first.Close();
        second.Close();
        // Both notes are free now, and the one closed first is taken first.
        Assert.Same(first, NoteDialog.Open("3"));
        Assert.Equal(["load", "show", "1", "hide", "show", "3"], first.Seen);
        Assert.True(first.NowAnimating);

        game.Go(() => FieldScene.ChangeScene("f"));
        // The reopened note has to hide before it unloads; the second was hidden already, so just
        // its last entry is checked.
        Assert.Equal(["hide", "unload"], first.Seen[^2..]);
        Assert.Equal("unload", second.Seen[^1]);
        Assert.False(first.Alive() || second.Alive() || NoteDialog.Open("4") == first);
    }

    /// <summary>
    /// The answer handler clears all dialogs while this one is still closing. The nested close must
    /// not hide or unload it a second time, whether it closes with a value or without.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_changes_the_screen_at_the_end_of_a_dialog_closes_it_once(bool answered)
    {
        NoteDialog.Ask("a", _ => DialogManager.Clear());
        var first = Front;
        if (answered) first.Close(3);
        else first.Close();
        Assert.Equal(["load", "show", "a", "hide", "unload"], first.Seen);
    }

    /// <summary>
    /// The observable is cold: creating it opens nothing, and Subscribe does.
    /// </summary>
    [Fact]
    public void Nothing_opens_before_somebody_waits()
    {
        var question = NoteDialog.OpenAsObservable("q");
        Assert.Null(DialogManager.FrontDialog);
        question.Subscribe();
        Assert.NotNull(DialogManager.FrontDialog);
    }

    /// <summary>
    /// Walks through the conditions that swallow a back press, then the ones that let it act: an
    /// opening animation, a loading cover, a dialog that refuses the key, an unfinished tutorial
    /// and a scene change under way.
    /// </summary>
    [Fact]
    public void The_back_key_does_one_thing_or_nothing()
    {
        void Press()
        {
            BackActionManager.I.BackAction();
            game.Settle();
        }
        game.Go(() => FieldScene.ChangeScene("f"));
        var closed = NoteDialog.Open("plain")!;
        Press();
        Assert.Same(closed, DialogManager.FrontDialog);      // still opening
        game.Host.Seconds(0.5f);
        using (var cover = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Transparent))
        {
            BackActionManager.I.BackAction();
            Assert.Same(closed, DialogManager.FrontDialog);
            // A system dialog is the exception under a loading cover: the back key closes it, and
            // the plain dialog below is in front again.
            Ask("system", true);
            game.Host.Seconds(0.5f);
            BackActionManager.I.BackAction();
            Assert.Same(closed, DialogManager.FrontDialog);
        }
        ListDialog.Open();
        Press();
        Assert.IsType<ListDialog>(DialogManager.FrontDialog);       // it ignores the back key
        DialogManager.CloseAll();

        Preferences.SetInt("Tutorial.Finished", 0);
        Press();
        Assert.Equal("Title Field", game.History);
        Preferences.SetInt("Tutorial.Finished", 1);
        // The change has begun but not settled, so this back press is dropped and the history
        // stays "Title Field".
        FieldScene.ChangeScene("again");
        BackActionManager.I.BackAction();
        game.Settle();
        Assert.Equal("Title Field", game.History);
        Press();
        Assert.Equal("Title", game.History);
    }

    [Fact]
    public void The_standard_message_answers_by_its_buttons_and_the_back_key()
    {
        void Question(string name) =>
            OkCancelDialog.ShowYesNoDialog(name, "body").Subscribe(answer => answers.Add($"{name} {answer}"));

        Question("yes");
        game.Host.Seconds(0.5f);
        game.Host.Tap("okButton");
        Question("no");
        game.Host.Seconds(0.5f);
        game.Host.Tap("cancelButton");
        Question("back");
        game.Host.Seconds(0.5f);
        game.Host.Key(Key.Escape);
        Question("keys");
        game.Host.Seconds(0.5f);
        // The first Tab lands on no, three of them end there as well, and Right moves to yes
        // before Enter confirms it.
        foreach (var key in (Key[])[Key.Tab, Key.Tab, Key.Tab, Key.Right, Key.Enter]) game.Host.Key(key);     // no, yes, no, yes
        DialogUtil.ShowOkDialog("notice", "body", () => answers.Add("notice"));
        game.Host.Seconds(0.6f);
        // A notice has one button, so Enter answers it without any key to choose first.
        Assert.DoesNotContain("cancelButton", game.Host.World.Scenes.Active.Find<OkCancelDialog>()!.Object.AllInChildren<Button>().Select(b => b.Object.Name));
        game.Host.Key(Key.Enter);
        Assert.Equal(["yes True", "no False", "back False", "keys True", "notice"], answers);
    }
}
