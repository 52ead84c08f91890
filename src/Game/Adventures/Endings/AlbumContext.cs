using Quorvin.Model.Master;

namespace Quorvin.Scene.OrivelleAdventure.Data;

/// The endings that there are, and those that the player knows.
public sealed class AlbumContext
{
    readonly Dictionary<int, AdventureAlbumPage> details = [];

    public List<AdventureEnding> AllEndings { get; private set; } = [];
    public List<AdventureEndingInfo> ClearedEndingInfos { get; private set; } = [];

    /// Rare ones are a secret until one of their kind is known.
    public List<AdventureEnding> ReleasedEndings { get; private set; } = [];

    /// Asked for once in a visit.
    public IReadOnlyDictionary<int, AdventureAlbumPage> DetailResponses => details;

    /// Which of the known ones is open; -1 for none.
    public int DisplayClearedEndingInfoIndex { get; set; } = -1;

    public void Init(List<int>? allAdventureEndingIds, List<AdventureEndingInfo>? clearedEndingInfos)
    {
        AllEndings = [.. (allAdventureEndingIds ?? []).Select(Manager.Master.AdventureEnding.Get).OfType<AdventureEnding>()
            .OrderBy(ending => ending.labelNumber)];
        ClearedEndingInfos = [.. (clearedEndingInfos ?? []).Where(info => info.Master != null).OrderBy(info => info.Master!.labelNumber)];
        var known = ClearedEndingInfos.Select(info => info.Master!.rarity).ToHashSet();
        ReleasedEndings = AllEndings.FindAll(ending => ending.rarity == 0 || known.Contains(ending.rarity));
        details.Clear();
    }

    public void AddDetailResponseCache(int endingId, AdventureAlbumPage responseData) => details.TryAdd(endingId, responseData);

    public void SetDisplayClearedEndingInfoIndexByEndingId(int endingId) =>
        DisplayClearedEndingInfoIndex = ClearedEndingInfos.FindIndex(info => info.adventureEndingId == endingId);
}
