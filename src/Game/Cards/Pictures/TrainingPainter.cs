/*
 * Turns a TrainingScene into an image. The static Draw scales the canvas so that later steps can
 * work in units of a 320 x 208 picture, and the constructor reads that scale back to choose how
 * many pixels to render. The place comes first, then the light, then the pieces in list order, so
 * later ones cover earlier ones. Girl and Thing turn a piece into a Sticker, which Put draws.
 */
using System.Numerics;
using Quorvin.Characters;
using SkiaSharp;
using Piece = Quorvin.Card.TrainingScene.Piece;

namespace Quorvin.Card;

/// Draws girls in training like stickers, with a white outline, in front of a slightly blurred place.
sealed class TrainingPainter
{
    /// The scale of the small figures and objects.
    const float Unit = 0.45f;

    /// <summary>
    /// How far the white copies in DrawRing are shifted, and so the width of the outline, in units
    /// of the picture.
    /// </summary>
    const float Line = 1.7f;

    public static readonly Vector2 Size = new(320, 208);

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    readonly SKCanvas canvas;
    readonly float pixels;      // pixels per unit of this picture

    /// <summary>
    /// Needs a canvas that is already scaled: at a width of 640, ScaleX is 640 / 320 = 2.
    /// </summary>
    TrainingPainter(SKCanvas canvas) => (this.canvas, pixels) = (canvas, canvas.TotalMatrix.ScaleX);

    /// A piece as pixels. The center is this far above the point on which it stands.
    readonly record struct Sticker(Piece Piece, SKImage Image, SKSize Size, float Above);

    public static SKImage Draw(TrainingScene scene, int width, int height) => Pixels.Paint(width, height, canvas =>
    {
        canvas.Scale(width / Size.X, height / Size.Y);
        new TrainingPainter(canvas).Draw(scene);
    });

    void Draw(TrainingScene scene)
    {
        DrawPlace(scene);
        if (scene.Light is { } light) DrawLight(Theme.Color(light), scene.LightAt);
        var pieces = scene.Pieces.AsSpan();
        while (!pieces.IsEmpty)
        {
            // The first piece opens a group whatever its Joined says; the joined ones right after
            // it follow. Girl, joined object, girl gives groups of 2 and 1.
            int together = 1;
            while (together < pieces.Length && pieces[together].Joined) together++;
            DrawTogether(pieces[..together]);
            pieces = pieces[together..];
        }
    }

    void DrawPlace(TrainingScene scene)
    {
        // A view 640 wide gives 0.5: the place is drawn 640 x 360 and shifted until the view's
        // corner is at the origin. The picture's own height then decides how much shows below.
        float scale = Size.X / scene.View[2];
        if (CardPieces.Place(scene.Place, scene.Hour, 1280 * scale * pixels) is not { } place) return;
        canvas.DrawImage(place, SKRect.Create(-scene.View[0] * scale, -scene.View[1] * scale, 1280 * scale, 720 * scale), Smooth, null);
    }

    void DrawLight(SKColor color, float[] at)
    {
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateRadialGradient(new(at[0], at[1]), at[2], [color, color.Faded(0.55f), color.Faded(0)], [0, 0.45f, 1],
            SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 0, Size.X, Size.Y, paint);
    }

    /// A girl and what she holds share one white outline.
    void DrawTogether(ReadOnlySpan<Piece> pieces)
    {
        var stickers = new List<Sticker>();
        foreach (var piece in pieces)
            if ((piece.Girl != null ? Girl(piece) : Thing(piece)) is { } sticker) stickers.Add(sticker);
        // The first piece decides for the group. All rings come before the first picture, or the
        // white of a held object would cover the girl.
        if (pieces[0].Ring && pieces[0].Stands)
            foreach (var sticker in stickers) DrawRing(sticker);
        foreach (var sticker in stickers)
        {
            Put(sticker);
            if (sticker.Piece.Girl != null) sticker.Image.Dispose();       // pictures of objects are cached
        }
    }

