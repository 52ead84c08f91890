namespace Quorvin.TownMap;

/// Who stands at one place.
public sealed class CharacterAllocatorSpotData
{
    public int SpotId;
    public List<int> CharacterIds = []; // of their lines
}
