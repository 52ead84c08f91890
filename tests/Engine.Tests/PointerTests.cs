/*
 * Plays scripted pointer and key input into scenes written as markup and checks who hears of it,
 * and in which order. The scene's objects append their events to the static list Feeler.Felt,
 * which Felt() joins into one text and empties, so an assertion covers just what has happened
 * since the previous call. Input goes in through the host's Tap, Drag and Key, or through Frames
 * and At where a test needs single steps.
 */
using System.Numerics;
using R3;

namespace Quorvin.Engine;

public class PointerTests
{
    readonly TestHost host = new();

    /// <summary>
    /// xUnit builds a new instance for each test, but the list is static and would still hold the
    /// events of the test before.
    /// </summary>
    public PointerTests() => Feeler.Felt.Clear();

    static string Felt()
    {
        // Entries that end in "dragged" are dropped, so the expected texts don't depend on how
        // many there were.
        string all = string.Join(", ", Feeler.Felt.Where(felt => !felt.EndsWith("dragged")));
        Feeler.Felt.Clear();
        return all;
    }

    void Frames(params Action<InputQueue>[] acts)
    {
        foreach (var act in acts)
        {
            // The step after each act gives it a frame of its own; acts queued without one would
            // share a frame.
            act(host.World.Input);
            host.Step();
        }
    }

    /// <summary>
    /// Layouts count y from the top and the input counts it from the bottom, hence the flip.
    /// </summary>
    static Vector2 At(float x, float y) => new(x, Screen.Height - y);

    [Fact]
    public void The_first_listener_upwards_hears_of_the_pointer()
    {
        host.Show("""
            <Object>
              <Feeler name="panel" component="Shape" at="0,0" size="300x300"><Shape name="icon" at="0,0" size="50x50" /></Feeler>
              <Feeler name="veil" component="Shape Group" takesInput="false" at="0,0" size="300x300" />
            </Object>
            """);
        // The icon is a plain Shape that records nothing, so its parent hears the tap; the veil in
        // front takes no input.
        host.Tap("icon");
        Assert.Equal("panel entered, panel pressed, panel released, panel clicked", Felt());

        // The pointer still rests on the panel. Lifted outside its 300x300, it yields a release
        // but no click.
        Frames(i => i.Press(), i => i.Move(At(500, 10)), i => i.Lift());
        Assert.Equal("panel pressed, panel left, panel released", Felt());
    }

    [Fact]
    public void What_glides_past_a_resting_pointer_does_not_light_up()
    {
        string rows = string.Concat(Enumerable.Range(0, 9).Select(i => $"""<Feeler name="row{i}" component="Shape" at="0,{50 * i}" size="200x50" />"""));
        var list = host.Show($"""
            <ScrollView component="Mask" at="0,0" size="200x100"><Object name="content" at="0,0" size="200x450">{rows}</Object></ScrollView>
            """).Get<ScrollView>()!;
        Frames(i => i.Move(At(20, 20)));
        // Five steps of 50 bring row5 to where row0 was, and rows 1 to 4 pass under the pointer
        // unheard.
        for (int i = 0; i < 5; i++) Frames(_ => list.Content!.Position += new Vector2(0, 50));
        Assert.Equal("row0 entered", Felt());
        host.Step(2);
        Assert.Equal("row0 left, row5 entered", Felt());
    }

    [Fact]
    public void A_click_within_one_frame_is_still_seen_every_frame()
    {
        host.Show("""<Feeler name="panel" component="Shape" />""");
        host.Step();
        // Press and lift wait in the queue together. Down must hold for one whole frame, or code
        // that polls it would miss the click.
        host.World.Input.Press();
        host.World.Input.Lift();
        host.Step();
        Assert.True(host.World.Pointer.Down);
        host.Step();
        Assert.False(host.World.Pointer.Down);
        Assert.EndsWith("panel released, panel clicked", Felt());
    }

    [Fact]
    public void A_window_that_loses_the_focus_drops_nothing()
    {
        host.Show("""<Object><Draggable name="ball" component="Shape" at="0,0" size="50x50" /><Draggable name="box" component="Shape" at="200,0" size="50x50" /></Object>""");
        // The ball is over the box when the focus goes. The drag ends without "box got ball", and
        // the later lift adds nothing.
        Frames(i => i.Move(At(20, 20)), i => i.Press(), i => i.Move(At(220, 20)), i => i.LoseFocus(), i => i.Lift());
        Assert.Equal("ball started, ball ended", Felt());
    }

