namespace Quorvin.Engine;

/// Keeps what lies at the screen's upper edge at that of a taller window.
public sealed class WindowTop : Component
{
    protected override void OnCreated()
    {
        float y = Rect.Position.Y;
        Watch(() => World.View.Top, top => Rect.Position = Rect.Position with { Y = y - top });
    }
}
