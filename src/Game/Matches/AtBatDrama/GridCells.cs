namespace Quorvin.Match.AtBatDrama;

using System.Numerics;
using SkiaSharp;

/// The cells of the grid, painted from the middle on. Each stands for two in a hundred.
public sealed class GridCells : Visual
{
    public const int Width = 7, Count = Width * Width;

    const float Gap = 3, Radius = 4, MarkWidth = 2.5f, LitWidth = 7;

    /// Empty cells with a strong frame would look like boxes to tick.
    const float FaintMark = 0.35f;

    /// Opposite cells follow each other.
    static readonly int[] FromMiddle = [.. Enumerable.Range(0, Count).OrderBy(Distance).ThenBy(cell => Math.Min(cell, Count - 1 - cell))];

    readonly SKPaint paint = new() { IsAntialias = true };
    readonly SKColor[] colours = new SKColor[Count];
    readonly bool[] coloured = new bool[Count], marked = new bool[Count];

    [Layout] readonly SKColor mark = SKColors.White;

    /// The one that the ball is in.
    public int? Lit
    {
        get;
        set
        {
            field = value;
            Changed();
        }
    }

    protected override float Bleed => LitWidth;

    public SKColor ColourAt(int cell) => colours[cell];

    static int Distance(int cell)
    {
        int x = cell % Width - Width / 2, y = cell / Width - Width / 2;
        return x * x + y * y;
    }

    public void Clear(SKColor colour)
    {
        Array.Fill(colours, colour);
        Array.Clear(coloured);
        Array.Clear(marked);
        Lit = null;
    }

    /// Any cell of that colour. What was too unlikely for one gets the innermost, or the outermost, if it is what surrounds the others.
    public int Find(SKColor colour, bool surrounds)
    {
        int[] cells = [.. Enumerable.Range(0, Count).Where(cell => colours[cell] == colour)];
        if (cells.Length > 0) return cells[World.Random.Next(cells.Length)];
        int found = FromMiddle[surrounds ? ^1 : 0];
        colours[found] = colour;
        return found;
    }

    /// From the upper left corner.
    public Vector2 MiddleOf(int cell) => (new Vector2(cell % Width, cell / Width) + new Vector2(0.5f)) * (Rect.Size + new Vector2(Gap)) / Width - new Vector2(Gap / 2);

    /// Paints shares of the grid, each around those that follow. What the legend counts has a cell, even for one in a hundred.
    public void DrawSteps(IEnumerable<(float Share, SKColor Colour)> steps)
    {
        int painted = 0, percent = 0;
        foreach (var (share, colour) in steps.Reverse())
        {
            int inside = painted;
            if (GridLegend.Percent(share) > percent) painted = Math.Min(Count, Math.Max(inside + 1, (int)MathF.Round(share * Count)));
            percent = Math.Max(percent, GridLegend.Percent(share));
            foreach (int cell in FromMiddle.Take(inside..painted)) (colours[cell], coloured[cell]) = (colour, true);
        }
        Changed();
    }

    /// Marks what is good for the player: the painted cells or the others.
    public void SetHighlight(bool isPainted)
    {
        for (int cell = 0; cell < Count; cell++) marked[cell] = coloured[cell] == isPainted;
        Changed();
    }

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        var step = (size + new Vector2(Gap)) / Width;
        for (int cell = 0; cell < Count; cell++)
        {
            var box = SKRect.Create(cell % Width * step.X, cell / Width * step.Y, step.X - Gap, step.Y - Gap);
            paint.IsStroke = false;
            paint.Color = colours[cell].Faded(alpha);
            canvas.DrawRoundRect(box, Radius, Radius, paint);
            if (!marked[cell]) continue;
            box.Inflate(-MarkWidth / 2, -MarkWidth / 2);
            (paint.IsStroke, paint.StrokeWidth, paint.Color) = (true, MarkWidth, mark.Faded(coloured[cell] ? alpha : alpha * FaintMark));
            canvas.DrawRoundRect(box, Radius, Radius, paint);
        }
        if (Lit is not { } lit) return;
        var frame = SKRect.Create(lit % Width * step.X, lit / Width * step.Y, step.X - Gap, step.Y - Gap);
        frame.Inflate(LitWidth / 2, LitWidth / 2);
        (paint.IsStroke, paint.StrokeWidth, paint.Color) = (true, LitWidth, SKColors.White.Faded(alpha));
        canvas.DrawRoundRect(frame, Radius, Radius, paint);
    }
}
