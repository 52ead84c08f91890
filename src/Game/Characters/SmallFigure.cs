using System.Numerics;
using SkiaSharp;

namespace Quorvin.Characters;

/// A small figure that walks, runs, swings or pitches; any single pose of the kit stands still.
public sealed class SmallFigure : Image
{
    Picture[] frames = [];
    Picture[]? coming; // until workers have drawn it, she stays as she is
    string shown = "";
    bool stale = true;
    bool hasStarted; // before that she has no late frames, and would be missing where she has just appeared
    double begun;

    /// Pictures a second.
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

    /// She stands on the ground of a picture and has a shade there.
    [Layout] public bool Grounded { get; set; }

    /// Her shadow and the like, which nobody sees before her.
    [Layout] readonly List<SceneObject> company = [];

    /// How much of the motion has passed, where something else than the time decides.
    public float? Share { get; set; }

    /// The same for the controller of a layout, which knows plain numbers only: none is NaN.
    [Layout] public float Moment { get => Share ?? float.NaN; set => Share = float.IsNaN(value) ? null : value; }

    /// She looks to the left, as left-handers do at the plate.
    public bool IsMirrored => Composer.IsMirrored(CharacterStudio.Game.Kit, Shot with { Pose = CharacterStudio.Game.Kit.Frames(Motion)[0] });

    /// Who it is and what she wears; the pose follows from the motion.
    public Shot Shot
    {
        get;
        set
        {
            // Nobody sees another girl in her place.
            if (shown != value.Person) (shown, frames, Picture) = (value.Person, [], null);
            Renew(ref field, value);
        }
    } = new("", View.Small);

    protected override void OnEnabled() => OnLateFrame();
    protected override void OnStarted() => hasStarted = true;

    // After the steps of this frame, which may have made her somebody else.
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

    /// Has workers draw her before she is shown, so that she doesn't come late.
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
