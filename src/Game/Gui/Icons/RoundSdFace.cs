namespace Quorvin.GUI;

/// The small round face of a girl.
public sealed class RoundSdFace : Component
{
    /// A stone figure that stands for nobody.
    const int JizoId = 1000;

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

    /// Leaves the image as it is when there is no such picture.
    public static void SetImage(Image image, int profile, int face)
    {
        if (ResourceManager.I.LoadObject<Picture>($"SdFaceIcon/sd_face_{profile:D3}_{(profile == JizoId ? 1 : face):D2}_SA_rgb") is { } picture) image.Picture = picture;
    }

    public static void SetJizoIcon(Image image) => SetImage(image, JizoId, 1);
}
