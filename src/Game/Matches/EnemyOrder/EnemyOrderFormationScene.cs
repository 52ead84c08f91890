/*
 * Switches between three views of one order, with the side bars beside them. OnCreated wires the
 * buttons, SceneStart fills the views and bars from its argument and decides what stays hidden,
 * and each tab change goes through Show. An order with isPvp gets the team skill bar, any other
 * the captain's picture if she can be found. No field stores which tab is open: it is the one
 * whose button is inactive.
 */
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Scene.EnemyOrder;

namespace Quorvin.Scene;

/// Shows the other school's line-up before a match.
[TipsTag("match")]
[SceneManifest("EnemyOrderFormation", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class EnemyOrderFormationScene : SceneBase<EnemyOrderFormationScene, EnemyOrderFormationScene.Argument>
{
    /// <param name="Secret">Whether the strength of the team is hidden.</param>
    public sealed record Argument(MatchDetailOrder EnemyOrder, bool Secret = false);

    [Layout] readonly EnemyFormationView formationView = null!;
    [Layout] readonly EnemyBattingOrderView battingOrderView = null!;
    [Layout] readonly EnemyPitcherReliefView pitcherReliefView = null!;
    [Layout] readonly EnemyBenchMemberSideBar benchMemberSideBar = null!;
    [Layout] readonly EnemyTeamSkillSideBar teamSkillSideBar = null!;
    [Layout] readonly EnemyTeamEvaluationSideBar teamEvaluationSideBar = null!;
    [Layout] readonly CharacterImage captainImage = null!;
    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly Button formationButton = null!, battingOrderButton = null!, pitcherReliefButton = null!, detailInformationButton = null!;

    /// <summary>
    /// Stays null until SceneStart gets an argument; until then the detail dialog doesn't open.
    /// </summary>
    Argument? shown;

    /// <summary>
    /// Show pairs these with Views by index, so both lists must keep the same order.
    /// </summary>
    List<Button> Tabs => [formationButton, battingOrderButton, pitcherReliefButton];
    List<EnemyOrderView> Views => [formationView, battingOrderView, pitcherReliefView];
    /// <summary>
    /// The bench has icons too, so it follows the mode although it has no tab.
    /// </summary>
    List<EnemyOrderView> AttentionModeAffectedViews => [.. Views, benchMemberSideBar];

    protected override void OnCreated()
    {
        formationButton.OnOneClick(ShowFormation);
        battingOrderButton.OnOneClick(ShowBattingOrder);
        pitcherReliefButton.OnOneClick(ShowPitcherRelief);
        detailInformationButton.OnOneClick(ShowDetailDialog);
        commonHeader.ThumbnailAttentionButton.Init(AttentionParameterModeSetting.SharedAttentionParameterMode, mode =>
        {
            AttentionModeAffectedViews.ForEach(view => view.OnAttentionModeChanged(mode));
            AttentionParameterModeSetting.SharedAttentionParameterMode = mode;
        });
    }

    /// <summary>
    /// After ShowBattingOrder only the second button is inactive, so the index is 1.
    /// </summary>
    protected override void OnFrame() => TabKeys.Follow(() => Tabs, () => Tabs.FindIndex(tab => !tab.Object.Active));

    protected override void SceneStart(Argument? argument)
    {
        if (argument == null) return;
        shown = argument;
        var order = argument.EnemyOrder;
        teamEvaluationSideBar.Show(order, argument.Secret);
        teamSkillSideBar.Object.Active = order.isPvp;
        // Hidden first, so it stays hidden for isPvp orders and when no captain is found.
        captainImage.Object.Active = false;
        if (order.isPvp) teamSkillSideBar.Show(order);
        else if (order.GetCaptain()?.Character is { } captain) captainImage.SetCharacter(captain);
        AttentionModeAffectedViews.ForEach(view => view.Init(order));
        // The flag has no effect on isPvp orders, the same rule as in the evaluation bar.
        bool secret = argument.Secret && !order.isPvp;
        commonHeader.ThumbnailAttentionButton.Object.Active = detailInformationButton.Object.Active = !secret;
        // This puts the icons in level mode, and the button that could change the mode is already
        // hidden.
        if (secret) AttentionModeAffectedViews.ForEach(view => view.KeepStrengthSecret());
        ShowFormation();
    }

    public void ShowFormation() => Show(formationView);
    public void ShowBattingOrder() => Show(battingOrderView);
    public void ShowPitcherRelief() => Show(pitcherReliefView);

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
        if (shown == null) return;
        OrderDetailedInformationDialog.Open(new()
        {
            openMode = OrderDetailedInformationDialog.DisplayMode.Status,
            enemyOrder = shown.EnemyOrder,
            enableCardTab = false,
        });
    }
}
