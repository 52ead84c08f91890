namespace Quorvin.Model;

// The hall of fame, and its special skill.
public partial class Character
{
    /// Fully raised, with all talents at their highest level.
    public bool IsReadyForHallOfFame => !isHallOfFame && Rarity >= RarityEnum.UR && IsMaxLevel() && InbornSkills.TrueForAll(skill =>
        skill.SkillMaster is not { } talent || talent.level >= Manager.Master.Skill.GetMaxLevelInTree(talent.skillTreeId));

    public Skill? HallOfFameSkill => LearnedSkills.Find(skill => skill.SkillMaster is { HallOfFameSkill: true });

    public void EnterHallOfFame()
    {
        isHallOfFame = true;
        foreach (var change in Manager.Master.CharacterHallOfFameInbornSkill.GetByCharacterId(characterId))
            if (AllSkills.Find(skill => skill.isInborn && skill.skillId == change.beforeSkillId) is { } talent) talent.skillId = change.afterSkillId;
    }

    /// A new skill would be active at once, either in place of another one or in a free slot.
    public bool CanUseNext(Skill? instead) => instead?.active ?? AvailableSkills.Count < SkillSlots;

    /// If it replaces another skill, the new one is active if the old one was. Otherwise it is inactive when all slots are taken.
    public void Learn(int skillId, Skill? instead = null)
    {
        bool active = CanUseNext(instead);
        if (instead != null) AllSkills.Remove(instead);
        AllSkills.Add(new() { skillId = skillId, active = active });
    }
}
