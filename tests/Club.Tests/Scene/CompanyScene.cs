/*
 * Puts a line-up screen together from five views in one layout, without the full game around it.
 * On start the given members become the draft's order, the views are registered under their view
 * types, and one ChangeView call opens four of them side by side. Saving and the display of
 * controls are overridden here, so that the screen needs neither a server nor control hints.
 */
using Quorvin.Model;
using Quorvin.Scene.OrderFormation.UI;

namespace Quorvin.Scene;

/// A small travel group: more places than members, field and batting order side by side, and no other girls to choose from.
[SceneManifest("Company")]
sealed class CompanyScene : LineUpSceneBase<CompanyScene, List<TeamCharacter>>
{
    public const string Layout = """
        <Screen component="CompanyScene">
          <Camera name="mainCamera" depth="1" />
          <Canvas name="canvas" camera="#mainCamera">
            <Object name="company">
              <Object name="formationView" use="Teams/FormationView" anchor="left top" at="0,92" size="716x476" scale="0.8" />
              <Object name="battingOrderView" use="Teams/BattingOrderView" anchor="left top" at="640,92" size="716x476" scale="0.8" />
              <Object name="benchMemberSideBar" use="Teams/BenchMemberSideBar" anchor="left top" at="24,586" size="716x114" />
              <Object name="captainSettingOverlay" use="Teams/CaptainSettingView" anchor="left top" at="24,92" size="716x608" />
              <Object name="teamEvaluationSideBar" use="Teams/TeamEvaluationSideBar" anchor="left top" at="760,560" size="496x150" />
            </Object>
            <Object name="commonHeader" use="UI/CommonHeader" titleKey="OrderFormationTitle" commonBackButton="true" thumbnailAttentionButton="true" />
          </Canvas>
          <Canvas name="dragLayer" camera="#mainCamera" sortingLayer="Ui" order="10" component="DragDropBase" />
        </Screen>
        """;

    [Layout] readonly IOrderFormationView formationView = null!, battingOrderView = null!, benchMemberSideBar = null!, captainSettingOverlay = null!,
        teamEvaluationSideBar = null!;

    protected override void SceneStart(List<TeamCharacter>? members)
    {
        base.SceneStart(members);
        Draft.OpenBench = 5;
        // The first member's id goes along with the list, so the scene needs a list that is
        // neither null nor empty.
        Draft.ReplaceNewOrder(members!, members![0].id);
        Register(ViewType.Formation, formationView);
        Register(ViewType.BattingOrder, battingOrderView);
        Register(ViewType.BenchMemberSideBar, benchMemberSideBar);
        Register(ViewType.CaptainSetting, captainSettingOverlay);
        Register(ViewType.TeamEvaluation, teamEvaluationSideBar);
        // The captain view is registered above but not part of this first set, since its place in
        // the layout covers the formation and the bench.
        ChangeView(new(ViewType.Formation, ViewType.BattingOrder, ViewType.BenchMemberSideBar, ViewType.TeamEvaluation), false);
    }

    /// <summary>
    /// Reports success at once and sends nothing.
    /// </summary>
    protected override void Save(Action saved) => saved();

    protected override void ShowControls(ViewInformation information) { }
}
