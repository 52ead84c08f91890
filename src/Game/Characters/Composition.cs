using SkiaSharp;

namespace Quorvin.Characters;

/// The parts of one picture from the back to the front, each with its place on the kit's canvas.
sealed class Composition(SKRect box, bool mirrored, SKColor[] colours, SKColor light, Backlight? backlight, Part? badge)
{
    readonly List<(Layer Layer, SKMatrix Place, Part Part, float Alpha)> pieces = [];

    /// The piece of the canvas that the picture shows.
    public SKRect Box => box;
    public bool Mirrored => mirrored;

    /// Where something may be drawn: arms that are flung wide reach beyond the picture.
    public SKRect? Reach { get; init; }

    /// Where she is turned round.
    public float Axis { get; init; } = box.MidX;

    /// How she is scaled as a whole.
    public SKMatrix Stature { get; init; } = SKMatrix.Identity;

    /// Where her neck is on the kit's canvas, and how large her head is there.
    public (SKPoint At, float Size) Neck { get; set; }

    /// She stands against the light, in a shadow of this colour.
    public SKColor? Shadow { get; init; }

    public void Add(Layer layer, SKMatrix place, Part? part, float alpha = 1)
    {
        if (part?.Bounds.IsEmpty == false) pieces.Add((layer, place, part, alpha));
    }

    /// Where a layer draws at all, without the empty margins.
    public SKRect Painted(Layer wanted)
    {
        var painted = SKRect.Empty;
        foreach (var (layer, place, part, _) in pieces)
            if (Wanted(layer, wanted)) painted = painted.IsEmpty ? place.MapRect(part.Bounds) : SKRect.Union(painted, place.MapRect(part.Bounds));
        return SKRect.Intersect(Whole.MapRect(painted), Reach ?? box);
    }

    /// The same as a share of its box (0 to 1). Where nothing is drawn, it is the whole.
    public SKRect Inked(Layer wanted) => Painted(wanted) is { Width: > 0, Height: > 0 } painted
        ? new((painted.Left - box.Left) / box.Width, (painted.Top - box.Top) / box.Height, (painted.Right - box.Left) / box.Width,
            (painted.Bottom - box.Top) / box.Height)
        : new(0, 0, 1, 1);

    /// A piece of the canvas as a picture of its own.
    public SKImage Paint(int width, int height, Layer wanted, SKRect seen) => Paint(width, height, wanted,
        SKMatrix.CreateScale(width / seen.Width, height / seen.Height).PreConcat(SKMatrix.CreateTranslation(-seen.Left, -seen.Top)));

    /// <param name="camera">From the canvas to the picture.</param>
    public SKImage Paint(int width, int height, Layer wanted, SKMatrix camera)
    {
        var place = camera.PreConcat(Whole);
        using var pen = new Pen(colours, light, badge);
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
