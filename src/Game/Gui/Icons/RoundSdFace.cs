using Quorvin.Characters;

namespace Quorvin.GUI;

/// The small round face of a girl.
public sealed class RoundSdFace : Component
{
    /// A stone figure, used when there is no girl.
    const int JizoId = 1000;
    const string JizoPath = "SdFaceIcon/sd_face_1000_01_SA_rgb";

    [Layout] Image? image;
    [Layout] readonly bool onStartLoad;
    [Layout] readonly int profileId, faceId;

    public Image Image => image ??= Get<Image>()!;

    protected override void OnStarted()
    {
        if (onStartLoad) Load(profileId, faceId);
    }

    /// Hides the face when there is no such picture.
    public void Load(int profile, int face)
    {
        Image.Picture = null;
        SetImage(Image, profile, face);
        Object.Active = Image.Picture != null;
    }

    /// Keeps the current picture when there is no such face.
    public static void SetImage(Image image, int profile, int face)
    {
        if (profile == JizoId) SetJizoIcon(image);
        else if (RoundFace.Of(profile, face) is { } picture) image.Picture = picture;
    }

    public static void SetJizoIcon(Image image) => image.Picture = Picture.Find(JizoPath);
}
