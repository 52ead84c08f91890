using System.Numerics;
using SkiaSharp;

namespace Quorvin.Characters;

/// A picture without its empty margins, and its place in the whole (0 to 1).
public sealed record CutOut(Picture Picture, SKRect Place)
{
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    /// Lets worker threads draw the pixels for a whole of this size.
    public Task Prepare(Vector2 whole) => Picture.Prepare(Pixels(whole));

    public bool Ready(Vector2 whole) => Picture.ImageFor(Pixels(whole)) != null;

    /// The place in a whole that is stretched upwards from its lower edge.
    public SKRect Bounds(Vector2 whole, float grown)
    {
        float height = whole.Y + grown;
        return new(Place.Left * whole.X, Place.Top * height - grown, Place.Right * whole.X, Place.Bottom * height - grown);
    }

    public void Draw(SKCanvas canvas, Vector2 whole, float grown)
    {
        if (Picture.ImageFor(Pixels(whole)) is { } image) canvas.DrawImage(image, Bounds(whole, grown), Smooth);
    }

    /// Draws it as hair that hangs from a head.
    internal void Draw(SKCanvas canvas, Vector2 whole, float grown, HangingHair hair)
    {
        if (Picture.ImageFor(Pixels(whole)) is { } image) hair.Draw(canvas, image, Bounds(whole, grown), Smooth);
    }

    Vector2 Pixels(Vector2 whole) => World.Current.PixelScale * whole * new Vector2(Place.Width, Place.Height);
}
