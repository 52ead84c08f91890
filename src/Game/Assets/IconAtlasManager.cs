using Quorvin.Dialog.TeamSkillInformation;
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
        TeamRankAtlasPath = "Order/TeamRank/TeamRankIconCollection",
        TeamRankSmallAtlasPath = "Order/TeamRank/TeamRankSmallIconCollection",
        StoryRankSmallAtlasPath = "Success/StoryRank/StoryRankSmallIconCollection",
        TeamSkillAtlasPath = "TeamSkill/TeamSkillSpriteCollection",
        EpithetAtlasPath = "Epithet/EpithetSpriteCollection",
        BuddyAtlasPath = "Buddy/BuddySpriteCollection",
        TacticsAtlasPath = "Tactics/TacticsAtlasCollection",
        PurchaseStarAtlasPath = "Shop/Prefabs/PurchaseStarSpriteCollection";

    static readonly string[] Updatable =
    [
        ItemAtlasPath, CardThumbnailLargeAtlasPath, CardThumbnailSmallAtlasPath, CardThumbnailSdAtlasPath, TeamSkillAtlasPath,
        EpithetAtlasPath, PurchaseStarAtlasPath,
    ];

    static readonly string[] StoryRankNames = ["g", "f", "e", "d", "c", "b", "a", "s", "s1", "s2"];

    /// Only what was found: a download may bring the rest.
    readonly Dictionary<string, NamedSpriteCollection> atlases = [];

    static IconAtlasManager() => AssetBundleManager.OnAssetBundleUpdated += () => I.Reset();

    public NamedSpriteCollection? ItemAtlas => Get<NamedSpriteCollection>(ItemAtlasPath);
    public NamedSpriteCollection? CardThumbnailLargeAtlas => Get<NamedSpriteCollection>(CardThumbnailLargeAtlasPath);
    public NamedSpriteCollection? CardThumbnailSmallAtlas => Get<NamedSpriteCollection>(CardThumbnailSmallAtlasPath);
    public NamedSpriteCollection? CardThumbnailSdAtlas => Get<NamedSpriteCollection>(CardThumbnailSdAtlasPath);
    public NamedSpriteCollection? TeamRankAtlas => Get<NamedSpriteCollection>(TeamRankAtlasPath);
    public NamedSpriteCollection? TeamRankSmallAtlas => Get<NamedSpriteCollection>(TeamRankSmallAtlasPath);
    public NamedSpriteCollection? StoryRankSmallAtlas => Get<NamedSpriteCollection>(StoryRankSmallAtlasPath);
    public TeamSkillSpriteCollection? TeamSkillAtlas => Get<TeamSkillSpriteCollection>(TeamSkillAtlasPath);
    public NamedSpriteCollection? EpithetAtlas => Get<NamedSpriteCollection>(EpithetAtlasPath);
    public NamedSpriteCollection? BuddyAtlas => Get<NamedSpriteCollection>(BuddyAtlasPath);
    public NamedSpriteCollection? TacticsAtlas => Get<NamedSpriteCollection>(TacticsAtlasPath);
    public NamedSpriteCollection? PurchaseStarAtlas => Get<NamedSpriteCollection>(PurchaseStarAtlasPath);

    T? Get<T>(string path) where T : NamedSpriteCollection
    {
        if (atlases.TryGetValue(path, out var known)) return (T)known;
        if (ResourceManager.I.LoadObject<T>(path) is not { } found) return null;
        atlases[path] = found;
        return found;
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
    public Picture? GetPurchaseStarIcon(string spriteName) => PurchaseStarAtlas?.GetSprite(spriteName);

    public Picture? GetTeamRankIcon(TeamEvaluateEnum rank) => TeamRankAtlas?.GetSprite($"{rank}");
    public Picture? GetTeamRankSmallIcon(TeamEvaluateEnum rank) => TeamRankSmallAtlas?.GetSprite($"{rank}");
    public Picture? GetUnIdentifiedIcon() => TeamRankAtlas?.GetSprite("unIdentified");

    public Picture? GetTeamRankIconBlank(TeamSkillBonusType? bonusType = null) =>
        bonusType is { } type ? TeamSkillAtlas?.GetBlankSprite(type) : TeamSkillAtlas?.GetSprite("thumb_team_skill_body_no_skills");

    public Picture? GetStoryRankSmall(StoryRank storyRank) =>
        StoryRankSmallAtlas?.GetSprite(StoryRankNames.ElementAtOrDefault((int)storyRank) is { } name ? $"StoryRank_small_{name}" : "");

    /// Adventures count their ranks from 1, stories from 0.
    public Picture? GetAdventureRankSmall(AdventureRank adventureRank) => GetStoryRankSmall((StoryRank)(adventureRank - 1));

    public Picture? GetTeamSkillBackground(int level) => TeamSkillAtlas?.GetSprite($"thumb_team_skill_background_rank_{level:D2}");
    public Picture? GetTeamSkillBody(int groupId) => TeamSkillAtlas?.GetSprite($"thumb_team_skill_body_{groupId:D7}");
    public Picture? GetTeamSkillRank(int level) => TeamSkillAtlas?.GetSprite($"thumb_team_skill_rank_{level:D2}");
    public Picture? GetTeamSkillRankWithoutFrame(int level) => TeamSkillAtlas?.GetSprite($"thumb_team_skill_rank_{level:D2}_l");
    public Picture? GetEpithet(int imageId) => EpithetAtlas?.GetSprite($"thumb_epithet_{imageId:D7}");
    public Picture? GetBlankEpithet() => EpithetAtlas?.GetSprite("thumb_epithet_0000000");
    public Picture? GetBuddyLevel(int level) => BuddyAtlas?.GetSprite($"kizuna_level{level:D2}");
}
