using SkiaSharp;

namespace Quorvin.Characters;

/// Somebody against the light: her outline shines, what she wears can be guessed, and her face is in the dark.
static class Silhouette
{
    // How much of light and dark is left in her shadow.
    const float Seen = 0.16f;

    // In the kit's units: the light that comes round her edges, and the middle of her face above her neck.
    const float Rim = 3, Face = 92, Reach = 178;

    // Between hair and hand one would see holes, not her. Half of the widest that is closed.
    const float Gap = 2;

    // An edge that is blurred would have half the light only.
    const float Strength = 2.3f;

    static readonly SKColor RimColour = new(214, 236, 255);

    /// <param name="colour">Of the shadow. The clearer it is, the more her own colours shine through.</param>
    /// <param name="camera">From the canvas to the picture.</param>
    public static SKImage Draw(SKImage layer, SKColor colour, SKMatrix camera, SKPoint neck, float size)
    {
        using var closed = Close(layer, colour.WithAlpha(255), Gap * camera.ScaleX);
        return Light(closed, colour, camera, neck, size);
    }

    static SKImage Close(SKImage layer, SKColor colour, float gap) => Pixels.Paint(layer.Width, layer.Height, canvas =>
    {
        using var wider = SKImageFilter.CreateDilate(gap, gap);
        using var closed = SKImageFilter.CreateErode(gap, gap, wider);
        using var plain = SKColorFilter.CreateBlendMode(colour, SKBlendMode.SrcIn);
        using var below = new SKPaint { ImageFilter = closed, ColorFilter = plain };
        canvas.DrawImage(layer, 0, 0, SKSamplingOptions.Default, below);
        canvas.DrawImage(layer, 0, 0, SKSamplingOptions.Default);
    });

    static SKImage Light(SKImage layer, SKColor colour, SKMatrix camera, SKPoint neck, float size) => Pixels.Paint(layer.Width, layer.Height, canvas =>
    {
        float rim = Rim * camera.ScaleX;
        var face = colour.WithAlpha((byte)Math.Max(0, colour.Alpha * 2 - 255));     // in a clear shadow one knows her
        using var shade = SKColorFilter.CreateColorMatrix(Shading(colour));
        using var dark = new SKPaint { ColorFilter = shade };
        using var hidden = new SKPaint
        {
            BlendMode = SKBlendMode.SrcATop,
            Shader = SKShader.CreateRadialGradient(new(neck.X, neck.Y - Face * size), Reach * size, [face, face, face.WithAlpha((byte)(face.Alpha * 0.75f)), face.WithAlpha((byte)(face.Alpha * 0.24f)), face.WithAlpha(0)], [0, 0.42f, 0.62f, 0.82f, 1],
                SKShaderTileMode.Clamp, camera),
        };
        using var soft = SKImageFilter.CreateBlur(rim, rim, SKShaderTileMode.Clamp);      // where the picture ends there is no edge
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
        const float Cool = 1.5f;
        float dark = colour.Alpha / 255f, own = 1 - dark, seen = Seen * dark;
        float red = 0.3f * seen, green = 0.59f * seen, blue = 0.11f * seen;
        return
        [
            own + red, green, blue, 0, dark * colour.Red / 255f,
            red, own + green, blue, 0, dark * colour.Green / 255f,
            red * Cool, green * Cool, own + blue * Cool, 0, dark * colour.Blue / 255f,
            0, 0, 0, 1, 0,
        ];
    }
}
