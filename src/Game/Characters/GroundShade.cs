/*
 * Draws a flat ellipse that fades out towards its rim, by stretching one shared unit circle to the
 * requested place and radii.
 */
using System.Numerics;
using SkiaSharp;

namespace Quorvin.Characters;

/// The soft shadow below a small figure. Without it she would seem to float.
static class GroundShade
{
    // As fractions of her picture.
    const float Ground = 0.948f, Width = 0.27f, Height = 0.034f;

    static readonly SKColor Color = new(42, 24, 72, 125);

    static readonly SKPaint Paint = new()
    {
        IsAntialias = true,
        Shader = SKShader.CreateRadialGradient(new(0, 0), 1, [Color, Color.WithAlpha(95), Color.WithAlpha(0)], [0, 0.55f, 1], SKShaderTileMode.Clamp),
    };

    /// <summary>
    /// Both radii follow the width: a picture of 100 by 200 gets radii of 27 and 3.4 around (50,
    /// 189.6).
    /// </summary>
    public static void Draw(SKCanvas canvas, Vector2 size, float alpha) =>
        Draw(canvas, new(size.X / 2, size.Y * Ground), new(size.X * Width, size.Y * Height), alpha);

    public static void Draw(SKCanvas canvas, Vector2 middle, Vector2 radius, float alpha)
    {
        // The shader supplies the colors, so only the alpha of this white matters.
        Paint.Color = SKColors.White.Faded(alpha);
        int saved = canvas.Save();
        canvas.Translate(middle.X, middle.Y);
        canvas.Scale(radius.X, radius.Y);
        canvas.DrawCircle(0, 0, 1, Paint);
        canvas.RestoreToCount(saved);
    }
}
