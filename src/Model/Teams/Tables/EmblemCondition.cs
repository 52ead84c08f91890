namespace Quorvin.Model.Master;

/// A crest is earned by cards that have learned a skill.
[MasterTable("emblem_conditions")]
public class EmblemCondition : MasterRecord
{
    public int emblemId;
    public int requireSkillTreeId;
    public int requireSkillLevel;
    public int requireCharacterCount;

    public Skill? RequiredSkill => Manager.Master.Skill.GetByTreeId(requireSkillTreeId).FirstOrDefault(skill => skill.level >= requireSkillLevel);

    public List<Model.Character> FulfilledCharacters =>
        [.. Player.Character.Characters.Concat(Player.Warehouses.Characters).Where(character => character.AllSkills.Exists(IsEnough))];

    public bool IsFulfilled => FulfilledCharacters.Count >= requireCharacterCount;

    bool IsEnough(Model.Skill skill) => skill.SkillMaster is { } known && known.skillTreeId == requireSkillTreeId && known.level >= requireSkillLevel;
}
