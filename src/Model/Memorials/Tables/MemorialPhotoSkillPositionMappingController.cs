/*
 * Finds the position of a skill tree from its first row, and gives None for a tree without one.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MemorialPhotoSkillPositionMappingController : Table<MemorialPhotoSkillPositionMapping>
{
    RowIndex<int, MemorialPhotoSkillPositionMapping> Trees => field ??= new(this, row => row.skillTreeId);

    public Position.Index GetIndexBySkillTreeId(int skillTreeId) => Trees.First(skillTreeId)?.Position ?? Position.Index.None;
}
