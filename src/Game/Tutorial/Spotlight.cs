using System.Numerics;

namespace Quorvin.Tutorial;

/// Follows objects on the screen and draws a glow around them. Neighboring objects share one.
public sealed class Spotlight : Component
{
    /// With smaller gaps, two glows would overlap.
    const float LeastGap = 16;

    readonly List<SceneObject> sources = [];

    public void Follow(SceneObject part)
    {
        sources.Add(part);
        OnLateFrame();
    }

    public bool IsBeside(SceneObject part)
    {
        var (own, other) = (sources[^1].Rect, part.Rect);
        var way = Vector2.Abs(own.Middle - other.Middle);
        return own.Height == other.Height && way.Y < 1 && way.X - (own.Width + other.Width) / 2 < LeastGap;
    }

    /// It keeps its position when a source is hidden or removed.
    protected override void OnLateFrame()
    {
        if (sources.Count == 0 || !sources.TrueForAll(source => source.Alive() && source.ActiveInTree)) return;
        var low = sources.Select(source => source.Rect.Middle - source.Rect.Size / 2).Aggregate(Vector2.Min);
        var high = sources.Select(source => source.Rect.Middle + source.Rect.Size / 2).Aggregate(Vector2.Max);
        (Rect.Size, Rect.ScreenPosition) = (high - low, Screen.Flip((low + high) / 2));
    }
}
