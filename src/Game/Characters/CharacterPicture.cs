/*
 * Renders a shot into a bitmap of its painted area only, and draws that back in place within any
 * box. Paint composes the shot, clips the painted area to the picture and rasterizes it; Draw
 * scales the stored rectangle from Size to the box.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Quorvin.Characters;

/// A finished picture of somebody, without its empty margins.
public sealed class CharacterPicture
{
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);
    readonly SKImage? image;
    /// <summary>
    /// In pixels of the whole picture, not of the smaller image.
    /// </summary>
    readonly SKRectI painted;

    CharacterPicture(SKSizeI size, SKRectI painted, SKImage? image) => (Size, this.painted, this.image) = (size, painted, image);

    /// With the margins.
    public SKSizeI Size { get; }
    internal long Bytes => image?.Info.BytesSize64 ?? 0;

    /// Fills a box with the whole picture, margins included.
    public void Draw(SKCanvas canvas, SKRect box, SKPaint? paint = null)
    {
        if (image == null) return;
        float x = box.Width / Size.Width, y = box.Height / Size.Height;
        canvas.DrawImage(image, SKRect.Create(box.Left + painted.Left * x, box.Top + painted.Top * y, painted.Width * x, painted.Height * y), Smooth, paint);
    }

    internal static CharacterPicture Nothing { get; } = new(new(1, 1), default, null);

    internal static unsafe CharacterPicture Paint(CharacterKit kit, Shot shot)
    {
        var composition = Composer.Compose(kit, shot);
        var box = composition.Box;
        float scale = shot.Width / box.Width;
        // The height follows the box: 400 x 600 units at width 100 give scale 0.25 and height 150.
        var size = new SKSizeI(shot.Width, (int)MathF.Round(scale * box.Height));
        var whole = SKMatrix.CreateScale(scale, scale).PreConcat(SKMatrix.CreateTranslation(-box.Left, -box.Top));
        // Rounding outwards keeps edge pixels that are only partly covered.
        var painted = SKRectI.Intersect(SKRectI.Ceiling(whole.MapRect(composition.Painted(shot.Layer)), outwards: true), new(0, 0, size.Width, size.Height));
        if (painted.IsEmpty) return new(size, painted, null);

        // The pixels lie in managed memory, so that the collector knows their weight and frees pictures nobody shows any more.
        var info = new SKImageInfo(painted.Width, painted.Height);
        // Pinned, because Skia uses the raw address and the collector must not move the array.
        var memory = GC.AllocateArray<byte>(info.BytesSize, pinned: true);
        nint start = (nint)Unsafe.AsPointer(ref MemoryMarshal.GetArrayDataReference(memory));
        using (var surface = SKSurface.Create(info, start))
        {
            // Set before the camera, so it applies after it, in pixels.
            surface.Canvas.Translate(-painted.Left, -painted.Top);
            surface.Canvas.Concat(whole);
            composition.Draw(surface.Canvas, shot.Layer);
        }
        using var pixels = new SKPixmap(info, start);
        // The image reads the array in place; the release callback's reference keeps it alive
        // until then.
        return new(size, painted, SKImage.FromPixels(pixels, (_, _) => GC.KeepAlive(memory)));
    }
}
