/*
 * Forms the common part of the payment dialogs: it shows a price in stones and gems and closes
 * with the chosen currency. A derived dialog calls ShowPrice from its Show, while Load here
 * connects the buttons. No payment happens in this class; the result only tells the caller what to
 * request.
 */
namespace Quorvin.Dialog;

/// Asks whether to pay for a skill with spirit stones or gems.
public abstract class SkillPaymentDialog<TDialog, TArgument> : DialogBase<TDialog, TArgument, SkillPayment>
    where TDialog : SkillPaymentDialog<TDialog, TArgument>
{
    [Layout] readonly Text shortageWarningText = null!, incapableText = null!, starAmountText = null!;
    [Layout] readonly Button cancelButton = null!, useStonesButton = null!, useStarButton = null!;
    [Layout] readonly RoutesButton routesButton = null!;
    [Layout] readonly SoulStoneTogetherDisplayController stoneDisplay = null!;

    public override void Load()
    {
        // The button shares the handler of the back event, so both ways out return Cancelled.
        cancelButton.OnOneClick(OnBackEvent);
        useStonesButton.OnOneClick(() => Close(SkillPayment.SoulStone));
        useStarButton.OnOneClick(() => Close(SkillPayment.Star));
    }

    protected override void OnBackEvent() => Close(SkillPayment.Cancelled);

    /// <param name="stars">The price in gems; 0 if gems are not accepted.</param>
    protected void ShowPrice(SkillPoints stones, int stars, string whyNoStars)
    {
        stoneDisplay.Set(stones);
        routesButton.ShowUnlessEnough(useStonesButton, stones);
        shortageWarningText.Object.Active = !SkillPrice.IsRequiredPoints(Player.User.User?.skillPoints, stones);
        useStarButton.OpenUnless(SkillPrice.WhyNotWithStars(stars));
        // A price of 30 gives the number with its unit; 0 gives a dash, and the reason appears
        // below.
        starAmountText.Value = stars > 0 ? $"{stars}{Localize.I.Get("StarUnit")}" : "-";
        incapableText.Value = stars > 0 ? "" : whyNoStars;
    }
}
