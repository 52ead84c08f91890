using System.Numerics;
using SkiaSharp;

namespace Quorvin.GUI;

/// An image that is cut off some way inside its edges, instead of being squeezed.
public sealed class ImageTrimmer : Image
{
    [Layout] public Padding padding { get; set => Set(ref field, value); }

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        canvas.Save();
        canvas.ClipRect(new(padding.Left, padding.Top, size.X - padding.Right, size.Y - padding.Bottom), antialias: true);
        base.Draw(canvas, size, alpha);
        canvas.Restore();
    }
}
