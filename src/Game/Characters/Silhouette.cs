using SkiaSharp;

namespace Quorvin.Characters;

/// A person against the light: dark, with a shining outline.
static class Silhouette
{
    // How much light and shadow is visible through a translucent silhouette.
    const float Seen = 0.16f;

    // In the kit's units: the width of the lit edge, and of the glow around it.
    const float Rim = 3, Glow = 26;

    // Small gaps, such as between hair and hand, would look like holes and are closed. This is half the width of the largest.
    const float Gap = 2;

    // Makes up for the blur, which halves the light at the edge.
    const float Strength = 2.3f;

    static readonly SKColor RimColor = new(214, 236, 255), GlowColor = new(74, 122, 214, 150);

    /// <param name="color">The color of the silhouette. The more transparent it is, the more of her own colors is visible.</param>
    /// <param name="scale">Converts the canvas to the picture.</param>
    public static SKImage Draw(SKImage layer, SKColor color, float scale)
    {
        using var closed = Close(layer, color.WithAlpha(255), Gap * scale);
        return Light(closed, color, scale);
    }

    static SKImage Close(SKImage layer, SKColor color, float gap) => Pixels.Paint(layer.Width, layer.Height, canvas =>
    {
        using var wider = SKImageFilter.CreateDilate(gap, gap);
        using var closed = SKImageFilter.CreateErode(gap, gap, wider);
        using var plain = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
        using var below = new SKPaint { ImageFilter = closed, ColorFilter = plain };
        canvas.DrawImage(layer, 0, 0, SKSamplingOptions.Default, below);
        canvas.DrawImage(layer, 0, 0, SKSamplingOptions.Default);
    });

    static SKImage Light(SKImage layer, SKColor color, float scale) => Pixels.Paint(layer.Width, layer.Height, canvas =>
    {
        using var shade = SKColorFilter.CreateColorMatrix(Shading(color));
        using var dark = new SKPaint { ColorFilter = shade };
        canvas.DrawImage(layer, 0, 0, SKSamplingOptions.Default, dark);
        Edge(canvas, layer, Glow * scale, GlowColor);
        Edge(canvas, layer, Rim * scale, RimColor);
    });

    // Her shape minus a blurred copy of it leaves the edge.
    static void Edge(SKCanvas canvas, SKImage layer, float width, SKColor color)
    {
        using var soft = SKImageFilter.CreateBlur(width, width, SKShaderTileMode.Clamp);      // no edge where the picture is cut off
        using var inside = new SKPaint { BlendMode = SKBlendMode.DstOut, ImageFilter = soft };
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        using var strong = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, Strength, 0]);
        using var light = new SKPaint { BlendMode = SKBlendMode.SrcATop, ColorFilter = strong };
        canvas.SaveLayer(light);
        canvas.DrawColor(color);
        canvas.DrawImage(layer, 0, 0, SKSamplingOptions.Default, inside);
        canvas.DrawImage(layer, 0, 0, SKSamplingOptions.Default, within);
        canvas.Restore();
    }

    static float[] Shading(SKColor color)
    {
        const float Cool = 1.5f;
        float dark = color.Alpha / 255f, own = 1 - dark, seen = Seen * own;
        float red = 0.3f * seen, green = 0.59f * seen, blue = 0.11f * seen;
        return
        [
            own + red, green, blue, 0, dark * color.Red / 255f,
            red, own + green, blue, 0, dark * color.Green / 255f,
            red * Cool, green * Cool, own + blue * Cool, 0, dark * color.Blue / 255f,
            0, 0, 0, 1, 0,
        ];
    }
}
