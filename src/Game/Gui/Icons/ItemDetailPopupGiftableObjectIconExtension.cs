namespace Quorvin.GUI;

public static class ItemDetailPopupGiftableObjectIconExtension
{
    /// Tells what a reward is while the player holds it.
    public static void RegisterItemDetailPopup(this GiftableObjectIcon target)
    {
        target.Object.GetOrAdd<RaycastBlocker>();
        ItemDetailPopupDialog? popup = null;
        target.Object.GetOrAdd<Button>().OnLongPress(() => popup = ItemDetailPopupDialog.Open(target), () =>
        {
            popup?.Close();
            popup = null;
        });
    }
}
