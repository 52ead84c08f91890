namespace Quorvin.Scene.Stair;

/// The festivals.
public sealed class LimitedEventView : Component
{
    public Context CurrentContext { get; set; } = null!;

    public void ResetUI() { }
}
