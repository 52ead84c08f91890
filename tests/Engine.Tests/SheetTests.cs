/*
 * Checks the renderer's reuse of earlier drawing, both for correct pixels and for work saved. Draw
 * steps the world by one frame and lets the one long-lived renderer paint into the window bitmap,
 * while AssertFresh holds that bitmap against a snapshot drawn from scratch. Other tests count
 * draw calls with Backcloth, or look at whether Draw reports any drawing at all. PlainSheetTests
 * inherits all of this and runs it again with software set to true.
 */
using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// The content that the window keeps between frames must always look freshly drawn.
public class SheetTests
{
    readonly TestHost host = new();
    /// <summary>
    /// The window is half the size of the screen. Draw and the snapshot must use the same factor,
    /// or their pixels would not line up.
    /// </summary>
    const float Scale = 0.5f;
    readonly SKBitmap window = new(new SKImageInfo((int)(Screen.Width * Scale), (int)(Screen.Height * Scale)));
    readonly SKSurface surface;
    readonly SKCanvas canvas;
    readonly Renderer renderer;

    /// <summary>
    /// xUnit takes this constructor here, while the derived class passes true to the protected one.
    /// </summary>
    public SheetTests() : this(software: false) { }

    protected SheetTests(bool software)
    {
        // The surface paints straight into the bitmap's memory, so the tests can read the window
        // without copying, and the bitmap must live as long as the surface.
        surface = SKSurface.Create(window.Info, window.GetPixels(), window.RowBytes);
        canvas = surface.Canvas;
        // The renderer gets its further surfaces from this function, here plain ones in memory.
        renderer = new(size => SKSurface.Create(new SKImageInfo(size.Width, size.Height)), software);
    }

    bool Draw(bool always = false)
    {
        bool drawn = false;
        // Drawing happens inside the step, through the callback. The result is the renderer's own
        // word on whether it drew, and stays false if the callback isn't reached.
        host.World.Step(1 / 60f, () => drawn = renderer.Draw(canvas, new(window.Width, window.Height), SKMatrix.CreateScale(Scale, Scale), host.World, always));
        return drawn;
    }

    // Compares the sums of small squares, because edges may differ slightly with the area that is drawn at once.
    void AssertFresh(int frame)
    {
        // 30 * 64 = 1920 per square allows a mean difference of 30 per pixel, or 10 in each of
        // three channels. A stale patch would hardly count in a sum over the whole window, but it
        // does in its own square.
        const int Side = 8, Most = 30 * Side * Side;
        using var anew = Renderer.Snapshot(host.World, Scale);
        using var pixels = anew.PeekPixels();
        ReadOnlySpan<byte> a = pixels.GetPixelSpan(), b = window.GetPixelSpan();
        for (int top = 0; top < window.Height; top += Side)
            for (int left = 0; left < window.Width; left += Side)
            {
                int difference = 0;
                for (int i = 0; i < Side * Side; i++)
                {
                    // Turns i into a place in the square: 13 is row 1, column 5. Pixels take 4
                    // bytes, of which three are compared. There is no check at the edges, so width
                    // and height must be multiples of 8.
                    int at = ((top + i / Side) * window.Width + left + i % Side) * 4;
                    difference += Math.Abs(a[at] - b[at]) + Math.Abs(a[at + 1] - b[at + 1]) + Math.Abs(a[at + 2] - b[at + 2]);
                }
                Assert.True(difference < Most, $"Frame {frame} is stale at {left}, {top}");
            }
    }

    [Theory]
    [InlineData("Blur")]
    [InlineData("Mask")]
    public void What_has_flown_off_holds_up_nothing(string around)
    {
        var thing = host.Show($"""<Object component="{around}"><Shape size="100x100" fill="white" /></Object>""");
        // Positions that no longer fit an integer, or aren't numbers at all, must not break the
        // drawing, nor leave anything behind that spoils the frame after the return.
        foreach (float far in (float[])[1e12f, float.PositiveInfinity, float.NaN])
        {
            thing.Rect.Position = new(far);
            Draw();
        }
        thing.Rect.Position = default;
        Draw();
        AssertFresh(4);
    }

