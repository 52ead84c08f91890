using SkiaSharp;

namespace Quorvin.Characters;

/// Somebody against the light: her outline shines, what she wears can be guessed, and her face is in the dark.
static class Silhouette
{
    // How much of light and dark is left in her shadow.
    const float Seen = 0.16f;

    // In the kit's units: the light that comes round her edges, and the middle of her face above her neck.
    const float Rim = 6, Face = 92, Reach = 178;

    // An edge that is blurred would have half the light only.
    const float Strength = 2.3f;

    static readonly SKColor RimColour = new(214, 236, 255);

    /// <param name="camera">From the canvas to the picture.</param>
    public static SKImage Draw(SKImage layer, SKColor colour, SKMatrix camera, SKPoint neck, float size) => Pixels.Paint(layer.Width, layer.Height, canvas =>
    {
        float rim = Rim * camera.ScaleX;
        using var shade = SKColorFilter.CreateColorMatrix(Shading(colour));
        using var dark = new SKPaint { ColorFilter = shade };
        using var hidden = new SKPaint
        {
            BlendMode = SKBlendMode.SrcATop,
            Shader = SKShader.CreateRadialGradient(new(neck.X, neck.Y - Face * size), Reach * size, [colour, colour, colour.WithAlpha(0)], [0, 0.5f, 1],
                SKShaderTileMode.Clamp, camera),
        };
        using var soft = SKImageFilter.CreateBlur(rim, rim);
        using var inside = new SKPaint { BlendMode = SKBlendMode.DstOut, ImageFilter = soft };
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        using var strong = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, Strength, 0]);
        using var light = new SKPaint { BlendMode = SKBlendMode.SrcATop, ColorFilter = strong };
        canvas.DrawImage(layer, 0, 0, SKSamplingOptions.Default, dark);
        canvas.DrawPaint(hidden);
        canvas.SaveLayer(light);
        canvas.DrawColor(RimColour);
        canvas.DrawImage(layer, 0, 0, SKSamplingOptions.Default, inside);
        canvas.DrawImage(layer, 0, 0, SKSamplingOptions.Default, within);
        canvas.Restore();
    });

    static float[] Shading(SKColor colour)
    {
        const float Red = 0.3f * Seen, Green = 0.59f * Seen, Blue = 0.11f * Seen, Cool = 1.5f;
        return
        [
            Red, Green, Blue, 0, colour.Red / 255f,
            Red, Green, Blue, 0, colour.Green / 255f,
            Red * Cool, Green * Cool, Blue * Cool, 0, colour.Blue / 255f,
            0, 0, 0, 1, 0,
        ];
    }
}
