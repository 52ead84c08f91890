using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterSkillController : Table<Master.Skill>
{
    RowIndex<int, Master.Skill> Trees => field ??= new(this, skill => skill.skillTreeId);

    public uint[] HideSkillIds => [.. DataHidingManager.HideIds(typeof(Master.Skill))];

    /// The levels of one skill, in the table's order.
    public IReadOnlyList<Master.Skill> GetByTreeId(int skillTreeId) => Trees.All(skillTreeId);

    /// -1 for a skill without levels.
    public int GetMaxLevelInTree(int skillTreeId) => GetByTreeId(skillTreeId).Select(skill => skill.level).Where(level => level > 0).DefaultIfEmpty(-1).Max();
}
