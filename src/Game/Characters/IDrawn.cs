using SkiaSharp;

namespace Quorvin.Characters;

/// A piece of a part. Several threads may draw it at once, each with a pen of its own.
interface IDrawn
{
    SKRect Bounds { get; }
    void Draw(SKCanvas canvas, Pen pen);
}
