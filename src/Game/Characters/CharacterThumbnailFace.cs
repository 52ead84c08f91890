using Quorvin.Characters;

namespace Quorvin;

/// The face of a girl beside what she says.
public sealed class CharacterThumbnailFace : Component
{
    [Layout] readonly Image faceImage = null!;

    public void SetProfileId(int profileId) => faceImage.Picture = CharacterStudio.Game.Picture(new(PersonIds.Of(profileId)) { Crop = "card" });
}
