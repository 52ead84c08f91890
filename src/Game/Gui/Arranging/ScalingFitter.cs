/*
 * Compares the parent's size and its own settings with those last applied, on enabling and in each
 * late frame, and rewrites the rect only when they differ. ScaleFor derives one uniform scale from
 * the parent and the reference size; Fit then chooses the size so that, once scaled, the object
 * fills the parent within the padding.
 */
using System.Numerics;

namespace Quorvin.GUI;

/// Lays out its object at a reference size and scales it as a whole into its parent.
public sealed class ScalingFitter : Component
{
    public enum AspectMode { None, WidthControlsHeight, HeightControlsWidth, FitInParent, EnvelopeParent }

    (Vector2, AspectMode, Vector2, Padding)? applied;

    [Layout] public AspectMode aspectMode { get; set; } = AspectMode.FitInParent;
    [Layout] public Vector2 referenceResolution { get; set; } = Screen.Size;
    [Layout] public Padding padding { get; set; }

    public Vector2 LocalScale => Rect.Scale;

    protected override void OnEnabled() => Fit();
    protected override void OnLateFrame() => Fit();

    void Fit()
    {
        var parent = Object.Parent?.Rect.Size ?? Screen.Size;
        // Changes made to the rect elsewhere stay until one of these four values changes. With
        // None the rect keeps what it had.
        if (aspectMode == AspectMode.None || applied == (parent, aspectMode, referenceResolution, padding)) return;
        applied = (parent, aspectMode, referenceResolution, padding);

        float scale = ScaleFor(parent);
        var inner = parent - new Vector2(padding.Both(Axis.X), padding.Both(Axis.Y));
        (Rect.AnchorMin, Rect.AnchorMax, Rect.Pivot) = (new(0.5f), new(0.5f), new(0.5f));
        // Divided by the scale because the scale multiplies it again: a parent of 1000 x 500 at
        // scale 2 gives a size of 500 x 250.
        Rect.Size = scale > 0 ? inner / scale : inner;
        // Uneven padding moves the center by half the difference: 20 on the left and 0 on the
        // right move it by 10.
        Rect.Position = new((padding.Left - padding.Right) / 2, (padding.Bottom - padding.Top) / 2);
        Rect.Scale = new(scale);
    }

    // Nothing is seen of what has no size to be laid out in.
    float ScaleFor(Vector2 parent)
    {
        // Float division by zero doesn't throw but gives infinity or NaN; the conditions below
        // keep that out of the result.
        var scales = parent / referenceResolution;
        return aspectMode switch
        {
            AspectMode.WidthControlsHeight when referenceResolution.X > 0 => scales.X,
            AspectMode.HeightControlsWidth when referenceResolution.Y > 0 => scales.Y,
            AspectMode.FitInParent when referenceResolution is { X: > 0, Y: > 0 } => Math.Min(scales.X, scales.Y),
            AspectMode.EnvelopeParent when referenceResolution is { X: > 0, Y: > 0 } => Math.Max(scales.X, scales.Y),
            _ => 0,
        };
    }
}
