namespace Quorvin.TownMap;

/// The girls at one place.
public sealed class CharacterAllocatorSpotData
{
    public int SpotId;
    public List<int> CharacterIds = []; // the ids of their lines
}
