/*
 * Checks how rows, columns and grids set out their children. Each test shows a layout through the
 * TestHost, lets a Step arrange it, and compares sizes or the string that Places makes of the
 * group's active children. Later changes must be followed by another Step, or by a direct Rebuild,
 * before the new places can be read.
 */
using System.Numerics;

namespace Quorvin.Engine;

public class ArrangingTests
{
    readonly TestHost host = new();

    /// <summary>
    /// Gives each active child as "x,y,WxH", measured from the group's upper left corner. Rects
    /// count upwards from the lower edge, so y is turned over: a child 20 high at y 20 in a group
    /// 40 high is told as 0. Children that are switched off are left out.
    /// </summary>
    static string Places(SceneObject group) => string.Join(" ", group.Children.Where(c => c.Active)
        .Select(c => (c.Rect.OffsetMin + group.Rect.Size * c.Rect.AnchorMin, c.Rect.Size))
        .Select(c => FormattableString.Invariant($"{c.Item1.X:0.#},{group.Rect.Height - c.Item1.Y - c.Size.Y:0.#},{c.Size.X:0.#}x{c.Size.Y:0.#}")));

    /// <summary>
    /// Row two needs 3 * 60 + 2 * 10 = 200 and ends at 295, so it starts at 95. Row three has 120
    /// for a minimum of 60 and a preferred 180, so each child gets half of the way between: 45, 30,
    /// 45. The third cell of a grid wraps to y 30 + 10 = 40, and lastRow 0.5 moves it by half of
    /// the free 45. With rows="2" the cells go down first.
    /// </summary>
    [Theory]
    [InlineData("""<Row size="300x40" gap="10">{0}</Row>""", "0,0,60x20 70,0,60x20 140,0,60x20")]
    [InlineData("""<Row size="300x40" gap="10" padding="5,2" align="1,0.5" stretch="true">{0}</Row>""", "95,2,60x36 165,2,60x36 235,2,60x36")]
    [InlineData("""<Row size="120x40">{0}</Row>""", "0,0,45x20 45,0,30x20 75,0,45x20")]
    [InlineData("""<Column size="100x100" gap="5" align="0.5,1">{0}</Column>""", "20,30,60x20 20,55,60x20 20,80,60x20")]
    [InlineData("""<Grid size="100x100" cell="40x30" gap="5,10">{0}</Grid>""", "0,0,40x30 45,0,40x30 0,40,40x30")]
    [InlineData("""<Grid size="100x100" cell="40x30" gap="5,10" lastRow="0.5">{0}</Grid>""", "0,0,40x30 45,0,40x30 22.5,40,40x30")]
    [InlineData("""<Grid size="100x100" cell="40x30" rows="2" align="1,0">{0}</Grid>""", "20,0,40x30 20,30,40x30 60,0,40x30")]
    public void Groups_place_their_children(string group, string places)
    {
        const string three = """
            <LayoutElement minWidth="30" preferredWidth="60" preferredHeight="20" />
            <LayoutElement minWidth="0" preferredWidth="60" preferredHeight="20" />
            <LayoutElement minWidth="30" preferredWidth="60" preferredHeight="20" />
            """;
        var shown = host.Show(group.Replace("{0}", three));
        host.Step();
        Assert.Equal(places, Places(shown));
    }

    /// <summary>
    /// The second Step would throw again if the broken row were told twice. The sound row comes
    /// after the broken one, so its places show that the failure did not stop the arranging.
    /// </summary>
    [Fact]
    public void A_group_that_fails_is_told_once_and_the_others_go_on()
    {
        var page = host.Show("""
            <Object>
              <Row name="broken"><Unmeasurable /></Row>
              <Row name="sound"><Object size="20x20" /><Object size="20x20" /></Row>
            </Object>
            """);
        Assert.Contains("broken/Unmeasurable: no size", Assert.Throws<AggregateException>(() => host.Step()).Message);
        host.Step();
        Assert.Equal("0,0,20x20 20,0,20x20", Places(page.Find("sound")!));
    }

    /// <summary>
    /// The fixed object leaves 150 of the 200 for the wrapping part, so an area of 3000 needs a
    /// height of 20 and one of 6000 needs 40. At a width of 110 only 60 are left, which makes 100.
    /// The width must be settled before the height can be asked for.
    /// </summary>
    [Fact]
    public void A_column_grows_with_a_text_that_wraps_in_the_room_left()
    {
        var page = host.Show("""
            <Column size="200x0" component="Fitter" height="preferred" stretch="true">
              <Row>
                <Object size="50x10" />
                <Wrapping component="LayoutElement" flexibleWidth="1" area="3000" />
              </Row>
            </Column>
            """);
        host.Step();
        Assert.Equal(new Vector2(200, 20), page.Rect.Size);

        page.InChildren<Wrapping>()!.Area = 6000;
        host.Step();
        Assert.Equal(40, page.Rect.Height);

        page.Rect.Width = 110;
        World.Current.Arranger.Rebuild(page);
        Assert.Equal(100, page.Rect.Height);
    }

    [Fact]
    public void Groups_follow_what_is_switched_resized_and_moved()
    {
        var row = host.Show("""
            <Row size="200x20">
              <Object size="50x20" name="a" />
              <LayoutElement size="50x20" name="b" flexibleWidth="1" />
              <Object size="50x20" name="c" />
            </Row>
            """);
        host.Step();
        Assert.Equal("0,0,50x20 50,0,100x20 150,0,50x20", Places(row));
        row.Find("a")!.Active = false;
        host.Step();
        Assert.Equal("0,0,150x20 150,0,50x20", Places(row));
        row.Rect.Width = 120;
        host.Step();
        Assert.Equal("0,0,70x20 70,0,50x20", Places(row));

        // A place set by hand does not last: once the row has been off for a step and is on again,
        // it puts its child back.
        row.Find("c")!.Rect.Position = new(5, 5);
        row.Active = false;
        host.Step();
        row.Active = true;
        host.Step();
        Assert.Equal("0,0,70x20 70,0,50x20", Places(row));
    }
}
