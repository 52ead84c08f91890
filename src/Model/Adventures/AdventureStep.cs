namespace Quorvin.Model;

/// The state of the company after an action on a square.
public sealed class AdventureStep
{
    public int currentAdventureSquareId;
    public AdventureSquaresInfo? square;
    public List<AdventureItemInfo> rewards = [];
    public List<AdventureCharacterInfo> orderCharacters = [];
    public AdventureInfo? resource;
}
