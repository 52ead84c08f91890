/*
 * Shows the capacity that it was opened with; the confirm dialog opens it when the roster has
 * already reached its maximum.
 */
namespace Quorvin.Scene;

/// The roster can't be extended any further.
public sealed class CapacityExtensionCancelledDialog : DialogBase<CapacityExtensionCancelledDialog, int>
{
    [Layout] readonly Text capacityText = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);

    public override void Show(int capacityLimit) => capacityText.Value = $"{capacityLimit}";
}
