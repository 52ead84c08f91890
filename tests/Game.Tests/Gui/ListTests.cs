/*
 * Tests the pooled scroll list and the swipe pages. Pool builds a list whose view is 520 high with
 * rows of 96 and a spacing of 8, a pitch of 104 on which the expected row numbers rest. Swiper
 * builds a horizontal or vertical page view. Row fills and page changes go into one list, which
 * Seen joins and empties, so an empty result means that nothing was filled or reported since the
 * last read.
 */
using R3;

namespace Quorvin;

public class ListTests
{
    readonly TestHost host = new();
    readonly List<string> seen = [];

    ScrollListPool Pool()
    {
        var view = host.Show("""
            <ScrollView name="list" at="0,0" size="200x520" component="ScrollListPool" direction="vertical" spacing="8" vertical="true" horizontal="false">
              <Shape name="itemSource" template="true" size="150x96" />
              <Shape name="content" />
            </ScrollView>
            """);
        var pool = view.Get<ScrollListPool>()!;
        // Runs when a row is filled, not when it is merely moved, so repeated fills would show up
        // as repeated numbers.
        pool.OnShow += (row, item) => seen.Add($"{row}");
        return pool;
    }

    string Seen()
    {
        string all = string.Join(' ', seen);
        seen.Clear();
        return all;
    }

    [Fact]
    public void A_long_list_fills_only_the_rows_that_come_into_sight()
    {
        var pool = Pool();
        pool.SetItemCount(1000);
        // Five rows fill the view exactly, 5 x 104 = 520, and one more stands ready below.
        Assert.Equal("0 1 2 3 4 5", Seen());
        host.Step();
        Assert.Equal("", Seen());
        var content = pool.Get<ScrollView>()!.Content!;
        content.Position = pool.GetItemPosition(2);
        host.Step();
        // With row 2 at the top, rows 2 to 7 are needed. Rows 2 to 5 are kept, and the items of
        // rows 0 and 1 are used again, so six stay active.
        Assert.Equal("6 7", Seen());
        Assert.Equal(6, content.Object.Children.Count(child => child.Active));
        // A row number past the end is limited to the last possible place.
        content.Position = pool.GetItemPosition(int.MaxValue);
        host.Step();
        Assert.EndsWith("999", Seen());
        pool.SetItemCount(1000, resetPosition: true);
        Assert.Equal("0 1 2 3 4 5", Seen());
    }

