using System.Text.Json.Serialization;
using Quorvin.Model.Master;

namespace Quorvin.Model;

/// A link between a card and another card or a photo, which passes something on to it.
public class MemorialLink
{
    /// The highest level of a link.
    const int LastLevel = 5;

    public ulong id; // 0 for a locked link
    public ulong userCharacterId;
    public int characterMemorialLinkId; // 0 for a link with a photo
    public ulong userMemorialPhotoId;
    public int level; // 0 while it is locked
    public int levelAffectedLinkCharaExcessCount; // the effective level: one higher for a perfect partner
    [JsonInclude] ulong linkUserCharacterId;
    public int value1; // the skills that it passes on; 0 for none
    public int value2;

    [JsonIgnore]
    public ulong LinkUserCharacterId
    {
        get => linkUserCharacterId;
        set => linkUserCharacterId = value;
    }

    public bool IsLock => level == 0;
    public bool IsPhotoLink => characterMemorialLinkId == 0;
    public bool LevelMax => level >= LastLevel;

    public CharacterMemorialLink? CharacterMemorialLink => Manager.Master.CharacterMemorialLink.Get(characterMemorialLinkId);
    public Master.MemorialLink? MemorialLinkMaster => CharacterMemorialLink?.MemorialLinkMaster;
    public virtual Character? BaseCharacter => Player.Character.GetCharacterById(userCharacterId);
    public virtual Character? LinkCharacter => linkUserCharacterId == 0 ? null : Player.Character.GetCharacterById(linkUserCharacterId);
    public virtual MemorialPhoto? MemorialPhoto => IsPhotoLink ? Player.MemorialPhoto.GetPhotoById(userMemorialPhotoId) : null;

    public Master.MemorialLink.Type LinkType =>
        IsPhotoLink ? Master.MemorialLink.Type.Skill : MemorialLinkMaster?.LinkType ?? Master.MemorialLink.Type.Unknown;

    /// The girl for whom the link is meant.
    public int CharacterProfileId => IsPhotoLink ? MemorialPhoto?.characterProfileId ?? 0 : CharacterMemorialLink?.Condition?.characterProfileId ?? 0;

    /// The link is meant for a different girl.
    public bool IsMemberLink => IsPhotoLink
        ? MemorialPhoto is { } photo && photo.characterProfileId != BaseCharacter?.CharacterProfileId
        : CharacterMemorialLink is { IsMemberLink: true };

    public CharacterMemorialLinkEpisode? CurrentLevelEpisode => CharacterMemorialLink?.LinkEpisodes.FirstOrDefault(episode => episode.level == level);

    /// Empty at the highest level.
    public List<MemorialLinkRequireMaterial>? MemorialLinkRequireMaterialsForNextLevel => LevelMax || MemorialLinkMaster is not { } link
        ? null
        : Manager.Master.MemorialLinkRequireMaterial.GetItemByGroupId(link.memorialLinkRequireMaterialGroupId, level + 1);

    /// The total cost of its levels.
    public List<MemorialLinkRequireMaterial> MemorialLinkRequireMaterialsSoFar => MemorialLinkMaster is { } link
        ? Manager.Master.MemorialLinkRequireMaterial.GetAllItemsByGroupId(link.memorialLinkRequireMaterialGroupId, level)
        : [];

    public int SkillCountCanBeSet => SkillRule?.num ?? 0;
    public bool CanSetAllSkills => SkillRule is not { rarityList.Length: > 0 };

    public Constants.MemorialLink.InheritAbility.SuitabilityInheritCondition.SuitabilityInheritDetail? SuitabilityLimitBreakParameter =>
        LinkType == Master.MemorialLink.Type.Suitability ? LinkInheritance.LimitBreakOf(SuitabilityRule) : null;

    static Constants.MemorialLink.InheritAbility Rules => SharedConstants.I.memorialLink.inheritAbility;

    Constants.MemorialLink.InheritAbility.SkillInheritCondition? SkillRule =>
        LinkInheritance.At(Rules.skills, levelAffectedLinkCharaExcessCount);

