using Quorvin.Model.Master;

namespace Quorvin.Scene.OrivelleAdventure.Data;

/// All endings, and those that the player has discovered.
public sealed class AlbumContext
{
    readonly Dictionary<int, AdventureAlbumPage> details = [];

    public List<AdventureEnding> AllEndings { get; private set; } = [];
    public List<AdventureEndingInfo> ClearedEndingInfos { get; private set; } = [];

    /// Rare endings stay hidden until the player has discovered one of the same kind.
    public List<AdventureEnding> ReleasedEndings { get; private set; } = [];

    /// Loaded once per visit.
    public IReadOnlyDictionary<int, AdventureAlbumPage> DetailResponses => details;

    /// Index of the open ending among the discovered ones; -1 for none.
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
