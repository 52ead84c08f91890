/*
 * Draws a wall as a grid of uneven four-sided pieces that shrink and move outward as Spread grows.
 * OnCreated fixes the corners once, as fractions of the size, and Draw scales them to the current
 * size. Neighbours share corners, so the pieces fit together at 0.
 */
using System.Numerics;
using SkiaSharp;

namespace Quorvin.GUI;

/// A wall that breaks into pieces, which fly apart.
public sealed class Shards : Visual
{
    const int Columns = 9, Rows = 6;
    /// <summary>
    /// Uneven stays below 0.5 so that neighbouring corners can't swap places: at 0.38 they keep at
    /// least 0.24 of a cell between them.
    /// </summary>
    const float Uneven = 0.38f, Flight = 900;

    readonly SKPaint paint = new() { IsAntialias = true };
    readonly Vector2[,] corners = new Vector2[Columns + 1, Rows + 1];

    [Layout] public Fill Fill { get; set => Set(ref field, value); } = SKColors.White;

    /// The progress of the animation: at 0 the wall is whole.
    [Layout] public float Spread { get; set => Set(ref field, value); }

    protected override void OnCreated()
    {
        // The fixed seed gives the same cracks each time.
        var random = new Random(7);
        for (int x = 0; x <= Columns; x++)
            for (int y = 0; y <= Rows; y++)
                corners[x, y] = new((x + Shift(x, Columns)) / Columns, (y + Shift(y, Rows)) / Rows);

        // Corners on the rim aren't shifted, so the whole wall fills its rectangle.
        float Shift(int place, int last) => place == 0 || place == last ? 0 : Uneven * (2 * random.NextSingle() - 1);
    }

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        Fill.Prepare(paint, SKRect.Create(size.X, size.Y), alpha);
        for (int x = 0; x < Columns; x++)
            for (int y = 0; y < Rows; y++)
                DrawPiece(canvas, size, [corners[x, y], corners[x + 1, y], corners[x + 1, y + 1], corners[x, y + 1]]);
        paint.Shader = null;
    }

    void DrawPiece(SKCanvas canvas, Vector2 size, Vector2[] piece)
    {
        Vector2 middle = (piece[0] + piece[1] + piece[2] + piece[3]) / 4 * size, away = middle - size / 2;
        // The square makes the flight start slowly: 100 units at a Spread of 1/3, when the pieces
        // have shrunk to 65%, but 900 at 1.
        var place = middle + Vector2.Normalize(away) * Spread * Spread * Flight;
        // The cracks open before the pieces fly apart.
        float left = 1 - 0.35f * MathF.Min(1, Spread * 3);
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. piece.Select(corner => place + left * (corner * size - middle)).Select(corner => new SKPoint(corner.X, corner.Y))], close: true);
        using var path = builder.Detach();
        canvas.DrawPath(path, paint);
    }
}
