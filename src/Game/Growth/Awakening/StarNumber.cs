/*
 * Draws a number as constellations that appear as Drawn goes from 0 to 1. Draw centers the decimal
 * digits, scales the points of each one from Digits by the height, and hands them to Join for the
 * lines and to Shine for the stars. The two paints are shared by all strokes, so each helper sets
 * the color, and Join the width too, right before it draws.
 */
using System.Numerics;
using SkiaSharp;

namespace Quorvin.GUI;

/// A number in the night sky: its stars light up and are joined by lines, like a constellation.
public sealed class StarNumber : Visual
{
    /// <summary>
    /// All three are shares of the height. Digits start 0.8 apart and are 0.56 wide, which leaves a
    /// gap of 0.24, and a full star has a radius of 0.07.
    /// </summary>
    const float DigitWidth = 0.56f, Step = 0.8f, StarSize = 0.07f;

    /// From (0, 0) at the upper left to the width of a digit and 1.
    static readonly Vector2[][] Digits =
    [
        [new(0.28f, 0), new(0.04f, 0.2f), new(0, 0.55f), new(0.12f, 0.9f), new(0.3f, 1), new(0.5f, 0.82f), new(0.56f, 0.4f), new(0.48f, 0.1f), new(0.28f, 0)],
        [new(0.1f, 0.2f), new(0.34f, 0), new(0.32f, 0.52f), new(0.34f, 1)],
        [new(0.02f, 0.18f), new(0.26f, 0), new(0.54f, 0.16f), new(0.48f, 0.44f), new(0, 1), new(0.56f, 0.96f)],
        [new(0.02f, 0.06f), new(0.52f, 0.02f), new(0.24f, 0.42f), new(0.54f, 0.62f), new(0.42f, 0.94f), new(0, 0.96f)],
        [new(0.4f, 1), new(0.42f, 0), new(0, 0.66f), new(0.56f, 0.68f)],
        [new(0.52f, 0), new(0.08f, 0.04f), new(0.04f, 0.44f), new(0.42f, 0.42f), new(0.56f, 0.7f), new(0.34f, 0.98f), new(0, 0.94f)],
        [new(0.46f, 0), new(0.1f, 0.38f), new(0, 0.74f), new(0.24f, 1), new(0.54f, 0.8f), new(0.42f, 0.5f), new(0.06f, 0.58f)],
        [new(0, 0.04f), new(0.56f, 0), new(0.34f, 0.48f), new(0.2f, 1)],
        [new(0.28f, 0.46f), new(0.06f, 0.22f), new(0.28f, 0), new(0.5f, 0.2f), new(0.28f, 0.46f), new(0, 0.76f), new(0.28f, 1), new(0.56f, 0.76f),
            new(0.28f, 0.46f)],
        [new(0.54f, 0.38f), new(0.3f, 0.52f), new(0.04f, 0.4f), new(0.06f, 0.1f), new(0.34f, 0), new(0.54f, 0.14f), new(0.54f, 0.38f), new(0.46f, 0.74f),
            new(0.2f, 1)],
    ];

    readonly SKPaint line = new() { IsAntialias = true, IsStroke = true, StrokeCap = SKStrokeCap.Round };
    readonly SKPaint star = new() { IsAntialias = true };

    /// <summary>
    /// Must not be negative: Draw uses each character as an index into Digits, and a minus sign has
    /// no figure there.
    /// </summary>
    [Layout] public int Number { get; set => Set(ref field, value); }

    /// The progress of the drawing. The first half lights the stars, the second one joins them.
    [Layout] public float Drawn { get; set => Set(ref field, value); } = 1;

    protected override float Bleed => 30;

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        string digits = $"{Number}";
        // The last digit counts with its own width, not a full step. For 12 in an area of 200 by
        // 100, the digits take 136, so they start at 32 and 112.
        float unit = size.Y, left = (size.X - unit * (Step * (digits.Length - 1) + DigitWidth)) / 2;
        foreach (var (i, digit) in digits.Index())
        {
            var places = Array.ConvertAll(Digits[digit - '0'], at => new SKPoint(left + unit * (Step * i + at.X), unit * at.Y));
            // The share is 0 or less until Drawn passes 0.5, and 1 at the end. Lines come before
            // the stars, so the stars cover their ends.
            Join(canvas, places, 2 * Drawn - 1, unit, alpha);
            // Stars light up one after another. In a digit of 4 points, the last one starts at
            // about 0.26 of Drawn and is full at about 0.39. The delay stays below 0.7, so every
            // star is full before the lines begin at 0.5.
            foreach (var (k, place) in places.Index())
                Shine(canvas, place, unit * StarSize * Math.Clamp((2 * Drawn - 0.7f * k / places.Length) * 4, 0, 1), alpha);
        }
    }

    void Join(SKCanvas canvas, SKPoint[] places, float share, float unit, float alpha)
    {
        // Counts the joined segments, with a fraction for the one in progress. With 4 points and a
        // share of 0.5 it is 1.5: the first segment is whole and the second reaches its middle.
        // The limit of one less than the points keeps k + 1 within the array.
        float steps = Math.Clamp(share, 0, 1) * (places.Length - 1);
        for (int k = 0; k < steps; k++)
        {
            float part = Math.Min(1, steps - k);
            var end = new SKPoint(places[k].X + (places[k + 1].X - places[k].X) * part, places[k].Y + (places[k + 1].Y - places[k].Y) * part);
            // The wide, translucent glow goes first, so the thin bright line lies on top of it.
            foreach (var (width, color) in new[] { (0.07f, new SKColor(0x8F, 0xD0, 0xFA, 0x50)), (0.018f, new SKColor(0xEA, 0xF7, 0xFF)) })
            {
                (line.StrokeWidth, line.Color) = (unit * width, color.Faded(alpha));
                canvas.DrawLine(places[k], end, line);
            }
        }
    }

    // A star with four thin points.
    void Shine(SKCanvas canvas, SKPoint at, float radius, float alpha)
    {
        // The star is not lit yet.
        if (radius <= 0) return;
        using var path = new SKPathBuilder();
        path.MoveTo(at.X, at.Y - radius);
        // From the top, the curves go to the right, bottom and left points and back. Each one
        // bends towards the center, which makes the sides hollow and the points thin.
        foreach (var (x, y) in new[] { (radius, 0f), (0f, radius), (-radius, 0f), (0f, -radius) }) path.QuadTo(at.X, at.Y, at.X + x, at.Y + y);
        using var shape = path.Detach();
        star.Color = new SKColor(0xFF, 0xF6, 0xCF).Faded(alpha);
        canvas.DrawPath(shape, star);
        canvas.DrawCircle(at, radius * 0.3f, star);
    }
}
