namespace Quorvin.Characters;

/// A small figure that walks, runs, swings or pitches; any single pose of the kit stands still.
public sealed class SmallFigure : Image
{
    Picture[] frames = [];
    bool stale = true;
    double begun;

    /// Pictures a second.
    [Layout] public float Pace { get; set; } = 8;
    [Layout] public bool Repeats { get; set; } = true;
    [Layout] public string Motion { get; set { field = value; stale = true; } } = "stand";
    [Layout] public string Person { get => Shot.Person; set => Shot = Shot with { Person = value }; }
    [Layout] public string Expression { get => Shot.Expression; set => Shot = Shot with { Expression = value }; }
    [Layout] public string? Outfit { get => Shot.Outfit; set => Shot = Shot with { Outfit = value }; }

    /// Who it is and what she wears; the pose follows from the motion.
    public Shot Shot { get; set { field = value; stale = true; } } = new("", View.Small);

    protected override void OnFrame()
    {
        if (stale) Collect();
        if (frames.Length == 0) return;
        int step = (int)((World.Time - begun) * Pace);
        Picture = frames[Repeats ? step % frames.Length : Math.Min(step, frames.Length - 1)];
    }

    void Collect()
    {
        (stale, begun) = (false, World.Time);
        var studio = CharacterStudio.Game;
        frames = Shot.Person == "" ? [] : Array.ConvertAll(studio.Kit.Frames(Motion), pose => studio.Picture(Shot with { Pose = pose }));
        foreach (var frame in frames) frame.Prepare(Rect.Size * World.PixelScale);
    }
}
