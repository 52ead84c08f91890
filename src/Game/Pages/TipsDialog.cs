/*
 * Loads the picture from the path in the argument each time it is shown, and closes by its button
 * without passing a result.
 */
namespace Quorvin.Scene;

/// One large picture.
public sealed class TipsDialog : DialogBase<TipsDialog, TipsDialog.Argument, bool>
{
    public sealed record Argument(string bannerImagePath);

    [Layout] readonly Image bannerImage = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(Close);

    public override void Show(Argument argument) => bannerImage.Picture = ResourceManager.I.LoadObject<Picture>(argument.bannerImagePath);
}
