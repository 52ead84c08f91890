using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Shows a picture in its box.
public class Image : Visual, INaturalSize
{
    const int FewTiles = 8;

    // Created when first drawn, because most images are only parts of templates.
    SKPaint Paint => field ??= new() { IsAntialias = true };
    readonly TintedCopy tinted = new();

    [Layout]
    public Picture? Picture
    {
        get;
        set
        {
            var last = field;
            SetSized(ref field, value);
            if (value != last) last?.Leave();
        }
    }

    [Layout] public PictureMode Mode { get; set => Set(ref field, value); }

    /// The borders that keep their size in the mode Slice.
    [Layout] public Padding Slice { get; set => Set(ref field, value); }

    /// The largest zoom at which the picture is redrawn. Beyond this it gets blurred, but takes no more memory.
    [Layout] public float SharpUntil { get; set => Set(ref field, value); } = float.MaxValue;

    /// Fills the picture's shape with the color instead of tinting it; icons use this.
    [Layout] public bool Stencil { get; set => Set(ref field, value); }

    /// The share that is visible, from a side or around the clock.
    [Layout] public float Amount { get; set => Set(ref field, value); } = 1;
    [Layout] public FillFrom From { get; set => Set(ref field, value); }

    public Vector2? NaturalSize => Picture?.Size;

    protected internal override SKRect Extent(Vector2 size) => Picture.Reach(base.Extent(size), Picture?.Overhang ?? 0);

    protected override void OnDisabled()
    {
        base.OnDisabled();
        tinted.Release();
    }

    internal override long Look => base.Look << 32 | (uint)(Picture?.Version ?? 0);

    protected internal override Task Prepare(Vector2 size) =>
        Picture != null && Amount > 0 && size.X > 0 && size.Y > 0 ? Picture.Prepare(Sharp(Wanted(size))) : Task.CompletedTask;

    // The size of the picture in its mode, in pixels of the window.
    Vector2 Wanted(Vector2 box)
    {
        var picture = Picture!.Size;
        return PixelScale * Mode switch
        {
            PictureMode.Stretch => box,
            PictureMode.Contain => picture * Math.Min(box.X / picture.X, box.Y / picture.Y),
            PictureMode.Cover => picture * Math.Max(box.X / picture.X, box.Y / picture.Y),
            _ => picture,
        };
    }

    Vector2 Sharp(Vector2 wanted) => wanted * Math.Min(1, SharpUntil / Zoom);

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        if (Picture == null || Amount <= 0 || size.X <= 0 || size.Y <= 0) return;
        var wanted = Wanted(size);
        if (Picture.ImageFor(Sharp(wanted)) is not { } image) return;
        var (box, plain) = (new SKRect(0, 0, size.X, size.Y), image);
        image = tinted.Apply(image, Paint, Color.WithAlpha(255), Stencil);
        Paint.Color = SKColors.White.WithAlpha(Color.Alpha).Faded(alpha);
        int saved = canvas.Save();
        if (Amount < 1) ClipToAmount(canvas, box);
        switch (Mode)
        {
            case PictureMode.Stretch: DrawWhole(canvas, image, Picture.PlaceOf(plain, box)); break;
            case PictureMode.Slice: DrawSliced(canvas, image, size); break;
            case PictureMode.Tile: DrawTiled(canvas, image, box); break;
            default:
                var (w, h) = (wanted.X / PixelScale, wanted.Y / PixelScale);
                if (Mode == PictureMode.Cover) canvas.ClipRect(box, antialias: true);
                DrawWhole(canvas, image, Picture.PlaceOf(plain, SKRect.Create((size.X - w) / 2, (size.Y - h) / 2, w, h)));
                break;
        }
        canvas.RestoreToCount(saved);
    }

    void DrawWhole(SKCanvas canvas, SKImage image, SKRect place)
    {
        // A picture that is drawn much smaller than it is needs mipmaps. Otherwise it would flicker.
        var smooth = new SKSamplingOptions(SKFilterMode.Linear, image.Width > place.Width * PixelScale * 1.5f ? SKMipmapMode.Linear : SKMipmapMode.None);
        canvas.DrawImage(image, place, smooth, Paint);
    }

    // In pixels of the image, so that the borders keep their sharpness at any scale of the window.
    void DrawSliced(SKCanvas canvas, SKImage image, Vector2 size)
    {
        float scale = image.Width / Picture!.Size.X;
        canvas.Scale(1 / scale);
        int Pixels(float border) => (int)(border * scale);
        var middle = new SKRectI(Pixels(Slice.Left), Pixels(Slice.Top), image.Width - Pixels(Slice.Right), image.Height - Pixels(Slice.Bottom));
        canvas.DrawImageNinePatch(image, middle, new(0, 0, size.X * scale, size.Y * scale), SKFilterMode.Linear, Paint);
    }

    void DrawTiled(SKCanvas canvas, SKImage image, SKRect box)
    {
        // If one tile is enough, its far edge must not show at the near one.
        static SKShaderTileMode Beyond(float length, float tile) => length > tile ? SKShaderTileMode.Repeat : SKShaderTileMode.Clamp;
        var size = Picture!.Size;
        if (box.Width * box.Height < FewTiles * size.X * size.Y)
        {
            DrawOneByOne(canvas, image, box, size);
            return;
        }
        using var tiles = image.ToShader(Beyond(box.Width, size.X), Beyond(box.Height, size.Y), new SKSamplingOptions(SKFilterMode.Linear),
            SKMatrix.CreateScale(size.X / image.Width, size.Y / image.Height));
        Paint.Shader = tiles;
        canvas.DrawRect(box, Paint);
        Paint.Shader = null;
    }

    // Only used for large tiles, which are few. Drawing each one is ten times as fast as finding the right tile for every pixel.
    void DrawOneByOne(SKCanvas canvas, SKImage image, SKRect box, Vector2 size)
    {
        canvas.ClipRect(box, antialias: true);
        Paint.IsAntialias = false;      // otherwise there would be gaps between the tiles
        for (float top = 0; top < box.Height; top += size.Y)
            for (float left = 0; left < box.Width; left += size.X) DrawWhole(canvas, image, SKRect.Create(left, top, size.X, size.Y));
        Paint.IsAntialias = true;
    }

    void ClipToAmount(SKCanvas canvas, SKRect box)
    {
        if (From is FillFrom.Clockwise or FillFrom.CounterClockwise)
        {
            using var slice = new SKPathBuilder();
            slice.MoveTo(box.MidX, box.MidY);
            var around = SKRect.Create(box.MidX - box.Width, box.MidY - box.Height, box.Width * 2, box.Height * 2);
            slice.ArcTo(around, -90, (From == FillFrom.Clockwise ? 360 : -360) * Amount, forceMoveTo: false);
            slice.Close();
            using var path = slice.Detach();
            canvas.ClipPath(path, antialias: true);
            return;
        }
        var (w, h) = (box.Width * Amount, box.Height * Amount);
        canvas.ClipRect(From switch
        {
            FillFrom.Left => box with { Right = w },
            FillFrom.Right => box with { Left = box.Right - w },
            FillFrom.Top => box with { Bottom = h },
            _ => box with { Top = box.Bottom - h },
        });
    }
}
