/*
 * Assigns a position to a skill tree; the stored number is cast without a range check.
 */
namespace Quorvin.Model.Master;

[MasterTable("memorial_photo_skill_position_mappings")]
public class MemorialPhotoSkillPositionMapping : MasterRecord
{
    public int skillTreeId;
    public int position;

    public Position.Index Position => (Position.Index)position;
}
