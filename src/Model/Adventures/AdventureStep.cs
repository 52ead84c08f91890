namespace Quorvin.Model;

/// The company after anything that it has done on a square.
public sealed class AdventureStep
{
    public int currentAdventureSquareId;
    public AdventureSquaresInfo? square;
    public List<AdventureItemInfo> rewards = [];
    public List<AdventureCharacterInfo> orderCharacters = [];
    public AdventureInfo? resource;
}
