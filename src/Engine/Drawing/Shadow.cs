using System.Collections.Concurrent;
using SkiaSharp;

namespace Quorvin.Engine;

/// A soft shadow, by its name in the theme ("panel", "button", "dialog") or by its offset, the width of its soft edge and its
/// color: "5:14:ink.navyDeep/40".
public sealed class Shadow(SKColor color, float drop, float sigma)
{
    static readonly ConcurrentDictionary<string, Shadow> Known = [];
    readonly SKPaint paint = new() { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, sigma) };

    public static Shadow Parse(string name)
    {
        if (Known.TryGetValue(name, out var known)) return known;
        if (name.Split(':') is [var y, var blur, var tint]) return Known[name] = new(Theme.Color(tint), Values.Number(y), Values.Number(blur) / 2);
        string path = "shadow." + name;
        var token = Theme.Find(path) ?? throw new FormatException($"there is no shadow '{name}'");
        var color = Theme.Color(token.GetProperty("color").GetString()!).Faded(Theme.Number(path + ".opacity", 1));
        return Known[name] = new(color, Theme.Number(path + ".y"), Theme.Number(path + ".blur") / 2);
    }

    public float Reach => Math.Abs(drop) + sigma * 3;

    public void Draw(SKCanvas canvas, SKPath outline, float alpha)
    {
        paint.Color = color.Faded(alpha);
        canvas.Translate(0, drop);
        // Soft edges of round rectangles are cached; those of other paths are drawn each time.
        using var round = outline.GetRoundRect();
        if (round != null) canvas.DrawRoundRect(round, paint);
        else canvas.DrawPath(outline, paint);
        canvas.Translate(0, -drop);
    }
}
