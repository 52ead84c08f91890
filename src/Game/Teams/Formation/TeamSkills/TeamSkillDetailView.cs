/*
 * Shows the bonuses of the edited line-up as icons and explains the marked one. Reload hands out
 * the bonuses before it shows details, because Show reads the Bonus of the icon. The choice is
 * kept in shown and survives a reload.
 */
namespace Quorvin.Scene.OrderFormation.UI;

/// All bonuses of the line-up, and the conditions for further ones.
public sealed class TeamSkillDetailView : Component, IOrderFormationView
{
    [Layout] readonly BaseRankView baseRankView = null!;
    [Layout] readonly BonusDetailView bonusDetailView = null!;

    /// In the order of the bonuses: four for offense, four for defense.
    [Layout] readonly List<BonusIcon> icons = [];

    [Layout] readonly Text evaluation = null!;
    [Layout] readonly Button closeButton = null!, infoButton = null!;

    BonusIcon? shown;

    protected override void OnCreated()
    {
        closeButton.OnOneClick(() => this.LineUpScreen?.ChangePrevView());
        infoButton.OnOneClick(() => TeamSkillDetailDialog.Open());
        foreach (var icon in icons) icon.Looked = Look;
    }

    public void Enter() => Get<ViewMovingController>()!.Enter();
    public void Exit() => Get<ViewMovingController>()!.Exit();

    public void Reload()
    {
        var earned = this.Draft.EditingStrength.Skill;
        baseRankView.Show(earned.RankBonus);
        evaluation.Value = $"{earned.GradePoint:N0}";
        // Paired by position; if one list is longer, its surplus is left out.
        foreach (var (icon, bonus) in icons.Zip(earned.Bonuses)) icon.Show(bonus);
        Show(shown ?? icons[0]);
    }

    void Look(BonusIcon icon)
    {
        // Only taps are filtered here. Reload calls Show directly, as the bonus behind the same
        // icon may have changed.
        if (icon == shown) return;
        AudioManager.I.PlaySe(Sound.Detail);
        Show(icon);
    }

    void Show(BonusIcon icon)
    {
        shown = icon;
        foreach (var other in icons) other.Marked = other == icon;
        bonusDetailView.Show(icon.Bonus!, this.Draft.EditingStrength.Skill.Rank);
    }
}
