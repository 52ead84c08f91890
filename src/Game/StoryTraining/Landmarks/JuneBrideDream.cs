using Quorvin.Card;

namespace Quorvin.SuccessCardGame.UI.Landmark;

/// A landmark: a group photo that keeps everybody from leaving.
public sealed class JuneBrideDream : SuccessLandmarkController
{
    [Layout] readonly Image photo = null!;

    protected override void ShowNow() => photo.Picture = TrainingPictures.Of("landmark_photo");
}
