using SkiaSharp;

namespace Quorvin.Engine;

/// The glyphs of a text as Skia draws them: neighbors with the same font and color together.
sealed class TextRuns : IDisposable
{
    const float Lean = -0.22f;

    readonly List<(SKTextBlob Blob, SKColor? Color)> runs = [];

    public TextRuns(PlacedText text, int count, bool italic)
    {
        for (int i = 0, end; i < count; i = end)
        {
            var (face, color) = (text.Glyphs[i].Face, text.Glyphs[i].Color);
            for (end = i + 1; end < count && text.Glyphs[end].Face == face && text.Glyphs[end].Color == color; end++) { }
            using var font = new SKFont(face.Typeface, text.Size, text.Narrow, italic ? Lean : 0);
            (font.Subpixel, font.Hinting, font.Edging) = (true, SKFontHinting.None, SKFontEdging.Antialias);
            using var builder = new SKTextBlobBuilder();
            var ids = new ushort[end - i];
            for (int k = i; k < end; k++) ids[k - i] = text.Glyphs[k].Id;
            builder.AddPositionedRun(ids, font, [.. text.Origins[i..end]]);
            if (builder.Build() is { } blob) runs.Add((blob, color));
        }
    }

    /// <param name="color">For glyphs without their own color; null uses the paint's color for all.</param>
    public void Draw(SKCanvas canvas, SKPaint paint, SKPoint at = default, SKColor? color = null, float alpha = 1)
    {
        foreach (var (blob, own) in runs)
        {
            if (color != null) paint.Color = (own ?? color.Value).Faded(alpha);
            canvas.DrawText(blob, at.X, at.Y, paint);
        }
    }

    public void Dispose()
    {
        foreach (var (blob, _) in runs) blob.Dispose();
    }
}
