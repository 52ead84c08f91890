using Quorvin.Dialog;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Model;
using Quorvin.Scene.EnemyOrder;

namespace Quorvin.Scene;

/// The other school's line-up, to be looked at before a match.
[TipsTag("match")]
[SceneManifest("EnemyOrderFormation", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class EnemyOrderFormationScene : SceneBase<EnemyOrderFormationScene, EnemyOrderFormationScene.Argument>
{
    /// <param name="Secret">Nobody knows how strong they are. Other players have no such secrets.</param>
    public sealed record Argument(MatchDetailOrder EnemyOrder, bool Secret = false);

    [Layout] readonly EnemyFormationView _formationView = null!;
    [Layout] readonly EnemyBattingOrderView _battingOrderView = null!;
    [Layout] readonly EnemyPitcherReliefView _pitcherReliefView = null!;
    [Layout] readonly EnemyBenchMemberSideBar _benchMemberSideBar = null!;
    [Layout] readonly EnemyTeamSkillSideBar _teamSkillSideBar = null!;
    [Layout] readonly TeamEvaluation _teamEvaluationSideBar = null!;
    [Layout] readonly CharacterImage captainImage = null!;
    [Layout] readonly CommonHeader _commonHeader = null!;
    [Layout] readonly Button _formationButton = null!, _battingOrderButton = null!, _pitcherReliefButton = null!, _detailInformationButton = null!;

    Argument? _argument;

    List<Button> Tabs => [_formationButton, _battingOrderButton, _pitcherReliefButton];
    List<EnemyOrderView> Views => [_formationView, _battingOrderView, _pitcherReliefView];

    protected override void OnCreated()
    {
        foreach (var (i, tab) in Tabs.Index()) tab.OnOneClick(() => Show(i));
        _detailInformationButton.OnOneClick(ShowDetailDialog);
        _commonHeader.ThumbnailAttentionButton.Init(AttentionParameterModeSetting.SharedAttentionParameterMode, mode =>
        {
            foreach (var view in Views.Append(_benchMemberSideBar)) view.OnAttentionModeChanged(mode);
            AttentionParameterModeSetting.SharedAttentionParameterMode = mode;
        });
    }

    protected override void OnFrame() => TabKeys.Follow(() => Tabs, () => Tabs.FindIndex(tab => !tab.Object.Active));

    protected override void SceneStart(Argument? argument)
    {
        if (argument == null) return;
        _argument = argument;
        var order = argument.EnemyOrder;
        if (argument.Secret && !order.isPvp) _teamEvaluationSideBar.SetUnIdentified();
        else _teamEvaluationSideBar.SetImage(order.teamGradeScore);
        _teamSkillSideBar.Object.Active = order.isPvp;
        captainImage.Object.Active = false;
        if (order.isPvp) _teamSkillSideBar.Show(order);
        else if (order.GetCaptain()?.Character is { } captain) captainImage.SetCharacter(captain);
        foreach (var view in Views.Append(_benchMemberSideBar)) view.Init(order);
        Show(0);
    }

    void Show(int chosen)
    {
        foreach (var (i, (tab, view)) in Tabs.Zip(Views).Index())
        {
            tab.Object.Active = i != chosen;
            if (i == chosen) view.Show();
            else view.Hide();
        }
    }

    void ShowDetailDialog()
    {
        if (_argument != null) OrderDetailedInformationDialog.Open(new() { openMode = OrderDetailedInformationDialog.DisplayMode.Status, enemyOrder = _argument.EnemyOrder, enableCardTab = false });
    }
}
