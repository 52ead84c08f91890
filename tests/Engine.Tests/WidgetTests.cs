/*
 * Drives the widgets as a user would and checks what they report. A test builds a small tree from
 * markup with host.Show, subscribes to the events of a widget, sends taps, drags, keys or typed
 * text through the host, and compares the events gathered in heard, or the widget's state, with
 * what is expected. Events count from the subscription on, so values set by the markup don't
 * appear. The constants Field and List hold markup that several tests share, and those tests rely
 * on its sizes and limits.
 */
using System.Numerics;
using R3;

namespace Quorvin.Engine;

public class WidgetTests
{
    readonly TestHost host = new();
    readonly List<string> heard = [];

    [Fact]
    public void The_keyboard_leads_through_what_the_pointer_could_reach()
    {
        // The last Shape lies over "covered", and "off" is disabled, so the keys must skip both.
        // "a" sits 5 lower than "b" but still counts as the same row and comes first, being
        // further left.
        host.Show("""
            <Object>
              <Button name="b" component="Shape" at="200,0" size="50x50" />
              <Button name="a" component="Shape" at="100,5" size="50x50" />
              <Button name="off" component="Shape" at="0,0" size="50x50" interactable="false" />
              <Button name="covered" component="Shape" at="300,0" size="50x50" />
              <Button name="ok" component="Shape" onEnter="true" at="100,200" size="50x50" />
              <Shape at="290,0" size="100x100" />
            </Object>
            """);
        foreach (var name in new[] { "a", "b", "ok", "covered", "off" }) host.Find(name).Get<Button>()!.Clicks.Subscribe(_ => heard.Add(name));
        host.Step();
        // Key.None leaves the focus empty, so the first Enter goes to the onEnter button "ok". The
        // four Tabs then lead to a, b, ok and round to a again; Right leads to b and Down to ok.
        foreach (var key in new[] { Key.None, Key.Tab, Key.Tab, Key.Tab, Key.Tab, Key.Right, Key.Down })
        {
            host.Key(key);
            host.Key(Key.Enter);
        }
        Assert.Equal(["ok", "a", "b", "ok", "a", "b", "ok"], heard);

        heard.Clear();
        host.Tap("a");
        // The tap gave "a" no keyboard focus, so Enter falls back to "ok".
        host.Key(Key.Enter);
        Assert.Equal(["a", "ok"], heard);       // a click leaves nothing behind that one could see
    }

    [Fact]
    public void Disabled_groups_switch_off_the_widgets_in_them()
    {
        var group = host.Show("""<Group><Group name="inner"><Button name="a" component="Shape" /></Group></Group>""").Get<Group>()!;
        var button = host.Find("a").Get<Button>()!;
        button.Clicks.Subscribe(_ => heard.Add("a"));
        host.Tap("a");
        group.Interactable = false;
        host.Tap("a");
        Assert.Equal(Look.Disabled, button.Look);
        // The inner group is enabled itself, so cutting it off from its disabled parent brings the
        // button back. The first and third taps count, the second doesn't.
        host.Find("inner").Get<Group>()!.IgnoreParents = true;
        host.Tap("a");
        Assert.Equal(2, heard.Count);
    }

    [Fact]
    public void In_a_group_one_toggle_is_on()
    {
        var group = host.Show("""
            <ToggleGroup>
              <Toggle name="a" component="Shape" at="0,0" size="50x50" isOn="true" />
              <Toggle name="b" component="Shape" at="100,0" size="50x50" on="#dot"><Shape name="dot" /></Toggle>
            </ToggleGroup>
            """).Get<ToggleGroup>()!;
        foreach (var toggle in group.Object.AllInChildren<Toggle>()) toggle.Changes.Subscribe(on => heard.Add($"{toggle.Object.Name} {on}"));
        Assert.Null(group.Object.InChildren<Shape>()!.Object.Find("dot"));
        host.Tap("b");
        // The second tap must change nothing, because the group may not be left without a choice.
        // The toggle that goes off reports before the one that goes on.
        host.Tap("b");
        Assert.Equal(["a False", "b True"], heard);
        Assert.True(host.Find("dot").Active);
        group.AllowNone = true;
        host.Tap("b");
        Assert.Equal("b False", heard[^1]);
    }

