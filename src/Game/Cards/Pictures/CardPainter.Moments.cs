using Quorvin.Characters;
using SkiaSharp;

namespace Quorvin.Card;

/// Draws the rarest cards, each of which has a scene of its own.
sealed partial class CardPainter
{
    // The size on the card of one unit of the kit, for a head of normal size.
    const float UnitOfHead = 0.655f;

    // The distance from her neck to the point between her eyes.
    const float ToEyes = 75;

    static readonly SKPoint Middle = new(Width / 2f, Height / 2f);

    static SKPoint EyesIn(CardMoment moment) =>
        new SKPoint(moment.Neck.X, moment.Neck.Y) + SKMatrix.CreateRotationDegrees(moment.Tilt).MapPoint(0, -ToEyes * moment.Neck.Size);

    static SKRect HeadIn(CardMoment moment)
    {
        var (eyes, size) = (EyesIn(moment), 300 * moment.Neck.Size);
        return SKRect.Create(eyes.X - size / 2, eyes.Y - 0.475f * size, size, size);
    }

    /// A compromise between the whole card and her face, which keeps some of the composition.
    static SKRect NearIn(CardMoment moment)
    {
        const float Closer = 0.6f;
        var (eyes, size) = (EyesIn(moment), 290 * moment.Neck.Size);
        float width = Width + (size - Width) * Closer, height = width * Height / Width;
        return SKRect.Create((eyes.X - size / 2) * Closer, (eyes.Y - 0.47f * size * Height / Width) * Closer, width, height);
    }

    /// Converts the kit's canvas to the card.
    static SKMatrix CameraOf(CardMoment moment, Composition figure)
    {
        var (neck, size) = figure.Neck;
        float scale = moment.Neck.Size * UnitOfHead / size;
        return SKMatrix.CreateTranslation(moment.Neck.X, moment.Neck.Y).PreConcat(SKMatrix.CreateRotationDegrees(moment.Tilt))
            .PreConcat(SKMatrix.CreateScale(scale, scale)).PreConcat(SKMatrix.CreateTranslation(-neck.X, -neck.Y));
    }

    bool IsRarest => look.Rarity == RarityEnum.UR;

    void DrawBehind(CardMoment moment)
    {
        DrawPlace(moment);
        float side = IsLitFromRight(moment) ? 1 : -1, reach = Math.Max(1, seen.Width / 624);
        if (IsRarest)
        {
            Glow(new(Middle.X - side * 210, 580), 500 * reach, deep.WithAlpha(140), deep.WithAlpha(0));
            Glow(new(Middle.X + side * 220, -30), 420, pale.WithAlpha(150), pale.WithAlpha(0));
        }
        Glow(new(Middle.X + side * 40, 220), 430 * reach, Navy.WithAlpha(0), Navy.WithAlpha(IsRarest ? (byte)170 : (byte)110), from: 0.5f);
        foreach (var piece in moment.Behind) Stamp(piece);
        Glow(new(moment.Neck.X, moment.Neck.Y - ToEyes), 230 * moment.Neck.Size,
            light.Rim.WithAlpha(IsRarest ? (byte)150 : (byte)90), light.Rim.WithAlpha(0));
        if (IsRarest) DrawStream(moment, "");
    }

    /// Light in the color of her element flows around her, towards the light source.
    void DrawStream(CardMoment moment, string end)
    {
        int way = IsLitFromRight(moment) ? 1 : -1;
        float rise = 4 + look.Seed / 10000 % 5 * 4;     // in degrees, different for each girl
        Stamp($"stream-{sign}{end}", new(moment.Neck.X, moment.Neck.Y + 64 * moment.Neck.Size), way * 660, moment.Tilt - way * rise);
    }

    void DrawPlace(CardMoment moment)
    {
        float scale = Height / CardPieces.Whole.Height * moment.View.Size;
        var camera = SKMatrix.CreateTranslation(Middle.X, Middle.Y).PreConcat(SKMatrix.CreateRotationDegrees(moment.Tilt))
            .PreConcat(SKMatrix.CreateScale(scale, scale)).PreConcat(SKMatrix.CreateTranslation(-moment.View.X, -moment.View.Y));
        var part = SKRect.Intersect(SKRect.Inflate(camera.Invert().MapRect(seen), 4, 4), CardPieces.Whole);
        using var place = CardPieces.Place(moment.Place, moment.Hour, part, scale * canvas.TotalMatrix.ScaleX);
        if (place == null) return;
        // Beyond its edges, the picture of the place is mirrored.
        using var shader = place.ToShader(SKShaderTileMode.Mirror, SKShaderTileMode.Mirror, Smooth,
            camera.PreConcat(SKMatrix.CreateTranslation(part.Left, part.Top))
                .PreConcat(SKMatrix.CreateScale(part.Width / place.Width, part.Height / place.Height)));
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(seen, paint);
    }

    // The first object behind her is the light source.
    static bool IsLitFromRight(CardMoment moment) => moment.Behind is [var first, ..] && first.X > moment.Neck.X;

    void DrawBefore(CardMoment moment, SKImage girl, SKImage soft)
    {
        bool right = IsLitFromRight(moment);
        var (lit, far) = (light.Rim.WithAlpha(230), (IsRarest ? pale : White).WithAlpha(IsRarest ? (byte)170 : (byte)70));
        DrawGirl(girl, soft, right ? far : lit, right ? lit : far);
        DrawShade(girl, moment, right);
        if (IsRarest) DrawStream(moment, "-near");
        foreach (var piece in moment.Before) Stamp(piece);
        if (IsRarest) Scatter(4, $"spark-{sign}", before: true);
        else Scatter(2, "sparkle-1", before: true);
    }

    /// Darkens the side of her that faces away from the light.
    void DrawShade(SKImage girl, CardMoment moment, bool right)
    {
        float x = moment.Neck.X, way = right ? -1 : 1;
        using var shape = Shape(girl, 0, 0);
        using var shade = SKShader.CreateLinearGradient(
            new(x - way * 20, 150), new(x + way * 190, 330), [light.Shade.WithAlpha(0), light.Shade], SKShaderTileMode.Clamp);
        using var both = SKShader.CreateCompose(shape, shade, SKBlendMode.SrcIn);
        using var paint = new SKPaint { Shader = both, BlendMode = SKBlendMode.Multiply };
        canvas.DrawRect(seen, paint);
    }

    void Stamp(CardMoment.Piece piece) => Stamp(piece.Name, new(piece.X, piece.Y), piece.Width, piece.Turn, piece.Blur);
}