    [Fact]
    public void Whatever_changes_the_window_shows_the_present()
    {
        host.Show("""<Shape name="back" fill="gradient.skyBackdrop" />""");
        // The fixed seed makes a failure come back at the same frame.
        var random = new Random(7);
        // Each thing carries a Shape, a Group and a Text, because Change reaches for all three.
        // Even ones are balloons or accent-coloured, so that different ways of drawing overlap.
        var things = Enumerable.Range(0, 40).Select(i => host.Show($"""
            <Shape at="{random.Next(1200)},{random.Next(640)}" size="{random.Next(20, 300)}x{random.Next(20, 200)}" radius="9" fill="{(i % 2 == 0 ? "accent.500" : "sky.700")}" {(i % 4 == 0 ? "form='balloon' rings='12:white'" : "shadow='panel' rings='3:white'")} component="Group">
              <Object component="Mask"><Text style="title">Quorvin {i}</Text></Object>
            </Shape>
            """)).ToList();
        // In 60 frames the fourth thing goes 24 * 3 = 72 to the right, the same way back, and
        // rests for 12. Changes come every 5 frames and comparisons every 8, so they fall at
        // varying distances.
        for (int frame = 0; frame < 340; frame++)
        {
            // Moves for a long time, and then stops together with all others for some frames.
            if (frame % 60 < 48) things[3].Rect.Position += new Vector2(frame % 60 < 24 ? 3 : -3, 0);
            if (frame % 5 == 0) Change(things, random);
            Draw();
            if (frame % 8 == 0) AssertFresh(frame);
        }
    }

    [Fact]
    public void What_went_while_all_else_moved_doesnt_come_back()
    {
        var (mover, plate) = (Box(100, 100, 200, 100), Box(820, 320, 160, 160));
        Draw();
        for (int frame = 0; frame < 320; frame++)       // long enough to release memory
        {
            mover.Rect.Position += new Vector2(frame % 2 == 0 ? 8 : -8, 0);
            // The plate moves in the first four frames, like the mover, and is switched off from
            // the fifth on while the mover carries on.
            if (frame < 4) plate.Rect.Position += new Vector2(0, frame % 2 == 0 ? 8 : -8);
            plate.Active = frame < 4;
            Draw();
        }
        // all leave this area free
        foreach (var (left, top, width, height) in ((int, int, int, int)[])[(150, 120, 50, 50), (700, 300, 100, 300), (700, 500, 300, 100)])
        {
            Box(left, top, width, height);
            Draw();
        }
        // Draws even if nothing seems to have changed. An old picture of the plate, kept from its
        // four frames, would show up again in its empty place.
        Draw(always: true);      // something in front has moved
        // The number is only a label for the message: 1 + 320 + 3 + 1 draws.
        AssertFresh(325);

        SceneObject Box(int left, int top, int width, int height) =>
            host.Show($"""<Shape at="{left},{top}" size="{width}x{height}" radius="0" fill="accent.500" />""");
    }

    [Fact]
    public void The_last_frame_stays_what_it_was()
    {
        var shown = host.Show("""<Shape size="1280x720" radius="0" fill="#FFAE1C" />""");
        Draw();
        // The shape goes after the drawing, so a last frame rendered anew from the scene would
        // lack it.
        shown.DestroyNow();
        using var last = renderer.LastFrame()!;
        using var pixels = last.PeekPixels();
        Assert.Equal(window.GetPixel(300, 200), pixels.GetPixelColor(300, 200));
        Assert.Equal(SKColor.Parse("#FFAE1C"), pixels.GetPixelColor(300, 200));
    }

    /// <summary>
    /// Makes one random change out of eight: colour, text, visibility, order, rotation, alpha, a
    /// copy or a removal. Copies join the list and can be changed in turn.
    /// </summary>
    static void Change(List<SceneObject> things, Random random)
    {
        int at = random.Next(things.Count);
        var thing = things[at];
        switch (random.Next(8))
        {
            case 0: thing.Get<Shape>()!.Color = SKColors.White.WithAlpha((byte)random.Next(256)); break;
            case 1: thing.InChildren<Text>(true)!.Value = $"{random.Next()}"; break;
            case 2: thing.Active = !thing.Active; break;
            case 3: thing.SiblingIndex = random.Next(things.Count); break;
            case 4: thing.Rect.Rotation += 20; break;
            case 5: thing.Get<Group>()!.Alpha = random.NextSingle(); break;
            case 6: things.Add(thing.Copy(thing.Parent)); break;
            // The thing at index 3 is the one the caller keeps moving, so it is spared; the switch
            // then does nothing.
            case 7 when at != 3:
                thing.DestroyNow();
                things.RemoveAt(at);
                break;
        }
    }

