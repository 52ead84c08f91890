using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Shows in its box what a camera sees, such as a background that keeps moving while screens change in front of it.
public sealed class CameraView : Visual
{
    readonly ItemPainter painter = new(Pixels.Paint);

    [Layout] public Camera? Camera { get; set => Set(ref field, value); }

    internal override long Look => base.Look << 32 | (uint)(Camera?.Version ?? 0);

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        if (!Camera.Alive()) return;
        using var fade = new SKPaint { Color = SKColors.White.WithAlpha(Colour.Alpha).Faded(alpha) };
        if (fade.Color.Alpha < 255) canvas.SaveLayer(fade);
        else canvas.Save();
        canvas.ClipRect(new(0, 0, size.X, size.Y));
        canvas.Scale(size.X / Screen.Width, size.Y / Screen.Height);
        painter.Draw(canvas, canvas.TotalMatrix, Camera.Items);
        canvas.Restore();
    }
}
