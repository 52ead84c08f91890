using System.Numerics;
using Quorvin.Characters;

namespace Quorvin.Dirarorev;

/// A person on the stage. For scripts she has one object per body (an outfit and a pose), and below each one
/// object per face; they are created on first use. The body draws the whole figure.
public sealed class StageFigure : Component
{
    // Her size, with the eyes in the upper third of the screen. The part below the screen isn't drawn.
    static readonly Vector2 Size = new(1140, 860), FarSize = new(1140, 1140), Sunk = new(0, -12);

    // Her legs are behind the dialog window, so sitting girls are recognized by being lower than standing ones.
    static readonly Vector2 Seat = new(0, -58);

    // The dialog window covers the area below the middle of the stage. She ends behind it, because her hands would look strange below it.
    const float BehindWords = 260, Beyond = 2000;

    const float EyeHeight = 110, Top = 358, ListenersShade = 0.1f, ShadeTime = 0.2f;

    // Replacements for an arm pose that another person on the stage already has.
    static readonly Dictionary<string, string> Otherwise = new()
    {
        ["glove"] = "glove-high", ["glove-high"] = "glove-chest", ["glove-chest"] = "glove-high",
        ["cheer"] = "cheer-both", ["cheer-high"] = "cheer-both", ["cheer-both"] = "cheer-high", ["folded"] = "chin",
    };

    // Her appearance as set by the script, and as it is while others speak.
    Shot? asked, shot;

    bool listens;

    // The body that the script gave her, and whether others have spoken since then.
    string? stance;
    bool hasListened;

    // The number of others' lines since the one that she said with this face. Null when the face doesn't belong to a line of hers.
    int? heard;

    /// Her number in the scripts.
    [Layout] public int CharaId { get; set; }

    public string Person => PersonIds.Of(CharaId);

    /// The side to which she turns her head.
    public int Gaze { get; set; }

    /// The light on her outline.
    public CommonDef.RimLightEffect RimLight { get; set; }

    /// The blur and bloom of her visible parts.
    public (float, float) Haze { get; set; }

    /// True while her voice plays.
    public bool MouthOpen
    {
        set
        {
            if (Shown is { } figure) figure.MouthOpen = value;
        }
    }

    /// Her mood, according to her face.
    public Mood Mood => MoodOf(Shown?.Expression);

    /// The approximate screen position of her eyes.
    public Vector2 Eyes => Rect.ScreenPosition + new Vector2(0, EyeHeight) + Seated;

    LiveFigure? Shown => Object.InChildren<LiveFigure>();
    bool Far => Rect.Scale.Y < 1;
    Vector2 Middle => new Vector2(0, Top - (Far ? FarSize : Size).Y / 2) + Seated;
    Vector2 Seated => asked?.Pose == "sit" ? Seat : default;

    /// Null while she isn't on the stage.
    public static StageFigure? Of(string person) => DirarorevManager.I?.rootObject?.AllInChildren<StageFigure>().Find(figure => figure.Person == person);

    /// All visible people.
    public static List<StageFigure> OnStage =>
        DirarorevManager.I?.rootObject?.AllInChildren<StageFigure>().FindAll(figure => figure.Shown != null) ?? [];

    internal static Mood MoodOf(string? expression) => expression switch
    {
        "laugh" => Mood.Happy,
        "sad" or "wail" or "tears" => Mood.Sad,
        "serious" => Mood.Serious,
        "shy" => Mood.Shy,
        "surprised" or "gasp" or "shout" => Mood.Surprised,
        _ => Mood.Calm,
    };

    /// A person who enters at a side looks at those on the other; in the middle she faces the viewer.
    public static int GazeFrom(float x) => -MathF.Sign(x);

    /// Draws her before she enters.
    public static Task Prepare(
        int charaId, string bodyId, string faceId, bool far, int gaze, CommonDef.RimLightEffect rim, CommonDef.BackgroundTimeSlot time)
    {
        try { return LiveFigure.Prepare(StageLight.On(At(far, ScriptedShot.Of(charaId, bodyId, faceId)) with { Gaze = gaze }, rim, time), far ? FarSize : Size); }
        catch (FormatException) { return Task.CompletedTask; }      // the error is reported when the command runs
    }

    // Distant people are shown down to a lower point.
    static Shot At(bool far, Shot shot) => far ? shot with { Crop = "story-far" } : shot;

    /// Creates the body and the face if necessary, and puts the face on the body.
    public void Take(string bodyId, string faceId, string body, string face)
    {
        var before = Shown?.Object;
        (asked, heard) = (At(Far, Unlike(ScriptedShot.Of(CharaId, bodyId, faceId))), null);
        (hasListened, stance) = (hasListened && stance == bodyId, bodyId);
        Turn();
        var holder = Object.Children.FirstOrDefault(child => child.Name == body) ?? AddBody(body);
        if (before != null && before != holder) SitOrRise(holder, before.Rect.Position);
        if (holder.Children.All(child => child.Name != face)) holder.AddChild(face);
        var figure = holder.Get<LiveFigure>()!;
        if (holder.ActiveInTree && figure.Expression != asked.Expression) React(holder, asked.Expression);
        Show(figure);
    }

