/*
 * Tells the player which item is short, how much of it is needed and how much she has. Show looks
 * up the title by type and id and uses it in both the heading and the body. The dialog returns no
 * result, so the caller learns nothing beyond its closing.
 */
namespace Quorvin.Scene;

/// Something is needed of which there is too little.
public sealed class ShortageItemWarningDialog : DialogBase<ShortageItemWarningDialog, ShortageItemWarningDialog.Argument>
{
    /// <summary>
    /// Both amounts are shown as given and not compared, so the caller must have found the shortage
    /// itself.
    /// </summary>
    public sealed record Argument(ItemType requiredItemType, int requiredItemId, ulong requiredAmount, ulong possessionAmount);

    [Layout] readonly Text titleText = null!, requiredItemText = null!, possessionAmountText = null!;
    [Layout] readonly ItemThumbnail shortageItemThumbnail = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);

    public override void Show(Argument argument)
    {
        string name = Item.GetMasterItem(argument.requiredItemType, argument.requiredItemId).title;
        titleText.Value = Localize.I.Format("ExchangeConsumableItemTypeShortageTitle", name);
        requiredItemText.Value = Localize.I.Format("ExchangeMedalShortageBody", name, argument.requiredAmount);
        possessionAmountText.Value = Localize.I.Format("MatchMedalAmount", argument.possessionAmount);
        shortageItemThumbnail.SetItemSprite(argument.requiredItemType, argument.requiredItemId, "");
    }
}
