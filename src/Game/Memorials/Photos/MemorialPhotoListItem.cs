/*
 * Draws one stack from its photo and the shared list status, which carries the amounts left and
 * the ids to mark while photos are chosen for a mix. Set renews each mark, so an item can be used
 * again for another photo.
 */
namespace Quorvin.Scene;

/// A stack of identical photos in a list, with all its marks.
public sealed class MemorialPhotoListItem : Component
{
    const int AmountMax = 999;

    [Layout] readonly MemorialPhotoFrame memorialPhotoFrame = null!;
    [Layout] readonly Text amountText = null!;
    [Layout] readonly SceneObject selected = null!, unMixable = null!, linked = null!, newMark = null!;

    public MemorialPhoto MemorialPhoto { get; private set; } = null!;

    public void Set(MemorialPhoto photo, PhotoListStatus status, bool isLinked, Action onClick)
    {
        MemorialPhoto = photo;
        memorialPhotoFrame.Set(photo, onClick);
        // An entry means that copies are already chosen: with 2 of 5 taken, the item shows 3 in
        // the danger color.
        bool someChosen = status.OverrideAmountPhotos.TryGetValue(photo.id, out int left);
        ShowAmount(someChosen ? left : photo.amount, someChosen);
        selected.Active = status.SelectedMaskPhotoIds.Contains(photo.id);
        unMixable.Active = status.IsUnMixableMaskEnabled && !photo.CanMixer;
        linked.Active = isLinked;
        newMark.Active = photo.NewFlag;
    }

    // A single photo needs no number.
    void ShowAmount(int amount, bool someChosen)
    {
        amountText.Object.Active = amount > 1;
        if (amount <= 1) return;
        // 1000 is shown as 999 in the overflow format, while 999 itself is still exact.
        amountText.Value = amount > AmountMax ? Localize.I.Format("MultiplyFormatWithOverflow", AmountMax) : Localize.I.Format("MultiplyFormat", amount);
        amountText.Color = Theme.Color(someChosen ? "danger.text" : "ink.text");
    }
}
