/*
 * Draws rain as short slanted lines. OnEnabled scatters the drops as fractions of the box, OnFrame
 * advances one fall distance shared by them all, and Draw derives each position from the two, so
 * the drops themselves stay unchanged.
 */
using System.Numerics;
using SkiaSharp;

namespace Quorvin;

/// Rain over the whole box.
public sealed class Rain : Visual
{
    const float Slant = 0.06f;

    readonly SKPaint paint = new() { IsAntialias = true, StrokeWidth = 1.5f, StrokeCap = SKStrokeCap.Round };
    (Vector2 Place, float Nearness)[] drops = [];
    float fallen;

    public Rain() => Target = false;

    /// How many drops are in the air.
    [Layout] public int MaxOfVertices { get; set; } = 256;

    /// Heights of the box that the nearest drops fall in a second.
    [Layout] public float DropSpeed { get; set; } = 1.6f;

    /// <summary>
    /// Nearness runs from 0.4 to just below 1 and scales a drop's speed, length and opacity. A new
    /// MaxOfVertices takes effect the next time this runs.
    /// </summary>
    protected override void OnEnabled() =>
        drops = [.. Enumerable.Range(0, MaxOfVertices).Select(_ => (new Vector2(Next(), Next()), 0.4f + 0.6f * Next()))];

    static float Next() => World.Current.Random.NextSingle();

    protected override void OnFrame()
    {
        fallen += DropSpeed * World.Delta;
        Changed();
    }

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        foreach (var (place, nearness) in drops)
        {
            float length = size.Y * 0.07f * nearness;
            // The remainder brings a drop back to the top: place.Y 0.5, fallen 1 and nearness 0.8
            // give 1.3, which becomes 0.3. The path runs from -length to size.Y, so drops appear
            // and vanish outside the box.
            float y = (place.Y + fallen * nearness) % 1 * (size.Y + length) - length;
            float x = place.X * size.X * (1 + Slant) - y * Slant;
            paint.Color = Colour.WithAlpha((byte)(Colour.Alpha * alpha * 0.5f * nearness));
            canvas.DrawLine(x, y, x - length * Slant, y + length, paint);
        }
    }
}
