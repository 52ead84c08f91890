using Quorvin.Match.Animation.NeoStage;
using Quorvin.Scene.EnemyOrder;

namespace Quorvin.Scene;

/// The other school's line-up, to be looked at before a match.
[TipsTag("match")]
[SceneManifest("EnemyOrderFormation", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class EnemyOrderFormationScene : SceneBase<EnemyOrderFormationScene, EnemyOrderFormationScene.Argument>
{
    /// <param name="Secret">Nobody knows how strong they are.</param>
    public sealed record Argument(MatchDetailOrder EnemyOrder, bool Secret = false);

    [Layout] readonly EnemyFormationView _formationView = null!;
    [Layout] readonly EnemyBattingOrderView _battingOrderView = null!;
    [Layout] readonly EnemyPitcherReliefView _pitcherReliefView = null!;
    [Layout] readonly EnemyBenchMemberSideBar _benchMemberSideBar = null!;
    [Layout] readonly EnemyTeamSkillSideBar _teamSkillSideBar = null!;
    [Layout] readonly EnemyTeamEvaluationSideBar _teamEvaluationSideBar = null!;
    [Layout] readonly CharacterImage captainImage = null!;
    [Layout] readonly CommonHeader _commonHeader = null!;
    [Layout] readonly Button _formationButton = null!, _battingOrderButton = null!, _pitcherReliefButton = null!, _detailInformationButton = null!;

    Argument? _argument;

    List<Button> Tabs => [_formationButton, _battingOrderButton, _pitcherReliefButton];
    List<EnemyOrderView> Views => [_formationView, _battingOrderView, _pitcherReliefView];
    List<EnemyOrderView> AttentionModeAffectedViews => [.. Views, _benchMemberSideBar];

    protected override void OnCreated()
    {
        _formationButton.OnOneClick(ShowFormation);
        _battingOrderButton.OnOneClick(ShowBattingOrder);
        _pitcherReliefButton.OnOneClick(ShowPitcherRelief);
        _detailInformationButton.OnOneClick(ShowDetailDialog);
        _commonHeader.ThumbnailAttentionButton.Init(AttentionParameterModeSetting.SharedAttentionParameterMode, mode =>
        {
            AttentionModeAffectedViews.ForEach(view => view.OnAttentionModeChanged(mode));
            AttentionParameterModeSetting.SharedAttentionParameterMode = mode;
        });
    }

    protected override void OnFrame() => TabKeys.Follow(() => Tabs, () => Tabs.FindIndex(tab => !tab.Object.Active));

    protected override void SceneStart(Argument? argument)
    {
        if (argument == null) return;
        _argument = argument;
        var order = argument.EnemyOrder;
        _teamEvaluationSideBar.Show(order, argument.Secret);
        _teamSkillSideBar.Object.Active = order.isPvp;
        captainImage.Object.Active = false;
        if (order.isPvp) _teamSkillSideBar.Show(order);
        else if (order.GetCaptain()?.Character is { } captain) captainImage.SetCharacter(captain);
        AttentionModeAffectedViews.ForEach(view => view.Init(order));
        bool secret = argument.Secret && !order.isPvp;
        _commonHeader.ThumbnailAttentionButton.Object.Active = _detailInformationButton.Object.Active = !secret;
        if (secret) AttentionModeAffectedViews.ForEach(view => view.KeepStrengthSecret());
        ShowFormation();
    }

    public void ShowFormation() => Show(_formationView);
    public void ShowBattingOrder() => Show(_battingOrderView);
    public void ShowPitcherRelief() => Show(_pitcherReliefView);

    void Show(EnemyOrderView chosen)
    {
        foreach (var (tab, view) in Tabs.Zip(Views))
        {
            tab.Object.Active = view != chosen;
            if (view == chosen) view.Show();
            else view.Hide();
        }
    }

    void ShowDetailDialog()
    {
        if (_argument == null) return;
        OrderDetailedInformationDialog.Open(new()
        {
            openMode = OrderDetailedInformationDialog.DisplayMode.Status,
            enemyOrder = _argument.EnemyOrder,
            enableCardTab = false,
        });
    }
}