    [Fact]
    public void A_slider_follows_pointer_and_arrows_within_its_ends()
    {
        var slider = host.Show("""<Slider name="slider" component="Shape" whole="true" value="7" min="1" max="5" at="0,0" size="400x20" />""").Get<Slider>()!;
        slider.Changes.Subscribe(value => heard.Add($"{value}"));
        // The 7 from the markup is held to the maximum of 5.
        Assert.Equal(5, slider.Value);
        // A tap hits the middle, which is 3 between 1 and 5.
        host.Tap("slider");
        host.Key(Key.Right);
        // The drag begins in the middle again, so it passes 3, 2 and 1. It leaves the slider far
        // to the left, but the value stops at the minimum and reports nothing more.
        host.Drag("slider", -600, 0);
        Assert.Equal(["3", "4", "3", "2", "1"], heard);
    }

    /// <summary>
    /// The limit of 12 and the width of 120 matter to the tests below. The text doesn't wrap, so a
    /// long one has to move behind the mask.
    /// </summary>
    const string Field = """
        <TextInput name="field" component="Shape" at="0,0" size="120x40" limit="12">
          <Object component="Mask"><Object><Text name="text" wrap="false" /><Object name="caret" size="2x20" /></Object></Object>
        </TextInput>
        """;

    [Fact]
    public void A_field_takes_text_keys_and_compositions()
    {
        var field = host.Show(Field).Get<TextInput>()!;
        field.Submits.Subscribe(text => heard.Add($"{text} {field.ByEnter}"));
        host.Tap("field");
        host.Type("baseball");
        host.Key(Key.Home);
        // Shift and Right select the first letter, which the typed "B" then replaces.
        host.Key(Key.Right, shift: true);
        host.Type("B");
        Assert.Equal("Baseball", field.Value);

        host.Key(Key.End);
        // An unfinished composition shows in the Text but doesn't enter Value until it is typed
        // for good.
        host.World.Input.Compose("ちーむ");
        host.Step();
        Assert.Equal(("Baseball", "Baseballちーむ"), (field.Value, field.Text!.Value));
        host.Type("チーム");
        // "Baseballチーム" has 11 characters, so one ball fits the limit of 12 and the second is
        // dropped.
        host.Type("⚾⚾");
        Assert.Equal("Baseballチーム⚾", field.Value);

        host.Key(Key.Backspace);
        host.Key(Key.A, command: true);
        host.Key(Key.C, command: true);
        Assert.Equal("Baseballチーム", Clipboard.Read());
        // Escape leaves the field and submits with ByEnter false. The field uses up the key, so
        // nothing else in the world sees it as pressed.
        host.Key(Key.Escape);
        Assert.False(host.World.Keys.Pressed(Key.Escape));
        host.Tap("field");
        host.Key(Key.Enter);
        Assert.Equal(["Baseballチーム False", "Baseballチーム True"], heard);
    }

    [Theory]
    [InlineData(1, "ab cdx")]
    [InlineData(2, "ab x")]
    [InlineData(3, "x")]
    public void Two_presses_select_a_word_and_three_all(int presses, string written)
    {
        var field = host.Show(Field).Get<TextInput>()!;
        field.Value = "ab cd";
        // One press sets the caret behind the text, the second selects "cd", the third everything.
        for (int i = 0; i < presses; i++) host.Tap("field");
        host.Type("x");
        Assert.Equal(written, field.Value);
        // A single undo brings back both the typed letter and the selection it replaced.
        host.Key(Key.Z, command: true);
        Assert.Equal("ab cd", field.Value);
    }

