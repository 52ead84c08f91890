/*
 * Tests the loading screen that handlers obtained from ModalScreenManager hold together. A
 * handler's state is that of the shared screen, so one that has let go still sees what another
 * keeps up. The tests release holds by Hide, Dispose or garbage collection, and step the game
 * where a transition needs time.
 */
namespace Quorvin;

public sealed class LoadingScreenTests : IDisposable
{
    readonly ScreenGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_highest_kind_stays_until_the_last_holder_leaves()
    {
        using var a = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Transparent);
        using var b = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Opaque);
        a.Show(LoadingScreen.ScreenType.Transparent);
        a.Hide();
        // The first handler has hidden its own hold, yet it reports Shown because the second still
        // keeps the opaque screen.
        Assert.Equal((LoadingScreen.ScreenType.Opaque, true), (b.CurrentScreenType, a.Shown));
        b.Dispose();
        Assert.Equal((LoadingScreen.ScreenType.None, true), (a.CurrentScreenType, a.Hidden));
    }

    [Fact]
    public void A_transition_covers_after_its_time_and_a_new_hold_begins_anew()
    {
        using var cover = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.MapTransition);
        game.Host.Seconds(0.25f);
        // The map transition covers the screen between 0.25 and 0.35 seconds after it began.
        Assert.False(cover.Shown);
        game.Host.Seconds(0.1f);
        Assert.True(cover.Shown);
        cover.Hide();
        game.Host.Step();
        cover.Show(LoadingScreen.ScreenType.RightInTransition);
        game.Host.Seconds(0.4f);
        // The time starts from zero for the new hold. Had the earlier 0.35 seconds counted, the
        // screen would be covered by now.
        Assert.Equal((true, false), (cover.Showing, cover.Shown));
        game.Host.Seconds(0.2f);
        Assert.True(cover.Shown);
        cover.Hide();
        game.Host.Seconds(1);
        Assert.True(cover.Hidden);
    }

    [Fact]
    public void A_forgotten_hold_ends_when_it_is_collected()
    {
        Forget();
        GC.Collect();
        game.Host.Step();
        // A handler fetched without a type reads the state without holding the screen itself.
        Assert.True(ModalScreenManager.I.GetLoadingHandler().Hidden);
    }

    /// <summary>
    /// Inlined, the handler could stay reachable from the caller's frame, and the collection would
    /// not free it.
    /// </summary>
    [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
    static void Forget() => Assert.True(ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Opaque).Shown);
}
