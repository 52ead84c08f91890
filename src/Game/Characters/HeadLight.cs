using SkiaSharp;

namespace Quorvin.Characters;

/// Light from the upper left, and shadow on the other side. Without it, a large head would look flat.
static class HeadLight
{
    // Relative to the neck, in the kit's units.
    const float Left = -130, Above = -290, Reach = 1350;

    // Far below her head there is no shadow.
    static readonly SKColor[] Colors =
        [new(255, 240, 205, 200), new(255, 240, 205, 0), new(48, 32, 80, 0), new(48, 32, 80, 165), new(48, 32, 80, 140), new(48, 32, 80, 48)];
    static readonly float[] Stops = [0, 0.14f, 0.167f, 0.333f, 0.5f, 1];

    /// <param name="camera">Converts the canvas to the picture.</param>
    public static SKImage Draw(SKImage layer, SKMatrix camera, SKPoint neck, float size) => Pixels.Paint(layer.Width, layer.Height, canvas =>
    {
        using var light = new SKPaint { BlendMode = SKBlendMode.SoftLight };
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        using var round = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(new(neck.X + Left * size, neck.Y + Above * size), Reach * size, Colors, Stops,
                SKShaderTileMode.Clamp, camera),
        };
        canvas.DrawImage(layer, 0, 0, SKSamplingOptions.Default);
        canvas.SaveLayer(light);
        canvas.DrawPaint(round);
        canvas.DrawImage(layer, 0, 0, SKSamplingOptions.Default, within);
        canvas.Restore();
    });
}
