using System.Numerics;

namespace Quorvin.GUI;

/// The standard animations of widgets with their durations.
public static class WidgetMoves
{
    /// Animates the bar to its new length.
    public static Tween FillTo(this Gauge gauge, float value) =>
        Tweens.To(gauge.Object, () => gauge.Value, v => gauge.Value = v, value, Theme.Seconds("gauge.fill"), float.Lerp).Ease(Curve.Parse("out"));

    /// Counts up or down to the number.
    public static Tween CountTo(this Text text, int from, int to) =>
        Tweens.Number(from, to, Theme.Seconds("countUp.duration"), v => text.Value = $"{MathF.Round(v):N0}", text).Ease(Curve.Parse("out"));

    /// A reward or mark pops up, each a little later than the previous one.
    public static Tween Pop(this Rect rect, int place = 0)
    {
        rect.Object.CompleteTweens();       // it grows to its final size
        return rect.ScaleTo(Vector2.Zero, Theme.Seconds("reward.pop")).From().Ease(Curve.Parse("pop")).Delay(Theme.Seconds("reward.stagger") * place);
    }
}
