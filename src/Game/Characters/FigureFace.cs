using System.Numerics;
using SkiaSharp;

namespace Quorvin.Characters;

/// The face of the animated figure beside it. It is drawn separately, so that a blink costs little.
public sealed class FigureFace : Visual
{
    // Taps on the face go through to the figure.
    public FigureFace() => (Target, Lively) = (false, true);

    internal CutOut? Shown { get; private set; }
    internal Posture Posture { get; private set; }

    /// The body draws the face, too.
    internal bool Hidden { get; set => Set(ref field, value); }

    internal void Set(CutOut? face, Posture posture)
    {
        if (face != Shown || posture != Posture) Changed();
        (Shown, Posture) = (face, posture);
    }

    protected override SKRect Extent(Vector2 size) => Shown is { } face ? Posture.Of(size).MapRect(face.Bounds(size, Posture.Breath)) : SKRect.Empty;

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        if (!Hidden) DrawOn(canvas, size);
    }

    internal void DrawOn(SKCanvas canvas, Vector2 size)
    {
        canvas.Save();
        canvas.Concat(Posture.Of(size));
        Shown?.Draw(canvas, size, Posture.Breath);
        canvas.Restore();
    }
}
