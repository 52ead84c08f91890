namespace Quorvin.Engine;

/// Makes what fills the screen large enough for a window of another shape.
public sealed class WindowCover : Component
{
    /// A wide window just shows more beside it.
    [Layout] public bool OnlyTall { get; set; }

    protected override void OnCreated() =>
        Watch(() => World.View, view => Rect.Scale = new(Math.Max(OnlyTall ? 1 : view.Width / Screen.Width, view.Height / Screen.Height)));
}
