using System.Numerics;
using SkiaSharp;

namespace Quorvin.Characters;

/// The face of the living figure beside it. It is drawn on its own, so that a blink costs little.
public sealed class FigureFace : Visual
{
    // Taps on the face are taps on the figure.
    public FigureFace() => (Target, Lively) = (false, true);

    internal CutOut? Shown { get; private set; }
    internal float Breath { get; private set; }

    /// The body draws it, too.
    internal bool Hidden { get; set; }

    internal void Set(CutOut? face, float breath)
    {
        if (face != Shown || breath != Breath) Changed();
        (Shown, Breath) = (face, breath);
    }

    protected override SKRect Extent(Vector2 size) => Shown?.Bounds(size, Breath) ?? SKRect.Empty;

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        if (!Hidden) Shown?.Draw(canvas, size, Breath);
    }
}
