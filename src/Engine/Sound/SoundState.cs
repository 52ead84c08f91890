namespace Quorvin.Engine;

public enum SoundState
{
    Stopped,
    /// Requested, but its file is still being decoded.
    Preparing,
    Playing,
    /// Ended by itself.
    Ended,
    /// Its file is damaged.
    Error,
}
