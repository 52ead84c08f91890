/*
 * Edits the filter for the products through five toggles. Show keeps the filter object it is given
 * and copies its values into the toggles. Applying writes them back into that same object, so
 * ExchangeItemsList, which owns it, needs just the signal to refresh and not the result.
 */
namespace Quorvin.Dialog;

/// Chooses the filter for the products. It changes the given filter only when the player confirms.
public sealed class ShopItemFilterDialog : DialogBase<ShopItemFilterDialog, ExchangeItemsList.FilterOrder, ExchangeItemsList.FilterOrder>
{
    ExchangeItemsList.FilterOrder order = null!;

    [Layout] readonly Toggle filterItem = null!, filterAwakeningMaterial = null!, filterTicket = null!, filterCharacter = null!, canExchange = null!;
    [Layout] readonly Button cancelButton = null!, applyButton = null!, resetButton = null!;

    public override void Load()
    {
        cancelButton.OnOneClick(Close);
        // Puts the defaults into the toggles but leaves order alone, so a reset takes effect with
        // the apply button and can still be cancelled.
        resetButton.OnOneClick(() => Set(new()));
        applyButton.OnOneClick(() =>
        {
            (order.item, order.awakeningMaterial, order.ticket, order.character, order.canExchange) =
                (filterItem.IsOn, filterAwakeningMaterial.IsOn, filterTicket.IsOn, filterCharacter.IsOn, canExchange.IsOn);
            Close(order);
        });
    }

    public override void Show(ExchangeItemsList.FilterOrder argument) => Set(order = argument);

    void Set(ExchangeItemsList.FilterOrder shown) =>
        (filterItem.IsOn, filterAwakeningMaterial.IsOn, filterTicket.IsOn, filterCharacter.IsOn, canExchange.IsOn) =
        (shown.item, shown.awakeningMaterial, shown.ticket, shown.character, shown.canExchange);
}
