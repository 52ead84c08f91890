/*
 * Shows a photo beside its level-up preview, with the material that it costs, and passes the
 * player's answer back. The dialog changes nothing itself; raising the photo is left to the
 * caller.
 */
namespace Quorvin.Dialog;

/// Shows the result and the cost of raising a photo. True to raise it.
public sealed class MemorialPhotoLevelUpConfirmDialog : DialogBase<MemorialPhotoLevelUpConfirmDialog, MemorialPhoto, bool>
{
    [Layout] readonly MemorialPhotoFrame beforePhoto = null!, afterPhoto = null!;
    [Layout] readonly PhotoDescription beforeDetail = null!, afterDetail = null!;
    [Layout] readonly GiftableObjectIconWithObtainingRouteAndAmount material = null!;
    [Layout] readonly Button cancelButton = null!, submitButton = null!;
    [Layout] readonly RoutesButton routesButton = null!;

    protected override void OnCreated()
    {
        cancelButton.OnOneClick(() => Close(false));
        submitButton.OnOneClick(() => Close(true));
    }

    public override void Show(MemorialPhoto photo)
    {
        // Without a preview there is nothing to compare, so the dialog answers no by itself.
        if (photo.CreateLevelUpPreview() is not { } raised)
        {
            Close(false);
            return;
        }
        beforePhoto.Set(photo);
        beforeDetail.Set(photo);
        afterPhoto.Set(raised);
        afterDetail.Set(raised);
        (string Type, int Id, int Amount) film = ($"{GiftableType.Item}::{ItemType.TrainingMaterial}",
            SharedConstants.I.memorialPhoto.levelupItemTrainingMaterialId, 1);
        // The same tuple feeds the display and the routes button, so the cost shown and the cost
        // passed on can't differ.
        material.Show(film.Type, film.Id, film.Amount);
        routesButton.ShowUnlessEnough(submitButton, [film]);
    }
}
