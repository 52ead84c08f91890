/*
 * Checks how buttons and hints answer taps, holds, drags and flicks. The constructor places two
 * buttons apart from each other, the handlers add words to the shared list seen, and Seen returns
 * these words in order and empties the list. Input goes through the host's pointer and keys, and
 * time passes just when the host steps, so the lengths of holds and pauses are exact parts of each
 * test.
 */
namespace Quorvin;

public class ButtonTests
{
    readonly TestHost host = new();
    readonly List<string> seen = [];
    readonly Button a, b;

    public ButtonTests()
    {
        a = host.Show("""<Shape name="a" component="Button" at="0,0" size="100x50" />""").Get<Button>()!;
        b = host.Show("""<Shape name="b" component="Button" at="200,0" size="100x50" />""").Get<Button>()!;
        host.Step();
    }

    string Seen()
    {
        string all = string.Join(' ', seen);
        seen.Clear();
        return all;
    }

    [Fact]
    public void One_tap_is_one_action_however_fast_the_player_is()
    {
        // The pause after an action holds for all buttons, so b is ignored right after a, and a is
        // still ignored 0.2 seconds later. At the end b is pressed during such a pause but lifted
        // after it, and counts: the lifting decides.
        a.OnOneClick(() => seen.Add("a"));
        b.OnOneClick(() => seen.Add("b"));
        host.Tap("a");
        host.Tap("b");
        Assert.Equal("a", Seen());
        host.Seconds(0.2f);
        host.Tap("a");
        Assert.Equal("", Seen());
        host.Seconds(0.3f);
        host.Tap("a");
        host.Seconds(0.2f);
        host.Tap("b", 0.6f);
        host.Seconds(0.6f);
        host.Tap("b", 2);
        Assert.Equal("a b b", Seen());
    }

    [Fact]
    public void A_closed_button_says_why_at_once()
    {
        string Said() => host.Shows("label") ? host.Find("label").Get<Text>()!.Value : "";

        a.OpenUnless("NotEnoughPoints");
        host.Tap("a");
        Assert.Equal((false, Localize.I.Get("NotEnoughPoints")), (a.CanUse, Said()));
        a.OpenUnless(null);
        host.Tap("a");
        Assert.Equal((true, ""), (a.CanUse, Said()));
    }

    [Fact]
    public void What_appears_under_a_resting_pointer_has_no_hint()
    {
        // The pointer must already rest there when the hint appears. A hint is due only after the
        // pointer has left and come back, as it does at the end.
        host.World.Input.Move(new(440, 690));
        host.Step();
        host.World.Input.Move(new(450, 690));
        host.Step();
        host.Show("""<Shape name="late" component="Hint" words="Why" at="400,0" size="100x50" />""");
        host.Seconds(1);
        Assert.False(host.Shows("label"));
        host.World.Input.Press();       // the press was meant for what was there before
        host.World.Input.Lift();
        host.Step();
        Assert.False(host.Shows("label"));
        host.World.Input.Move(new(450, 300));
        host.Step();
        host.World.Input.Move(new(450, 690));
        host.Seconds(1);
        Assert.True(host.Shows("label"));
    }

    [Fact]
    public void A_hint_answers_a_press_that_nothing_else_hears()
    {
        host.Show("""<Shape name="alone" component="Hint" words="Why" at="400,0" size="100x50" />""");
        host.Show("""<Shape component="Button" at="600,0" size="100x50"><Shape name="onButton" component="Hint" words="Why" /></Shape>""");
        host.Step();
        host.Show("""<Object name="reward" use="Common/RewardSlot" at="800,0" />""");
        host.Show("""<Shape component="Button" at="1000,0" size="200x100"><Object name="inRow" use="Common/RewardSlot" /></Shape>""");
        foreach (string reward in (string[])["reward", "inRow"]) host.Find(reward).Get<GiftableObjectIcon>()!.SetGiftItem("PointResource::Star", 1, 5);
        host.Step();
        Assert.Equal((false, true), (Answers("onButton"), Answers("alone")));
        // A reward slot on its own explains itself when pressed. Inside a button it has no hint at
        // all, so the press belongs to the button.
        Assert.Equal((true, null), (Answers("reward"), host.Find("inRow").Get<Hint>()));

        bool Answers(string name)
        {
            host.Tap(name);
            return host.Shows("label");
        }
    }

    [Fact]
    public void A_press_that_ended_elsewhere_counts_for_nothing_and_enter_is_a_tap()
    {
        a.OnOneClick(() => seen.Add("a"));
        // a is 100 wide, so a move of 150 ends outside it and must not count as a tap.
        host.Drag("a", 150, 0);
        host.Seconds(1);
        host.Key(Key.Enter);
        Assert.Equal("a", Seen());
        host.Seconds(1);
        host.Drag("a", 150, 0);
        Assert.Equal("", Seen());
    }

    [Fact]
    public void Holding_a_button_is_something_else_than_tapping_it()
    {
        a.OnOneClick(() => seen.Add("tap"));
        a.OnLongPress(() => seen.Add("long"));
        b.OnLongPress(() => seen.Add("first"), () => seen.Add("release"));
        b.OnIntervalLongPress(0.5f, () => seen.Add("tick"), null);
        // 0.65 seconds are still a tap, and 2 seconds are a long press and not a tap as well.
        host.Tap("a", 0.65f);
        host.Seconds(1);
        host.Tap("a", 2);
        Assert.Equal("tap long", Seen());
        host.Tap("b", 0.2f);
        host.Tap("b", 1.2f);
        // The short hold gives just the release. The longer one ticks at 0.5 and 1.0 seconds, with
        // the long press between them, and ends with the release.
        Assert.Equal("release tick first tick release", Seen());
    }

    [Fact]
    public void A_button_hidden_while_it_is_held_lets_go()
    {
        a.OnLongPress(() => seen.Add("long"));
        host.World.Input.Move(a.Rect.ScreenPosition);
        host.World.Input.Press();
        host.Step(3);
        // The pointer is never lifted. If hiding didn't end the hold, the second after the
        // button's return would be long enough for a long press.
        a.Object.Active = false;
        host.Step();
        a.Object.Active = true;
        host.Seconds(1);
        Assert.Equal("", Seen());
    }

    [Fact]
    public void A_quick_move_sideways_is_a_flick()
    {
        a.OnDrag(() => seen.Add("right"), () => seen.Add("left"));
        // The first action answers a move to the left and the second a move to the right, hence
        // "right left". 80 in 30 steps is too slow for a flick, and 45 is too short.
        host.Drag("a", -80, 0, 5);
        host.Drag("a", 80, 0, 5);
        host.Drag("a", 80, 0, 30);
        host.Drag("a", 45, 0, 5);
        Assert.Equal("right left", Seen());
    }
}
