using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("memorial_photo_skill_position_mappings")]
public class MemorialPhotoSkillPositionMappingController : SOTableController<MemorialPhotoSkillPositionMapping, MemorialPhotoSkillPositionMappingContainer>
{
    RowIndex<int, MemorialPhotoSkillPositionMapping> Trees => field ??= new(this, row => row.skillTreeId);

    public Position.Index GetIndexBySkillTreeId(int skillTreeId) => Trees.First(skillTreeId)?.Position ?? Position.Index.None;
}
