namespace Quorvin.Dialog;

/// Shows what a photo would become, and what that takes. True when the player wants it.
public sealed class MemorialPhotoLevelUpConfirmDialog : DialogBase<MemorialPhotoLevelUpConfirmDialog, MemorialPhoto, bool>
{
    [Layout] readonly MemorialPhotoFrame beforePhoto = null!, afterPhoto = null!;
    [Layout] readonly PhotoDescription beforeDetail = null!, afterDetail = null!;
    [Layout] readonly GiftableObjectIconWithObtainingRouteAndAmount material = null!;
    [Layout] readonly Button cancelButton = null!, submitButton = null!;

    protected override void OnCreated()
    {
        cancelButton.OnOneClick(() => Close(false));
        submitButton.OnOneClick(() => Close(true));
    }

    public override void Show(MemorialPhoto photo)
    {
        if (photo.CreateLevelUpPreview() is not { } raised)
        {
            Close(false);
            return;
        }
        beforePhoto.Set(photo);
        beforeDetail.Set(photo);
        afterPhoto.Set(raised);
        afterDetail.Set(raised);
        int film = SharedConstants.I.memorialPhoto.levelupItemTrainingMaterialId;
        material.Show($"{GiftableType.Item}::{ItemType.TrainingMaterial}", film, 1);
        submitButton.OpenUnless(Player.Item.GetRequireItem(ItemType.TrainingMaterial, film).Amount > 0 ? null : "NotEnoughOfThese");
    }
}
