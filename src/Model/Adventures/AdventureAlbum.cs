namespace Quorvin.Model;

/// The endings that there are, and those reached.
public sealed class AdventureAlbum
{
    public List<int> allAdventureEndingIds = [];
    public List<AdventureEndingInfo> endings = [];
}
