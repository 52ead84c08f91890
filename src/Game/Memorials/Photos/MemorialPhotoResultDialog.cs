/*
 * Presents the finished photo after a level-up or a mix; the result type only chooses the title.
 * Callers open it and go on at once to reload the photo list, without waiting for it to close.
 */
namespace Quorvin.Dialog;

/// Shows an improved or a new photo.
public sealed class MemorialPhotoResultDialog : DialogBase<MemorialPhotoResultDialog, MemorialPhotoResultDialog.Argument>
{
    public enum ResultType { Levelup, Mix }

    public sealed record Argument(ResultType type, MemorialPhoto photo);

    [Layout] readonly Text titleText = null!;
    [Layout] readonly MemorialPhotoFrame photoFrame = null!;
    [Layout] readonly PhotoDescription photoDescription = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(Close);

    public override void Show(Argument argument)
    {
        titleText.Value = Localize.I.Get(argument.type == ResultType.Mix ? "MemorialPhotoNew" : "MemorialPhotoBrighter");
        // No action is passed, so the frame can't be pressed here.
        photoFrame.Set(argument.photo);
        photoDescription.Set(argument.photo);
    }
}
