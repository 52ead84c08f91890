namespace Quorvin.Engine;

/// Used for pictures of something that moves: the time at which the picture is taken.
public sealed class Still : Component
{
    [Layout] public float Seconds { get; private set; }

    /// The scale of the picture.
    [Layout] public float Scale { get; private set; } = 1;
}
