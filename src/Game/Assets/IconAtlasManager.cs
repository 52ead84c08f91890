using Character = Quorvin.Model.Master.Character;

namespace Quorvin.Manager;

/// The small pictures that many screens share, by their names, ids and ranks.
public sealed class IconAtlasManager : PersistentSingleton<IconAtlasManager>
{
    const string
        ItemAtlasPath = "Item/ItemIconCollection",
        TacticsAtlasPath = "Tactics/TacticsAtlasCollection",
        PurchaseStarAtlasPath = "Shop/Prefabs/PurchaseStarSpriteCollection";

    static readonly string[] Updatable = [ItemAtlasPath, PurchaseStarAtlasPath];

    /// Only atlases that were found: a later download may add the others.
    readonly Dictionary<string, NamedSpriteCollection> atlases = [];

    static IconAtlasManager() => AssetBundleManager.OnAssetBundleUpdated += () => I.Reset();

    public NamedSpriteCollection? ItemAtlas => Get(ItemAtlasPath);
    public NamedSpriteCollection? TacticsAtlas => Get(TacticsAtlasPath);
    public NamedSpriteCollection? PurchaseStarAtlas => Get(PurchaseStarAtlasPath);

    NamedSpriteCollection? Get(string path)
    {
        if (atlases.TryGetValue(path, out var known)) return known;
        if (ResourceManager.I.LoadObject<NamedSpriteCollection>(path) is not { } found) return null;
        return atlases[path] = found;
    }

    /// Drops pictures that an update may have changed.
    public void Reset()
    {
        foreach (string path in Updatable) atlases.Remove(path);
    }

    /// "thum_1010011_small" is the card with that id.
    public Picture? GetCardThumbnailSmall(string name) => CardIn(name)?.GetCharacterListSquareSprite();

    // Some callers request a girl's picture by a card that not every player has.
    static Character? CardIn(string name) => NumberIn(name) is var id && Master.Character.Get(id) is { } card ? card
        : Character.GetOneCharacterByProfileId(id / 10000 % 100);

    static int NumberIn(string name) => int.TryParse(name.Split('_').ElementAtOrDefault(1), out int number) ? number : 0;

    public Picture? GetItemIcon(string name) => ItemAtlas?.GetSprite(name);
    public Picture? GetTacticsIcon(string spriteName) => TacticsAtlas?.GetSprite(spriteName);
    public Picture? GetTacticsIcon(int groupId) => GetTacticsIcon($"match_tactic_command_{groupId:D6}");

    /// The icons of the circles are stored in the same atlas as the tactics.
    public Picture? GetBuddyAchievementIcon(int id) => TacticsAtlas?.GetSprite($"thumb_achievement_body_001{id:D4}");

    public Picture? GetPurchaseStarIcon(string spriteName) => PurchaseStarAtlas?.GetSprite(spriteName);

    public Picture GetTeamRankIcon(TeamEvaluateEnum rank) => RankIcon.Draw("Common/TeamRankMark", $"{rank}");
}
