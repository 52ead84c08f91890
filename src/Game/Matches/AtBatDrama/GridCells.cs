namespace Quorvin.Match.AtBatDrama;

using System.Numerics;
using SkiaSharp;

/// Lamps that fill from below, each for two in a hundred.
public sealed class GridCells : Visual
{
    public const int Width = 7, Count = Width * Width;

    const float Gap = 5;

    readonly SKPaint paint = new() { IsAntialias = true };

    int before;

    [Layout] readonly SKColor on, off;

    /// How large the lamps are that an order has changed: for a moment they leap up.
    [Layout] public float Growth { get; set => Set(ref field, value); } = 1;

    public int Lit { get; private set => Set(ref field, value); }

    /// <param name="before">What it was without an order, in percent too.</param>
    public void Show(int percent, int before)
    {
        (this.before, Lit) = (LampsFor(before), LampsFor(percent));
        Changed();
    }

    // Only what is certain lights all of them, or none.
    static int LampsFor(int percent) => percent switch { <= 0 => 0, >= 100 => Count, _ => Math.Clamp((int)MathF.Round(percent * Count / 100f), 1, Count - 1) };

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        float radius = ((size.X + Gap) / Width - Gap) / 2;
        for (int cell = 0; cell < Count; cell++) Lamp(cell, cell < Lit, cell < Lit == cell < before ? radius : radius * Growth);

        void Lamp(int cell, bool isLit, float radius)
        {
            paint.Color = (isLit ? on : off).Faded(alpha);
            float step = (size.X + Gap) / Width;
            canvas.DrawCircle((cell % Width + 0.5f) * step - Gap / 2, (Width - cell / Width - 0.5f) * step - Gap / 2, radius, paint);
        }
    }
}
