/*
 * Shows one goal as a gauge with its count and requirement. Init stores the requirement and sets
 * the gauge at once; UpdateGauge later animates from there, so Init has to come first. The field
 * shown keeps the last displayed count, which UpdateGauge uses to detect a change.
 */
using System.Collections;
using Quorvin.Success.Data;
using SkiaSharp;

namespace Quorvin.SuccessCardGame.UI;

/// One of the three goals of a special practice.
public sealed class SpecialPracticeGauge : Component
{
    const float FillTime = 0.5f, FastFillTime = 0.33f;

    static readonly Fill OnTheWay = new([SKColor.Parse("#FF9CB8"), SKColor.Parse("#EA5580")]),
        Reached = new([SKColor.Parse("#8FDC5B"), SKColor.Parse("#37A04A")]);

    [Layout] readonly Gauge gauge = null!;
    [Layout] readonly Shape bar = null!;
    [Layout] readonly Text count = null!, aim = null!;
    [Layout] readonly SceneObject reached = null!, maxMark = null!;

    int required, shown;

    public void Init(int current, int required)
    {
        this.required = required;
        Show(current);
        gauge.Value = ShareOf(current);
    }

    /// Fills to the current value, or completely when the level was passed.
    public IEnumerator UpdateGauge(int current, bool passed)
    {
        // A passed level ignores current and fills up to the requirement from Init: with 7 of 10
        // shown, the target is 10. A shown count above the requirement stays.
        int now = passed ? Math.Max(required, shown) : current;
        if (now == shown) yield break;
        // Needs the old count, so it is worked out before Show overwrites shown.
        bool reaches = shown < required && now >= required;
        Show(now);
        yield return Tweens.Number(gauge.Value, ShareOf(now), StorySession.AnimationSkip ? FastFillTime : FillTime, value => gauge.Value = value, gauge);
        if (reaches) maxMark.Rect.Pop();
    }

    /// <summary>
    /// A requirement of 0 counts as full, which also avoids a division by zero. Surplus points are
    /// capped: 12 of 10 gives 1.
    /// </summary>
    float ShareOf(int points) => required == 0 ? 1 : Math.Min(1, (float)points / required);

    void Show(int points)
    {
        shown = points;
        (count.Value, aim.Value) = ($"{points}", $"/{required}");
        bool done = points >= required;
        reached.Active = maxMark.Active = done;
        bar.Fill = done ? Reached : OnTheWay;
        count.Color = Theme.Color(done ? "grass.700" : "ink.text");
    }
}
