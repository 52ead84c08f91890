namespace Quorvin.Model;

/// All endings, and those that the player has reached.
public sealed class AdventureAlbum
{
    public List<int> allAdventureEndingIds = [];
    public List<AdventureEndingInfo> endings = [];
}
