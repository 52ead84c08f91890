/*
 * Shows the roster's capacity and the stars that are left. Both come from the player's data at the
 * moment of showing, so it has to open after the extension has succeeded.
 */
namespace Quorvin.Scene;

/// Shows how much room there is now.
public sealed class CapacityExtensionResultDialog : DialogBase<CapacityExtensionResultDialog>
{
    [Layout] readonly Text possessionStarsText = null!, capacityText = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);

    public override void Show()
    {
        // Without a user, the texts stay as they are.
        if (Player.User.Data?.user is not { } user) return;
        (capacityText.Value, possessionStarsText.Value) = ($"{user.characterCapacity}", $"{user.Star:N0}");
    }
}
