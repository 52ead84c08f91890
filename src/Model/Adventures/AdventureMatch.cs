namespace Quorvin.Model;

/// A match that waits on a square of an adventure.
public sealed class AdventureMatch
{
    public MatchDetail? MatchDetail;
    public bool RestoreGame; // it was broken off and goes on
}
