namespace Quorvin.Match.AtBatDrama;

using System.Numerics;
using SkiaSharp;

/// Lamps that fill from below, each for two in a hundred. One of them is drawn.
public sealed class GridCells : Visual
{
    public const int Width = 7, Count = Width * Width;

    const float Gap = 5, LitWidth = 7;

    static readonly int[] FromBelow = [.. Enumerable.Range(0, Count).OrderByDescending(cell => cell / Width)];

    readonly SKPaint paint = new() { IsAntialias = true };
    readonly SKColor[] colours = new SKColor[Count], unaided = new SKColor[Count];

    /// How large the cells are that an order changes: they come up over the others.
    [Layout] public float Growth { get; set => Set(ref field, value); } = 1;

    /// The one that a light has come to, and whether it stays there.
    public (int Cell, bool Stays)? Lit { get; set => Set(ref field, value); }

    protected override float Bleed => LitWidth;

    public SKColor ColourAt(int cell) => colours[cell];

    /// <param name="before">The steps without the order that is looked at.</param>
    public void Show(SKColor outside, IEnumerable<(float Share, SKColor Colour)> steps, IEnumerable<(float Share, SKColor Colour)> before)
    {
        Lit = null;
        Paint(outside, before);
        colours.CopyTo(unaided, 0);
        Paint(outside, steps);
        Changed();
    }

    /// Any cell of that colour. What was too unlikely for one gets the lowest, or the highest, if it is what lies above the others.
    public int Find(SKColor colour, bool isAbove)
    {
        int[] cells = [.. Enumerable.Range(0, Count).Where(cell => colours[cell] == colour)];
        if (cells.Length > 0) return cells[World.Random.Next(cells.Length)];
        int found = FromBelow[isAbove ? ^1 : 0];
        colours[found] = colour;
        return found;
    }

    /// From the upper left corner.
    public Vector2 MiddleOf(int cell) => (new Vector2(cell % Width, cell / Width) + new Vector2(0.5f)) * (Rect.Size + new Vector2(Gap)) / Width - new Vector2(Gap / 2);

    // Shares of the grid, each above those that follow. What the legend counts has a cell, even for one in a hundred.
    void Paint(SKColor outside, IEnumerable<(float Share, SKColor Colour)> steps)
    {
        Array.Fill(colours, outside);
        int painted = 0, percent = 0;
        foreach (var (share, colour) in steps.Reverse())
        {
            int below = painted;
            if (GridLegend.Percent(share) > percent) painted = Math.Min(Count, Math.Max(below + 1, (int)MathF.Round(share * Count)));
            percent = Math.Max(percent, GridLegend.Percent(share));
            foreach (int cell in FromBelow.Take(below..painted)) colours[cell] = colour;
        }
    }

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        float radius = ((size.X + Gap) / Width - Gap) / 2;
        paint.IsStroke = false;
        for (int cell = 0; cell < Count; cell++)
        {
            paint.Color = unaided[cell].Faded(alpha);
            Circle(cell, radius);
            if (colours[cell] == unaided[cell]) continue;
            paint.Color = colours[cell].Faded(alpha);
            Circle(cell, radius * Growth);
        }
        if (Lit is not { } lit) return;
        (paint.IsStroke, paint.StrokeWidth, paint.Color) = (lit.Stays, LitWidth, SKColors.White.Faded(alpha));
        Circle(lit.Cell, lit.Stays ? radius + LitWidth / 2 : radius);

        void Circle(int cell, float radius)
        {
            var middle = MiddleOf(cell);
            canvas.DrawCircle(middle.X, middle.Y, radius, paint);
        }
    }
}
