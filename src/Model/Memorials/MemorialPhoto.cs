using System.Text.Json.Serialization;
using Quorvin.Model.Master;

namespace Quorvin.Model;

/// A stack of photos with the same girl and the same skill.
public class MemorialPhoto
{
    public ulong id;
    public int characterProfileId;
    public int skillId;
    public bool canMixer;
    public int amount;

    public Master.Skill? PhotoSkill => Manager.Master.Skill.Get(skillId);
    public int Level => PhotoSkill?.level ?? 0;
    public int SkillTreeId => PhotoSkill?.skillTreeId ?? 0;

    /// Photos with a skill that no longer exists can't be mixed.
    public bool CanMixer => canMixer && PhotoSkill != null;

    /// Only the last level can be bought.
    public bool CanLevelUp => Level > 0 && Level == TopLevel - 1;

    /// The stack is new, or has grown since the player last looked at her photos.
    [JsonIgnore] public bool NewFlag { get; set; }

    public Position.Index Position => Manager.Master.MemorialPhotoSkillPositionMapping.GetIndexBySkillTreeId(SkillTreeId);
    public CharacterProfile? ProfileMaster => Manager.Master.CharacterProfile.Get(characterProfileId);
    public string CharacterName => ProfileMaster?.FullName ?? Localize.I.Get("MemorialPhotoMixerViewUnknownProfileFullName");

    /// The title of the photo.
    public string Name => MemorialPhotoLootBox.With(characterProfileId)?.title ?? CharacterName;

    /// The link that contains this photo.
    public MemorialLink? LinkInSetting => Player.MemorialLink.GetByPhotoId(id);
    public bool IsInLink => LinkInSetting != null;

    static int TopLevel => SharedConstants.I.memorialPhoto.levelMax;

    public MemorialPhoto DeepCopy() =>
        new() { id = id, characterProfileId = characterProfileId, skillId = skillId, canMixer = canMixer, amount = amount };

    public MemorialPhoto? CreateLevelUpPreview()
    {
        if (!CanLevelUp || Manager.Master.Skill.GetByTreeId(SkillTreeId).FirstOrDefault(skill => skill.level == TopLevel) is not { } skill) return null;
        var preview = DeepCopy();
        (preview.skillId, preview.amount) = (skill.id, 1);
        return preview;
    }
}
