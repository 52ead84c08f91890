namespace Quorvin.Dialog;

/// A thing in the club room from near by.
public sealed class FurnitureDialog : DialogBase<FurnitureDialog, int>
{
    [Layout] readonly Image originalImage = null!;
    [Layout] readonly Button imageButton = null!;

    public override void Load() => imageButton.OnOneClick(Close);

    public override void Show(int itemId) => originalImage.Picture = Picture.Find($"Map/Furniture/original_{itemId}");
}
