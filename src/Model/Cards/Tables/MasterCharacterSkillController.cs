/*
 * Links cards and skills in both directions, without the rows of hidden skills. ObjectList filters
 * the base table's rows once and keeps the result until the base returns another list or the
 * hiding changes.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

/// Which cards have which skills. A skill that the server hides is hidden here, too.
public class MasterCharacterSkillController : Table<CharacterSkill>
{
    List<CharacterSkill>? HiddenDataCache;
    /// <summary>
    /// Despite its name, this is the unfiltered base list from which the cache was made.
    /// </summary>
    List<CharacterSkill>? filtered;

    RowIndex<int, CharacterSkill> Cards => field ??= new(this, row => row.characterId);
    RowIndex<int, CharacterSkill> Skills => field ??= new(this, row => row.skillId);

    public override List<CharacterSkill> ObjectList
    {
        get
        {
            var rows = base.ObjectList;
            // The lists are compared by reference, so rows changed within the same list don't
            // cause new filtering.
            if (HiddenDataCache != null && rows == filtered) return HiddenDataCache;
            var hidden = Manager.Master.Skill.HideSkillIds.ToHashSet();
            filtered = rows;
            // With nothing hidden, this is the base list itself, not a copy.
            return HiddenDataCache = hidden.Count == 0 ? rows : rows.FindAll(row => !hidden.Contains((uint)row.skillId));
        }
    }

    protected override void OnHidingChanged()
    {
        base.OnHidingChanged();
        // The base list can stay the same object when the hidden ids change, so the comparison in
        // ObjectList wouldn't notice.
        HiddenDataCache = null;
    }

    public IReadOnlyList<CharacterSkill> GetByCharacterId(int characterId) => Cards.All(characterId);

    public IEnumerable<int> SkillIdToCharacterIds(int skillId) => Skills.All(skillId).Select(row => row.characterId);

    /// Some card has the lowest level of this skill from birth.
    public bool IsInborn(Master.Skill? skill) => skill != null && Manager.Master.Skill.GetByTreeId(skill.skillTreeId)
        .SelectMany(level => Skills.All(level.id)).MinBy(row => row.SkillMaster!.level) is { isInborn: true };
}
