namespace Quorvin.Model;

/// A skill of a card. It has an effect in matches only while it is active.
public class Skill
{
    public int skillId;
    public bool isInborn;
    public bool active;

    public Master.Skill? SkillMaster => Manager.Master.Skill.Get(skillId);

    public Master.CharacterSkill ConvertToCharacterSkill(int characterId, int id) =>
        new() { id = id, characterId = characterId, skillId = skillId, isInborn = isInborn };

    public int MaxLevelInTree() => SkillMaster is not { } skill ? 0
        : Manager.Master.Skill.GetMaxLevelInTree(skill.skillTreeId) is > 0 and var level ? level
        : skill.level;
}
