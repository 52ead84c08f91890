using System.Numerics;
using Quorvin.Characters;

namespace Quorvin.Dirarorev;

/// The window for the dialog. It looks quieter for narration than for speech.
public sealed class MessageWindow : Component
{
    const int Narration = 2;
    const float Follows = 8;

    // The position of the name beside the face.
    static readonly Vector2 Beside = new(42, 0);

    [Layout] readonly LiveFigure imageFace = null!;
    [Layout] readonly SceneObject faceFrame = null!, speech = null!, narration = null!, namePlate = null!;
    [Layout] readonly Text textName = null!;

    Vector2 place;
    StageFigure? speaker;
    float side;
    bool hasFace;

    protected override void OnCreated() => place = namePlate.Rect.Position;

    /// Her mood, according to her face.
    public Mood Mood => StageFigure.MoodOf(faceFrame.Active ? imageFace.Expression : null);

    /// 0 for no face.
    public void SetFaceImage(int thumbnailId, string faceId)
    {
        faceFrame.Active = thumbnailId != 0;
        hasFace = thumbnailId != 0;
        if (thumbnailId != 0) imageFace.Shot = FaceOf(thumbnailId, faceId);
    }

    /// Draws her face in advance, so that its frame is never empty.
    public static Task Prepare(int thumbnailId, string faceId) => thumbnailId != 0
        && ResourceManager.I.LoadObject<SceneObject>(CommonDef.MessageWindowPath)?.Get<MessageWindow>() is { } window
            ? LiveFigure.Prepare(FaceOf(thumbnailId, faceId), window.imageFace.Rect.Size) : Task.CompletedTask;

    static Shot FaceOf(int thumbnailId, string faceId) => ScriptedShot.WithFace(new(PersonIds.Of(thumbnailId)) { Crop = "card" }, faceId);

    public void SetWindowImage(int windowId)
    {
        speech.Active = windowId != Narration;
        narration.Active = windowId == Narration;
    }

    public void SetSpeakerText(string speaker)
    {
        textName.Value = speaker;
        namePlate.Active = speaker != "";
        this.speaker = hasFace || SpokenLine.By(speaker, "") is not { } line ? null : StageFigure.Of(line.Person);
        side = hasFace ? 0 : this.speaker != null ? PlaceOf(this.speaker) : FreeSide;
        namePlate.StandUnder(side, place);
        if (hasFace) namePlate.Rect.Position += Beside;
    }

    /// The name follows the speaker when she walks or makes room for answers, but not when she shakes.
    protected override void OnFrame()
    {
        if (!speaker.Alive()) return;
        side = float.Lerp(side, PlaceOf(speaker), 1 - MathF.Exp(-Follows * World.Delta));
        namePlate.StandUnder(side, place);
    }

    static float PlaceOf(StageFigure figure) => figure.Rect.ScreenPosition.X / Screen.Width;

    /// The place furthest from all visible characters, so that the name isn't taken for one of theirs.
    static float FreeSide
    {
        get
        {
            var taken = StageFigure.OnStage.ConvertAll(PlaceOf);
            return new[] { 0, 0.5f, 1 }.MaxBy(side => taken.Select(x => Math.Abs(x - side)).DefaultIfEmpty().Min());
        }
    }

    /// The face moves its mouth with the voice.
    public bool MouthOpen { set => imageFace.MouthOpen = value; }
}
