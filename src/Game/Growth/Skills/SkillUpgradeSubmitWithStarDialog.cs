/*
 * Asks for the final confirmation before gems are spent on a talent or on removing a drawback.
 * Show stores the argument, chooses the texts and compares the player's gems with the price. The
 * dialog only returns a Result: the caller sends the request or opens the gem shop. The legal
 * notice is opened on top of this and gets its contents from the stored argument.
 */
namespace Quorvin.Dialog;

/// Asks whether to raise a talent, or remove a drawback, for gems.
public sealed class SkillUpgradeSubmitWithStarDialog
    : DialogBase<SkillUpgradeSubmitWithStarDialog, SkillUpgradeSubmitWithStarDialog.Argument, SkillUpgradeSubmitWithStarDialog.Result>
{
    public enum Result { Cancelled, PurchaseStarSelected, Submitted }

    /// <param name="LowerRank">The first level that is gained. The last one has the higher number.</param>
    public sealed record Argument(bool IsFlowering, int UseStarNum, int UserStarNum, int LowerRank, int HigherRank);

    [Layout] readonly Text titleText = null!, message = null!, userStarNum = null!, submitButtonText = null!;
    [Layout] readonly SceneObject alert = null!;
    [Layout] readonly Button talentFloweringButton = null!, starButton = null!, cancelButton = null!, actOnSpecifiedCommercialTransactionsButton = null!;

    /// <summary>
    /// Kept because the handler of the legal notice is registered in Load but needs the values of
    /// the latest Show.
    /// </summary>
    Argument argument = null!;

    public override void Load()
    {
        starButton.OnOneClick(() => Close(Result.PurchaseStarSelected));
        talentFloweringButton.OnOneClick(() => Close(Result.Submitted));
        cancelButton.OnOneClick(OnBackEvent);
        // The notice is put together at the moment of the tap. Levels 2 to 3 use the text with a
        // range, while 2 to 2 uses the one for a single level.
        actOnSpecifiedCommercialTransactionsButton.OnOneClick(() => ActOnSpecifiedCommercialTransactionsDialog.Open(new()
        {
            amountOfServicesProvided = argument.LowerRank == argument.HigherRank
                ? Localize.I.Format("ActOnSpecifiedCommercialTransactions12_6SkillUpgradeSubmitWithStarAmountOfServicesProvidedSingle", argument.HigherRank)
                : Localize.I.Format("ActOnSpecifiedCommercialTransactions12_6SkillUpgradeSubmitWithStarAmountOfServicesProvided", argument.LowerRank,
                    argument.HigherRank),
            sellingPrice = argument.UseStarNum,
        }));
    }

    /// <summary>
    /// Cancel button and back event both end here, so leaving the dialog never counts as consent.
    /// </summary>
    protected override void OnBackEvent() => Close(Result.Cancelled);

    public override void Show(Argument argument)
    {
        this.argument = argument;
        titleText.Value = argument.IsFlowering ? Localize.I.Get("ConfirmTalentFlowering") : Localize.I.Get("ConfirmResolveWorrying");
        submitButtonText.Value = argument.IsFlowering ? Localize.I.Get("SkillFlowering") : Localize.I.Get("ResolveWorrySkill");
        // The colour goes into the message as a code, as the first value of the format, before the
        // price.
        string pink = CommonUtil.ConvertToColorCode(TextSetting.I.GetFontColorSetting(TextSetting.FontColor.Pink)!.color);
        message.Value = argument.IsFlowering ? Localize.I.Format("ConfirmUseStarMessageFormSkillFlowering", pink, argument.UseStarNum)
            : Localize.I.Format("ConfirmUseStarMessageFormSkillWorrying", pink, argument.UseStarNum);
        userStarNum.Value = StarTexts.Of(argument.UserStarNum);
        // Exactly the price is enough: 50 gems pay for a price of 50, while 49 bring up the alert.
        bool enough = argument.UserStarNum >= argument.UseStarNum;
        alert.Active = !enough;
        // Null stands for no obstacle; otherwise the key names the reason why the button is
        // closed.
        talentFloweringButton.OpenUnless(enough ? null : "SkillGemsMissing");
    }
}
