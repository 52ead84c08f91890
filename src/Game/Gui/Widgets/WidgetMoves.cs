using System.Numerics;

namespace Quorvin.GUI;

/// The design's movements with their times, one call each.
public static class WidgetMoves
{
    /// The bar runs to its new length.
    public static Tween FillTo(this Gauge gauge, float value) =>
        Tweens.To(gauge.Object, () => gauge.Value, v => gauge.Value = v, value, Theme.Seconds("gauge.fill"), float.Lerp).Ease(Curve.Parse("out"));

    /// The number counts up or down.
    public static Tween CountTo(this Text text, int from, int to) =>
        Tweens.Number(from, to, Theme.Seconds("countUp.duration"), v => text.Value = $"{MathF.Round(v):N0}", text).Ease(Curve.Parse("out"));

    /// A reward or mark jumps out of nothing, each a little later than the one before it.
    public static Tween Pop(this Rect rect, int place = 0)
    {
        rect.Object.CompleteTweens();       // it grows to the size that it has now
        return rect.ScaleTo(Vector2.Zero, Theme.Seconds("reward.pop")).From().Ease(Curve.Parse("pop")).Delay(Theme.Seconds("reward.stagger") * place);
    }
}
