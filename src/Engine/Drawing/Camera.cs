using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Shows its canvases, and the world around its own position. If it is switched off, they are all hidden.
public sealed class Camera : Component
{
    readonly Backdrop backdrop = new();

    /// Cameras with a higher depth are drawn later.
    [Layout] public float Depth { get; set => SetSeen(ref field, value); }
    [Layout] public float Zoom { get; set => SetSeen(ref field, value); } = 1;

    /// The object layers that it draws; empty for all.
    [Layout] public List<string> Layers
    {
        get;
        set
        {
            field = value;
            DrawList.Forget();
        }
    } = [];

    /// Fills the screen before this camera draws anything else.
    [Layout] public SKColor? Clear { get; set => SetSeen(ref field, value); }

    internal bool Shows(string layer) => Layers.Count == 0 || Layers.Contains(layer);

    /// From the world of its canvases to the screen.
    internal Matrix3x2 View
    {
        get
        {
            var center = Screen.Flip(Rect.ScreenPosition);
            return Matrix3x2.CreateTranslation(-center) * Matrix3x2.CreateScale(Zoom) * Matrix3x2.CreateTranslation(Screen.Size / 2);
        }
    }

    /// Adds the effects beside the camera, if there are any.
    internal Enclosure? Around(Enclosure? outer)
    {
        if (Lens.Of(Object, Matrix3x2.Identity, Screen.Size, outer is ScreenEdge ? outer.Outer : outer, isWhole: true) is not { } lens) return outer;
        lens.Content = World.View;
        return outer is ScreenEdge ? lens.Edge : lens;
    }

    internal DrawItem Backdrop(SKColor color)
    {
        backdrop.Color = color;
        return new(backdrop, Matrix3x2.Identity, Screen.Size, 1, Around(ScreenEdge.Plain), TakesInput: false);
    }
}
