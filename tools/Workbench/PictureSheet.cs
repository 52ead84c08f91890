/*
 * Draws pictures row by row onto one sheet and writes it as a PNG.
 */
using Quorvin.Engine;
using SkiaSharp;

namespace Quorvin.Workbench;

/// Several pictures of the same size in one file.
static class PictureSheet
{
    public const int Columns = 3;

    public static void Save(IReadOnlyList<SKImage> pictures, string file)
    {
        // The first picture sets the size of the cells, so the list must not be empty.
        var (width, height) = (pictures[0].Width, pictures[0].Height);
        // Rows are rounded up: seven pictures need (7 + 2) / 3 = 3.
        using var sheet = Pixels.Paint(width * Columns, height * ((pictures.Count + Columns - 1) / Columns), canvas =>
        {
            foreach (var (i, picture) in pictures.Index())
                canvas.DrawImage(picture, i % Columns * width, i / Columns * height, SKSamplingOptions.Default);
        });
        using var png = sheet.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, png.ToArray());
    }
}
