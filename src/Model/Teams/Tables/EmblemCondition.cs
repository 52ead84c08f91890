/*
 * Decides whether the player has earned a crest, by counting the cards that know a skill of the
 * required tree at the required level or above. FulfilledBy filters cards through IsEnough, and
 * IsFulfilled compares the count among the player's characters and warehouses with
 * requireCharacterCount. The table class finds a condition by the id of its crest.
 */
namespace Quorvin.Model.Master;

/// Crests are earned by cards that have learned certain skills.
[MasterTable("emblem_conditions")]
public class EmblemCondition : MasterRecord
{
    public int emblemId;
    public int requireSkillTreeId;
    public int requireSkillLevel;
    public int requireCharacterCount;

    /// <summary>
    /// Takes the first row of the tree that reaches the level, so for level 3 a row of level 4 is
    /// the result if it comes earlier.
    /// </summary>
    public Skill? RequiredSkill => Manager.Master.Skill.GetByTreeId(requireSkillTreeId).FirstOrDefault(skill => skill.level >= requireSkillLevel);

    public List<Model.Character> FulfilledCharacters => FulfilledBy(Player.Character.Characters.Concat(Player.Warehouses.Characters));

    /// As many of the cards as are needed.
    public List<int> CountedCharacterIds => [.. FulfilledCharacters.Take(requireCharacterCount).Select(character => unchecked((int)character.id))];

    /// <summary>
    /// Goes through the cards again at each read. A required count of 0 is met even without cards.
    /// </summary>
    public bool IsFulfilled => FulfilledCharacters.Count >= requireCharacterCount;

    /// The cards that meet the condition.
    public List<Model.Character> FulfilledBy(IEnumerable<Model.Character> characters) =>
        [.. characters.Where(character => character.AllSkills.Exists(IsEnough))];

    /// <summary>
    /// A skill without a master row doesn't count.
    /// </summary>
    bool IsEnough(Model.Skill skill) => skill.SkillMaster is { } known && known.skillTreeId == requireSkillTreeId && known.level >= requireSkillLevel;
}

public class MasterEmblemConditionController : Table<EmblemCondition>
{
    RowIndex<int, EmblemCondition> Emblems => field ??= new(this, row => row.emblemId);

    public EmblemCondition? GetByEmblemId(int emblemId) => Emblems.First(emblemId);
}
