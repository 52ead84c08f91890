namespace Quorvin.Engine;

/// For a picture of something that moves: how long it has been going on by then.
public sealed class Still : Component
{
    [Layout] public float Seconds { get; private set; }

    /// Of the picture.
    [Layout] public float Scale { get; private set; } = 1;
}
