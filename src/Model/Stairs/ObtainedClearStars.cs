namespace Quorvin.Model;

/// The stars that were won in a chapter since the last visit.
public sealed class ObtainedClearStars
{
    public uint clearStars; // one bit for each
}
