/*
 * Draws a line from the center of the cell for each direction that isn't hidden, 60 degrees apart.
 * Activate stores the status of a direction, and Draw paints from these stored values.
 */
using System.Numerics;
using SkiaSharp;

namespace Quorvin.Scene.TacticsTree;

/// The lines from the center of a cell to its neighbors.
public sealed class TacticsConnector : Visual
{
    public enum Status { Hidden, Deactivated, Activated }

    readonly SKPaint paint = new() { IsAntialias = true, IsStroke = true, StrokeCap = SKStrokeCap.Round };
    /// <summary>
    /// Hidden is the zero value, so no line shows until Activate is called for its direction.
    /// </summary>
    readonly Status[] statusCache = new Status[Enum.GetValues<LineDirection>().Length];

    /// The distance to the center of the next cell.
    [Layout] readonly float length;
    [Layout] readonly float width = 8, rim = 3;
    [Layout] readonly SKColor activatedColor, deactivatedColor;

    protected override float Bleed => length + width / 2 + rim;

    public void Activate(LineDirection direction, Status status) => Set(ref statusCache[(int)direction], status);

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        // White goes first, for all lines: 8 + 2 * 3 = 14 wide under a colored 8 leaves a rim of 3
        // on each side, and no rim covers a neighbor's color.
        DrawLines(canvas, size / 2, width + 2 * rim, _ => SKColors.White.Faded(alpha));
        DrawLines(canvas, size / 2, width, status => (status == Status.Activated ? activatedColor : deactivatedColor).Faded(alpha));
    }

    void DrawLines(SKCanvas canvas, Vector2 from, float thickness, Func<Status, SKColor> color)
    {
        paint.StrokeWidth = thickness;
        foreach (var (direction, status) in statusCache.Index())
        {
            if (status == Status.Hidden) continue;
            // Direction 1 is 60 degrees: half the length to the right and about 0.87 of it up. The
            // sine is subtracted below because the canvas counts Y downward.
            var (sine, cosine) = MathF.SinCos(direction * MathF.PI / 3);
            paint.Color = color(status);
            canvas.DrawLine(from.X, from.Y, from.X + length * cosine, from.Y - length * sine, paint);
        }
    }
}