    /// <summary>
    /// Odd positions and sizes fall on half pixels at a scale of 0.5, so the edges of the list
    /// don't meet the pixel grid.
    /// </summary>
    [Theory, InlineData(101, 51), InlineData(-301, 451)]        // the second list extends beyond the window
    public void Scrolled_rows_look_as_if_drawn_anew(int left, int top)
    {
        host.World.PixelScale = Scale;
        var view = host.Show($"""
            <Object at="0,0" size="1280x720">
              <Shape fill="gradient.skyBackdrop" />
              <ScrollView at="{left},{top}" size="601x501">
                <Object name="viewport" component="Mask"><Object name="content" anchor="top wide" size="0x3000" /></Object>
              </ScrollView>
              <Shape at="300,300" size="60x60" radius="30" fill="accent.500" />
            </Object>
            """).InChildren<ScrollView>()!;
        // Forty rows, 72 apart, take up 2880 of the content's 3000. The shadow reaches beyond its
        // row, and the masked text needs clipping within the list's own mask.
        for (int i = 0; i < 40; i++)
            Layouts.Parse($"""
                <Shape at="10,{i * 72}" size="500x64" radius="9" fill="sky.700" shadow="panel">
                  <Object at="9,9" size="200x30" component="Mask"><Text style="title">Quorvin {i}</Text></Object>
                </Shape>
                """).Copy(view.Content!.Object);
        var random = new Random(7);
        for (int frame = 0; frame < 340; frame++)
        {
            // At first some move by themselves, which splits the rest for a while.
            if (frame < 30)
                for (int i = 2; i < 5; i++) view.Content!.Object.Children[i].Rect.Rotation = frame % 29;
            // In 50 frames the content goes 40 * 7.3 = 292 one way and 10 * 9.1 = 91 back, so rows
            // come in at both ends. At half scale a step is 3.65 pixels and not a whole number.
            view.Content!.Position += new Vector2(0, frame % 50 < 40 ? 7.3f : -9.1f);
            if (frame % 9 == 0) view.Content.Object.Children[random.Next(20)].InChildren<Text>()!.Value = $"{frame}";
            // Puts one of the first 20 rows at index 30, which changes the order of drawing but
            // not its place.
            if (frame % 31 == 0) view.Content.Object.Children[random.Next(20)].SiblingIndex = 30;
            Draw();
            if (frame % 2 == 0) AssertLastFrame();      // as when the player leaves a list that is still scrolling
            if (frame % 3 == 0) AssertFresh(frame);
        }
    }

    [Fact]
    public void What_is_scrolled_is_not_drawn_again_when_more_arrives()
    {
        host.World.PixelScale = Scale;
        var list = host.Show("""
            <ScrollView size="600x500"><Object name="viewport" component="Mask"><Object name="content" anchor="top wide" size="0x3000" /></Object></ScrollView>
            """).Get<ScrollView>()!.Content!;
        var late = Layouts.Parse("""<Shape size="600x200" fill="sky.700" />""").Copy(list.Object).Get<Shape>()!;
        // The Backcloth starts at 330 and moves up by 20 * 4 = 80 in all, so it stays inside the
        // 500 high list and has no reason of its own to be drawn again.
        var seen = Layouts.Parse("""<Object at="0,330" size="600x100" />""").Copy(list.Object).Add<Backcloth>();
        Draw();
        int before = seen.Times;
        for (int frame = 0; frame < 20; frame++)
        {
            list.Position += new Vector2(0, 4);
            // The other shape changes in mid-scroll. That must be repaired without drawing its
            // neighbour, whose count is compared below.
            if (frame == 9) late.Color = SKColors.Gray;
            Draw();
        }
        Assert.Equal(before, seen.Times);
        AssertFresh(20);
    }

    /// <summary>
    /// Compares a grid of single pixels and allows no difference, unlike AssertFresh: the last
    /// frame must be the very picture in the window, not a similar one.
    /// </summary>
    void AssertLastFrame()
    {
        using var last = renderer.LastFrame()!;
        using var pixels = last.PeekPixels();
        for (int x = 5; x < window.Width; x += 45)
            for (int y = 5; y < window.Height; y += 25)
                Assert.Equal(window.GetPixel(x, y), pixels.GetPixelColor(x, y));
    }

