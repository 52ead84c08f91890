using System.Numerics;
using SkiaSharp;

namespace Quorvin.GUI;

/// An invisible object that blocks the pointer.
public sealed class RaycastBlocker : Visual
{
    public override void Draw(SKCanvas canvas, Vector2 size, float alpha) { }
    protected override SKRect Extent(Vector2 size) => SKRect.Empty;
}
