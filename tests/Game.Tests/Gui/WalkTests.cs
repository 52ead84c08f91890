/*
 * Drives a few hand-written screens in a test game to find what shows only after repetition or
 * under frantic input. The constructor adds two layouts and sets the Started hooks, which wire
 * each button to a scene change or a dialog. One test repeats a fixed tour and compares what is
 * alive before and after; the other sends random keys and presses and checks that the game can
 * still be led home. The hooks and the tracking switch are static, so Dispose has to reset them.
 */
using System.Runtime.CompilerServices;
using Quorvin.Scene;
using R3;

namespace Quorvin;

/// Errors that only occur after a while, or with input that is faster than the game.
public sealed class WalkTests : IDisposable
{
    readonly ScreenGame game = new();

    public WalkTests()
    {
        game.Add("Field", """
            <Object use="UI/CommonHeader" titleKey="Ok" commonBackButton="true" globalMenuButton="false" rankActLeft="true" />
            <ScrollView name="list" use="Common/PooledList" at="100,100" itemSource="#row"><Button name="row" template="true" use="Common/ListRow" /></ScrollView>
            <Button name="ask" use="Common/PrimaryButton" at="900,200" />
            <Button name="bench" use="Common/SecondaryButton" at="900,300" />
            <Button name="over" use="Common/SecondaryButton" at="900,400" />
            """);
        game.Add("Bench", """
            <Button name="back" use="Common/BackButton" at="0,0" />
            <Button name="field" use="Common/SecondaryButton" at="900,300" />
            <Button name="club" use="Common/DangerButton" at="900,500" />
            """);
        // Handlers hang on the buttons of one scene object, so they are attached anew for the
        // scene that has just started.
        FieldScene.Started = field =>
        {
            field.Object.InChildren<ScrollListPool>()!.SetItemCount(1000);
            On(field, "ask", Ask);
            On(field, "bench", () => BenchScene.ChangeScene("b"));
            // Additive keeps the field below the bench, which is why "back" returns to it.
            On(field, "over", () => BenchScene.ChangeScene("b", SceneOption.Additive));
        };
        BenchScene.Started = bench =>
        {
            On(bench, "back", SceneManager.I.ChangePrevious);
            On(bench, "field", () => FieldScene.ChangeScene("f"));
            On(bench, "club", () => ClubScene.ChangeScene("c"));
        };
    }

    static void On(SceneBase scene, string button, Action action) => scene.Object.Find(button)!.Get<Button>()!.OnOneClick(action);

    /// <summary>
    /// The first answer is ignored, so both yes and no lead to the second dialog.
    /// </summary>
    static void Ask() => OkCancelDialog.ShowYesNoDialog("First", "?").SelectMany(_ => OkCancelDialog.ShowYesNoDialog("Second", "?")).Subscribe();

    [Fact]
    public void Walks_leave_nothing_behind()
    {
        // R3 records only subscriptions made while tracking is on, so this comes before the first
        // walk.
        ObservableTracker.EnableTracking = true;
        var left = new List<WeakReference>();
        // What is created once and then kept is already there after two walks, so a later
        // difference means growth with each walk.
        Walk(left);
        Walk(left);
        var before = Living.Count(game.Host);
        for (int i = 0; i < 20; i++) Walk(left);
        Assert.Equal(before, Living.Count(game.Host));
        GC.Collect();
        // The scene noted last may still be referenced by the game; the 153 before it, from 22
        // walks of seven taps, must be gone.
        Assert.DoesNotContain(left.SkipLast(1), screen => screen.IsAlive);
    }

    /// <summary>
    /// Kept out of line so that no local of a walk lives on in the test's own frame and holds a
    /// scene during the collection.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    void Walk(List<WeakReference> left)
    {
        game.Go(() => FieldScene.ChangeScene("f"));
        // The order matters: ok answers the first dialog and cancel the second, "over" and "back"
        // go to the bench and return, "bench" changes to it, and "club" exists only there.
        foreach (var button in (string[])["ask", "okButton", "cancelButton", "over", "back", "bench", "club"])
        {
            left.Add(new(game.Manager.CurrentScene));
            game.Go(() => game.Host.Tap(button));
            game.Host.Seconds(0.5f);        // the time in which a second tap counts as the same one
        }
    }

    [Fact]
    public void Wild_hands_break_nothing()
    {
        // A fixed seed gives the same inputs on each run, so a failure can be repeated.
        var (world, random) = (game.Host.World, new Random(4));
        game.Go(() => FieldScene.ChangeScene("f"));
        var seen = new HashSet<string>();
        for (int i = 0; i < 2500; i++)
        {
            var buttons = Living.Roots(game.Host).SelectMany(root => root.AllInChildren<Button>()).ToArray();
            switch (random.Next(8))
            {
                case 0: world.Input.PressKey(Key.Escape); break;
                case 1: world.Input.PressKey(Key.Enter); break;
                case 2: world.Input.PressKey(Key.Tab); break;
                case 3: world.Input.Lift(); break;
                case 4: game.Host.Step(random.Next(20)); break;
                // Without a button on screen the guard fails and the turn becomes a press, like 6
                // and 7.
                case 5 when buttons.Length > 0: world.Input.Move(buttons[random.Next(buttons.Length)].Rect.ScreenPosition); break;
                default: world.Input.Press(); break;
            }
            // Zero or one frame, so several inputs can fall into the same frame.
            game.Host.Step(random.Next(2));
            if (game.Manager.CurrentScene is TitleScene or ClubScene) FieldScene.ChangeScene("f");
            // A scene with a dialog in front counts as a state of its own; a missing one adds no
            // text.
            seen.Add(game.Manager.CurrentScene?.GetType().Name + DialogManager.FrontDialog?.GetType().Name);
        }
        world.Input.Lift();
        game.Settle();
        game.Go(() => MyPageScene.ChangeScene());
        Assert.Equal("Title MyPage", game.History);
        Assert.Null(DialogManager.FrontDialog);
        // Guards against a walk that passes only because it got stuck in one place.
        Assert.True(seen.Count >= 5, string.Join(' ', seen));
    }

    public void Dispose()
    {
        ObservableTracker.EnableTracking = false;
        FieldScene.Started = null;
        BenchScene.Started = null;
        game.Dispose();
    }
}
