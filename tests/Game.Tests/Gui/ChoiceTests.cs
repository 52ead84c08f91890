/*
 * Drives tabs, a toggle face and a combo box through a test host and checks which callbacks run
 * and in what order. Callbacks append to one list; Seen joins it with spaces and empties it, so
 * each assertion covers just what happened since the last read. Taps and key presses are followed
 * by 0.6 seconds of host time before the result is read.
 */
namespace Quorvin;

public class ChoiceTests
{
    readonly TestHost host = new();
    readonly List<string> seen = [];

    string Seen()
    {
        string all = string.Join(' ', seen);
        seen.Clear();
        return all;
    }

    void Tap(string name)
    {
        host.Tap(name);
        host.Seconds(0.6f);
    }

    [Fact]
    public void Tabs_turn_by_taps_and_keys_and_run_their_actions()
    {
        string Tab(string n) => $"""<Tab button="#tab{n}" onTab="#on{n}" offTab="#off{n}" tabObject="#page{n}" />""";
        string Button(string n, int x) => $"""
            <Shape name="tab{n}" component="Button" at="{x},0" size="90x40"><Object name="on{n}" /><Object name="off{n}" /></Shape><Object name="page{n}" />
            """;
        var tabs = host.Show($"""
            <TabController><tabList>{Tab("A")}{Tab("B")}{Tab("C")}</tabList>{Button("A", 0)}{Button("B", 100)}{Button("C", 200)}</TabController>
            """).Get<TabController>()!;
        for (int i = 0; i < 3; i++)
        {
            // A for loop has one shared variable, so without this copy each action would report 3,
            // the value after the loop.
            int index = i;
            tabs.SetTabClickAction(i, () => seen.Add($"{index}"));
        }
        host.Step();
        Assert.Equal("0", Seen());
        Tap("tabB");
        Tap("tabB");
        Assert.Equal(("1 1", 1, true, false), (Seen(), tabs.GetActiveTabIndex(), host.Find("pageB").Active, host.Find("tabA").Find("onA")!.Active));
        // Tab 1 is current and not in the list, so Q goes down to 0 and E then passes over 1 to
        // reach 2.
        tabs.SetTabActive([0, 2]);
        host.Key(Key.Q);
        host.Seconds(0.6f);
        host.Key(Key.E);
        host.Seconds(0.6f);
        Assert.Equal("0 2", Seen());
    }

    [Fact]
    public void Faces_turn_with_each_tap()
    {
        var face = host.Show("""
            <ToggleButton at="0,0" size="50x50"><Shape name="checkButtonOn" component="Button" /><Shape name="checkButtonOff" component="Button" /></ToggleButton>
            """).Get<ToggleButton>()!;
        face.Set(on => seen.Add($"face {on}"));
        // Setting the state from code does not reach the callback: the first entry heard is the
        // tap's "face True".
        face.SetState(false);
        host.Step();
        Tap("checkButtonOff");
        face.ToggleDisabled = true;
        face.ActionToggleDisabled = () => seen.Add("locked");
        Tap("checkButtonOn");
        Assert.Equal("face True locked", Seen());
        Assert.True(face.CheckState());
    }

    [Fact]
    public void A_combo_box_tells_the_chosen_text()
    {
        var box = host.Show("""<ComboBoxController><DropDown name="listView" /></ComboBoxController>""").Get<ComboBoxController>()!;
        box.Set(["north", "south"]);
        // Choosing index 0 straight after filling must still be reported, hence "north" comes
        // first.
        box.OnValueChangedEvent = text => seen.Add(text);
        box.SelectedIndex = 0;
        box.SelectedIndex = 1;
        Assert.Equal(("north south", "south"), (Seen(), box.SelectedValue));
    }
}