    [Fact]
    public void Whoever_presses_a_proposal_and_types_writes_over_it()
    {
        var field = host.Show(Field).Get<TextInput>()!;
        (field.Proposes, field.Value) = (true, "ab");
        host.Tap("field");
        host.Type("cd");
        Assert.Equal("cd", field.Value);
        // The pause makes the next tap a new single press. Without it, it could count as the
        // second of two and select a word.
        host.Seconds(1);
        host.Tap("field");      // at the end of her text
        host.Type("e");
        Assert.Equal("cde", field.Value);
        // Escape ends the entry, so the next tap enters the field anew. What was typed must not
        // have become a proposal by then.
        host.Key(Key.Escape);
        host.Seconds(1);
        host.Tap("field");      // her own text isn't a suggestion
        host.Type("f");
        Assert.Equal("cdef", field.Value);
    }

    [Fact]
    public void The_key_for_commands_leads_by_words()
    {
        var field = host.Show(Field).Get<TextInput>()!;
        host.Tap("field");
        host.Type("ab cd ef");
        // The caret moves in front of "ef", then the selection takes in "cd " with its space, so
        // "x" leaves "ab xef". Backspace with the command key then removes the whole word before
        // the caret, here just "x".
        host.Key(Key.Left, command: true);
        host.Key(Key.Left, command: true, shift: true);
        host.Type("x");
        Assert.Equal("ab xef", field.Value);
        host.Key(Key.Backspace, command: true);
        Assert.Equal("ab ef", field.Value);
    }

    [Fact]
    public void A_fault_while_writing_leaves_the_rest_of_the_frame_alone()
    {
        var field = host.Show(Field).Get<TextInput>()!;
        int frames = 0;
        // This callback stands for the rest of the frame: it must still run once although the
        // typing throws.
        field.EveryFrame(() => frames++);
        host.Tap("field");
        field.LimitOf = _ => throw new InvalidOperationException("limit");
        // The tap has already let frames pass, so the count starts again here.
        frames = 0;
        // The fault comes out of the host wrapped in an AggregateException, after the frame has
        // gone on.
        Assert.Throws<AggregateException>(() => host.Type("a"));
        Assert.Equal(1, frames);
    }

    [Fact]
    public void The_writing_mark_never_parts_a_rare_kanji()
    {
        var field = host.Show(Field).Get<TextInput>()!;
        host.Tap("field");
        // This kanji takes two UTF-16 units. A caret between them would tear the pair apart when
        // the next character is typed.
        host.Type("𠮷");
        host.Seconds(1);
        host.Tap("field");      // at the end of the text
        host.Type("田");
        Assert.Equal("𠮷田", field.Value);
    }

    [Fact]
    public void The_writing_mark_stays_where_a_sign_was_refused()
    {
        var field = host.Show(Field).Get<TextInput>()!;
        // The listener sets the value again from within its own change event. After "<" is refused
        // the caret must be back at 0; left at 1, it would give "acb" instead of "cab".
        field.Changes.Subscribe(text => field.Value = text.Replace("<", ""));
        host.Tap("field");
        host.Type("ab");
        host.Key(Key.Home);
        host.Type("<");
        host.Type("c");
        Assert.Equal("cab", field.Value);
    }

    [Fact]
    public void A_long_text_moves_so_that_the_caret_stays_in_sight()
    {
        var field = host.Show(Field).Get<TextInput>()!;
        host.Tap("field");
        host.Type("WWWWWWWWWWWW");
        var caret = host.World.Scenes.Find<Canvas>()!.Object.Find("caret")!.Rect;
        // Twelve wide letters exceed the 120 pixels, so the text must have moved left to keep the
        // caret near the right edge.
        Assert.InRange(caret.ScreenPosition.X, 100, 120);
        host.Key(Key.Home);
        Assert.InRange(caret.ScreenPosition.X, 0, 20);
        // The long text may have left an offset behind. A short one has to start at the left edge
        // again, even with the caret at its end.
        field.Value = "W";
        host.Key(Key.End);
        // ToScreen takes a point relative to the middle of the rect, so minus half the size is a
        // corner.
        Assert.Equal(0, field.Text!.Rect.ToScreen(-field.Text.Rect.Size / 2).X, 1);
    }

