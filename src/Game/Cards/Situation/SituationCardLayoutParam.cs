using System.Numerics;

namespace Quorvin.Card;

/// How the picture of a card is placed in one kind of view. Rectangles are x, y, width and
/// height, measured from the lower left corner of the whole picture.
public sealed class SituationCardLayoutParam
{
    [Layout] public SituationCardViewType ViewType { get; set; }

    /// Moves the card itself.
    [Layout] public Vector2 CenterJustification { get; set; }
    [Layout] public Vector2 ImageSize { get; set; } = new(1280, 720);

    /// The part of the picture that may be visible.
    [Layout] public Vector4 VisibleRect { get; set; } = new(0, 0, 1280, 720);

    /// The part of the picture that contains the girl.
    [Layout] public Vector4 ContentsRect { get; set; } = new(352, 0, 576, 720);

    /// Places the picture in a view so that the girl is in the safe area and the view is covered.
    public Vector4 CalcRect(Vector4 view, Vector4 safe, float maxScale, bool enableExpansionScale)
    {
        if (view.Z == 0 || view.W == 0) return view;
        var shown = enableExpansionScale ? new(0, 0, ImageSize.X, ImageSize.Y) : VisibleRect;
        float covering = Math.Max(view.Z / shown.Z, view.W / shown.W), most = Math.Max(covering, maxScale);
        float scale = enableExpansionScale ? 1 : (SafeDivide(safe.Z, ContentsRect.Z, covering, most) + SafeDivide(safe.W, ContentsRect.W, covering, most)) / 2;
        return new(
            view.X + Offset(safe.X + safe.Z / 2, ContentsRect.X - shown.X + ContentsRect.Z / 2, view.Z, shown.Z),
            view.Y + Offset(safe.Y + safe.W / 2, ContentsRect.Y - shown.Y + ContentsRect.W / 2, view.W, shown.W),
            shown.Z * scale, shown.W * scale);

        float Offset(float safeMiddle, float middle, float viewSize, float size) => Math.Max(Math.Min(safeMiddle - scale * middle, 0), viewSize - size * scale);
    }

    /// The part of the whole picture to draw, as fractions.
    public Vector4 CalcUV(bool enableExpansionScale) =>
        enableExpansionScale ? new(0, 0, 1, 1) : VisibleRect * new Vector4(Share(ImageSize.X), Share(ImageSize.Y), Share(ImageSize.X), Share(ImageSize.Y));

    static float Share(float size) => size == 0 ? 0 : 1 / size;

    /// A quotient, clamped to the limits. The divisor may be 0.
    public static float SafeDivide(float a, float b, float min, float max) => a >= b * max ? max : a <= b * min ? min : a / b;
}