    Constants.MemorialLink.InheritAbility.SuitabilityInheritCondition? SuitabilityRule =>
        LinkInheritance.At(Rules.suitabilities, levelAffectedLinkCharaExcessCount);

    public static MemorialLink CreateLockedLink(ulong userCharacterId, int characterMemorialLinkId) =>
        new() { userCharacterId = userCharacterId, characterMemorialLinkId = characterMemorialLinkId };

    public bool CheckRarityCanBeSet(int rarity) => CanSetAllSkills || SkillRule!.rarityList.Contains(rarity);

    public void Sync(MemorialLink other) =>
        (id, userCharacterId, characterMemorialLinkId, userMemorialPhotoId, level, levelAffectedLinkCharaExcessCount, linkUserCharacterId, value1, value2) =
        (other.id, other.userCharacterId, other.characterMemorialLinkId, other.userMemorialPhotoId, other.level,
            other.levelAffectedLinkCharaExcessCount, other.linkUserCharacterId, other.value1, other.value2);

    /// For photos and locked links, the server's value is kept.
    public void CheckExcessAndRefreshLevel()
    {
        if (userCharacterId == 0 || level == 0 || characterMemorialLinkId == 0) return;
        levelAffectedLinkCharaExcessCount =
            LinkCharacter is { } linked ? LinkInheritance.EffectiveLevel(level, linked.BaseRarity, linked.Excesses.IsMax()) : level;
    }

    public FielderStatus ToFielderStatus() => LinkType == Master.MemorialLink.Type.Status && LinkCharacter?.LinkFielderStatus is { } status
        ? LinkInheritance.Share(status, Rules, levelAffectedLinkCharaExcessCount)
        : FielderStatus.Zero;

    public PitcherStatus ToPitcherStatus() => LinkType == Master.MemorialLink.Type.Status && LinkCharacter?.LinkPitcherStatus is { } status
        ? LinkInheritance.Share(status, Rules, levelAffectedLinkCharaExcessCount)
        : PitcherStatus.Zero;

    /// Changes the given object.
    public FielderSuitability ToFielderSuitability(FielderSuitability baseSuitability)
    {
        if (LinkType == Master.MemorialLink.Type.Suitability && LinkCharacter is { FielderStatus: { } status } linked)
            LinkInheritance.Inherit(baseSuitability, status.suitability, linked.GetThumbnailPositionIndex(), SuitabilityRule);
        return baseSuitability;
    }

    /// Changes the given object.
    public PitcherSuitability ToPitcherSuitability(PitcherSuitability baseSuitability)
    {
        if (LinkType == Master.MemorialLink.Type.Suitability && LinkCharacter is { PitcherStatus: { } status } linked)
            LinkInheritance.Inherit(baseSuitability, status.suitability, linked.GetThumbnailPositionIndex(), SuitabilityRule);
        return baseSuitability;
    }

    /// A photo has a skill of its own. A card passes on skills only while it is linked.
    public List<Skill> ToSkills() => LinkType == Master.MemorialLink.Type.Skill && (IsPhotoLink || LinkCharacter != null)
        ? [.. new[] { value1, value2 }.Where(skillId => skillId > 0).Select(skillId => new Skill { skillId = skillId, active = true })]
        : [];

    /// Updates the skills to those that the linked card has now, and removes missing ones.
    public void Refresh()
    {
        if (LinkType != Master.MemorialLink.Type.Skill) return;
        var held = LinkCharacter?.Skills ?? [];
        (value1, value2) = (Now(value1), Now(value2));
        if (value2 == 0) value2 = MemorialPhoto?.skillId ?? 0;

        int Now(int skillId)
        {
            if (held.Exists(skill => skill.skillId == skillId)) return skillId;
            if (Manager.Master.Skill.Get(skillId) is not { } before) return 0;
            return held.Find(skill => skill.SkillMaster is { } now && now.skillTreeId == before.skillTreeId && now.level > before.level
                && CheckRarityCanBeSet(now.rarity))?.skillId ?? 0;
        }
    }
}
