namespace Quorvin.Engine;

/// Enlarges its object to fill a window with a different shape than the screen.
public sealed class WindowCover : Component
{
    /// A wide window shows more of the scene beside it instead.
    [Layout] public bool OnlyTall { get; set; }

    protected override void OnCreated() =>
        Watch(() => World.View, view => Rect.Scale = new(Math.Max(OnlyTall ? 1 : view.Width / Screen.Width, view.Height / Screen.Height)));
}