    /// <summary>
    /// Above is measured from the middle of her box to her soles: with a middle at 284 and scale 1
    /// it is (484 - 284) * 0.45 = 90.
    /// </summary>
    Sticker? Girl(Piece girl)
    {
        const float Soles = 484;
        var figure = Composer.Compose(CharacterStudio.Game.Kit, new(girl.Girl!, View.Small)
        {
            Pose = girl.Pose, Outfit = girl.Outfit, Expression = girl.Face, Eyes = girl.Eyes, Wear = girl.Wear, Mirrored = girl.Flip,
        });
        // Drawn while the stickers are still being collected, so it lies beneath the whole group.
        if (!girl.Joined) DrawShadow(girl, figure);
        float unit = Unit * girl.Scale;
        var size = new SKSize(figure.Box.Width * unit, figure.Box.Height * unit);
        var image = figure.Paint((int)MathF.Ceiling(size.Width * pixels), (int)MathF.Ceiling(size.Height * pixels), Layer.Whole, figure.Box);
        return new(girl, image, size, (Soles - figure.Box.MidY) * unit);
    }

    void DrawShadow(Piece girl, Composition figure)
    {
        var painted = figure.Painted(Layer.Whole);
        // Put centers her box on At, so the shadow moves by the distance between the painted
        // middle and the box's middle. A painted width of 300 gives a half width of 108 * 0.45 =
        // 48.6.
        float unit = Unit * girl.Scale, half = Math.Clamp(painted.Width * 0.36f, 60, 140) * unit, x = girl.At[0] + (painted.MidX - figure.Box.MidX) * unit,
            y = girl.At[1];
        using var soft = SKImageFilter.CreateBlur(1.5f, 1);
        // Up lifts only the figure; the shadow stays on the ground and pales, from 0.35 to 0.175
        // at a height of 40.
        using var shade = new SKPaint { Color = Theme.Color("ink.navyDeep").Faded(0.35f / (1 + girl.Up / 40)), ImageFilter = soft };
        canvas.DrawOval(new SKRect(x - half, y - 8 * unit, x + half, y + 14 * unit), shade);
    }

    Sticker? Thing(Piece thing)
    {
        string path = thing.Stands ? $"training/things/{thing.Thing}" : thing.Thing;
        if (Picture.Find($"ui/{path}") is not { } picture)
        {
            Log.WarningOnce($"there is no picture ui/{path}");
            return null;
        }
        // The picture's own size sets the drawn size; CardPieces only supplies enough pixels, such
        // as 128 for a needed 100.
        var size = new SKSize(picture.Size.X * Unit * thing.Scale, picture.Size.Y * Unit * thing.Scale);
        return new(thing, CardPieces.Find(path, size.Width * pixels)!, size, thing.Stands ? size.Height / 2 : 0);
    }

    void DrawRing(Sticker sticker)
    {
        // SrcIn keeps the picture's alpha and replaces its colors with white, leaving a
        // silhouette.
        using var white = SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.SrcIn);
        using var paint = new SKPaint { ColorFilter = white };
        for (int i = 0; i < 8; i++)
        {
            // SinCos returns the sine first, hence y before x. The second copy lies about 1.2
            // right and 1.2 down.
            var (y, x) = MathF.SinCos(i * MathF.PI / 4);
            Put(sticker, paint, Line * x, Line * y);
        }
    }

    void Put(Sticker sticker, SKPaint? paint = null, float x = 0, float y = 0)
    {
        var (piece, size) = (sticker.Piece, sticker.Size);
        canvas.Save();
        // The origin moves to the picture's center, so it turns and flips in place. The ring's
        // offset is applied before the turn and thus keeps its direction.
        canvas.Translate(piece.At[0] + x, piece.At[1] - piece.Up - sticker.Above + y);
        canvas.RotateDegrees(piece.Turn);
        if (piece is { Flip: true, Girl: null }) canvas.Scale(-1, 1);       // girls are mirrored when they are composed
        canvas.DrawImage(sticker.Image, SKRect.Create(-size.Width / 2, -size.Height / 2, size.Width, size.Height), Smooth, paint);
        canvas.Restore();
    }
}
