namespace Quorvin.Engine;

/// Moves its object from the upper edge of the screen to that of a taller window.
public sealed class WindowTop : Component
{
    protected override void OnCreated()
    {
        float y = Rect.Position.Y;
        Watch(() => World.View.Top, top => Rect.Position = Rect.Position with { Y = y - top });
    }
}
