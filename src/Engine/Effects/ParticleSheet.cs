using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// All pictures of one kind of particle on a single image, each in several stages of turning over, so that any number can be
/// drawn at once.
sealed class ParticleSheet
{
    const int Sides = 12, Largest = 512;
    readonly ParticleKind kind;
    readonly int cell, sides;
    readonly SKRect[] filled;       // the used part of each cell

    ParticleSheet(ParticleKind kind, int cell, SKImage[] pictures)
    {
        (this.kind, this.cell) = (kind, cell);
        sides = kind.Flip == default ? 1 : Sides;
        Image = Pixels.Paint(cell * sides, cell * pictures.Length, canvas =>
        {
            for (int row = 0; row < pictures.Length; row++)
                for (int side = 0; side < sides; side++) Draw(canvas, pictures[row], SizeIn(cell, kind.Pictures[row]), row, side);
        });
        using var pixels = Image.PeekPixels();
        filled = new SKRect[sides * kind.Pictures.Count];
        for (int i = 0; i < filled.Length; i++) filled[i] = Filled(pixels.GetPixelSpan<int>(), Image.Width, i % sides * cell, i / sides * cell);
    }

    /// Drawn by workers.
    /// <param name="scale">Pixels for each unit of the screen.</param>
    public static async Task<ParticleSheet> Make(ParticleKind kind, float scale)
    {
        int cell = (int)Math.Min(Largest, MathF.Ceiling(kind.Size.Y * Math.Max(kind.Grow.X, kind.Grow.Y) * scale) + 2);
        var pictures = await Task.WhenAll(kind.Pictures.Select(picture => picture.Prepare(SizeIn(cell, picture)))).ConfigureAwait(false);
        return await Task.Run(() => new ParticleSheet(kind, cell, pictures)).ConfigureAwait(false);
    }

    static Vector2 SizeIn(int cell, Picture picture) => picture.Size * ((cell - 2) / Math.Max(picture.Size.X, picture.Size.Y));

    public SKImage Image { get; }

    // Includes a transparent edge, so that the outline stays soft.
    SKRect Filled(ReadOnlySpan<int> pixels, int width, int left, int top)
    {
        var (found, whole) = (SKRectI.Empty, SKRectI.Create(left, top, cell, cell));
        for (int y = top; y < whole.Bottom; y++)
        {
            var row = pixels.Slice(y * width + left, cell);
            int first = row.IndexOfAnyExcept(0);
            if (first < 0) continue;
            var part = new SKRectI(left + first - 1, y - 1, left + row.LastIndexOfAnyExcept(0) + 2, y + 2);
            found = found.IsEmpty ? part : SKRectI.Union(found, part);
        }
        return SKRectI.Intersect(found, whole);
    }

    void Draw(SKCanvas canvas, SKImage image, Vector2 size, int row, int side)
    {
        canvas.Save();
        canvas.Translate((side + 0.5f) * cell, (row + 0.5f) * cell);
        canvas.Scale(1, MathF.Cos(side * MathF.Tau / sides));
        canvas.DrawImage(image, SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y), new SKSamplingOptions(SKFilterMode.Linear));
        canvas.Restore();
    }

    /// Finds a picture after this many turns, and the point around which it turns.
    public (SKRect Place, SKPoint Middle) Find(int picture, float turns)
    {
        int side = (int)(turns * sides) % sides;
        var place = filled[picture * sides + side];
        return (place, new((side + 0.5f) * cell - place.Left, (picture + 0.5f) * cell - place.Top));
    }

    /// The scale at which a cell shows its picture in this width.
    public float ScaleFor(int picture, float width) => width * Math.Max(1, kind.Pictures[picture].Size.Y / kind.Pictures[picture].Size.X) / (cell - 2);
}
