/*
 * Hosts a journey's map: it sets the background, starts the game cycle and shows the closing
 * views. The play itself runs in mapGameCycleExecutor, which the scene starts on entry and again
 * when Unmask finds the flag that scouting has set. ShowOverlayView records which closing view is
 * open, and the back key follows that record.
 */
using System.Collections;
using Quorvin.Adventure;
using Quorvin.Scene.OrivelleAdventure.UI;

namespace Quorvin.Scene;

/// The map of a journey. It is loaded again for each map and after each match.
[TipsTag("common")]
[SceneManifest("OrivelleAdventureMap", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class OrivelleAdventureMapScene : SceneBase<OrivelleAdventureMapScene>
{
    [Layout] readonly GameClearView gameClearView = null!;
    [Layout] readonly GameOverView gameOverView = null!;
    [Layout] readonly MapGameCycleExecutor mapGameCycleExecutor = null!;
    [Layout] readonly TemplatePathPresenter mapBgPresenter = null!;

    ViewType overlay = ViewType.None;

    /// <summary>
    /// Null while another scene is current, so callers need the null check.
    /// </summary>
    public static OrivelleAdventureMapScene? CurrentInstance => SceneManager.I.CurrentScene as OrivelleAdventureMapScene;

    /// The player has opened the line-up during a scouting, which has to start again afterwards.
    public bool NeedReloadGameCycleOnBackFromOrder { get; set; }

    protected override void SceneStart()
    {
        mapBgPresenter.TemplatePath = AdventureManager.I.CurrentAdventureMap.MasterMap?.BgPath ?? Model.Master.AdventureMap.DefaultBgPath;
        mapBgPresenter.Object.Active = true;
        Run(Begin());
    }

    IEnumerator Begin()
    {
        yield return null;
        mapGameCycleExecutor.Execute();
    }

    public void ShowOverlayView(ViewType type)
    {
        overlay = type;
        if (type == ViewType.GameClear) gameClearView.Enter();
        if (type == ViewType.GameOver) gameOverView.Enter();
    }

    public override void Unmask()
    {
        base.Unmask();
        if (!NeedReloadGameCycleOnBackFromOrder) return;
        // Cleared before the cycle starts, as ScoutSquareProcessOperation sets it again when the
        // scouting reopens.
        NeedReloadGameCycleOnBackFromOrder = false;
        mapGameCycleExecutor.Execute();
    }

    public override void SceneBackKeyDelegate()
    {
        // With no closing view open, the key does nothing while the executor is masked.
        if (overlay == ViewType.GameClear) gameClearView.BackToTopScene();
        else if (overlay == ViewType.GameOver) gameOverView.BackToTopScene();
        else if (!mapGameCycleExecutor.IsMasked) QuitMapHelper.QuitMap();
    }
}
