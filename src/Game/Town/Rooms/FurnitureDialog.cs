namespace Quorvin.Dialog;

/// A thing in the club room from near by.
public sealed class FurnitureDialog : DialogBase<FurnitureDialog, int>
{
    const int ClubDiary = 10;

    [Layout] readonly Image originalImage = null!;
    [Layout] readonly Button imageButton = null!;

    /// Lies open there, at the page that the player knows.
    [Layout] readonly SceneObject diary = null!;

    public override void Load() => imageButton.OnOneClick(Close);

    public override void Show(int itemId)
    {
        originalImage.Picture = Picture.Find($"Map/Furniture/original_{itemId}");
        diary.Active = itemId == ClubDiary;
    }
}
