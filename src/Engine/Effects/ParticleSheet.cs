using SkiaSharp;

namespace Quorvin.Engine;

/// All pictures of one kind of particles on one image, each from several sides, so that any number is drawn in one go.
sealed class ParticleSheet
{
    const int Sides = 12, Largest = 512;
    readonly ParticleKind kind;
    readonly int cell, sides;

    public ParticleSheet(ParticleKind kind, float scale)
    {
        (this.kind, Scale) = (kind, scale);
        cell = (int)Math.Min(Largest, MathF.Ceiling(kind.Size.Y * Math.Max(kind.Grow.X, kind.Grow.Y) * scale) + 2);
        sides = kind.Flip == default ? 1 : Sides;
        Image = Pixels.Paint(cell * sides, cell * kind.Pictures.Count, canvas =>
        {
            for (int row = 0; row < kind.Pictures.Count; row++)
                for (int side = 0; side < sides; side++) Draw(canvas, kind.Pictures[row], row, side);
        });
    }

    public SKImage Image { get; }

    /// Pixels for each unit of the screen for which it was made.
    public float Scale { get; }
    public float Middle => cell / 2f;

    void Draw(SKCanvas canvas, Picture picture, int row, int side)
    {
        var size = picture.Size * ((cell - 2) / Math.Max(picture.Size.X, picture.Size.Y));
        if (picture.ImageFor(size) is not { } image) return;
        canvas.Save();
        canvas.Translate((side + 0.5f) * cell, (row + 0.5f) * cell);
        canvas.Scale(1, MathF.Cos(side * MathF.Tau / sides));
        canvas.DrawImage(image, SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y), new SKSamplingOptions(SKFilterMode.Linear));
        canvas.Restore();
    }

    /// The cell of a picture that has turned over so many times.
    public SKRect Cell(int picture, float turns) => SKRect.Create((int)(turns * sides) % sides * cell, picture * cell, cell, cell);

    /// What a cell is scaled by to show its picture so wide.
    public float ScaleFor(int picture, float width) => width * Math.Max(1, kind.Pictures[picture].Size.Y / kind.Pictures[picture].Size.X) / (cell - 2);
}
