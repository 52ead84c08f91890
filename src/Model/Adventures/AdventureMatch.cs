namespace Quorvin.Model;

/// A match on a square of an adventure.
public sealed class AdventureMatch
{
    public MatchDetail? MatchDetail;
    public bool RestoreGame; // an interrupted match is resumed
}
