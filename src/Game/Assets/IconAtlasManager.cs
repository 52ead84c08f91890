using Quorvin.GUI;
using Quorvin.Model;
using Quorvin.Model.Enum;

namespace Quorvin.Manager;

/// The small pictures that many screens share, by their names, ids and ranks.
public sealed class IconAtlasManager : PersistentSingleton<IconAtlasManager>
{
    const string
        ItemAtlasPath = "Item/ItemIconCollection",
        CardThumbnailLargeAtlasPath = "CardThumbnailLarge/CardThumbnailLargeCollection",
        CardThumbnailSmallAtlasPath = "CardThumbnailSmall/CardThumbnailSmallCollection",
        CardThumbnailSdAtlasPath = "CardThumbnailSd/CardThumbnailSdCollection",
        EpithetAtlasPath = "Epithet/EpithetSpriteCollection",
        BuddyAtlasPath = "Buddy/BuddySpriteCollection",
        TacticsAtlasPath = "Tactics/TacticsAtlasCollection",
        PurchaseStarAtlasPath = "Shop/Prefabs/PurchaseStarSpriteCollection";

    static readonly string[] Updatable =
    [
        ItemAtlasPath, CardThumbnailLargeAtlasPath, CardThumbnailSmallAtlasPath, CardThumbnailSdAtlasPath, EpithetAtlasPath,
        PurchaseStarAtlasPath,
    ];

    /// Only what was found: a download may bring the rest.
    readonly Dictionary<string, NamedSpriteCollection> atlases = [];

    static IconAtlasManager() => AssetBundleManager.OnAssetBundleUpdated += () => I.Reset();

    public NamedSpriteCollection? ItemAtlas => Get(ItemAtlasPath);
    public NamedSpriteCollection? CardThumbnailLargeAtlas => Get(CardThumbnailLargeAtlasPath);
    public NamedSpriteCollection? CardThumbnailSmallAtlas => Get(CardThumbnailSmallAtlasPath);
    public NamedSpriteCollection? CardThumbnailSdAtlas => Get(CardThumbnailSdAtlasPath);
    public NamedSpriteCollection? EpithetAtlas => Get(EpithetAtlasPath);
    public NamedSpriteCollection? BuddyAtlas => Get(BuddyAtlasPath);
    public NamedSpriteCollection? TacticsAtlas => Get(TacticsAtlasPath);
    public NamedSpriteCollection? PurchaseStarAtlas => Get(PurchaseStarAtlasPath);

    NamedSpriteCollection? Get(string path)
    {
        if (atlases.TryGetValue(path, out var known)) return known;
        if (ResourceManager.I.LoadObject<NamedSpriteCollection>(path) is not { } found) return null;
        return atlases[path] = found;
    }

    /// Lets go of what an update may have changed.
    public void Reset()
    {
        foreach (string path in Updatable) atlases.Remove(path);
    }

    public Picture? GetCardThumbnailLarge(string name) => CardThumbnailLargeAtlas?.GetSprite(name);
    public Picture? GetCardThumbnailSmall(string name) => CardThumbnailSmallAtlas?.GetSprite(name);
    public Picture? GetCardThumbnailSd(string name) => CardThumbnailSdAtlas?.GetSprite(name);
    public Picture? GetItemIcon(string name) => ItemAtlas?.GetSprite(name);
    public Picture? GetTacticsIcon(string spriteName) => TacticsAtlas?.GetSprite(spriteName);
    public Picture? GetTacticsIcon(int groupId) => GetTacticsIcon($"match_tactic_command_{groupId:D6}");
    public Picture? GetPurchaseStarIcon(string spriteName) => PurchaseStarAtlas?.GetSprite(spriteName);

    public Picture GetTeamRankIcon(TeamEvaluateEnum rank) => RankIcon.Draw("Common/TeamRankMark", $"{rank}");
    public Picture GetTeamRankSmallIcon(TeamEvaluateEnum rank) => GetTeamRankIcon(rank);
    public Picture GetUnIdentifiedIcon() => RankIcon.Draw("Common/TeamRankMark", "?");

    public Picture GetStoryRankSmall(StoryRank storyRank) => RankIcon.Draw("Common/RankMark", $"{storyRank}");

    /// Adventures count their ranks from 1, stories from 0.
    public Picture GetAdventureRankSmall(AdventureRank adventureRank) => GetStoryRankSmall((StoryRank)(adventureRank - 1));

    public Picture? GetEpithet(int imageId) => EpithetAtlas?.GetSprite($"thumb_epithet_{imageId:D7}");
    public Picture? GetBlankEpithet() => EpithetAtlas?.GetSprite("thumb_epithet_0000000");
    public Picture? GetBuddyLevel(int level) => BuddyAtlas?.GetSprite($"kizuna_level{level:D2}");
}
