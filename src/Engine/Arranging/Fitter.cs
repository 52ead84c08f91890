namespace Quorvin.Engine;

/// Gives its own object the size that its text, picture or children ask for.
public sealed class Fitter : Component, IArranges
{
    [Layout] public Fit Width { get; set; }
    [Layout] public Fit Height { get; set; }

    public void Arrange(Axis axis)
    {
        var (fit, wish) = (axis == Axis.X ? Width : Height, Rect.Wish(axis));
        if (fit == Fit.None) return;
        float size = Math.Max(0, fit == Fit.Min ? wish.Min : Math.Max(wish.Min, wish.Preferred));
        var before = Rect.Size;
        Rect.Size = axis == Axis.X ? before with { X = size } : before with { Y = size };
        // The object grows away from its anchored side, whatever its pivot is.
        Rect.Position += (Rect.Size - before) * (Rect.Pivot - (Rect.AnchorMin + Rect.AnchorMax) / 2);
    }

    protected override void OnEnabled() => Rect.MarkLayout();
}
