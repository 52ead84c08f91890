namespace Quorvin.Model;

/// The stars won in a chapter since the last look.
public sealed class ObtainedClearStars
{
    public uint clearStars; // a bit for each
}
