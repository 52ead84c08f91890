namespace Quorvin.Match.AtBatDrama;

using System.Numerics;
using SkiaSharp;

/// The cells of the grid, painted from the middle on. Each stands for two in a hundred.
public sealed class GridCells : Visual
{
    public const int Width = 7, Count = Width * Width;

    const float Gap = 3, Radius = 4, LitWidth = 7;

    /// Opposite cells follow each other.
    static readonly int[] FromMiddle = [.. Enumerable.Range(0, Count).OrderBy(Distance).ThenBy(cell => Math.Min(cell, Count - 1 - cell))];

    readonly SKPaint paint = new() { IsAntialias = true };
    readonly SKColor[] colours = new SKColor[Count], unaided = new SKColor[Count];

    /// How large the cells are that an order changes: they come up anew.
    [Layout] public float Growth { get; set => Set(ref field, value); } = 1;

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

    /// <param name="before">The steps without the order that is looked at.</param>
    public void Show(SKColor outside, IEnumerable<(float Share, SKColor Colour)> steps, IEnumerable<(float Share, SKColor Colour)> before)
    {
        Lit = null;
        Paint(outside, before);
        colours.CopyTo(unaided, 0);
        Paint(outside, steps);
        Changed();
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

    // Shares of the grid, each around those that follow. What the legend counts has a cell, even for one in a hundred.
    void Paint(SKColor outside, IEnumerable<(float Share, SKColor Colour)> steps)
    {
        Array.Fill(colours, outside);
        int painted = 0, percent = 0;
        foreach (var (share, colour) in steps.Reverse())
        {
            int inside = painted;
            if (GridLegend.Percent(share) > percent) painted = Math.Min(Count, Math.Max(inside + 1, (int)MathF.Round(share * Count)));
            percent = Math.Max(percent, GridLegend.Percent(share));
            foreach (int cell in FromMiddle.Take(inside..painted)) colours[cell] = colour;
        }
    }

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        var step = (size + new Vector2(Gap)) / Width;
        for (int cell = 0; cell < Count; cell++)
        {
            var box = SKRect.Create(cell % Width * step.X, cell / Width * step.Y, step.X - Gap, step.Y - Gap);
            if (colours[cell] != unaided[cell]) box.Inflate((Growth - 1) * box.Width / 2, (Growth - 1) * box.Height / 2);
            paint.IsStroke = false;
            paint.Color = colours[cell].Faded(alpha);
            canvas.DrawRoundRect(box, Radius, Radius, paint);
        }
        if (Lit is not { } lit) return;
        var frame = SKRect.Create(lit % Width * step.X, lit / Width * step.Y, step.X - Gap, step.Y - Gap);
        frame.Inflate(LitWidth / 2, LitWidth / 2);
        (paint.IsStroke, paint.StrokeWidth, paint.Color) = (true, LitWidth, SKColors.White.Faded(alpha));
        canvas.DrawRoundRect(frame, Radius, Radius, paint);
    }
}
