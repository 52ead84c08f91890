/*
 * Shows the reserve's capacity and the club budget that is left. It reads the player's data when
 * shown, so it has to open after the extension has succeeded.
 */
namespace Quorvin.Scene;

/// Shows how much room the reserve has now.
public sealed class WarehouseExtensionResultDialog : DialogBase<WarehouseExtensionResultDialog>
{
    [Layout] readonly Text capacityText = null!, possessionClubBudget = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);

    public override void Show()
    {
        if (Player.User.User is { } user) (capacityText.Value, possessionClubBudget.Value) = ($"{user.warehouseCapacity}", user.ClubBudget);
    }
}
