/*
 * Chooses icon, title and amount by the resource that was paid: drinks for RecoverItem, otherwise
 * gems.
 */
namespace Quorvin.Dialog;

/// Shows the refilled stamina, and the remaining drinks or gems.
public sealed class ActRecoveryResultDialog : DialogBase<ActRecoveryResultDialog, UserRecoveryActTask.ResourceType>
{
    const int MostDrinksShown = 999;

    [Layout] readonly Text possessionTitle = null!, possessionAmountText = null!;
    [Layout] readonly Image possessionIcon = null!;

    public override void Show(UserRecoveryActTask.ResourceType price)
    {
        bool drink = price == UserRecoveryActTask.ResourceType.RecoverItem;
        possessionIcon.Picture = Picture.Find(drink ? "ui/items/drink-medium" : "ui/icons/gem-color");
        possessionTitle.Value = Localize.I.Get(drink ? "HaveDrink" : "HaveStar");
        // Both amounts are read from Player now, so open this only after the recovery has updated
        // it. Drinks are limited to 999.
        possessionAmountText.Value = !drink ? Player.User.User?.StarText ?? "" : ActRecoveryRequest.Drinks.UpTo(MostDrinksShown);
    }
}
