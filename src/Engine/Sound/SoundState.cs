namespace Quorvin.Engine;

public enum SoundState
{
    Stopped,
    /// Asked for, but its file is still being decoded.
    Preparing,
    Playing,
    /// Came to its end by itself.
    Ended,
    /// Its file is damaged.
    Error,
}
