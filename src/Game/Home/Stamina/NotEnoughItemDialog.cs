/*
 * Shows how much of a required resource the player has and needs, with an optional way to earn it.
 * Show keeps the caller's action, and the button runs it after closing the dialog.
 */
namespace Quorvin.Dialog;

/// The player lacks an item that a stage needs. A button leads to where it can be won.
public sealed class NotEnoughItemDialog : DialogBase<NotEnoughItemDialog, NotEnoughItemDialog.Argument>
{
    public sealed record Argument(int OrivelleStairsGameStageRequireResourceId, int ResourceAmount, Action? Earn = null);

    [Layout] readonly Text descriptionText = null!, amountText = null!;
    [Layout] readonly GiftableObjectIcon giftableObjectIcon = null!;
    [Layout] readonly Button earnButton = null!;

    Action? earn;

    protected override void OnCreated() => earnButton.OnOneClick(() =>
    {
        // Closed first, so that whatever the action opens doesn't meet this dialog.
        Close();
        earn?.Invoke();
    });

    public override void Show(Argument argument)
    {
        if (Master.OrivelleStairsGameStageRequireResource.Get(argument.OrivelleStairsGameStageRequireResourceId) is not { } price) return;
        earn = argument.Earn;
        // Without an action there is nowhere to go, so the button is hidden.
        earnButton.Object.Active = earn != null;
        descriptionText.Value = price.dialogText;
        giftableObjectIcon.SetGiftItem(price.resourceType, price.resourceId, 0);
        // The first number is what the player has, the second what the stage requires.
        amountText.Value = Localize.I.Format("NotEnoughItemAmountFormat", GiftableTypeHelper.GetAmount(price.resourceType, price.resourceId),
            argument.ResourceAmount);
    }
}
