using Quorvin.Dialog;

namespace Quorvin.GUI;

public static class ItemDetailPopupGiftableObjectIconExtension
{
    /// Holding the icon tells what it is, as long as it is held. Call it once for each icon.
    public static void RegisterItemDetailPopup(this GiftableObjectIcon target)
    {
        if (target.Get<Visual>() == null) target.Object.Add<RaycastBlocker>();
        ItemDetailPopupDialog? popup = null;
        target.Object.GetOrAdd<Button>().OnLongPress(() => popup = ItemDetailPopupDialog.Open(target), () =>
        {
            if (popup.Alive() && popup.Object.ActiveInTree) popup.Close();
            popup = null;
        });
    }
}
