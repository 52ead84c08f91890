/*
 * Checks the pixels that reach the window and the life of the images behind them. Tests of the
 * screen show a layout and read single colors through ColorAt. Tests of pictures call ImageFor
 * directly, with painters that may wait on an event so that a worker is surely unfinished at a
 * chosen moment. Others watch memory: what is kept, released, shared or collected.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Quorvin.Engine;

public class DrawingTests
{
    readonly TestHost host = new();

    /// Waits for a worker, even on a busy machine.
    static void Await(Func<bool> done) => Assert.True(SpinWait.SpinUntil(done, TimeSpan.FromMinutes(1)));

    /// <summary>
    /// Draws the whole screen anew for each call and counts y from the top. The pixels are a view
    /// into the picture's memory, and as the later of the two they are disposed first.
    /// </summary>
    SKColor ColorAt(int x, int y)
    {
        using var picture = host.Picture();
        using var pixels = picture.PeekPixels();
        return pixels.GetPixelColor(x, y);
    }

    /// <summary>
    /// Pixel 20 of the window is -140 on the screen. The first shape goes from -200 to 200 and
    /// reaches into the screen, so it is seen there too. The second ends at -10 and lies wholly
    /// outside, as something waiting to slide in would, so it must stay hidden although the window
    /// has room for it.
    /// </summary>
    [Fact]
    public void A_wide_window_shows_what_reaches_beyond_the_screen_but_nothing_that_waits_there()
    {
        host.Resize(1600, 720);     // 160 on each side
        host.Show("""<Shape at="-200,0" size="400x100" fill="#FF0000" />""");
        host.Show("""<Shape at="-200,200" size="190x100" fill="#FF0000" />""");
        Assert.Equal(SKColors.Red, ColorAt(20, 50));
        Assert.NotEqual(SKColors.Red, ColorAt(20, 250));
    }

    [Fact]
    public void What_is_seen_in_front_is_what_the_pointer_meets()
    {
        // Red comes first but its canvas has order 1, so it covers blue. Green follows blue and
        // wins where they meet, from 350 to 400. White would reach to 720 but its mask ends at
        // 600, so 610 shows nothing and meets nothing. The ghost lies over all of it and must
        // neither be seen nor be met.
        host.Show("""
            <Object>
              <Shape name="red" fill="#FF0000" component="Canvas" order="1" at="0,0" size="300x100" />
              <Shape name="blue" fill="#0000FF" at="0,0" size="400x100" />
              <Shape name="green" fill="#00FF00" at="350,0" size="100x100" />
              <Object component="Mask" at="0,0" size="600x100"><Shape name="white" fill="white" at="420,0" size="300x100" /></Object>
              <Shape name="ghost" fill="black" target="false" component="Group" alpha="0" at="0,0" size="900x100" />
            </Object>
            """);
        var colors =
            new Dictionary<string, SKColor> { ["red"] = SKColors.Red, ["blue"] = SKColors.Blue, ["green"] = new(0, 255, 0), ["white"] = SKColors.White };
        foreach (var (x, name) in new[] { (10, "red"), (320, "blue"), (380, "green"), (430, "white"), (590, "white"), (610, null) })
        {
            Assert.Equal(name == null ? SKColor.Empty : colors[name], ColorAt(x, 50));
            // DrawList.At counts y from the lower edge, ColorAt from the upper, hence the turned
            // value for the same place.
            Assert.Equal(name, host.World.DrawList.At(new(x, Screen.Height - 50))?.Name);
        }
    }

    /// Several cores draw it, each with some of the rows.
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1000, 701)]
    [InlineData(4096, 100)]
    public void A_large_picture_has_no_seams(int width, int height)
    {
        var drawing = Picture.FromSvg("slope", """
            <svg width="100" height="100" viewBox="0 0 100 100"><rect width="100" height="100" fill="#ff0000"/><path d="M0 0L100 100L0 100Z" fill="#0000ff"/></svg>
            """u8.ToArray());
        using var pixels = drawing.ImageFor(new(width, height))!.PeekPixels();
        for (int y = 0; y < height; y++)
        {
            // The diagonal crosses row y at width * y / height. It moves width / height pixels
            // within one row, and 2 more allow for its smoothed edge: at 4096 x 100 near is 42, at
            // 1280 x 720 it is 3. In row 360 of the latter, 637 must be blue and 643 red.
            int edge = width * y / height, near = width / height + 2;
            if (edge > near) Assert.Equal(SKColors.Blue, pixels.GetPixelColor(edge - near, y));
            if (edge + near < width) Assert.Equal(SKColors.Red, pixels.GetPixelColor(edge + near, y));
        }
    }

    /// <summary>
    /// The room's camera serves two canvases with another canvas between them. If it cleared again
    /// for the second one, blue would replace the red and green squares.
    /// </summary>
    [Fact]
    public void A_camera_clears_the_screen_once()
    {
        host.Show("""
            <Object>
              <Camera name="room" clear="#0000FF" />
              <Canvas camera="#room"><Shape fill="#FF0000" at="0,0" size="100x100" /></Canvas>
              <Canvas><Shape fill="#00FF00" at="100,0" size="100x100" /></Canvas>
              <Canvas camera="#room" overlay="true"><Shape fill="white" at="200,0" size="100x100" /></Canvas>
            </Object>
            """);
        Assert.Equal([SKColors.Red, new(0, 255, 0), SKColors.White], [ColorAt(50, 50), ColorAt(150, 50), ColorAt(250, 50)]);
    }

    /// <summary>
    /// The rect follows the closed group directly. A reader that moves on once too often after the
    /// title or the group would skip it.
    /// </summary>
    [Fact]
    public void A_drawing_needs_no_blanks_between_its_elements()
    {
        var drawing =
            Picture.FromSvg("square", """<svg viewBox="0 0 9 9"><g><title>A square</title></g><rect width="9" height="9" fill="#ff0000"/></svg>"""u8.ToArray());
        using var pixels = drawing.ImageFor(drawing.Size)!.PeekPixels();
        Assert.Equal(SKColors.Red, pixels.GetPixelColor(4, 4));
    }

    [Fact]
    public void A_drawing_repeats_what_it_defines_and_leaves_out_what_it_hides()
    {
        var drawing = Picture.FromSvg("trees", """
            <svg viewBox="0 0 30 10"><defs><g id="tree"><rect width="10" height="10" fill="#ff0000"/></g></defs>
            <use href="#tree"/><use href="#tree" transform="translate(20 0)"/><g display="none"><rect width="30" height="10" fill="#0000ff"/></g></svg>
            """u8.ToArray());
        using var pixels = drawing.ImageFor(drawing.Size)!.PeekPixels();
        // The tree is 10 wide and stands at 0 and at 20. The middle would be blue if the hidden
        // group were drawn.
        Assert.Equal([SKColors.Red, SKColor.Empty, SKColors.Red], [pixels.GetPixelColor(5, 5), pixels.GetPixelColor(15, 5), pixels.GetPixelColor(25, 5)]);
    }

    /// <summary>
    /// Only the lower half of the tile is red, and it stands at half a pixel. Smoothing its first
    /// row with the row above would fetch the red last row of the tile, so pixel 100 has to be
    /// empty, while pixel 130 lies in the red half.
    /// </summary>
    [Fact]
    public void The_lower_edge_of_a_tile_never_shines_through_above_it()
    {
        var image = host.Show("""<Image mode="tile" at="0,100.5" size="90x40" />""").Get<Image>()!;
        image.Picture = Picture.FromSvg("ground",
            """<svg width="40" height="40" viewBox="0 0 40 40"><rect y="20" width="40" height="20" fill="#ff0000"/></svg>"""u8.ToArray());
        Assert.Equal((SKColor.Empty, SKColors.Red), (ColorAt(60, 100), ColorAt(60, 130)));
    }

    /// Otherwise drawing it again at that moment would prevent all later updates.
    [Fact]
    public void A_late_picture_has_its_pixels_when_its_version_grows()
    {
        // The moment between the new version and its pixels would be short, so many tries are
        // made, each looking as soon as the version leaves 0.
        for (int i = 0; i < 200; i++)
        {
            var picture = new Picture("late", new(10), (width, height) => Pixels.Paint(width, height, _ => { }), late: true);
            picture.Prepare(picture.Size);
            while (picture.Version == 0) Thread.SpinWait(1);
            Assert.NotNull(picture.ImageFor(picture.Size));
        }
    }

    [Fact]
    public void Until_a_late_picture_fits_its_sharpest_pixels_are_shown()
    {
        using var painted = new ManualResetEventSlim();
        var picture = new Picture("late", new(10), (width, height) =>
        {
            // Holds back size 90 alone, so the sharpest of the others has to stand in for it
            // below.
            if (width == 90) painted.Wait();
            return Pixels.Paint(width, height, _ => { });
        }, late: true);
        // The largest is asked for in the middle, so neither the first nor the last size would
        // pass for the sharpest.
        Task[] ready = [picture.Prepare(new(10)), picture.Prepare(new(40)), picture.Prepare(new(20))];
        Await(() => ready.All(size => size.IsCompleted));
        Assert.Equal(40, picture.ImageFor(new(90))!.Width);
        painted.Set();
        Await(() => picture.ImageFor(new(90))!.Width == 90);
    }

    /// <summary>
    /// The painter waits, so the first recording surely lacks its pixels and must hand out an
    /// unfinished task. Once that task is done, a new recording lacks nothing.
    /// </summary>
    [Fact]
    public void A_recording_tells_when_it_can_be_made_whole()
    {
        using var painted = new ManualResetEventSlim();
        host.Show("""<Image name="shown" size="10x10" />""");
        var shown = host.Find("shown");
        shown.Get<Image>()!.Picture = new("late", new(10), (width, height) =>
        {
            painted.Wait();
            return Pixels.Paint(width, height, canvas => canvas.Clear(SKColors.Red));
        }, late: true);
        var missing = Renderer.Record(shown).Missing;
        Assert.False(missing!.IsCompleted);
        painted.Set();
        Await(() => missing.IsCompleted);
        Assert.Null(Renderer.Record(shown).Missing);
    }

    /// <summary>
    /// Both sizes were asked for before the first Tidy, so both survive it. Only the small one is
    /// asked for before the second, which leaves 20 * 20 pixels of 4 bytes, 1600 in all.
    /// </summary>
    [Fact]
    public void Only_sizes_that_are_still_shown_are_kept()
    {
        var picture = Picture.Find("ui/icons/home")!;
        Vector2 small = new(20), large = new(200);
        picture.ImageFor(small);
        picture.ImageFor(large);
        Picture.Tidy();
        picture.ImageFor(small);
        Picture.Tidy();
        Assert.Equal(4 * 20 * 20, picture.Bytes);
        picture.LetGo();
        // The tuple is read from left to right: Bytes is 0 before ImageFor makes the pixels again.
        Assert.Equal((0, 20), (picture.Bytes, picture.ImageFor(new(20))!.Width));
    }

    [Fact]
    public void A_background_whose_drawing_was_released_looks_the_same_again()
    {
        var (released, size) = (Picture.Find("ui/backgrounds/town-map")!, new Vector2(128, 72));
        released.ImageFor(new(20, 10));
        released.LetGo();
        // Made from the same file but never released, so its bytes are the measure for what the
        // released one draws after reading its file again.
        var fresh = Picture.FromSvg(released.Name, ContentFiles.Read(released.Name)!);
        Assert.Equal(PixelsOf(fresh), PixelsOf(released));

        byte[] PixelsOf(Picture picture)
        {
            using var pixels = picture.ImageFor(size)!.PeekPixels();
            return pixels.GetPixelSpan().ToArray();
        }
    }

    /// <summary>
    /// The picture gives up its own hold, but the test still has the image, so it must be found
    /// again after the collection. Size 90 shows that the match is not just any image being
    /// returned.
    /// </summary>
    [Fact]
    public void Pixels_that_somebody_still_holds_are_not_made_twice()
    {
        var picture = new Picture("held", new(10), (width, height) => Pixels.Paint(width, height, _ => { }));
        var held = picture.ImageFor(new(30));
        picture.LetGo();
        GC.Collect();
        Assert.Same(held, picture.ImageFor(new(30)));
        Assert.NotSame(held, picture.ImageFor(new(90)));
    }

    [Theory]
    [InlineData("stretch", 200, 50, 149)]
    [InlineData("contain", 100, 75, 124)]
    public void Pixels_without_margins_stand_where_they_belong(string mode, int wide, int left, int right)
    {
        // The ink takes the middle half across and the lower half down. Stretched to 200 it covers
        // 50 to 149. Contained, the picture is 100 wide and starts at 50, so the ink covers 75 to
        // 124. Its first row is 50 in both.
        var inked = new SKRect(0.25f, 0.5f, 0.75f, 1);
        var image = host.Show($"""<Image at="0,0" size="200x100" mode="{mode}" />""").Get<Image>()!;
        image.Picture = new("red", new(100), (width, height) =>
        {
            Assert.Equal(wide, width);
            // The painter gets the size of the whole picture but makes only the inked part. The
            // image must then place that part without the margins.
            var part = Picture.PartOf(inked, width, height);
            return Pixels.Paint(part.Width, part.Height, canvas => canvas.Clear(SKColors.Red));
        }) { Inked = new(() => inked) };
        Assert.Equal([SKColor.Empty, SKColors.Red, SKColors.Red, SKColor.Empty],
            [ColorAt(left - 1, 75), ColorAt(left, 75), ColorAt(right, 75), ColorAt(right + 1, 75)]);
        Assert.Equal(SKColor.Empty, ColorAt(left, 49));
    }

    /// <summary>
    /// The image owns the frame while it shows it. Setting another picture disposes the frame,
    /// which is seen by its handle turning 0.
    /// </summary>
    [Fact]
    public void The_last_frame_goes_when_something_else_is_shown()
    {
        var frame = Pixels.Paint(10, 10, _ => { });
        host.World.LastFrame = () => frame;
        var image = host.Show("<Image />").Get<Image>()!;
        image.Picture = Picture.OfLastFrame();
        Assert.NotEqual(0, frame.Handle);
        image.Picture = null;
        Assert.Equal(0, frame.Handle);
    }

    [Fact]
    public void An_image_goes_with_who_has_painted_it()
    {
        var painter = PaintAndLeave();
        GC.Collect();
        Assert.False(painter.IsAlive);

        // Not inlined, so that no local of the caller keeps the array alive when the collection
        // runs.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference PaintAndLeave()
        {
            // The callback captures this array, and the array holds the image. Anything that kept
            // the callback after painting would therefore keep the image as well.
            var images = new SKImage[1];
            images[0] = Pixels.Paint(300, 300, canvas => canvas.Scale(images.Length));
            return new(images);
        }
    }

    /// <summary>
    /// The second image has the size of the first, so it may get the same memory. It paints nothing
    /// and must come out empty.
    /// </summary>
    [Fact]
    public void Nothing_is_left_of_the_picture_before()
    {
        Pixels.Paint(200, 200, canvas => canvas.Clear(SKColors.Red)).Dispose();
        using var next = Pixels.Paint(200, 200, _ => { });
        using var pixels = next.PeekPixels();
        Assert.Equal(SKColors.Empty, pixels.GetPixelColor(100, 100));
    }

    /// Workers draw the figures, while the window needs them in other sizes.
    [Fact]
    public void Any_thread_may_ask_for_pixels()
    {
        var picture = new Picture("busy", new(10), (width, height) => Pixels.Paint(width, height, _ => { }));
        Parallel.For(0, 20_000, i =>
        {
            // Widths run from 1 to 64, as % binds before the shift. Another thread's larger image
            // may be returned, but at most twice as wide. The bytes stay between one pixel and
            // 1024, however many threads ask.
            int width = 1 << i % 7;
            Assert.InRange(picture.ImageFor(new(width, 1))!.Width, width, 2 * width);
            Assert.InRange(picture.Bytes, 4, 4 * 4 * 64);
        });
    }
}
