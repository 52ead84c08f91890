/*
 * Changes the hub's view while a loading screen covers it. The ways to the chart and the album
 * first fetch the endings and store them in the album, and remember the view they leave; the way
 * back requests nothing and remembers nothing.
 */
using System.Collections;
using Quorvin.Adventure;
using Quorvin.Scene.OrivelleAdventure.UI;

namespace Quorvin.Scene.OrivelleAdventure.Logic;

/// Changes between the views of the journey's first screen, behind a curtain.
public static class TopViewTransitionHelper
{
    public static IEnumerator TransitionToChartCheckView() => TransitionWithEndings(new(ViewType.ChartCheck, "OrivelleAdventureChartCheck"));

    public static IEnumerator TransitionToAlbumView() => TransitionWithEndings(new(ViewType.Album, "OrivelleAdventureEndingAlbum", "bgm_161"));

    static IEnumerator TransitionWithEndings(ViewInformation information)
    {
        using var cover = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.LeftInTransition);
        var task = new AdventureEndingsTask();
        // The cover above already hides the screen, so the request shows none of its own.
        yield return NetworkManager.I.RequestSerialAsync(new(task) { EnableLoadingScreen = false });
        // A quick reply must still wait for the cover, or the change of view would be seen.
        yield return cover.WaitForShown();
        // Without a response the present view stays, and the cover is lifted.
        if (task.Response is not { } album) yield break;
        // Filled before ChangeView, which enters the view that is to show these endings.
        AdventureManager.I.Album.Init(album.allAdventureEndingIds, album.endings);
        OrivelleAdventureScene.CurrentInstance?.ChangeView(information, storeInfoForBack: true);
    }

    /// Returns to an earlier view.
    public static IEnumerator TransitionTo(ViewInformation viewInformation)
    {
        using var cover = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.RightInTransition);
        yield return cover.WaitForShown();
        // The scene may have changed during the wait; then nothing happens.
        OrivelleAdventureScene.CurrentInstance?.ChangeView(viewInformation, storeInfoForBack: false);
    }
}
