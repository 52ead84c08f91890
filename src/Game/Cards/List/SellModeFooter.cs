/*
 * Adds the rules and the prices of a sale to the selection of its base class. PlayerClubLife
 * decides who can be chosen, and the two sums are taken from the current selection. Confirming
 * opens a dialog, whose completion raises OnSellDone and then clears the selection.
 */
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// Chooses members who leave the school, and shows what the player gets for them.
public sealed class SellModeFooter : CharacterSelectFooter
{
    [Layout] readonly Text teamMoneyText = null!, personalMoneyText = null!;

    /// The player has closed the result of the sale.
    public event Action? OnSellDone;

    protected override void OnCreated()
    {
        base.OnCreated();
        selector.SelectableCount = SelectableUpperLimit;
    }

    public override void OnModeEnter()
    {
        base.OnModeEnter();
        // The offer to sell materials waits until the tip for this list has been displayed.
        if (!TutorialData.GetTipsDisplayed(TutorialTipsType.CharacterListExplanation)) return;
        var forSale = Player.MaterialCharacter.Materials.FindAll(material => material is { amount: > 0, CharacterMaster.sellStuffCharacter: true });
        if (forSale.Count > 0) CharacterAutoSellConfirmDialog.Open(new() { sellMaterials = forSale });
    }

    /// A card that was locked in its details can't be sold.
    public override void OnUpdateLockFlag(ICharacter changed)
    {
        // The new state isn't checked, so a card that was unlocked leaves the selection too.
        selector.RemoveSelectedItem(changed.Id);
        base.OnUpdateLockFlag(changed);
    }

    protected override bool CanSelect(Character character) => PlayerClubLife.I.MayLeave(character);

    protected override bool ConfirmEnable() => selector.SelectedCount > 0;

    protected override void UpdateCount()
    {
        var selected = selector.SelectedItemCharacters;
        // Each price is widened before the sum, since a sum of int values throws on overflow.
        teamMoneyText.Value = $"{selected.Sum(character => (long)CharacterSellPrices.GetClubBudget(character)):N0}";
        personalMoneyText.Value = $"{selected.Sum(character => (long)CharacterSellPrices.GetPocketMoney(character)):N0}";
    }

    protected override void OpenConfirmDialog() => CharacterSellConfirmDialog.Open(new()
    {
        selectedItems = selector.SelectedItemIds,
        InWarehouses = wareHousesMode,
        OnComplete = () =>
        {
            // Listeners are called while the selection still exists.
            OnSellDone?.Invoke();
            ClearSelectedState();
        },
    });
}