    /// <summary>
    /// The two objects make the content 300 high in a view of 100, which leaves 200 to scroll. The
    /// tests below count on these numbers.
    /// </summary>
    const string List = """
        <ScrollView name="list" component="Shape Mask" at="0,0" size="200x100" verticalBar="#bar">
          <Column name="content" anchor="top wide" size="0x0" component="Fitter" height="preferred">
            <Object size="10x150" /><Object name="last" size="10x150" />
          </Column>
          <ScrollBar name="bar" component="Shape" anchor="right tall" size="10x0"><Shape name="thumb" /></ScrollBar>
        </ScrollView>
        """;

    [Fact]
    public void A_list_follows_a_drag_and_comes_to_rest_within_its_ends()
    {
        var list = host.Show(List).Get<ScrollView>()!;
        host.Step(2);
        // The vertical position is 1 at the top and 0 at the end. The bar shows because the
        // content doesn't fit.
        Assert.Equal((new Vector2(0, 1), true), (list.NormalizedPosition, host.Find("bar").Active));
        int moves = 0;
        list.Moves.Subscribe(_ => moves++);

        // A drag of 100 covers half of the 200, and the momentum afterwards can bring the position
        // below 0.5.
        host.Drag("list", 0, 100);
        host.Seconds(3);
        Assert.InRange(list.NormalizedPosition.Y, 0.0f, 0.5f);      // it continues scrolling
        // This pulls the list beyond its end, where the position turns negative until it springs
        // back.
        host.Drag("list", 0, 400);
        Assert.True(list.NormalizedPosition.Y < 0);
        host.Seconds(1);
        Assert.Equal(0, list.NormalizedPosition.Y, 3);
        // Once at rest, the list must stop sending moves.
        int still = moves;
        host.Seconds(0.5f);
        Assert.Equal(still, moves);

        // The pointer has to lie over the list for the wheel to reach it.
        host.World.Input.Move(new(100, 700));
        host.World.Input.Turn(1);
        host.Seconds(0.5f);
        // One notch scrolls 80 of the 200, from the end at 0 up to 0.4.
        Assert.Equal(0.4f, list.NormalizedPosition.Y, 2);
        host.Drag("bar", 0, 100);
        Assert.Equal(1, list.NormalizedPosition.Y, 3);

        host.Find("last").Active = false;
        // The content is now 60 high and fits the view of 100, so the bar must disappear.
        host.Find("content").Children[0].Rect.Height = 60;
        host.Step(2);
        Assert.False(list.VerticalBar!.Object.Active);
    }

    [Theory]
    [InlineData(true, false, 0, 1, 80, 0)]
    [InlineData(true, false, -1, 0, 80, 0)]      // a plain mouse wheel also scrolls something that only scrolls sideways
    [InlineData(false, true, -1, 1, 0, 80)]
    [InlineData(true, true, -1, 1, 80, 80)]
    public void Wheel_and_sideways_swipe_scroll_as_the_list_goes(bool horizontal, bool vertical, float up, float right, int x, int y)
    {
        var list = host.Show($"""
            <ScrollView component="Shape Mask" at="0,0" size="200x100" horizontal="{horizontal}" vertical="{vertical}">
              <Object name="content" at="0,0" size="400x300" />
            </ScrollView>
            """).Get<ScrollView>()!;
        host.Step(2);
        host.World.Input.Move(new(100, 700));
        host.World.Input.Turn(up, right);
        host.Seconds(0.5f);
        // Content of 400x300 in a view of 200x100 can travel 200 on both axes, so a position times
        // 200 gives pixels. The vertical one counts from the end and is turned round first. One
        // notch is 80.
        Assert.Equal((x, y), ((int)MathF.Round(200 * list.NormalizedPosition.X), (int)MathF.Round(200 * (1 - list.NormalizedPosition.Y))));
    }

