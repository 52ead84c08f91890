using System.Text.Json;
using SkiaSharp;

namespace Quorvin.Engine;

/// One color or a gradient: "ink.navy", "#FFD25E,#FFAE1C", "gradient.panel". It runs downwards unless "right" or "corner" is
/// added.
public sealed class Fill
{
    const int Steps = 512, SlantSteps = 128, LargeSlant = 1 << 17;

    readonly SKColor[] colors;
    readonly SKPoint direction;
    SKImage? strip;
    SKShader? gradient;
    SKRect drawn;

    public Fill(SKColor[] colors, SKPoint direction = default) =>
        (this.colors, this.direction) = (colors, direction == default ? new(0, 1) : direction);

    public SKColor First => colors[0];
    public bool IsClear => Array.TrueForAll(colors, color => color.Alpha == 0);
    public bool IsSolid => Array.TrueForAll(colors, color => color.Alpha == 255);

    /// The same fill with other colors.
    public Fill With(Converter<SKColor, SKColor> change) => new(Array.ConvertAll(colors, change), direction);

    public static implicit operator Fill(SKColor color) => new([color]);

    public static Fill Parse(string text)
    {
        var (name, way) = text.Split(' ') is [var first, var second] ? (first, second) : (text, "down");
        string[] stops = Theme.Find(name) is { ValueKind: JsonValueKind.Array } token
            ? [.. token.EnumerateArray().Select(c => c.GetString()!)]
            : name.Split(',');
        return new(Array.ConvertAll(stops, Theme.Color), way switch
        {
            "down" => new(0, 1),
            "right" => new(1, 0),
            "corner" => new(1, 1),
            _ => throw new FormatException($"a gradient runs 'right' or to the 'corner', not '{way}'"),
        });
    }

    /// Sets up the paint for a box.
    public void Prepare(SKPaint paint, in SKRect box, float alpha)
    {
        if (colors.Length == 1)
        {
            (paint.Shader, paint.Color) = (null, colors[0].Faded(alpha));
            return;
        }
        if (gradient == null || drawn != box)
        {
            gradient?.Dispose();
            (gradient, drawn) = (Stretch(box), box);
        }
        (paint.Shader, paint.Color) = (gradient, SKColors.Black.Faded(alpha));
    }

    // Without a graphics card, stretching a strip of colors over the box is twenty times as fast as a gradient, which is
    // calculated for each pixel. A diagonal gradient needs a small picture of the box, which pays off for large boxes.
    SKShader Stretch(in SKRect box)
    {
        bool isSlanted = direction is { X: not 0, Y: not 0 };
        if (isSlanted && box.Width * box.Height < LargeSlant) return Gradient(box);
        if (isSlanted)
        {
            strip?.Dispose();
            strip = MakeStrip(box, SlantSteps);
        }
        strip ??= MakeStrip(SKRect.Create(Steps, Steps), Steps);
        return strip.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear),
            SKMatrix.CreateScaleTranslation(box.Width / strip.Width, box.Height / strip.Height, box.Left, box.Top));
    }

    SKShader Gradient(in SKRect box) => SKShader.CreateLinearGradient(
        box.Location, new(box.Left + box.Width * direction.X, box.Top + box.Height * direction.Y), colors, SKShaderTileMode.Clamp);

    SKImage MakeStrip(in SKRect box, int steps)
    {
        var alpha = Array.TrueForAll(colors, color => color.Alpha == 255) ? SKAlphaType.Opaque : SKAlphaType.Premul;
        var info = new SKImageInfo(direction.X > 0 ? steps : 1, direction.Y > 0 ? steps : 1, SKImageInfo.PlatformColorType, alpha);
        using var surface = SKSurface.Create(info);
        using var shader = Gradient(box);
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.Src };
        surface.Canvas.Scale(info.Width / box.Width, info.Height / box.Height);
        surface.Canvas.Translate(-box.Left, -box.Top);
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }
}
