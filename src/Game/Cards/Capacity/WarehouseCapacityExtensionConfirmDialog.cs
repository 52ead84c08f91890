/*
 * Shows the price and size of the reserve's next extension and requests it from the server.
 * Callers should come through OpenExtension, since Show and the confirm button don't check the
 * maximum themselves. After a success this dialog gives way to the one with the result.
 */
namespace Quorvin.Scene;

/// Offers more room in the reserve, for club budget.
public sealed class WarehouseCapacityExtensionConfirmDialog : DialogBase<WarehouseCapacityExtensionConfirmDialog>
{
    [Layout] readonly Button cancelButton = null!, confirmButton = null!;
    [Layout] readonly Text requireClubBudget = null!, possessionClubBudget = null!, nextCapacity = null!;
    [Layout] readonly SceneObject warningText = null!;

    static Model.Constants.WarehouseCapacity Rules => SharedConstants.I.user.warehouseCapacity;

    /// Shows a message when the reserve can't be extended any further.
    public static void OpenExtension()
    {
        // Without a user the comparison with null is false, so the message appears, just as it
        // does when the capacity equals the maximum.
        if (Player.User.User?.warehouseCapacity < Rules.max) Open();
        else DialogUtil.ShowOkDialog(Localize.I.Get("WareHousesCapacityMax"), Localize.I.Get("WareHousesNoMoreExtendCapacity"));
    }

    public override void Load()
    {
        cancelButton.OnOneClick(Close);
        confirmButton.OnOneClick(() => NetworkManager.I.Connect(new(new UserWarehouseCapacityTask())
        {
            OnSuccess = () =>
            {
                Close();
                WarehouseExtensionResultDialog.Open();
            },
        }));
    }

    public override void Show()
    {
        if (Player.User.User is not { } user) return;
        int price = Rules.PriceFrom(user.warehouseCapacity);
        requireClubBudget.Value = $"{price:N0}";
        possessionClubBudget.Value = user.ClubBudget;
        nextCapacity.Value = Localize.I.Format("CharaExtensionConfirmQuotaFromTo", user.warehouseCapacity, user.warehouseCapacity + Rules.increasedByUpgraded);
        // A budget equal to the price is enough. The cast is needed because C# can't compare a
        // ulong with an int variable.
        confirmButton.OpenUnless(user.clubBudget >= (ulong)price ? null : "ClubBudgetShort");
        // Reads the state that OpenUnless has just set, so the order of these two lines matters.
        warningText.Active = !confirmButton.Interactable;
    }
}
