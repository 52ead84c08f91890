using System.Globalization;
using System.Numerics;
using Quorvin.Characters;

namespace Quorvin.Dirarorev;

/// A person on the stage. Scripts know one object for each of her bodies (an outfit and a pose), and below it one
/// for each face; they are made when a script first names them. The body draws all of her.
public sealed class StageFigure : Component
{
    // As large as the design wants her, with the eyes in the upper third of the screen. What lies below it isn't drawn.
    static readonly Vector2 Size = new(1140, 800), Middle = new(0, -80);

    static readonly string[]
        Outfits = ["match", "practice", "school", "track", "summer", "festival", "suit", "apron", "samue", "kid", "coach", "work"],
        Arms = ["rest", "cheer", "bat", "glove", "wave", "folded", "sit", "bow"],
        Expressions = ["normal", "laugh", "sad", "serious", "surprised"];

    /// By her number in the scripts.
    [Layout] public int CharaId { get; set; }

    public string Person => PersonIds.Of(CharaId);
    LiveFigure? Shown => Object.InChildren<LiveFigure>();

    /// While she speaks.
    public bool MouthOpen
    {
        set
        {
            if (Shown is { } figure) figure.MouthOpen = value;
        }
    }

    /// How she speaks, by her face.
    public Mood Mood => Shown?.Expression switch
    {
        "laugh" => Mood.Happy,
        "sad" => Mood.Sad,
        "serious" => Mood.Serious,
        "surprised" => Mood.Surprised,
        _ => Mood.Calm,
    };

    /// Has her composed before she enters.
    public static Task Prepare(int charaId, string bodyId, string faceId, CommonDef.BackgroundTimeSlot time)
    {
        try { return LiveFigure.Prepare(ShotOf(charaId, bodyId, faceId) with { Light = StageLight.Of(time) }, Size); }
        catch (FormatException) { return Task.CompletedTask; }      // the command itself will tell
    }

    /// What a body and a face of the scripts mean.
    public static Shot ShotOf(int charaId, string bodyId, string faceId)
    {
        int body = Number(bodyId), outfit = body / 10 - 1, arms = body % 10 - 1, face = Number(faceId) - 1;
        if (outfit < 0 || outfit >= Outfits.Length || arms < 0 || arms >= Arms.Length) throw new FormatException($"there is no body {bodyId}");
        if (face < 0 || face >= Expressions.Length) throw new FormatException($"there is no face {faceId}");
        return new(PersonIds.Of(charaId)) { Outfit = Outfits[outfit], Pose = Arms[arms], Expression = Expressions[face], Crop = "stage" };
    }

    static int Number(string id) => int.TryParse(id, CultureInfo.InvariantCulture, out int number) ? number : throw new FormatException($"'{id}' is no number");

    protected override void OnFrame()
    {
        if (Shown is { } figure && figure.Shot.Light != StageLight.Now) figure.Shot = figure.Shot with { Light = StageLight.Now };
    }

    /// Makes sure that a body and a face are there, and puts the face on the body.
    public void Take(string bodyId, string faceId, string body, string face)
    {
        var shot = ShotOf(CharaId, bodyId, faceId);
        var holder = Object.Children.FirstOrDefault(child => child.Name == body) ?? Object.AddChild(body);
        if (holder.Children.All(child => child.Name != face)) holder.AddChild(face);
        var figure = holder.GetOrAdd<LiveFigure>();
        figure.Shot = shot with { Light = StageLight.Now };
        figure.Breathes = false;        // a blink and a mouth are life enough, and cost little
        (holder.Rect.Size, holder.Rect.Position) = (Size, Middle);
    }
}
