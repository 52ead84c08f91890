/*
 * Paints a card in layers from back to front: the place or a plain window, light and color,
 * particles, the girl with lit edges, nearer particles, and the object if there is one. Draw maps
 * the visible rectangle onto the image, after which the steps work in card units, 416 by 520,
 * whatever the size in pixels. A look with a Moment takes its own branch behind the girl, in front
 * of her and in her placement, but shares the helpers for glows, rims and stamps.
 */
using Quorvin.Characters;
using SkiaSharp;
using Element = Quorvin.Model.Enum.Element;

namespace Quorvin.Card;

/// Draws a girl at her place and time of day. Nothing may cover her face.
sealed partial class CardPainter
{
    const int Width = 416, Height = 520;

    /// <summary>
    /// The width of a 16:9 screen as high as the card, about 924 units.
    /// </summary>
    const float WideWidth = Height * 1280 / 720f;

    // Girls who stand are drawn smaller on a full screen. At the size of the card, the head would fill it.
    const float StepsBack = 1.28f, Crown = 40;

    /// <summary>
    /// The middle of the square that Seen gives for the head: 58 + 150 and 26 + 150.
    /// </summary>
    static readonly SKPoint Head = new(208, 176);
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);
    static readonly SKColor White = SKColors.White, Navy = new(0xFF0E2147), Morning = new(0x78FFF0D2);

    readonly CardLook look;
    /// <summary>
    /// The visible rectangle in card units. It can be wider than the card, and then starts left of
    /// 0.
    /// </summary>
    readonly SKRect seen;
    readonly SKCanvas canvas;
    /// <summary>
    /// Seeded by the look, so that a card gets the same throws at each drawing, and the place alone
    /// matches the place behind the girl. An added or moved throw changes the ones after it.
    /// </summary>
    readonly Random dice;
    readonly Light light;
    readonly SKColor deep, pale;
    readonly string sign;

    CardPainter(CardLook look, SKRect seen, SKCanvas canvas)
    {
        (this.look, this.seen, this.canvas, dice, light) = (look, seen, canvas, new(look.Seed), LightAt(look.Hour));
        (deep, pale) = ColorsOf(look.Element);
        sign = $"{look.Element}".ToLowerInvariant();
    }

    /// The time of day lights her outline and darkens her from the waist down. Her face keeps its own colors, even at night.
    sealed record Light(SKColor Rim, SKColor Below, SKColor Shade);

    /// <summary>
    /// An hour that isn't named here gets daylight.
    /// </summary>
    static Light LightAt(string hour) => hour switch
    {
        "night" => new(new(0xFF9CD2FF), new(0xFF1B2A6B), new(0xFFD2C6E4)),
        "evening" or "afternoon" => new(new(0xFFFFC76B), new(0xFF5F5796), new(0xFFDCCBE2)),
        "rain" or "cloudy" => new(new(0xFFCFE6F2), new(0xFF35506E), new(0xFFD2CEDA)),
        _ => new(new(0xFFFFF6D0), new(0xFF946280), new(0xFFD6DDF3)),
    };

    static (SKColor Deep, SKColor Pale) ColorsOf(Element element) => element switch
    {
        Element.Flower => (new(0xFFFF5C9E), new(0xFFFFC4DC)),
        Element.Butterfly => (new(0xFF9B5BFF), new(0xFFE0CCFF)),
        Element.Wind => (new(0xFF19CDB0), new(0xFFBDFFF0)),
        _ => (new(0xFF4C9BFF), new(0xFFD6E8FF)),
    };

    /// <summary>
    /// The moment cases come first, since her head lies elsewhere in such a scene. Near without a
    /// moment falls through to the whole card. Wide starts at about -254, which keeps the card in
    /// the middle.
    /// </summary>
    public static SKRect Seen(CardView view, CardMoment? moment) => view switch
    {
        CardView.Head when moment != null => HeadIn(moment),
        CardView.Near when moment != null => NearIn(moment),
        CardView.Head => SKRect.Create(58, 26, 300, 300),
        CardView.Wide => SKRect.Create((Width - WideWidth) / 2, 0, WideWidth, Height),
        _ => SKRect.Create(Width, Height),
    };

    /// <summary>
    /// The place alone ends after the background. Parts other than it and the whole card leave out
    /// the background, rims and particles. The image should have the proportions of the rectangle,
    /// or it comes out stretched.
    /// </summary>
    public static SKImage Draw(CardLook look, CardPart part, SKRect seen, int width, int height) => Pixels.Paint(width, height, canvas =>
    {
        // Points are moved first and scaled second. For the head at 600 pixels, x = 208 becomes
        // (208 - 58) * 2 = 300, the middle.
        canvas.Scale(width / seen.Width, height / seen.Height);
        canvas.Translate(-seen.Left, -seen.Top);
        var painter = new CardPainter(look, seen, canvas);
        bool alone = part is not (CardPart.Whole or CardPart.Place);
        if (!alone) painter.DrawBehind();
        if (part == CardPart.Place) return;
        if (look.Girl != null)
        {
            // Painted at the size of the image and laid over the visible rectangle, so her pixels
            // match those of the canvas.
            using var girl = painter.PaintGirl(look.Girl, width, height);
            if (alone) canvas.DrawImage(girl, seen, Smooth, null);
            else painter.DrawBefore(girl);
        }
        if (look.Thing != null) painter.DrawThing(look.Thing);
    });

    bool IsWide => seen.Width > Width;

    SKImage PaintGirl(Shot shot, int width, int height)
    {
        var figure = Composer.Compose(CharacterStudio.Game.Kit, shot);
        // The camera takes the kit's units to the card, and the canvas matrix then takes the card
        // to pixels.
        if (look.Moment is { } moment) return figure.Paint(width, height, Layer.Whole, canvas.TotalMatrix.PreConcat(CameraOf(moment, figure)));
        // Units of the kit for one unit of the card. It converts the visible rectangle into the
        // part of the figure to paint.
        float scale = figure.Box.Width / Width;
        var room = SKRect.Create(figure.Box.Left + scale * seen.Left, figure.Box.Top + scale * seen.Top, scale * seen.Width, scale * seen.Height);
        if (IsWide && shot.View == View.Bust && look.Thing == null)
        {
            // The top of her hair stays at the same height.
            float farther = StepsBack - 1, top = scale * (Crown - seen.Top) * farther;
            // The room grows by 28%, half of it on each side. Seen from 0, the top moves up by 40
            // * 0.28 = 11.2 card units, and (40 + 11.2) / 1.28 is 40 again, so the crown stays
            // put.
            room = new(room.Left - room.Width * farther / 2, room.Top - top, room.Right + room.Width * farther / 2, room.Bottom + room.Height * farther - top);
        }
        return figure.Paint(width, height, Layer.Whole, room);
    }

    void DrawBehind()
    {
        if (look.Moment is { } moment)
        {
            DrawBehind(moment);
            return;
        }
        // Thrown even for a plain window, which doesn't use it, so later throws don't depend on
        // the background.
        float side = dice.NextSingle();
        if (look.Scene == null) DrawPlainWindow();
        else DrawPlace(look.Scene.Place, side);
        if (look is { Rarity: RarityEnum.N, Scene: not null }) canvas.DrawColor(Morning, SKBlendMode.SrcOver);
        // The light that follows is centered on a girl's head or sets her off, so a card with an
        // object stops here.
        if (look.Thing != null) return;
        if (IsInColor) DrawColor();
        if (look.Awakened) DrawBeams();
        Glow(Head, 270, White.WithAlpha(170), light.Rim.WithAlpha(0));
    }

    /// Rays in the color of her element behind an awakened girl.
    void DrawBeams()
    {
        const int Beams = 11;
        // On the whole card, the farthest corner is about 402 from her head and the beams reach
        // 520, so their ends stay out of sight.
        float reach = Math.Max(seen.Width, Height), start = dice.NextSingle();
        using var beams = new SKPathBuilder();
        for (int i = 0; i < Beams; i++)
        {
            // Each beam has a slot of about 33 degrees and fills 60% or 32% of it in turn, so
            // neighbors never touch. As 11 is odd, the last and the first are both wide.
            float middle = (i + start) * MathF.Tau / Beams, half = (i % 2 == 0 ? 0.3f : 0.16f) * MathF.Tau / Beams;
            beams.MoveTo(Head);
            beams.LineTo(Head + At(middle - half));
            beams.LineTo(Head + At(middle + half));
            beams.Close();
        }
        using var shader = SKShader.CreateRadialGradient(Head, 460, [pale.WithAlpha(210), deep.WithAlpha(120), deep.WithAlpha(20)], [0.25f, 0.7f, 1],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        using var path = beams.Detach();
        canvas.DrawPath(path, paint);

        SKPoint At(float angle) => new(reach * MathF.Cos(angle), reach * MathF.Sin(angle));
    }

    void DrawBefore(SKImage girl)
    {
        using var soft = Soften(girl);
        if (look.Moment is { } moment)
        {
            DrawBefore(moment, girl, soft);
            return;
        }
        string? pieces = look.Scene?.Pieces;
        bool flying = look.Rarity == RarityEnum.SR || look.Awakened;
        Scatter(flying ? 9 : 0, pieces, before: false);
        // Only a card in color gets a second rim, on her right.
        DrawGirl(girl, soft, light.Rim, IsInColor ? pale : null);
        Scatter(flying ? 4 : 0, pieces, before: true);
        if (look.Awakened) Scatter(5, $"spark-{sign}", before: true);
    }

    bool IsInColor => look is { Rarity: RarityEnum.SR, Scene: not null };

    /// Her element colors one lower side, and the corners are darker, so that she stands out.
    void DrawColor()
    {
        // Stays 1 up to a width of 624. On a wide view of 924 it is about 1.48, so the glow
        // spreads with the screen.
        float reach = Math.Max(1, seen.Width / 624);
        Glow(new(Middle.X, 200), 430 * reach, Navy.WithAlpha(0), Navy.WithAlpha(130), from: 0.45f);
        Glow(new(Middle.X + 190, 500), 400 * reach, deep.WithAlpha(140), deep.WithAlpha(0));
    }

    void DrawPlace(string name, float side)
    {
        // Each card shows a different part of it, never its edges.
        float height = Height * 1.15f, width = height * 1280 / 720;
        // Without a picture of the place nothing is drawn here, and the other layers still follow.
        if (CardPieces.Place(name, look.Hour, width * canvas.TotalMatrix.ScaleX) is not { } place) return;
        // Hides 20% to 80% of the spare width on the left. The picture is about 1063 wide, so for
        // a whole card the left edge lies between -129 and -518, and the right edge stays beyond
        // 416.
        float left = seen.Left - (0.2f + 0.6f * side) * (width - seen.Width);
        canvas.DrawImage(place, SKRect.Create(left, -0.6f * (height - Height), width, height), Smooth, null);
    }

    void DrawPlainWindow()
    {
        using var plain = new SKPaint();
        Fill.Parse($"rarity.{look.Rarity}.window").Prepare(plain, seen, 1);
        canvas.DrawRect(seen, plain);
        // UR borrows the pattern of SSR, while its window keeps a fill of its own.
        var pattern = look.Rarity == RarityEnum.UR ? RarityEnum.SSR : look.Rarity;
        Stamp($"card-{pattern}".ToLowerInvariant(), new(208, 260), seen.Width, folder: "parts");
    }

    // Beside the girl it belongs to, it is smaller and leaves her face free.
    void DrawThing(string thing)
    {
        // Depends on the numeric values of the enum: one step up adds 22 units, or 11 beside a
        // girl.
        float width = 226 + 22 * (int)look.Rarity;
        if (look.Girl == null) Stamp(thing, new(208, 214), width, folder: "materials");
        else Stamp(thing, new(285, 342), width * 0.5f, folder: "materials");
    }

    void DrawGirl(SKImage girl, SKImage soft, SKColor left, SKColor? right)
    {
        canvas.DrawImage(girl, seen, Smooth, null);
        using var shade = SKShader.CreateLinearGradient(new(0, 360), new(0, Height), [light.Below.WithAlpha(0), light.Below.WithAlpha(80)],
            SKShaderTileMode.Clamp);
        using var shape = Shape(girl, 0, 0);
        // SrcIn keeps the shade only where her shape is opaque, so the background isn't darkened
        // with her.
        using var below = SKShader.CreateCompose(shape, shade, SKBlendMode.SrcIn);
        using var paint = new SKPaint { Shader = below };
        canvas.DrawRect(seen with { Top = 360 }, paint);
        // A shift to the right uncovers her left edge, a shift to the left her right edge, and the
        // shift down adds the upper edges to both.
        DrawRim(shape, soft, left, right == null ? 3 : 5, 3);
        if (right is { } color) DrawRim(shape, soft, color, -4, 2);
    }

    /// Light from one side: her shape minus the same shape, shifted. Dark lines stay dark, or white clothes would blend into the clouds.
    void DrawRim(SKShader shape, SKImage soft, SKColor color, float x, float y)
    {
        // The blurred copy is what gets cut away, so the light is crisp at her outline and fades
        // inwards.
        using var moved = Shape(soft, x, y);
        using var edge = SKShader.CreateCompose(shape, moved, SKBlendMode.DstOut);
        using var lit = new SKPaint { Shader = edge, ColorFilter = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn), BlendMode = SKBlendMode.Overlay };
        canvas.DrawRect(SKRect.Inflate(seen, -10, -8), lit);      // no outline where the frame cuts her off
    }

    /// <summary>
    /// Stretches the image from pixels to the visible rectangle, so that the shader lines up with
    /// shapes drawn in card units; x and y shift it in those units.
    /// </summary>
    SKShader Shape(SKImage girl, float x, float y) => girl.ToShader(
        SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Smooth,
        SKMatrix.CreateScaleTranslation(seen.Width / girl.Width, seen.Height / girl.Height, seen.Left + x, seen.Top + y));

    SKImage Soften(SKImage girl) => Pixels.Paint(girl.Width, girl.Height, blurred =>
    {
        // In pixels, because the copy has a canvas without the card's scale. The softness is thus
        // 1.6 card units at each image size.
        float blur = 1.6f * canvas.TotalMatrix.ScaleX;
        using var paint = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(blur, blur, SKShaderTileMode.Clamp) };
        blurred.DrawImage(girl, 0, 0, default(SKSamplingOptions), paint);
    });

    /// Draws particles in the air. Those in front of her stay in the lower corners, away from her face, hands and glove.
    void Scatter(int count, string? pieces, bool before)
    {
        if (pieces == null) return;
        for (int i = 0; i < count; i++)
        {
            // The upper bound of Next is exclusive: four petals, five confetti, two of sparkle and
            // dust. Other names are used as they are.
            string piece = pieces switch
            {
                "petal" => $"petal-{dice.Next(1, 5)}",
                "confetti" => $"confetti-{dice.Next(1, 6)}",
                "sparkle" or "dust" => $"{pieces}-{dice.Next(1, 3)}",
                _ => pieces,
            };
            // Sizes run from 17.5 to 32.5 behind her, and from 29.4 to 54.6 in front.
            float x = dice.Next(Width), y = dice.Next(Height), size = (before ? 42 : 25) * (0.7f + 0.6f * dice.NextSingle());
            // Squeezes x into the outer sixths of the card: 150 becomes 50, and 266 becomes 366.
            // The height ends up between 400 and about 514.
            if (before) (x, y) = (x < Head.X ? x / 3 : Width - (Width - x) / 3, 400 + y * 0.22f);
            // Comes last, so dust stays low and large on both sides of her.
            if (pieces == "dust") (y, size) = (430 + y * 0.15f, 3 * size);
            // Only x is stretched to the visible width, so particles spread over a wide screen
            // without changing their height.
            Stamp(piece, new(seen.Left + x * seen.Width / Width, y), size, pieces == "dust" ? 0 : dice.Next(-40, 41));
        }
    }

    void Glow(SKPoint at, float radius, SKColor middle, SKColor edge, float from = 0)
    {
        // The middle color holds up to the share `from` of the radius. Beyond the radius the edge
        // color goes on, which darkens the corners when that is the stronger one.
        using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(at, radius, [middle, edge], [from, 1], SKShaderTileMode.Clamp) };
        canvas.DrawRect(seen, paint);
    }

    /// <param name="width">A negative width mirrors the piece.</param>
    void Stamp(string piece, SKPoint at, float width, float turn = 0, float blur = 0, string folder = "fx")
    {
        float pixels = MathF.Abs(width) * canvas.TotalMatrix.ScaleX;
        string path = $"{folder}/{piece}";
        // Size and blur are converted to pixels for the lookup. A piece that isn't found is
        // skipped.
        if ((blur > 0 ? CardPieces.Blurred(path, pixels, blur * canvas.TotalMatrix.ScaleX) : CardPieces.Find(path, pixels)) is not { } picture) return;
        float height = MathF.Abs(width) * picture.Height / picture.Width;
        canvas.Save();
        canvas.Translate(at.X, at.Y);
        canvas.RotateDegrees(turn);
        // The last transform acts on the picture first, so it is mirrored before it is turned, and
        // `turn` keeps its direction for mirrored pieces.
        canvas.Scale(MathF.Sign(width), 1);
        canvas.DrawImage(picture, SKRect.Create(-MathF.Abs(width) / 2, -height / 2, MathF.Abs(width), height), Smooth, null);
        canvas.Restore();
    }
}
