using SkiaSharp;

namespace Quorvin.Characters;

/// A light from one side that shows on the outline. X and Y are the width of the lit edge, in the kit's units.
public sealed record Backlight(SKColor Color, float X, float Y)
{
    const float Softness = 2.5f;

    /// Lights one layer. The drawing has to be that of the whole person. Dark lines stay dark.
    public SKImage Draw(SKImage layer, SKMatrix place, Action<SKCanvas> drawWhole) => Pixels.Paint(layer.Width, layer.Height, canvas =>
    {
        using var light = new SKPaint { BlendMode = SKBlendMode.Overlay };
        using var soft = SKImageFilter.CreateBlur(Softness, Softness);
        using var inside = new SKPaint { BlendMode = SKBlendMode.DstOut, ImageFilter = soft };
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        canvas.DrawImage(layer, 0, 0, SKSamplingOptions.Default);
        canvas.SaveLayer(light);
        canvas.DrawColor(Color);
        canvas.SaveLayer(inside);
        canvas.Concat(place);
        canvas.Translate(X, Y);
        drawWhole(canvas);
        canvas.Restore();
        canvas.DrawImage(layer, 0, 0, SKSamplingOptions.Default, within);
        canvas.Restore();
    });
}
