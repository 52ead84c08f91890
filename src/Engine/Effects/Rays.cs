using System.Collections.Concurrent;
using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Rotating rays of light around a bright center. They are cut out of a picture that doesn't rotate itself, because without a
/// graphics card, rotating a picture takes ten times as long.
public sealed class Rays : Visual
{
    const int Count = 18, Detail = 512, Steps = 48;
    const float Rim = 0.98f, Glow = 0.59f;

    /// The first and last angle of each ray in its part of the circle, in degrees. No edge is horizontal, because it would look
    /// like a horizon.
    static readonly (float From, float To)[] Pair = [(4, 13.2f), (13.8f, 17.2f)];

    static readonly SKPath Outline = Cut(), Circle = Round();
    static readonly Picture Middle = Fading("glow", SKColors.White, GlowAt);
    static readonly ConcurrentDictionary<SKColor, Picture> Lights = [];

    readonly SKPaint paint = new() { IsAntialias = true }, fade = new();

    protected internal override Task Prepare(Vector2 size) => Task.WhenAll(Light.Prepare(new(Detail)), Middle.Prepare(new(Detail)));

    /// The glow above them adds light, so transparent rays are reduced by the same amount. Both together are as bright as if they
    /// were drawn first and then faded.
    Picture Light => Lights.GetOrAdd(Color, static color => Fading("rays", color.WithAlpha(255), radius =>
    {
        float seen = color.Alpha / 255f, glow = GlowAt(radius * Rim / Glow);
        return seen * Falling(radius, 0.45f, 0.35f) * (1 - glow) / (1 - seen * glow);
    }));

    static float GlowAt(float radius) => Falling(radius, 0.5f, 0.25f);

    static float Falling(float radius, float share, float at) =>
        radius < at ? float.Lerp(0.9f, share, radius / at) : radius < 1 ? float.Lerp(share, 0, (radius - at) / (1 - at)) : 0;

    static SKPath Cut()
    {
        using var rays = new SKPathBuilder();
        for (int i = 0; i < Count; i++)
            foreach (var (from, to) in Pair)
                rays.AddPoly([default, At(i, from), At(i, to)], close: true);
        return rays.Detach();

        static SKPoint At(int number, float degrees)
        {
            var (sin, cos) = MathF.SinCos((number * 360f / Count + degrees) * MathF.PI / 180);
            return new(Rim * cos, Rim * sin);
        }
    }

    static SKPath Round()
    {
        using var circle = new SKPathBuilder();
        circle.AddCircle(0, 0, Glow);
        return circle.Detach();
    }

    // A circle that is brightest in its center.
    static Picture Fading(string name, SKColor color, Func<float, float> alphaAt) => new(name, new(Detail),
        (width, height) => Pixels.Paint(width, height, canvas =>
    {
        float[] radii = [.. Enumerable.Range(0, Steps + 1).Select(step => (float)step / Steps)];
        using var light = SKShader.CreateRadialGradient(new(width / 2f, height / 2f), width / 2f,
            [.. radii.Select(radius => color.WithAlpha((byte)(255 * alphaAt(radius))))],
            radii, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light };
        canvas.DrawPaint(paint);
    }));

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        var matrix = canvas.TotalMatrix;
        var middle = matrix.MapPoint(size.X / 2, size.Y / 2);
        var across = matrix.MapVector(size.X / 2, 0);
        int before = canvas.Save();
        canvas.SetMatrix(SKMatrix.CreateScaleTranslation(across.Length, across.Length, middle.X, middle.Y));
        fade.Color = SKColors.Black.Faded(alpha);
        if (alpha < 1) canvas.SaveLayer(SKRect.Create(-Rim, -Rim, 2 * Rim, 2 * Rim), fade);     // otherwise the glow would be too bright
        using var turned = new SKPath();
        Outline.Transform(SKMatrix.CreateRotation(MathF.Atan2(across.Y, across.X)), turned);
        Shine(canvas, Light, turned, Rim, 255);
        Shine(canvas, Middle, Circle, Glow, Color.Alpha);
        canvas.RestoreToCount(before);
    }

    void Shine(SKCanvas canvas, Picture light, SKPath through, float radius, byte alpha)
    {
        if (light.ImageFor(new(Detail)) is not { } image) return;
        using var shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Nearest),
            SKMatrix.CreateScaleTranslation(2 * radius / Detail, 2 * radius / Detail, -radius, -radius));
        (paint.Shader, paint.Color) = (shader, SKColors.Black.WithAlpha(alpha));
        canvas.DrawPath(through, paint);
        paint.Shader = null;
    }
}
