/*
 * Overrides some properties of a part while the widget's look is listed in When, and puts the
 * usual values back afterwards. StateLook calls Show with each new look.
 */
using SkiaSharp;

namespace Quorvin.Engine;

/// How a part of a widget differs in one of its states; missing values don't change.
public sealed class StateChange
{
    (Fill? Fill, Line? Border, SKColor Color, Picture? Picture, float Alpha) usual;
    bool changed;

    [Layout] public List<Look> When { get; set; } = [Look.Disabled];
    [Layout] public SceneObject? Part { get; set; }
    [Layout] public Fill? Fill { get; set; }
    [Layout] public Line? Border { get; set; }
    [Layout] public SKColor? Color { get; set; }
    [Layout] public Picture? Picture { get; set; }
    [Layout] public float? Alpha { get; set; }
    [Layout] public float? Scale { get; set; }

    internal void Show(Look look)
    {
        bool change = When.Contains(look);
        // From one listed look to another nothing happens; otherwise the changed values would be
        // saved as the usual ones.
        if (change == changed || Part == null) return;
        changed = change;
        var (visual, group) = (Part.Get<Visual>(), Alpha == null ? null : Part.GetOrAdd<Group>());
        var (shape, image) = (visual as Shape, visual as Image);
        // Saved anew at each change, so values set meanwhile in the usual state are kept.
        if (change) usual = (shape?.Fill, shape?.Border, visual?.Color ?? default, image?.Picture, group?.Alpha ?? 1);
        var (fill, border, color, picture, alpha) = usual;
        if (change) (fill, border, color, picture, alpha) = (Fill ?? fill, Border ?? border, Color ?? color, Picture ?? picture, Alpha ?? alpha);
        visual?.Color = color;
        shape?.Fill = fill;
        shape?.Border = border;
        image?.Picture = picture;
        group?.Alpha = alpha;
        // The scale isn't saved: it returns to 1.
        if (Scale is { } scale) Part.Rect.Scale = new(change ? scale : 1);
    }
}
