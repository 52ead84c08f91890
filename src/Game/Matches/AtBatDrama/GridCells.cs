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

    /// How large the lamps are that change: they come up over the others.
    [Layout] public float Growth { get; set => Set(ref field, value); } = 1;

    public int Lit { get; private set => Set(ref field, value); }

    /// So many more than those are lit, or fewer, as long as nobody knows what comes.
    public int Waver { get; set => Set(ref field, value); }

    /// <param name="before">What they have shown, in percent too.</param>
    public void Show(int percent, int before)
    {
        (this.before, Lit, Waver) = (LampsFor(before), LampsFor(percent), 0);
        Changed();
    }

    // Only what is certain lights all of them, or none.
    static int LampsFor(int percent) => percent switch { <= 0 => 0, >= 100 => Count, _ => Kept((int)MathF.Round(percent * Count / 100f)) };

    static int Kept(int lamps) => Math.Clamp(lamps, 1, Count - 1);

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        float radius = ((size.X + Gap) / Width - Gap) / 2;
        int lit = Waver == 0 ? Lit : Kept(Lit + Waver), steady = Waver == 0 ? before : lit;
        for (int cell = 0; cell < Count; cell++)
        {
            Lamp(cell, cell < steady, radius);
            if (cell < lit != cell < steady) Lamp(cell, cell < lit, radius * Growth);
        }

        void Lamp(int cell, bool isLit, float radius)
        {
            paint.Color = (isLit ? on : off).Faded(alpha);
            float step = (size.X + Gap) / Width;
            canvas.DrawCircle((cell % Width + 0.5f) * step - Gap / 2, (Width - cell / Width - 0.5f) * step - Gap / 2, radius, paint);
        }
    }
}
