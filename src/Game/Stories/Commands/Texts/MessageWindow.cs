using System.Numerics;
using Quorvin.Characters;

namespace Quorvin.Dirarorev;

/// The window that the talk stands in. Narration has a quieter one than speech.
public sealed class MessageWindow : Component
{
    const int Narration = 2;

    // The name stands on the side of whoever speaks.
    const float RightPart = 0.55f;

    // The name stands beside the face.
    static readonly Vector2 Beside = new(42, 0);

    [Layout] readonly LiveFigure imageFace = null!;
    [Layout] readonly SceneObject faceFrame = null!, speech = null!, narration = null!, namePlate = null!;
    [Layout] readonly Text textName = null!;

    Vector2 place;
    bool hasFace;

    protected override void OnCreated() => place = namePlate.Rect.Position;

    /// How she speaks, by her face.
    public Mood Mood => StageFigure.MoodOf(faceFrame.Active ? imageFace.Expression : null);

    /// 0 for nobody.
    public void SetFaceImage(int thumbnailId, string faceId)
    {
        faceFrame.Active = thumbnailId != 0;
        hasFace = thumbnailId != 0;
        if (thumbnailId != 0) imageFace.Shot = StageFigure.WithFace(new(PersonIds.Of(thumbnailId)) { Crop = "card" }, faceId);
    }

    public void SetWindowImage(int windowId)
    {
        speech.Active = windowId != Narration;
        narration.Active = windowId == Narration;
    }

    public void SetSpeakerText(string speaker)
    {
        textName.Value = speaker;
        namePlate.Active = speaker != "";
        float side = hasFace ? 0 : SpokenLine.By(speaker, "") is { } line && StageFigure.Of(line.Person) is { } figure ? SideOf(figure) : FreeSide;
        namePlate.Rect.Pivot = new(side, 0);
        namePlate.Rect.Position = hasFace ? place + Beside : new(float.Lerp(place.X, speech.Rect.Width - place.X, side), place.Y);
    }

    static float SideOf(StageFigure figure) => figure.Rect.ScreenPosition.X > Screen.Width * RightPart ? 1 : 0;

    /// Where a name is farthest from all who are seen, so that it isn't taken for theirs.
    static float FreeSide
    {
        get
        {
            var taken = StageFigure.OnStage.ConvertAll(figure => figure.Rect.ScreenPosition.X / Screen.Width);
            return new[] { 0, 0.5f, 1 }.MaxBy(side => taken.Select(x => Math.Abs(x - side)).DefaultIfEmpty().Min());
        }
    }

    /// The face moves its mouth with the voice.
    public bool MouthOpen { set => imageFace.MouthOpen = value; }
}
