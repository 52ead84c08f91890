using Quorvin.Model.Master;

namespace Quorvin.Model;

// Her learned skills, and those that she can learn.
public partial class Character
{
    /// Active and inactive ones.
    public List<Skill> AllSkills => skills ??= [];

    /// The active skills. The setter replaces the whole list.
    [System.Text.Json.Serialization.JsonIgnore]
    public List<Skill> Skills
    {
        get => AllSkills.FindAll(skill => skill.active);
        set => skills = value;
    }

    public List<Skill> InbornSkills => AllSkills.FindAll(skill => skill is { active: true, isInborn: true });
    public List<Skill> AvailableSkills => AllSkills.FindAll(skill => skill is { active: true, isInborn: false });
    public List<Skill> LearnedSkills => AllSkills.FindAll(skill => !skill.isInborn);

    /// For learned skills. The two highest rarities have the same number.
    public int SkillSlots => SharedConstants.I.character.skillSlotBase + Math.Min((int)Rarity, (int)RarityEnum.SSR);

    public List<Skill> SkillsByLink => [.. MemorialLinks.SelectMany(link => link.ToSkills())];

    public List<Skill> SkillsByTrust => NotOwnCharacter ? []
        : [.. (otherTrust ?? Player.CharacterProfiles.GetOrCreateByProfileId(CharacterProfileId)).CharacterSkills];

    /// She has this skill or a higher level of it, by herself or through a link.
    public bool HasSkillInLink(int skillId)
    {
        if (Manager.Master.Skill.Get(skillId) is not { } asked) return false;
        return Skills.Concat(SkillsByLink).Any(skill => skill.skillId == skillId || IsAtLeast(skill, asked));
    }

    public bool HasSkill(Master.Skill skill, bool needActive) => (needActive ? Skills : AllSkills).Exists(held => IsAtLeast(held, skill));

    /// It is the next level of the skill for her.
    public bool IsLearnableSkillInTermOfSkillTree(Master.Skill skill, bool ignoreUpper)
    {
        foreach (var held in AllSkills)
            if (held.skillId != skill.id && (!ignoreUpper || held.skillId < skill.id)
                && held.SkillMaster is { } known && known.skillTreeId == skill.skillTreeId) return skill.level == known.level + 1;
        return skill.level < 2;
    }

    /// The highest level of this skill that she has learned, if it is above the given one.
    public Master.Skill? GetHighestLevelSkillInTermOfSkillTree(Master.Skill skill) => AllSkills.Select(held => held.SkillMaster)
        .Where(held => held != null && held.skillTreeId == skill.skillTreeId && held.level > skill.level).MaxBy(held => held!.level);

    /// For a card of another player, skills that need trust are left out.
    public List<Master.Skill> GetLearnableSkills(int? storyId = null, bool visitor = false)
    {
        var held = AllSkills.Select(skill => skill.skillId).ToHashSet();
        var offered = Rows(inborn: false).Where(row => !(visitor && row.HasTrustCondition) && row.CheckCondition(this))
            .Select(row => row.skillId).Where(skillId => !held.Contains(skillId));
        if (storyId is { } story)
        {
            var ids = offered.ToHashSet();
            offered = Manager.Master.SuccessPointExchange.GetByStoryId(story).Select(exchange => exchange.skillId).Where(ids.Contains);
        }
        return [.. offered.Select(Manager.Master.Skill.Get).OfType<Master.Skill>().Where(skill => IsLearnableSkillInTermOfSkillTree(skill, false))];
    }

    public List<Master.Skill> GetLearnableSkillsIgnoreCondition() =>
        [.. Rows(inborn: false).Select(row => row.SkillMaster).OfType<Master.Skill>().Where(skill => !HasSkill(skill, needActive: false))];

    /// Activates the learned skills with these ids, and deactivates the others.
    public void ReplaceSkills(int[] replaceSkillIds)
    {
        foreach (var skill in LearnedSkills) skill.active = replaceSkillIds.Contains(skill.skillId);
    }

    public void SkillInitInborn() => skills = [.. Rows(inborn: true).Select(row => Active(row.skillId, inborn: true))];

    /// Adds her talents and the best skills that she can learn, for previews of new cards.
    public void SkillInitAll()
    {
        SkillInitInborn();
        var best = Rows(inborn: false).Where(row => row.SkillMaster != null).OrderByDescending(row => row.SkillMaster!.gradePoint)
            .GroupBy(row => row.SkillMaster!.skillTreeId).Select(tree => tree.MaxBy(row => row.SkillMaster!.level)!)
            .OrderByDescending(row => row.SkillMaster!.gradePoint).ThenBy(row => row.skillId);
        AllSkills.AddRange(best.Take(SkillSlots).Select(row => Active(row.skillId, inborn: false)));
    }

    /// Raises the talents to their highest level.
    public void ReplaceToLevelMaxSkills()
    {
        foreach (var skill in InbornSkills)
            if (skill.SkillMaster is { ExSkill: false } known)
                skill.skillId = Manager.Master.Skill.GetByTreeId(known.skillTreeId).MaxBy(level => level.level)?.id ?? skill.skillId;
    }

    static bool IsAtLeast(Skill held, Master.Skill skill) =>
        held.SkillMaster is { } known && known.skillTreeId == skill.skillTreeId && known.level >= skill.level;

    static Skill Active(int skillId, bool inborn) => new() { skillId = skillId, isInborn = inborn, active = true };

    IEnumerable<CharacterSkill> Rows(bool inborn) =>
        Manager.Master.CharacterSkill.GetByCharacterId(characterId).Where(row => row.isInborn == inborn);
}