    [Fact]
    public void What_is_far_away_moves_less_than_what_is_near()
    {
        host.World.PixelScale = Scale;
        host.Show("""<Shape fill="gradient.skyBackdrop" fillsWindow="true" />""");
        Rect[] lanes = [.. new[] { "sky.700", "accent.500" }.Select((color, i) =>
        {
            var lane = host.Show("""<Object component="Mask" inset="-1280"><Object name="lane" /></Object>""").Find("lane")!.Rect;
            lane.Scrolls = true;
            // Thirty plates from -1300 to 2470, their heights falling from 285 to 97, so that a
            // lane shown at the wrong shift can't pass for the right one.
            for (int x = -1300; x < 2600; x += 130)
                Layouts.Parse($"""<Shape at="{x},{200 + 150 * i}" size="90x{220 - x / 20}" radius="20" fill="{color}/80" />""").Copy(lane.Object);
            return lane;
        })];
        for (int frame = 0; frame < 340; frame++)
        {
            // Swings up to 900 to either side, once in about 126 frames. The far lane follows at
            // 0.8 of that, so the two never share a shift except near the middle.
            float x = 900 * MathF.Sin(frame * 0.05f);
            (lanes[0].Position, lanes[1].Position) = (new(x * 0.8f, 0), new(x, 0));
            // One plate of the near lane also turns, so this lane can't just be shifted as a
            // whole.
            lanes[1].Object.Children[12].Rect.Rotation = frame;
            Draw();
            if (frame % 3 == 0) AssertFresh(frame);
        }
    }

    [Fact]
    public void A_screen_that_stands_still_is_not_drawn()
    {
        var text = host.Show("""<Text>Hello</Text>""").Get<Text>()!;
        Assert.True(Draw());
        Assert.False(Draw());
        text.Value = "Bye";
        Assert.True(Draw());
        // Hiding the text needs one more drawing to wipe it off the window; after that the screen
        // stands still again.
        text.Object.Active = false;
        Assert.True(Draw());
        Assert.False(Draw());
    }

    [Fact]
    public void What_comes_back_is_drawn_though_others_have_gone()
    {
        var things = Enumerable.Range(0, 5).Select(i => host.Show($"""<Shape at="{i * 100},0" size="90x90" fill="sky.700" />""")).ToList();
        Draw();
        things[4].Active = false;
        Draw();
        // Thing 4 comes back in the same frame in which the other four go, so neither change may
        // hide the other.
        things.ForEach(thing => thing.Active = thing == things[4]);
        Draw();
        AssertFresh(3);
    }

    [Fact]
    public void A_picture_keeps_its_color_however_often_it_is_drawn()
    {
        host.Show("""<Shape fill="white" />""");
        host.Show("""<Image picture="ui/icons/home" size="600x600" stencil="true" color="accent.500/60" />""");
        var mover = host.Show("""<Shape at="700,0" size="900x900" fill="white/10" />""");
        mover.Active = false;
        Draw();
        byte[] first = window.GetPixelSpan().ToArray();
        for (int frame = 0; frame < 40; frame++)
        {
            // The half-transparent plate covers part of the window in even frames. The last frame,
            // 39, is odd, so the end must look like the start; an icon tinted again over its own
            // result would have drifted.
            mover.Active = frame % 2 == 0;
            Draw();
        }
        Assert.All(first.Zip(window.Bytes), pixel => Assert.InRange(pixel.First - pixel.Second, -2, 2));
    }

    [Fact]
    public void What_opens_in_front_leaves_the_rest_as_it_is()
    {
        var behind = host.Show("""<Object />""").Add<Backcloth>();
        var dialog = host.Show("""<Object component="Group"><Shape /><Shape /><Shape /><Shape /></Object>""");
        // Stays in front of the dialog with nothing to show, so it must not upset the reuse of
        // what is behind.
        host.Show("""<Object />""").Add<Unseen>();
        dialog.Active = false;
        Draw();
        int before = behind.Times;
        for (int frame = 0; frame < 20; frame++)
        {
            // Open for 8 frames in 10, with an alpha that rises from 0 to 0.7 meanwhile. Neither
            // the opening nor the fading may cost a drawing of what is behind.
            dialog.Active = frame % 10 < 8;
            dialog.Get<Group>()!.Alpha = frame % 10 / 10f;
            Draw();
        }
        Assert.Equal(before, behind.Times);
    }

