using SkiaSharp;

namespace Quorvin.Characters;

/// A piece of a part. Several threads may draw it at the same time, each with its own pen.
interface IDrawn
{
    SKRect Bounds { get; }
    void Draw(SKCanvas canvas, Pen pen);
}