    Shot Unlike(Shot shot)
    {
        string? arms = ArmsOf(shot);
        return arms != null && Otherwise.GetValueOrDefault(arms) is { } other && OnStage.Exists(figure => figure != this && ArmsOf(figure.asked) == arms)
            ? shot with { Pose = other }
            : shot;
    }

    static string? ArmsOf(Shot? shot) =>
        shot?.Pose is { } pose && CharacterStudio.Game.Kit.Find(shot.Person) is { } person ? CharacterStudio.Game.Kit.ArmsOf(person, pose) : null;

    SceneObject AddBody(string name)
    {
        var body = Object.AddChild(name);
        body.Add<LiveFigure>().Breathes = false;        // blinking, speaking and small gestures look lively enough, and cost less
        (body.Rect.Size, body.Rect.Position) = (Far ? FarSize : Size, Middle);
        return body;
    }

    void SitOrRise(SceneObject body, Vector2 from)
    {
        body.CompleteTweens();
        body.Rect.Position = from;
        body.Rect.MoveTo(Middle, 0.4f).Ease(Ease.OutCubic);
    }

    // A new emotion moves the whole body.
    void React(SceneObject body, string expression)
    {
        body.CompleteTweens();
        var rest = expression is "sad" or "wail" or "tears" ? Middle + Sunk : Middle;
        if (expression is "surprised" or "gasp" or "shout") body.Rect.Startle(rest);
        else if (expression == "laugh") body.Rect.Laugh(rest);
        else body.Rect.MoveTo(rest, 0.5f).Ease(Ease.OutCubic);
    }

    /// Listeners are dimmed, even when the speaker is invisible, and look at a visible speaker. When nobody speaks, all are lit.
    public static void TurnTo(string? speaker)
    {
        var stage = OnStage;
        var seen = stage.Find(figure => figure.Person == speaker);
        foreach (var figure in stage)
        {
            figure.listens = speaker != null && figure != seen;
            figure.heard = figure == seen ? 0 : figure.heard + 1;
            if (figure.listens && seen != null) figure.Gaze = MathF.Sign(seen.Rect.Position.X - figure.Rect.Position.X);
            figure.Turn();
        }
    }

    void Turn()
    {
        if (asked == null) return;
        hasListened |= heard > 0;
        // A wave or a cheer ends with the line that it belongs to.
        var look = hasListened && asked.Pose!.Split('-')[0] is "wave" or "cheer" ? asked with { Pose = Shot.AtEase } : asked;
        shot = (heard switch { 0 => Speaking(look), > 0 => look.Listening(heard.Value), _ => look }) with { Gaze = Gaze };
    }

    // She gestures while speaking, if her hands are free.
    static Shot Speaking(Shot shot) =>
        shot.Pose is Shot.AtEase or ScriptedShot.Ashamed && CharacterStudio.Game.Kit.GestureOf(shot.Person, shot.Expression) is { } gesture
            ? shot with { Pose = gesture } : shot;

    /// The speaker gives a small nod, unless she is moving anyway. The others nod later, or flinch when she is loud.
    public void Begin()
    {
        if (Shown?.Object is { } body && !body.HasTweens()) body.Rect.Nod(body.Rect.Position);
        bool loud = shot?.Expression is "shout" or "gasp";
        foreach (var other in OnStage)
            if (other != this && other.Shown?.Object is { } listener && !listener.HasTweens())
            {
                if (loud) listener.Rect.Startle(listener.Rect.Position).Delay(0.15f);
                else if (World.Random.Next(2) == 0) listener.Rect.Nod(listener.Rect.Position).Delay(0.6f);
            }
    }

    protected override void OnFrame()
    {
        if (Shown is not { } figure) return;
        Show(figure);
        float lowest = DirarorevManager.I?.MainScene?.ShowsWords == true ? BehindWords / Rect.Scale.Y : Beyond;
        Object.GetOrAdd<Mask>().Inset = new(-Beyond, -Beyond, -Beyond, Rect.Height / 2 - lowest);
        float step = ListenersShade * World.Delta / ShadeTime;
        figure.Shade = Math.Clamp(figure.Shade + (listens ? step : -step), 0, ListenersShade);
    }

    void Show(LiveFigure figure)
    {
        if (shot != null) figure.Shot = StageLight.On(shot, RimLight, StageLight.Now);
        if (figure.Haze != Haze) figure.Haze = Haze;
    }
}
