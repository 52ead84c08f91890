/*
 * Plays small written animations on a figure and checks the pose of its page together with the
 * events told. The constructor builds the figure with two animations: Open turns the page, Turn
 * scales it. Tests start or queue them on tracks, let time pass with host.Seconds, and read the
 * page's rect. Listen gathers all events in one list, so their order is tested too.
 */
namespace Quorvin.Engine;

public class FigureTests
{
    readonly TestHost host = new();
    readonly List<string> heard = [];
    readonly Figure book;
    readonly Rect page;

    public FigureTests()
    {
        var thing = host.Show("""
            <Figure size="100x100" at="0,0">
              <animations>
                Open 0.5
                  page.rotation 0:0 0.5:90
                  at 0.25 flip loud
                Turn 0.2
                  page.scale 0:1 0.2:2
              </animations>
              <Image name="page" />
            </Figure>
            """);
        (book, page) = (thing.Get<Figure>()!, thing.Find("page")!.Rect);
    }

    /// <summary>
    /// Called after Play, yet the start is still heard, because it is told only when the figure is
    /// next applied or stepped.
    /// </summary>
    void Listen(FigureMove move)
    {
        move.Started += () => heard.Add($"{move.Name} started");
        move.Event += (name, text) => heard.Add($"{name} {text}");
        move.Completed += () => heard.Add($"{move.Name} completed");
        move.Interrupted += () => heard.Add($"{move.Name} interrupted");
        move.Ended += () => heard.Add($"{move.Name} ended");
    }

    [Fact]
    public void Animations_follow_each_other_on_a_track_and_tell_their_moments()
    {
        var open = book.Play("Open");
        // Begins 0.1 into the 0.5 seconds, which gives 0.1 / 0.5 * 90 = 18 degrees at the first
        // Apply and leaves 0.4 to play.
        open.From = 0.1f;
        Listen(open);
        Listen(book.Queue("Turn", loop: true, after: open.Length));
        book.Apply();
        Assert.Equal(18, page.Rotation, 0.5f);
        host.Seconds(0.35f);
        Assert.InRange(page.Rotation, 75, 90);
        // After 0.65 seconds in all, Turn has played for 0.25: one round of 0.2, told as
        // completed, and part of the next. It does not move the rotation, which therefore goes
        // back to 0.
        host.Seconds(0.3f);
        Assert.Equal(0, page.Rotation);         // back in its place
        Assert.NotEqual(1, page.Scale.X);
        Assert.Equal(["Open started", "flip loud", "Open completed", "Open ended", "Turn started", "Turn completed"], heard);

        heard.Clear();
        // A loop has no end of its own, so it is told as interrupted, and the scale returns to 1.
        book.Play("");
        Assert.Equal(["Turn interrupted", "Turn ended"], heard);
        Assert.Equal(1, page.Scale.X);
    }

    [Fact]
    public void A_frozen_figure_holds_its_pose_and_tracks_play_beside_each_other()
    {
        book.Play("Open");
        book.Play("Turn", track: 1);
        book.Apply();
        host.Seconds(0.1f);
        book.Frozen = true;
        var (turned, grown) = (page.Rotation, page.Scale.X);
        // Long enough for both animations to finish if the figure were not frozen.
        host.Seconds(0.5f);
        Assert.Equal((turned, grown), (page.Rotation, page.Scale.X));
        // Keeps the test from passing with a page that never moved.
        Assert.True(turned > 0 && grown > 1);
    }
}
