using System.Numerics;
using SkiaSharp;

namespace Quorvin.Scene.OrderFormation.UI.Emblem;

/// The ring as a small picture: a dot for each place, larger where a crest would lie.
public sealed class EmblemShapeIcon : Visual
{
    const float Covered = 3.1f, Free = 2.2f;

    readonly SKPaint paint = new() { IsAntialias = true };

    public int Shape { get; set => Set(ref field, value); }

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        float scale = (size.X / 2 - Covered) / EmblemOutline.Middle;
        for (int slot = 0; slot < SharedConstants.I.emblem.positionSlot; slot++)
        {
            bool covered = (Shape >> slot & 1) == 1;
            var point = EmblemOutline.PointOf(slot) * scale;
            paint.Color = Theme.Colour(covered ? "info.fill" : "chalk.track").Faded(alpha);
            canvas.DrawCircle(size.X / 2 + point.X, size.Y / 2 - point.Y, covered ? Covered : Free, paint);
        }
    }
}
