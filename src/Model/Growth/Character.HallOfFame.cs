namespace Quorvin.Model;

// The highest honour, and the skill that comes with it.
public partial class Character
{
    /// Fully grown, and all that she was born with in full flower.
    public bool IsReadyForHallOfFame => !isHallOfFame && Rarity >= RarityEnum.UR && IsMaxLevel() && InbornSkills.TrueForAll(skill =>
        skill.SkillMaster is not { } talent || talent.level >= Manager.Master.Skill.GetMaxLevelInTree(talent.skillTreeId));

    public Skill? HallOfFameSkill => LearnedSkills.Find(skill => skill.SkillMaster is { HallOfFameSkill: true });

    public void EnterHallOfFame()
    {
        isHallOfFame = true;
        foreach (var change in Manager.Master.CharacterHallOfFameInbornSkill.GetByCharacterId(characterId))
            if (AllSkills.Find(skill => skill.isInborn && skill.skillId == change.beforeSkillId) is { } talent) talent.skillId = change.afterSkillId;
    }

    /// A skill that she learns, in place of another one or besides all others, would not rest.
    public bool CanUseNext(Skill? instead) => instead?.active ?? AvailableSkills.Count < SkillSlots;

    /// In place of another skill she uses the new one as she did that. Otherwise it rests when all slots are taken.
    public void Learn(int skillId, Skill? instead = null)
    {
        bool active = CanUseNext(instead);
        if (instead != null) AllSkills.Remove(instead);
        AllSkills.Add(new() { skillId = skillId, active = active });
    }
}
