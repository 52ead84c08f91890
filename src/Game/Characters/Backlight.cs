using SkiaSharp;

namespace Quorvin.Characters;

/// A light from one side that catches the outline. X and Y say how far it reaches in, in the kit's units.
public sealed record Backlight(SKColor Colour, float X, float Y)
{
    const float Softness = 2.5f;

    /// Lights one layer; the drawing is that of the whole person. Her ink stays dark.
    public SKImage Draw(SKImage layer, SKMatrix place, Action<SKCanvas> drawWhole) => Pixels.Paint(layer.Width, layer.Height, canvas =>
    {
        using var light = new SKPaint { BlendMode = SKBlendMode.Overlay };
        using var soft = SKImageFilter.CreateBlur(Softness, Softness);
        using var inside = new SKPaint { BlendMode = SKBlendMode.DstOut, ImageFilter = soft };
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        canvas.DrawImage(layer, 0, 0, SKSamplingOptions.Default);
        canvas.SaveLayer(light);
        canvas.DrawColor(Colour);
        canvas.SaveLayer(inside);
        canvas.Concat(place);
        canvas.Translate(X, Y);
        drawWhole(canvas);
        canvas.Restore();
        canvas.DrawImage(layer, 0, 0, SKSamplingOptions.Default, within);
        canvas.Restore();
    });
}
