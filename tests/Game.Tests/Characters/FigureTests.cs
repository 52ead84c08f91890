/*
 * Shows living figures, small figures and portraits in a test host and compares whole pictures
 * byte by byte, before and after a property changes or time passes. Since a single different pixel
 * counts, nothing else in the view may move. Where a test leaves out the step between change and
 * picture, the change has to be visible at once.
 */
using SkiaSharp;

namespace Quorvin.Characters;

public class FigureTests
{
    readonly TestHost host = new();

    [Fact]
    public void A_living_figure_changes_her_face_and_speaks()
    {
        // Breathing is off because it would change the pixels by itself, and the comparisons for
        // equality would fail.
        var figure = host.Show("""<LiveFigure person="c02" breathes="false" size="300x400" />""").Get<LiveFigure>()!;
        byte[] still = Seen();
        Assert.Equal(still, Seen());
        figure.MouthOpen = true;
        host.Step();
        Assert.NotEqual(still, Seen());
        (figure.MouthOpen, figure.Expression) = (false, "sad");
        host.Step();
        Assert.NotEqual(still, Seen());
        figure.Expression = "normal";
        host.Step();
        Assert.Equal(still, Seen());
    }

    /// Workers may have drawn her before she is needed, which may be late in a frame.
    [Fact]
    public async Task A_living_figure_comes_with_her_face_and_goes_with_it()
    {
        var figure = host.Show("""<LiveFigure size="300x400" />""").Get<LiveFigure>()!;
        // Goes through a frame with an empty draw callback, so the person is changed only after
        // that frame is over.
        host.World.Step(0.02f, draw: () => { });
        // Uses the figure's own shot and size with the coming person, so what is prepared fits
        // what she needs once Person is set.
        await LiveFigure.Prepare(figure.Shot with { Person = "c02" }, figure.Rect.Size);
        figure.Person = "c02";
        await figure.Make();
        Assert.True(figure.IsSeen);
        figure.Leave();
        Assert.False(figure.IsSeen);
    }

    [Fact]
    public void A_small_figure_runs_and_a_portrait_changes_with_its_person()
    {
        var row = host.Show("""<Object><SmallFigure person="c08" motion="run" size="96x128" /><Portrait person="c01" size="80x100" at="200,0" /></Object>""");
        host.Step();
        byte[] first = Seen();
        host.Seconds(0.2f);
        Assert.NotEqual(first, Seen());
        // Together with the 0.2 seconds above this makes half a second, one full round of the four
        // pictures, so the first one is back.
        host.Seconds(0.3f);     // four pictures, eight in a second
        Assert.Equal(first, Seen());
        row.InChildren<Portrait>()!.Person = "c03";
        // No step since the change: the portrait has to show the new person in the very next
        // picture.
        Assert.NotEqual(first, Seen());
    }

    [Fact]
    public void A_small_figure_is_there_in_the_frame_in_which_she_appears()
    {
        // She starts inactive, so the search has to include inactive objects to find her.
        var figure = host.Show("""<Object><SmallFigure person="c08" motion="run" size="96x128" active="false" /></Object>""")
            .InChildren<SmallFigure>(inactive: true)!;
        byte[] nobody = Seen();
        figure.Object.Active = true;
        Assert.NotEqual(nobody, Seen());
    }

    /// <summary>
    /// Returns a copy of the pixels, so earlier results can still be compared after their bitmaps
    /// are disposed.
    /// </summary>
    byte[] Seen()
    {
        using var picture = host.Picture();
        using var bitmap = SKBitmap.FromImage(picture);
        return bitmap.Bytes;
    }
}
