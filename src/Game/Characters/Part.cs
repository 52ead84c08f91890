using SkiaSharp;

namespace Quorvin.Characters;

/// One drawing of the kit.
sealed class Part(IDrawn[] pieces) : IDrawn
{
    public SKRect Bounds { get; } = pieces.Length == 0 ? default : pieces.Select(piece => piece.Bounds).Aggregate(SKRect.Union);

    /// The pieces on one side of a vertical line.
    public Part Beside(float x, bool right) => new([.. pieces.Where(piece => piece.Bounds.MidX > x == right)]);

    public void Draw(SKCanvas canvas, Pen pen)
    {
        foreach (var piece in pieces) piece.Draw(canvas, pen);
    }
}
