/*
 * Shows what removing a card's links gives back and costs, then sends the removal. Show keeps the
 * card's id for Submit, which therefore relies on Show having run. The dialog answers true only
 * after the request has succeeded, and false on cancel.
 */
namespace Quorvin.Dialog;

/// Removes all links of a card. True when the player has done so.
public sealed class MemorialLinkResetConfirmDialog : DialogBase<MemorialLinkResetConfirmDialog, ulong, bool>
{
    [Layout] readonly SceneObject giftableObjectIconPrefab = null!, giftableObjectIconListContent = null!;
    [Layout] readonly GiftableObjectIconWithObtainingRouteAndAmount requiredGiftableObjectIcon = null!;
    [Layout] readonly Button submitButton = null!, cancelButton = null!;
    [Layout] readonly RoutesButton routesButton = null!;

    ulong targetCharacterId;

    protected override void OnCreated()
    {
        submitButton.OnOneClick(Submit);
        cancelButton.OnOneClick(() => Close(false));
    }

    public override void Show(ulong characterId)
    {
        targetCharacterId = characterId;
        // One icon is copied per merged reward, so materials that several links used up appear as
        // a single total.
        foreach (var item in MemorialLinkResetLogic.GetReturnItems(characterId))
            giftableObjectIconPrefab.Copy<GiftableObjectIcon>(giftableObjectIconListContent).SetGiftItem(item);
        var cost = MemorialLinkResetLogic.GetRequireItem();
        // The same cost goes to the icon and to routesButton, so the amount shown is the one that
        // is checked.
        requiredGiftableObjectIcon.Show(cost.giftableType, cost.giftableId, cost.amount);
        routesButton.ShowUnlessEnough(submitButton, [(cost.giftableType, cost.giftableId, cost.amount)]);
    }

    // The answer doesn't contain the refunded club budget.
    void Submit() => NetworkManager.I.Connect(new(new MemorialLinkResetTask(targetCharacterId), new UserTask()) { OnSuccess = () => Close(true) });
}