    [Fact]
    public void Parts_belong_to_the_nearest_widget_that_asks_for_them()
    {
        var outer = host.Show("""<ScrollView><Object name="content"><ScrollView><Object name="viewport" /></ScrollView></Object></ScrollView>""")
            .Get<ScrollView>()!;
        // The viewport lies inside the inner view, so the outer one must find none instead of
        // borrowing it.
        Assert.Null(outer.Viewport);
        Assert.Same(host.Find("viewport").Rect, outer.Content!.Object.InChildren<ScrollView>()!.Viewport);
    }

    [Fact]
    public void The_focus_takes_a_list_along()
    {
        // Nine rows of 30 make 270 in a view of 100, so the later rows can be reached only if the
        // list scrolls along with the focus.
        string rows = string.Concat(Enumerable.Range(0, 9).Select(i => $"""<Button name="row{i}" component="Shape LayoutElement" preferredHeight="30" />"""));
        host.Show($"""
            <ScrollView at="0,0" size="200x100" component="Mask">
              <Column name="content" anchor="top wide" size="0x0" component="Fitter" height="preferred" stretch="true">{rows}</Column>
            </ScrollView>
            """);
        host.Step(2);
        for (int i = 0; i < 9; i++)
        {
            host.Key(Key.Tab);
            // The list gets time to scroll before the next Tab.
            host.Seconds(0.5f);
            Assert.Equal($"row{i}", host.World.Focus.Current?.Object.Name);
        }
    }

    [Fact]
    public void A_copied_button_has_listeners_of_its_own()
    {
        var panel = host.Show("""<Object><Button name="a" component="Shape" /></Object>""");
        host.Find("a").Get<Button>()!.Clicks.Subscribe(_ => heard.Add("a"));
        // The copy is made after "a" got its listener, which must not come along: a tap on "b" is
        // heard once and not also as "a".
        host.Find("a").Copy(panel, "b").Get<Button>()!.Clicks.Subscribe(_ => heard.Add("b"));
        host.Tap("b");
        Assert.Equal(["b"], heard);
    }

    [Fact]
    public void A_drop_down_opens_where_there_is_room()
    {
        // Three items of 40 need 120, more than remains below a widget this close to the bottom
        // edge, so the list has to open above it.
        var drop = host.Show("""
            <DropDown name="drop" component="Shape" anchor="bottom left" at="10,-60" size="200x40" options="One | Two | Three">
              <Text name="chosen" />
              <Canvas name="list" order="5" anchor="top wide" at="0,45" size="0x0" component="Fitter Column" height="preferred"><Column name="items" /></Canvas>
              <Button name="item" template="true" component="Shape" size="180x40"><Text /><Object name="check" /></Button>
            </DropDown>
            """).Get<DropDown>()!;
        drop.Changes.Subscribe(value => heard.Add($"{value}"));
        host.Tap("drop");
        Assert.True(drop.IsOpen);
        Assert.Equal(105, drop.List!.Rect.ToScreen(-drop.List.Rect.Size / 2).Y, 1);
        // Tap finds its target by name, so the third item gets one of its own.
        drop.List.Find("items")!.Children[2].Name = "third";
        host.Tap("third");
        Assert.Equal((false, "Three"), (drop.IsOpen, drop.Chosen!.Value));

        // Enter opens the list again and Escape closes it without a choice, so heard keeps its
        // single "2", the index of "Three" counted from 0. Escape is used up on the way.
        host.Key(Key.Enter);
        host.Key(Key.Escape);
        Assert.Equal((false, false), (drop.IsOpen, host.World.Keys.Pressed(Key.Escape)));
        Assert.Equal(["2"], heard);
    }

