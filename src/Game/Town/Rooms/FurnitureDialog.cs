namespace Quorvin.Dialog;

/// An object from the club room, enlarged.
public sealed class FurnitureDialog : DialogBase<FurnitureDialog, int>
{
    const int ClubDiary = 10;

    [Layout] readonly Image originalImage = null!;
    [Layout] readonly Button imageButton = null!;

    /// The diary is open at the latest page that the player has read.
    [Layout] readonly SceneObject diary = null!;

    public override void Load() => imageButton.OnOneClick(Close);

    public override void Show(int itemId)
    {
        originalImage.Picture = Picture.Find($"Map/Furniture/original_{itemId}");
        diary.Active = itemId == ClubDiary;
    }
}
