namespace Quorvin.Dialog;

/// Asks whether stones or gems shall pay for a skill.
public abstract class SkillPaymentDialog<TDialog, TArgument> : DialogBase<TDialog, TArgument, SkillPayment>
    where TDialog : SkillPaymentDialog<TDialog, TArgument>
{
    [Layout] readonly Text shortageWarningText = null!, incapableText = null!, starAmountText = null!;
    [Layout] readonly Button cancelButton = null!, useStonesButton = null!, useStarButton = null!;
    [Layout] readonly RoutesButton routesButton = null!;
    [Layout] readonly SoulStoneTogetherDisplayController stoneDisplay = null!;

    public override void Load()
    {
        cancelButton.OnOneClick(OnBackEvent);
        useStonesButton.OnOneClick(() => Close(SkillPayment.SoulStone));
        useStarButton.OnOneClick(() => Close(SkillPayment.Star));
    }

    protected override void OnBackEvent() => Close(SkillPayment.Cancelled);

    /// <param name="stars">0 where gems can't pay.</param>
    protected void ShowPrice(SkillPoints stones, int stars, string whyNoStars)
    {
        stoneDisplay.Set(stones);
        routesButton.ShowUnlessEnough(useStonesButton, stones);
        shortageWarningText.Object.Active = !SkillPrice.IsRequiredPoints(Player.User.User?.skillPoints, stones);
        useStarButton.OpenUnless(SkillPrice.WhyNotWithStars(stars));
        starAmountText.Value = stars > 0 ? $"{stars}{Localize.I.Get("StarUnit")}" : "-";
        incapableText.Value = stars > 0 ? "" : whyNoStars;
    }
}
