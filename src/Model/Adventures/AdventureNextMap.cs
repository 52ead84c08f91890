namespace Quorvin.Model;

/// What waits on the map that follows.
public sealed class AdventureNextMap
{
    public List<AdventureSquaresInfo> squares = [];
}