    [Fact]
    public void A_long_list_of_a_drop_down_scrolls_within_the_window()
    {
        var drop = host.Show($"""
            <DropDown name="drop" component="Shape" anchor="top left" at="10,200" size="200x40" options="{string.Join(" | ", Enumerable.Range(1, 50))}">
              <Text name="chosen" />
              <Canvas name="list" order="5" anchor="top wide" at="0,45" size="0x0">
                <ScrollView content="#items"><Column name="items" anchor="top wide" size="0x0" component="Fitter" height="preferred" /></ScrollView>
              </Canvas>
              <Button name="item" template="true" component="Shape" size="180x40"><Text /></Button>
            </DropDown>
            """).Get<DropDown>()!;
        host.Tap("drop");
        host.Step();
        var list = drop.List!.Rect;
        // The 50 items are far higher than the window, so the list itself must stay inside it
        // while the column within keeps its full height of 2000.
        Assert.InRange(list.ToScreen(-list.Size / 2).Y, 0, 50);
        Assert.Equal(50 * 40, drop.List.Find("items")!.Rect.Height);
    }

    [Fact]
    public void The_keyboard_chooses_from_a_list_and_leaves_it()
    {
        host.Show($"""
            <Object>
            <DropDown name="drop" component="Shape" anchor="bottom left" at="10,-100" size="200x40" value="20" options="{string.Join(" | ", Enumerable.Range(1, 50))}">
              <Text name="chosen" />
              <Canvas name="list" order="5" anchor="top wide" at="0,45" size="0x0">
                <ScrollView content="#items"><Column name="items" anchor="top wide" size="0x0" component="Fitter" height="preferred" /></ScrollView>
              </Canvas>
              <Button name="item" template="true" component="Shape" size="180x40"><Text /></Button>
            </DropDown>
            <Button name="below" component="Shape" anchor="bottom left" at="10,-20" size="200x40" />
            </Object>
            """);
        var drop = host.Find("drop").Get<DropDown>()!;
        void Press(params Key[] keys)
        {
            foreach (var key in keys) host.Key(key);
        }

        host.Step();
        // A tap would leave no focus for the keys, so it is set as if the keyboard had led here.
        host.World.Focus.Set(drop, byKeyboard: true);
        // The value 20 counts from 0 and means "21". The first Down lands on that item itself, and
        // the next two lead to "23".
        Press(Key.Enter, Key.Down, Key.Down, Key.Down);
        host.Seconds(0.4f);
        Press(Key.Enter);
        Assert.Equal((false, "23"), (drop.IsOpen, drop.Chosen!.Value));

        host.Seconds(0.4f);
        // Moving and then leaving with Escape must keep the old choice, use up the key and give
        // the focus back to the drop-down.
        Press(Key.Enter, Key.Up, Key.Escape);
        Assert.Equal((false, "23", false), (drop.IsOpen, drop.Chosen.Value, host.World.Keys.Pressed(Key.Escape)));
        Assert.Equal(drop, host.World.Focus.Current);

        host.Seconds(0.4f);
        Press(Key.Enter);
        // Focus that goes to a widget outside closes the open list, with no key pressed.
        host.World.Focus.Set(host.Find("below").Get<Button>());
        host.Step();
        Assert.False(drop.IsOpen);
    }

    [Theory]
    [InlineData("", Key.Enter, true)]
    [InlineData("", Key.Space, false)]
    [InlineData("""fillsWindow="true" """, Key.Space, true)]
    public void Keys_press_what_leads_on(string more, Key key, bool pressed)
    {
        // Nothing has the focus here, so the key must find the button by its onEnter mark. Enter
        // does so in any case, Space only for a button that fills the window.
        host.Show($"""<Button component="Shape" onEnter="true" {more} />""").Get<Button>()!.Clicks.Subscribe(_ => heard.Add("on"));
        host.Step();
        host.Key(key);
        Assert.Equal(pressed, heard.Count == 1);
    }
}