    [Fact]
    public void A_double_click_does_not_reach_what_comes_to_light_under_it()
    {
        var page = host.Show("""
            <Object>
              <Feeler name="behind" component="Shape" at="0,0" size="300x300" />
              <Feeler name="front" component="Shape" at="0,0" size="300x300" />
            </Object>
            """);
        host.Tap("front");
        page.Find("front")!.Active = false;
        host.Step();
        // Throws away the first tap's events, so that the empty text below speaks only of the
        // second tap.
        Felt();
        host.Tap("behind");
        Assert.Equal("", Felt());
        host.Seconds(0.5f);
        // Surprise() starts the wait anew: the tap right after it is lost, and the one half a
        // second later arrives.
        host.World.Pointer.Surprise();      // it had to be loaded first
        host.Tap("behind");
        Assert.Equal("", Felt());
        host.Seconds(0.5f);
        host.Tap("behind");
        Assert.Equal("behind pressed, behind released, behind clicked", Felt());
    }

    [Fact]
    public void A_double_stroke_does_not_reach_what_has_just_opened()
    {
        int pressed = 0;
        var page = host.Show("""
            <Object>
              <Button name="behind" component="Shape" at="0,0" size="300x300" onEnter="true" />
              <Button name="front" component="Shape" at="0,0" size="300x300" onEnter="true" />
            </Object>
            """);
        page.Find("behind")!.Get<Button>()!.Clicks.Subscribe(_ => pressed++);
        page.Find("front")!.Get<Button>()!.Clicks.Subscribe(_ => page.Find("front")!.Active = false);
        host.Key(Key.Enter);
        // The first stroke has hidden the front button, so this one could already reach the button
        // behind it.
        host.Key(Key.Enter);
        Assert.Equal((0, false), (pressed, page.Find("front")!.Active));
        host.Seconds(0.5f);
        host.Key(Key.Enter);
        Assert.Equal(1, pressed);
        // Sixty key presses without a pause count as one click, so pressed goes from 1 to 2.
        for (int repeat = 0; repeat < 60; repeat++)     // as long as the key is held down
        {
            host.World.Input.PressKey(Key.Enter);
            host.Step();
        }
        Assert.Equal(2, pressed);
    }

    /// <summary>
    /// A row can't be dragged itself, so a drag begun on it falls to the list, while the card is a
    /// Draggable of its own.
    /// </summary>
    const string Board = """
        <Object>
          <Draggable name="slot" component="Shape" at="400,0" size="100x100" />
          <Draggable name="list" component="Shape" at="0,0" size="300x300">
            <Feeler name="row" component="Shape" at="0,0" size="100x100" />
            <Draggable name="card" component="Shape Feeler Group" at="0,200" size="100x100" />
          </Draggable>
        </Object>
        """;

    [Fact]
    public void A_drag_begins_after_20_pixels_and_ends_the_press_of_another()
    {
        host.Show(Board);
        host.Drag("row", 0, 19);
        Assert.EndsWith("row clicked", Felt());
        // The list takes over the press, so the row is released without a click. The drop lands on
        // the list itself.
        host.Drag("row", 0, 30);
        Assert.Equal("row pressed, list started, row released, list got list, list ended", Felt());
    }

    [Fact]
    public void A_drop_comes_before_the_end_of_a_drag_that_has_changed_its_parent()
    {
        var card = host.Show(Board).Find("card")!;
        card.Get<Draggable>()!.WhenStarted = _ =>
        {
            card.MoveTo(host.Find("Canvas"), keepOnScreen: true);
            // Otherwise the card under the pointer would be found instead of the slot.
            card.Get<Group>()!.TakesInput = false;
        };
        // Every point of the card, moved 400 right and 200 up, lies in the slot.
        host.Drag("card", 400, 200);
        Assert.Equal("card entered, card pressed, card started, card left, card released, slot got card, card ended", Felt());
    }

    [Fact]
    public void Whoever_starts_a_drag_can_hand_it_on_or_cancel_it()
    {
        var card = host.Show(Board).InChildren<Draggable>()!.Object.Parent!.Find("card")!.Get<Draggable>()!;
        card.WhenStarted = e => e.Dragged = card.Object.Parent;
        host.Drag("card", 30, 30);
        Assert.EndsWith("card started, list started, card released, card got list, list ended", Felt());
        // With nothing to drag, the press stays an ordinary one and ends in a click, even after 30
        // pixels each way.
        card.WhenStarted = e => e.Dragged = null;
        host.Drag("card", 30, 30);
        Assert.EndsWith("card started, card released, card clicked", Felt());
    }
}
