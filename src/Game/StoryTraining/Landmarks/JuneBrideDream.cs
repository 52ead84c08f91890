using Quorvin.Card;

namespace Quorvin.SuccessCardGame.UI.Landmark;

/// A photo of everybody: while it stands there, nobody leaves.
public sealed class JuneBrideDream : SuccessLandmarkController
{
    [Layout] readonly Image photo = null!;

    protected override void ShowNow() => photo.Picture = TrainingPictures.Of("landmark_photo");
}
