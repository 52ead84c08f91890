/*
 * Holds the views of the journey hub and shows one at a time, with the album detail as an overlay
 * above them. SceneStart registers the views and runs Init, which shows the top view, requests the
 * player's journeys and then the detail of the current one, and fills AdventureManager before
 * TopView. Later changes go through ChangeView, which keeps header, music and overlay in step with
 * the view. The back key relies on hasOverlay and last, which ChangeView and the overlay methods
 * maintain.
 */
using System.Collections;
using Quorvin.Adventure;
using Quorvin.Scene.OrivelleAdventure.Logic;
using Quorvin.Scene.OrivelleAdventure.UI;

namespace Quorvin.Scene;

/// The hub of the journeys: leads to the map, the album, the chart of all routes, the shop and the line-up.
[TipsTag("common")]
[SceneManifest("OrivelleAdventure", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class OrivelleAdventureScene : SceneBase<OrivelleAdventureScene>
{
    static readonly ViewInformation DefaultViewInformation = new(ViewType.Top);

    /// <summary>
    /// A view type without an entry here, such as None, makes ChangeView exit all registered views.
    /// The album detail is left out because it lies over another view.
    /// </summary>
    readonly Dictionary<ViewType, IOrivelleAdventureView> views = [];

    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly SceneObject guideButton = null!;
    [Layout] readonly TopView topView = null!;
    [Layout] readonly ChartCheckView chartCheckView = null!;
    [Layout] readonly AlbumView albumView = null!;
    [Layout] readonly AlbumDetailView albumDetailView = null!;

    /// <summary>
    /// A single step of history; null sends the back key to MyPageScene.
    /// </summary>
    ViewInformation? last;
    bool hasOverlay;

    public static OrivelleAdventureScene? CurrentInstance => SceneManager.I.CurrentScene as OrivelleAdventureScene;

    public ViewInformation CurrentViewInformation { get; private set; } = DefaultViewInformation;

    protected override void SceneStart()
    {
        (views[ViewType.Top], views[ViewType.ChartCheck], views[ViewType.Album]) = (topView, chartCheckView, albumView);
        commonHeader.CommonBackButton.OverrideBackButtonEvent = SceneBackKeyDelegate;
        Run(Init());
    }

    IEnumerator Init()
    {
        // Disposed when the coroutine ends, so the early exits below lift the cover as well.
        using var cover = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Transparent);
        ChangeView(DefaultViewInformation, storeInfoForBack: false);
        var request = new TaskListInfo(new AdventuresTask());
        yield return NetworkManager.I.RequestSerialAsync(request);
        if (!request.Success) yield break;
        if (Player.Adventure.Current is not { } held)
        {
            Log.Error("No journey is open");
            SceneManager.I.ChangePrevious();
            yield break;
        }
        var detail = new AdventureDetailTask(held.adventureId);
        yield return NetworkManager.I.RequestSerialAsync(new(detail));
        if (detail.ResponseData == null) yield break;
        AdventureManager.I.SetAdventureDetail(detail.ResponseData);
        topView.Init(detail.ResponseData);
    }

    /// <param name="storeInfoForBack">The back button returns to the view that is shown now.</param>
    public void ChangeView(ViewInformation information, bool storeInfoForBack)
    {
        // Must read the current view before the next line replaces it. From Top to Album with
        // true, last is Top; going back passes false, last becomes null, and the next back leaves
        // for MyPageScene.
        last = storeInfoForBack ? CurrentViewInformation : null;
        CurrentViewInformation = information;
        foreach (var (type, view) in views)
            if (type == information.ActiveView) view.Enter();
            else view.Exit();
        commonHeader.Object.Active = information.ActiveView != ViewType.None;
        guideButton.Active = information.ActiveView == ViewType.Top;
        AudioManager.I.PlayBgm(information.BgmId, isLoop: true, fade: false);
        // Comes after the new information is stored, because it takes the header title from there;
        // it also closes an overlay left open by the former view.
        HideOverlayView();
    }

    public void ShowEndingDetail()
    {
        hasOverlay = true;
        albumDetailView.Enter();
        commonHeader.SetTitle("OrivelleAdventureEndingAlbumDetail");
    }

    public void HideOverlayView()
    {
        hasOverlay = false;
        albumDetailView.Exit();
        commonHeader.SetTitle(CurrentViewInformation.HeaderTitleKey);
    }

    public override void SceneBackKeyDelegate()
    {
        // Ignored under a loading screen and in the None view. Otherwise the overlay closes first,
        // then the stored view returns, and only then is the scene left.
        if (ModalScreenManager.I.GetLoadingHandler().Showing || CurrentViewInformation.ActiveView == ViewType.None) return;
        if (hasOverlay) HideOverlayView();
        else if (last is { } before) Run(TopViewTransitionHelper.TransitionTo(before));
        else MyPageScene.ChangeScene();
    }
}
