/*
 * Tests three players that run animations on figures: a plain chain, a list of chains, and a list
 * spread over several figures. The figures share the markup in Parts, where Open lasts 1 second
 * and turns the arm to 90 degrees, and Wave lasts half a second and turns it to 45. The tests
 * start a chain, let host time pass and then read events, the arm's rotation or the current index.
 */
using R3;

namespace Quorvin.Spine;

public sealed class FigurePlayerTests
{
    const string Parts = """
          <animations>
            Open 1
              arm.rotation 0:0 1:90
            Wave 0.5
              arm.rotation 0:0 0.5:45
          </animations>
          <Object name="arm" />
        """;

    readonly TestHost host = new();

    /// <summary>
    /// Builds one link of a chain; from is the time within the animation at which it begins.
    /// </summary>
    static SpineAnimationParam Step(string name, bool loop = false, float from = 0) => new() { animationName = name, isLoop = loop, startTime = from };

    [Fact]
    public void A_chain_tells_how_it_goes()
    {
        var player = host.Show($"""<SimpleSpineGraphicPlayer><Figure name="graphic">{Parts}</Figure></SimpleSpineGraphicPlayer>""")
            .Get<SimpleSpineGraphicPlayer>()!;
        List<string> heard = [];
        player.OnStart.Subscribe(_ => heard.Add("start"));
        player.OnCompleted.Subscribe(_ => heard.Add("completed"));
        player.OnEnd.Subscribe(_ => heard.Add("end"));
        player.Play(["Open", "Wave"], false);
        host.Seconds(2);
        // Two seconds cover both animations, 1 + 0.5. An end is heard when the next animation
        // takes over, so the last one completes without an end.
        Assert.Equal(["start", "completed", "end", "start", "completed"], heard);
    }

    /// <summary>
    /// Open has half a second left from its start at 0.5, then Wave loops and the third link must
    /// not come. Were Wave played once, the second Open would be finished after 2 seconds and the
    /// arm would stand at 90, outside the range.
    /// </summary>
    [Fact]
    public void Nothing_follows_an_animation_that_goes_on()
    {
        var player = host.Show($"""<SpineAnimationPlayer><Figure name="skeletonGraphic">{Parts}</Figure></SpineAnimationPlayer>""")
            .Get<SpineAnimationPlayer>()!;
        player.ListAnimations.Add(
            new() { alreadySamePlayingSkip = true, spineAnimationSets = [Step("Open", from: 0.5f), Step("Wave", loop: true), Step("Open")] });
        player.PlaySpineAnimation(0);
        host.Seconds(2.25f);
        player.PlaySpineAnimation(0);       // plays already
        host.Step();
        Assert.InRange(player.Graphic.Object.Find("arm")!.Rect.Rotation, -46, 46);
    }

    [Fact]
    public void A_list_waits_until_something_takes_the_place_of_another()
    {
        var figures =
            host.Show($"""<Object component="SpineMultipleGraphicAnimationPlayer"><Figure name="first">{Parts}</Figure><Figure name="second">{Parts}</Figure></Object>""");
        var player = figures.Get<SpineMultipleGraphicAnimationPlayer>()!;
        var (first, second) = (figures.Find("first")!.Get<Figure>()!, figures.Find("second")!.Get<Figure>()!);
        // Entry 1 names entry 0 as one it must not interrupt.
        player.ListAnimations.AddRange([new() { skeletonGraphic = first, spineAnimationSetList = [Step("Open")] },
            new() { skeletonGraphic = second, alreadySkipAnimationList = [0], spineAnimationSetList = [Step("Wave")] }]);
        player.PlaySpineAnimation(0);
        host.Seconds(2);
        player.PlaySpineAnimation(1);
        // Open ended a second ago but is still the current entry, so the request is refused; the
        // next call passes true to override that.
        Assert.Equal(0, player.CurrentIndex);
        player.PlaySpineAnimationWithIgnore(1, true);
        Assert.Equal(1, player.CurrentIndex);
        player.PlaySpineAnimation(0);
        // Changes the figure directly, behind the player's back. Entry 0 no longer counts as
        // playing, so entry 1 may start.
        first.Play("");
        player.PlaySpineAnimation(1);
        Assert.Equal(1, player.CurrentIndex);
    }
}
