/*
 * Sets up the line-up screen for a journey on top of LineUpSceneBase. SceneStart registers the
 * views by their ViewType, loads the manager's order into the draft and opens the formation. The
 * footer saves that same draft, whether the player confirms or the base class asks for it through
 * Save.
 */
using Quorvin.Adventure;
using Quorvin.Scene.OrderFormation.UI;
using Quorvin.Scene.OrivelleAdventure.Order.UI;

namespace Quorvin.Scene;

/// Arranges the company: who starts, who pitches, who is captain.
[TipsTag("common")]
[SceneManifest("OrivelleAdventureOrder", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class OrivelleAdventureOrderScene : LineUpSceneBase<OrivelleAdventureOrderScene, OrivelleAdventureOrderScene.Argument>
{
    /// <summary>
    /// Has no members, since the scene takes its order from AdventureManager.
    /// </summary>
    public sealed class Argument;

    static readonly ViewInformation DefaultViewInformation =
        new(ViewType.Formation, ViewType.BenchMemberSideBar, ViewType.TeamEvaluation) { WithTab = true, WithFooter = true };

    [Layout] readonly FormationTab formationTab = null!;
    [Layout] readonly AdventureFooter footer = null!;
    [Layout] readonly IOrderFormationView? formationView, reliefView, battingOrderView, teamEvaluationSideBar, benchMemberSideBar, captainSettingOverlay;

    protected override string TitleKey => "OrivelleAdventureOrder";

    protected override void SceneStart(Argument? argument)
    {
        base.SceneStart(argument);
        // The views are registered before ChangeView, which names them by ViewType alone.
        Register(ViewType.Formation, formationView);
        Register(ViewType.PitcherRelief, reliefView);
        Register(ViewType.BattingOrder, battingOrderView);
        Register(ViewType.CaptainSetting, captainSettingOverlay);
        Register(ViewType.TeamEvaluation, teamEvaluationSideBar);
        Register(ViewType.BenchMemberSideBar, benchMemberSideBar);
        formationTab.Init();
        var order = AdventureManager.I.AdventureOrder;
        // Filled before the first view opens, so that it starts from the journey's current order.
        Draft.ReplaceNewOrder(order.OrderCharacters, order.CaptainId);
        // This is the first view, so there is none before it to go back to.
        ChangeView(DefaultViewInformation, storeInfoForBack: false);
    }

    protected override void Save(Action saved) => footer.Save(saved);

    /// <summary>
    /// A view whose information leaves both flags false hides the tabs and the footer.
    /// </summary>
    protected override void ShowControls(ViewInformation information) =>
        (formationTab.Object.Active, footer.Object.Active) = (information.WithTab, information.WithFooter);
}
