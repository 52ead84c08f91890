using SkiaSharp;

namespace Quorvin.Characters;

/// The parts of one picture from back to front, with their places on the kit's canvas.
sealed class Composition(SKRect box, bool mirrored, SKColor[] colors, SKColor light, Backlight? backlight, Part? badge)
{
    readonly List<(Layer Layer, SKMatrix Place, Part Part, float Alpha)> pieces = [];

    /// The part of the canvas that the picture shows.
    public SKRect Box => box;
    public bool Mirrored => mirrored;

    /// The area that may be drawn on: spread arms may extend beyond the picture.
    public SKRect? Reach { get; init; }

    /// The axis around which she is mirrored.
    public float Axis { get; init; } = box.MidX;

    /// The scale of the whole figure.
    public SKMatrix Stature { get; init; } = SKMatrix.Identity;

    /// The position of her neck on the kit's canvas, and the size of her head.
    public (SKPoint At, float Size) Neck { get; set; }

    /// She is drawn as a silhouette of this color.
    public SKColor? Shadow { get; init; }

    public void Add(Layer layer, SKMatrix place, Part? part, float alpha = 1)
    {
        if (part?.Bounds.IsEmpty == false) pieces.Add((layer, place, part, alpha));
    }

    /// The painted area of a layer, without the empty margins.
    public SKRect Painted(Layer wanted)
    {
        var painted = SKRect.Empty;
        foreach (var (layer, place, part, _) in pieces)
            if (Wanted(layer, wanted)) painted = painted.IsEmpty ? place.MapRect(part.Bounds) : SKRect.Union(painted, place.MapRect(part.Bounds));
        return SKRect.Intersect(Whole.MapRect(painted), Reach ?? box);
    }

    /// The same area as fractions of the box (0 to 1). For an empty layer, the whole box.
    public SKRect Inked(Layer wanted) => Painted(wanted) is { Width: > 0, Height: > 0 } painted
        ? new((painted.Left - box.Left) / box.Width, (painted.Top - box.Top) / box.Height, (painted.Right - box.Left) / box.Width,
            (painted.Bottom - box.Top) / box.Height)
        : new(0, 0, 1, 1);

    /// Draws a part of the canvas as a separate picture.
    public SKImage Paint(int width, int height, Layer wanted, SKRect seen) => Paint(width, height, wanted,
        SKMatrix.CreateScale(width / seen.Width, height / seen.Height).PreConcat(SKMatrix.CreateTranslation(-seen.Left, -seen.Top)));

    /// <param name="camera">Converts the canvas to the picture.</param>
    public SKImage Paint(int width, int height, Layer wanted, SKMatrix camera)
    {
        var place = camera.PreConcat(Whole);
        using var pen = new Pen(colors, light, badge);
        var plain = Pixels.Paint(width, height, canvas =>
        {
            canvas.Concat(place);
            Draw(canvas, pen, wanted);
        });
        if (Shadow is { } shadow)
            using (plain) return Silhouette.Draw(plain, shadow, camera.ScaleX);
        if (Neck.Size > 0)
            using (var flat = plain) plain = HeadLight.Draw(flat, camera, Neck.At, Neck.Size);
        if (backlight == null) return plain;
        using (plain) return backlight.Draw(plain, place, canvas => Draw(canvas, pen, Layer.Whole));
    }

    void Draw(SKCanvas canvas, Pen pen, Layer wanted)
    {
        foreach (var (layer, place, part, alpha) in pieces)
        {
            if (!Wanted(layer, wanted)) continue;
            canvas.Save();
            canvas.Concat(place);
            if (alpha < 1)
            {
                using var veil = new SKPaint { Color = SKColors.White.Faded(alpha) };
                canvas.SaveLayer(part.Bounds, veil);
                part.Draw(canvas, pen);
                canvas.Restore();
            }
            else part.Draw(canvas, pen);
            canvas.Restore();
        }
    }

    SKMatrix Whole => mirrored ? SKMatrix.CreateScale(-1, 1, Axis, 0).PreConcat(Stature) : Stature;

    static bool Wanted(Layer layer, Layer wanted) => wanted == Layer.Whole || wanted == layer;
}
