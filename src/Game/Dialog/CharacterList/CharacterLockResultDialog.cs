/*
 * Closes through one path: the close button and the back event both reach OnBackEvent, which runs
 * the callback that Show has stored.
 */
namespace Quorvin.Scene;

/// Says that the favourites are kept.
public sealed class CharacterLockResultDialog : DialogBase<CharacterLockResultDialog, CharacterLockResultDialog.CharacterLockResultDialogData>
{
    public sealed record CharacterLockResultDialogData(Action? onCloseDialog);

    /// <summary>
    /// Starts without a callback, so that OnBackEvent also works before Show.
    /// </summary>
    CharacterLockResultDialogData Data = new(null);

    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(OnBackEvent);
    public override void Show(CharacterLockResultDialogData data) => Data = data;

    protected override void OnBackEvent()
    {
        // Runs before Close, so an exception here leaves the dialog open.
        Data.onCloseDialog?.Invoke();
        Close();
    }
}
