using SkiaSharp;

namespace Quorvin.Characters;

/// Hair that bends in the air: it rotates around the center of the head by one angle at the head and by another at its ends, in degrees.
readonly record struct HangingHair(SKRect Head, float Wind, float Ends)
{
    const int Columns = 8, Rows = 12;

    // The distance from the head to the ends of the hair, relative to half the head's height.
    const float Length = 2.2f;

    static readonly ushort[] Triangles = [.. from row in Enumerable.Range(0, Rows) from column in Enumerable.Range(0, Columns)
        let corner = row * (Columns + 1) + column
        from step in (int[])[0, 1, Columns + 1, 1, Columns + 2, Columns + 1]
        select (ushort)(corner + step)];

    public void Draw(SKCanvas canvas, SKImage image, SKRect place, SKSamplingOptions sampling)
    {
        if (Wind == 0 && Ends == 0)
        {
            canvas.DrawImage(image, place, sampling);
            return;
        }
        var (corners, texels) = (new SKPoint[(Columns + 1) * (Rows + 1)], new SKPoint[(Columns + 1) * (Rows + 1)]);
        for (int i = 0; i < corners.Length; i++)
        {
            float x = i % (Columns + 1) / (float)Columns, y = i / (Columns + 1) / (float)Rows;
            texels[i] = new(x * image.Width, y * image.Height);
            corners[i] = Blown(new(place.Left + x * place.Width, place.Top + y * place.Height));
        }
        using var vertices = SKVertices.CreateCopy(SKVertexMode.Triangles, corners, texels, null, Triangles);
        using var shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, sampling);      // Decal is five times slower
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawVertices(vertices, SKBlendMode.Modulate, paint);
    }

    /// The area that the moving hair may cover.
    public SKRect Bounds(SKRect place) => SKRect.Union(Turn(Wind).MapRect(place), Turn(Ends).MapRect(place));

    SKPoint Blown(SKPoint point)
    {
        float radius = Head.Height / 2, away = (SKPoint.Distance(point, new(Head.MidX, Head.MidY)) - radius) / (Length * radius);
        return Turn(float.Lerp(Wind, Ends, Math.Clamp(away, 0, 1))).MapPoint(point);
    }

    SKMatrix Turn(float degrees) => SKMatrix.CreateRotationDegrees(degrees, Head.MidX, Head.MidY);
}
