namespace Quorvin.Dialog;

/// A stage asks for a thing of which there is too little.
public sealed class NotEnoughItemDialog : DialogBase<NotEnoughItemDialog, NotEnoughItemDialog.Argument>
{
    public sealed record Argument(int OrivelleStairsGameStageRequireResourceId, int ResourceAmount);

    [Layout] readonly Text descriptionText = null!, amountText = null!;
    [Layout] readonly GiftableObjectIcon giftableObjectIcon = null!;

    public override void Show(Argument argument)
    {
        if (Master.OrivelleStairsGameStageRequireResource.Get(argument.OrivelleStairsGameStageRequireResourceId) is not { } price) return;
        descriptionText.Value = price.dialogText;
        giftableObjectIcon.SetGiftItem(price.resourceType, price.resourceId, 0);
        amountText.Value = Localize.I.Format("NotEnoughItemAmountFormat", GiftableTypeHelper.GetAmount(price.resourceType, price.resourceId),
            argument.ResourceAmount);
    }
}
