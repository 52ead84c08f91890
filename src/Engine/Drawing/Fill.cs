using System.Text.Json;
using SkiaSharp;

namespace Quorvin.Engine;

/// One colour or a gradient: "ink.navy", "#FFD25E,#FFAE1C", "gradient.panel". It runs downwards unless "right" or
/// "corner" stands behind it.
public sealed class Fill
{
    readonly SKColor[] colours;
    readonly SKPoint direction;
    SKShader? gradient;
    SKRect drawn;

    public Fill(SKColor[] colours, SKPoint direction = default) =>
        (this.colours, this.direction) = (colours, direction == default ? new(0, 1) : direction);

    public SKColor First => colours[0];
    public bool IsClear => Array.TrueForAll(colours, colour => colour.Alpha == 0);

    public static implicit operator Fill(SKColor colour) => new([colour]);

    public static Fill Parse(string text)
    {
        var (name, way) = text.Split(' ') is [var first, var second] ? (first, second) : (text, "down");
        string[] stops = Theme.Find(name) is { ValueKind: JsonValueKind.Array } token
            ? [.. token.EnumerateArray().Select(c => c.GetString()!)]
            : name.Split(',');
        return new(Array.ConvertAll(stops, Theme.Colour), way switch
        {
            "down" => new(0, 1),
            "right" => new(1, 0),
            "corner" => new(1, 1),
            _ => throw new FormatException($"a gradient runs 'right' or to the 'corner', not '{way}'"),
        });
    }

    /// Makes the paint colour a box.
    public void Prepare(SKPaint paint, in SKRect box, float alpha)
    {
        if (colours.Length == 1)
        {
            (paint.Shader, paint.Color) = (null, colours[0].Faded(alpha));
            return;
        }
        if (gradient == null || drawn != box)
        {
            gradient?.Dispose();
            var end = new SKPoint(box.Left + box.Width * direction.X, box.Top + box.Height * direction.Y);
            (gradient, drawn) = (SKShader.CreateLinearGradient(box.Location, end, colours, SKShaderTileMode.Clamp), box);
        }
        (paint.Shader, paint.Color) = (gradient, SKColors.Black.Faded(alpha));
    }
}
