using System.Numerics;
using SkiaSharp;

namespace Quorvin.Characters;

/// A small figure that walks, runs, swings or pitches. It can also hold any single pose of the kit.
public sealed class SmallFigure : Image
{
    Picture[] frames = [];
    Picture[]? coming; // the old frames stay until workers have drawn these
    string shown = "";
    bool stale = true;
    bool hasStarted; // until then she gets no late frames, and would stay invisible when she has just appeared
    double begun;

    /// Frames per second.
    [Layout] public float Pace { get; set; } = 8;
    [Layout] public bool Repeats { get; set; } = true;
    [Layout] public string Motion { get; set => Renew(ref field, value); } = "stand";
    [Layout] public string Person { get => Shot.Person; set => Shot = Shot with { Person = value }; }
    [Layout] public string Expression { get => Shot.Expression; set => Shot = Shot with { Expression = value }; }
    [Layout] public string? Eyes { get => Shot.Eyes; set => Shot = Shot with { Eyes = value }; }
    [Layout] public string? Outfit { get => Shot.Outfit; set => Shot = Shot with { Outfit = value }; }
    [Layout] public int? Gaze { get => Shot.Gaze; set => Shot = Shot with { Gaze = value }; }
    [Layout] public bool LooksUp { get => Shot.LooksUp; set => Shot = Shot with { LooksUp = value }; }
    [Layout] public string? Wear { get => Shot.Wear; set => Shot = Shot with { Wear = value }; }

    /// She stands on the ground of a picture and casts a shadow.
    [Layout] public bool Grounded { get; set; }

    /// Objects such as her shadow, which stay hidden until she is visible.
    [Layout] readonly List<SceneObject> company = [];

    /// The progress of the motion, when something other than time drives it.
    public float? Share { get; set; }

    /// The same for layout animations, which only support plain numbers: NaN stands for null.
    [Layout] public float Moment { get => Share ?? float.NaN; set => Share = float.IsNaN(value) ? null : value; }

    /// She faces left, as left-handers do at the plate.
    public bool IsMirrored => Composer.IsMirrored(CharacterStudio.Game.Kit, Shot with { Pose = CharacterStudio.Game.Kit.Frames(Motion)[0] });

    /// The person and her clothes. The pose is set by the motion.
    public Shot Shot
    {
        get;
        set
        {
            // The previous girl must not stay visible in her place.
            if (shown != value.Person) (shown, frames, Picture) = (value.Person, [], null);
            Renew(ref field, value);
        }
    } = new("", View.Small);

    protected override void OnEnabled() => OnLateFrame();
    protected override void OnStarted() => hasStarted = true;

    // Runs after this frame's updates, which may have changed the person.
    protected override void OnLateFrame()
    {
        if (stale) Collect();
        if (coming != null && (World.Patience > TimeSpan.Zero || Array.TrueForAll(coming, IsDrawn))) (frames, coming, begun) = (coming, null, World.Time);
        foreach (var part in company) part.Active = frames.Length > 0;
        if (frames.Length == 0) return;
        int step = (int)(Share is { } share ? share * frames.Length : (World.Time - begun) * Pace);
        Picture = frames[Repeats ? step % frames.Length : Math.Min(step, frames.Length - 1)];
    }

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        if (Grounded && Picture != null) GroundShade.Draw(canvas, size, alpha);
        base.Draw(canvas, size, alpha);
    }

    /// Lets worker threads draw her in advance, so that she doesn't appear late.
    public Task Prepare() => World.Drawn ? Prepare(Rect.Size) : Task.CompletedTask;

    protected override Task Prepare(Vector2 size)
    {
        if (stale) Collect();
        return Task.WhenAll((coming ?? frames).Select(frame => frame.Prepare(size * World.PixelScale)));
    }

    void Renew<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        stale = true;
        if (Running && !hasStarted) OnLateFrame();
    }

    void Collect()
    {
        stale = false;
        var studio = CharacterStudio.Game;
        coming = Shot.Person == "" ? [] : Array.ConvertAll(studio.Kit.Frames(Motion), pose => studio.Picture(Shot with { Pose = pose }));
    }

    bool IsDrawn(Picture frame) => frame.Prepare(Rect.Size * World.PixelScale).IsCompleted;
}