    /// <summary>
    /// The parameter seen is the row expected in view and hides the field of that name; -1 is taken
    /// as row 0.
    /// </summary>
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(0, 0)]
    [InlineData(15, 15)]
    [InlineData(29, 29)]
    public void A_row_that_is_looked_for_can_be_seen_whole(int row, int seen)
    {
        var pool = Pool();
        pool.SetItemCount(30);
        pool.BringIntoSight(row);
        float top = seen * pool.UnitSize - pool.Get<ScrollView>()!.Content!.Position.Y;
        // A row is whole when its top lies between 0 and 520 - 96 = 424. Row 29 sits at 3016 and
        // the list can scroll to 3112 - 520 = 2592, which gives exactly 424, so the extra 0.1
        // absorbs rounding.
        Assert.InRange(top, 0, 520 - 96 + 0.1f);
    }

    [Fact]
    public void The_arrows_lead_through_all_rows()
    {
        var pool = host.Show(
            """<ScrollView use="Common/PooledList" itemSource="#row"><Button name="row" template="true" use="Common/ListRow" /></ScrollView>""")
            .Get<ScrollListPool>()!;
        var rows = new Dictionary<SceneObject, int>();
        // Items are reused for other rows, so the entry is overwritten with the row the item shows
        // now.
        pool.OnShow += (row, item) => rows[item] = row;
        pool.SetItemCount(100);
        host.Step();
        for (int i = 0; i < 40; i++)
        {
            host.Key(Key.Down);
            host.Step(20);
        }
        // The first press puts the focus on row 0, so 40 presses end on row 39.
        Assert.Equal(39, rows[host.World.Focus.Current!.Object]);
    }

    /// <summary>
    /// Two rows fit in the view, so there is nowhere to scroll and the last start is 0. With
    /// centering, each row can be brought to the start, so nine rows have 8 as their last start.
    /// </summary>
    [Theory]
    [InlineData(0, false, "", 0)]
    [InlineData(2, false, "0 1", 0)]
    [InlineData(1, true, "0", 0)]
    [InlineData(9, true, "0 1 2 3", 8)]
    public void Short_and_centered_lists_rest_at_their_start(int count, bool centered, string rows, int lastStart)
    {
        var pool = Pool();
        pool.SetItemCount(count, edgeAtViewportCenter: centered);
        host.Step(5);
        Assert.Equal((rows, 0, lastStart), (Seen(), pool.CurrentStartIndex, pool.CurrentMaxStartIndex));
        Assert.Equal(0, pool.GetItemPosition(-1).Y);
    }

    // Wherever the list is scrolled to, no part of the view stays empty.
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Rows_cover_the_view_at_every_place(bool centered)
    {
        var pool = Pool();
        pool.SetItemCount(30, edgeAtViewportCenter: centered);
        var content = pool.Get<ScrollView>()!.Content!;
        // Steps of 37 share no factor with the pitch of 104, so each place meets a different
        // offset within a row. The range stays clear of both ends, where an empty part could be
        // legitimate.
        for (int y = 400; y < 2000; y += 37)
        {
            content.Position = new(0, y);
            pool.UpdateContent();
            // Distance from the top of the view to the top of each active row: rows lie at
            // negative heights within the content, which is itself moved up by y.
            var places = content.Object.Children.Where(item => item.Active).Select(item => -item.Rect.Position.Y - y).Order().ToList();
            Assert.True(places.Exists(top => top <= 0), $"gap above at {y}");
            Assert.True(places.Exists(top => top + 96 + 8 >= 520), $"gap below at {y}");
        }
    }

    SwipePageBase Swiper(string kind, int pages, string attributes = "")
    {
        // The name's ending decides the axis. Upright pages stand in one column and the others in
        // one row, with a zero leaving that direction open.
        bool upright = kind.EndsWith("Vertical");
        var swiper = host.Show($"""
            <ScrollView name="pages" at="0,0" size="300x200" component="{kind} RaycastBlocker" vertical="{upright}" horizontal="{!upright}" {attributes}>
              <Grid name="content" at="0,0" cell="200x150" gap="20" columns="{(upright ? 1 : 0)}" rows="{(upright ? 0 : 1)}" component="Fitter" width="preferred" height="preferred" />
            </ScrollView>
            """).Get<SwipePageBase>()!;
        for (int i = 0; i < pages; i++) swiper.AddNode(new SceneObject($"page{i}"));
        // Set after the pages are added, so changes during the setup are not recorded.
        swiper.onChangePage = page => seen.Add($"{page}");
        host.Step(2);
        return swiper;
    }

    /// <summary>
    /// The same 60 units turn the page when dragged in 5 frames but spring back when dragged in 60:
    /// speed decides, not distance. x and y give the direction that leads onward.
    /// </summary>
    [Theory]
    [InlineData("SwipePageViewController", -1, 0)]
    [InlineData("SwipePageViewControllerVertical", 0, 1)]
    public void Pages_follow_flicks_and_come_back_from_small_moves(string kind, int x, int y)
    {
        var swiper = Swiper(kind, 3);
        void Drag(int way, int frames)
        {
            host.Drag("pages", x * way, y * way, frames);
            host.Seconds(0.4f);
        }
        Drag(60, 5);
        Assert.Equal((1, "1"), (swiper.Page, Seen()));
        Drag(60, 60);
        Assert.Equal(1, swiper.Page);
        Seen();
        Drag(60, 5);
        // Page 2 is the last of three, so this second flick has nowhere to go.
        Drag(60, 5);
        Assert.Equal(2, swiper.Page);
        Drag(-60, 5);
        Assert.Equal(1, swiper.Page);
        Assert.Equal("1", Seen()[^1..]);
    }

    [Fact]
    public void The_wheel_turns_whole_pages()
    {
        var swiper = Swiper("SwipePageViewController", 3);
        host.World.Input.Move(new(100, 600));
        foreach (var (up, right, page) in (ReadOnlySpan<(int, int, int)>)[(-1, 0, 1), (0, 1, 2), (0, -1, 1), (1, 0, 0)])
        {
            host.World.Input.Turn(up, right);
            host.Seconds(0.4f);
            // A page is 200 wide with a gap of 20, so page 2 rests at -440; the content must stop
            // there precisely, whichever wheel axis was turned.
            Assert.Equal((page, -220 * page), (swiper.Page, swiper.Content!.Position.X));
        }
    }

    [Fact]
    public void Pages_wrap_and_flip_by_themselves_and_an_empty_view_says_nothing()
    {
        var swiper = Swiper("SwipePageViewController", 3, """isSwipeEdge="true" autoSwipePage="true" autoSwipeTime="1" """);
        // With edge swiping on, one before the first page is the last, 2. The automatic turn a
        // second later wraps the other way, to 0.
        swiper.Page = -1;
        host.Seconds(0.3f);
        Assert.Equal((2, "2"), (swiper.Page, Seen()));
        host.Seconds(1.1f);
        Assert.Equal((0, "0"), (swiper.Page, Seen()));

        swiper.DeleteAllNode();
        swiper.Page = 3;
        // Long enough for several automatic turns, none of which may report a page when there are
        // none.
        host.Seconds(3);
        Assert.Equal("", Seen());
    }
}