    [Fact]
    public void A_flash_leaves_what_lies_behind_it()
    {
        var behind = host.Show("""<Object />""").Add<Backcloth>();
        var flash = host.Show("""<Shape lively="true" fill="white" fillsWindow="true" component="Group" />""");
        host.Show("""<Shape size="200x100" fill="sky.700" />""");
        flash.Active = false;
        Draw();
        int before = behind.Times;
        flash.Active = true;
        for (int frame = 0; frame < 20; frame++)
        {
            // Fades from 1 to 0.05, so the flash itself changes in every frame while its
            // surroundings rest.
            flash.Get<Group>()!.Alpha = 1 - frame / 20f;
            Draw();
        }
        Assert.InRange(behind.Times, before, before + 1);       // once, without the plate in front of the flash
        AssertFresh(20);
    }

    [Fact]
    public void Who_moves_now_and_then_before_confetti_is_drawn_only_then()
    {
        // The figure gets a new alpha in 90 / 3 = 30 frames and must be drawn in each of them. Up
        // to 12 more draws are allowed until it is parted from the confetti, so 42 is the limit;
        // drawn along with the confetti throughout, it would reach 90.
        const int Frames = 90, Rest = 3, UntilParted = 12;
        host.World.PixelScale = Scale;
        host.Show("""<Particles kind="confetti" />""");
        var figure = host.Show("""<Object size="700x700" />""").Add<Backcloth>();
        figure.Lively = true;
        for (int frame = 0; frame < Frames; frame++)
        {
            if (frame % Rest == 0) figure.Color = SKColors.White.WithAlpha((byte)frame);
            Draw();
        }
        Assert.InRange(figure.Times, Frames / Rest, Frames / Rest + UntilParted);
    }

    [Fact]
    public void What_lies_behind_something_solid_is_not_drawn()
    {
        var behind = host.Show("""<Object />""").Add<Backcloth>();
        var plate = host.Show("""<Shape fill="white" />""").Get<Shape>()!;
        Draw();
        // An opaque plate hides the Backcloth completely. With an alpha of 200 it lets it through,
        // and the count goes to 1.
        Assert.Equal(0, behind.Times);
        plate.Color = SKColors.White.WithAlpha(200);
        Draw();
        Assert.Equal(1, behind.Times);
    }

    /// <summary>
    /// Paints nothing and counts the calls, so a rise in Times means that the renderer has drawn it
    /// rather than reused a picture.
    /// </summary>
    sealed class Backcloth : Visual
    {
        public int Times { get; private set; }
        public override void Draw(SKCanvas canvas, Vector2 size, float alpha) => Times++;
    }

    /// Only receives pointer events.
    sealed class Unseen : Visual
    {
        public override void Draw(SKCanvas canvas, Vector2 size, float alpha) { }
        /// <summary>
        /// The empty area tells the renderer that there is nothing to paint here.
        /// </summary>
        protected internal override SKRect Extent(Vector2 size) => SKRect.Empty;
    }

    [Fact]
    public void What_is_seen_through_one_effect_stays_one_picture()
    {
        host.Show("""
            <Object component="Tint" tone="Invert">
              <Shape fill="sky.700" />
              <Shape name="mover" at="100,100" size="700x400" fill="accent.500/60" />
              <Object name="crowd" />
            </Object>
            """);
        var crowd = host.World.Scenes.Find<Canvas>()!.Object.Find("crowd")!;
        // Twenty half-transparent bars run diagonally across the mover, itself see-through, so
        // many pixels mix resting and moving parts.
        for (int i = 0; i < 20; i++) Layouts.Parse($"""<Shape at="{i * 40},{i * 25}" size="300x60" fill="white/50" />""").Copy(crowd);
        var mover = host.World.Scenes.Find<Canvas>()!.Object.Find("mover")!.Rect;
        for (int frame = 0; frame < 60; frame++)
        {
            // Only the mover changes, yet the tint belongs to the parent of all. Tinting the parts
            // one by one and laying them over each other could give other colours than tinting the
            // finished mixture.
            mover.Rotation += 1;
            Draw();
        }
        AssertFresh(60);
    }
}
