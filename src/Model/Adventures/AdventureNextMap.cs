namespace Quorvin.Model;

/// The contents of the next map.
public sealed class AdventureNextMap
{
    public List<AdventureSquaresInfo> squares = [];
}
