namespace Quorvin.Engine;

/// Makes what fills the screen large enough for a window of another shape.
public sealed class WindowCover : Component
{
    protected override void OnCreated() =>
        Watch(() => World.View, view => Rect.Scale = new(Math.Max(view.Width / Screen.Width, view.Height / Screen.Height)));
}
