using System.Numerics;
using Quorvin.Skit;
using SkiaSharp;

namespace Quorvin;

/// The round face of somebody in a skit.
public sealed class SkitFaceImage : Component
{
    const string DoneFaceBool = "Done";
    const float Same = 1e-5f;

    /// How the scripts call the faces, from 1 on, and what the face does meanwhile.
    static readonly (string Name, string Trigger)[] Faces =
        [("通常", "Normal"), ("笑い", "Smile"), ("悲しみ", "Sad"), ("真剣", "Serious"), ("びっくり", "Suprise")];

    [Layout] readonly RoundSdFace faceImage = null!;
    [Layout] readonly SceneObject talkFrame = null!;
    [Layout] readonly SKColor talkColor, normalColor;
    [Layout] readonly float fadeTime, talkScale;
    [Layout] readonly Animator faceAnimation = null!;
    [Layout] readonly SkitEffect skitEffect = null!;

    Tween? fade, scaling;
    int faceId;

    public int ProfileId { get; private set; }

    static int FaceIdOf(string face) => Array.FindIndex(Faces, known => known.Name == face) + 1;

    public void Prepare(int profileId, string face) => faceImage.Prepare(profileId, FaceIdOf(face));

    public void SetProfile(int profileId)
    {
        ProfileId = profileId;
        Load(1);
    }

    /// By its name in the scripts; others change nothing.
    public void SetFace(string face)
    {
        if (FaceIdOf(face) is not 0 and var id && id != faceId) Load(id);
    }

    void Load(int face)
    {
        faceId = face;
        faceImage.Load(ProfileId, face);
    }

    public void TalkAnimation(int effect)
    {
        Object.SiblingIndex = Object.Parent!.Children.Count - 1;
        talkFrame.Active = true;
        FadeColor(talkColor);
        TweenScale(talkScale);
        faceAnimation.SetBool(DoneFaceBool, false);
        faceAnimation.SetTrigger(Faces[faceId - 1].Trigger);
        skitEffect.SetEffect(effect);
    }

    public void NormalAnimation()
    {
        faceAnimation.SetBool(DoneFaceBool, true);
        talkFrame.Active = false;
        FadeColor(normalColor);
        TweenScale(1);
        skitEffect.Hide();
    }

    void FadeColor(SKColor colour)
    {
        fade?.Kill();
        if (faceImage.Image.Colour != colour) fade = faceImage.Image.ColourTo(colour, fadeTime);
    }

    void TweenScale(float scale)
    {
        scaling?.Kill();
        if (Vector2.Distance(Rect.Scale, new(scale)) >= Same) scaling = Rect.ScaleTo(scale, fadeTime);
    }
}
