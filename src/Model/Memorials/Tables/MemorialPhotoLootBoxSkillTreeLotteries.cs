/*
 * Puts a skill tree into a lottery group and derives its position from the mapping table.
 */
namespace Quorvin.Model.Master;

[MasterTable("memorial_photo_loot_box_skill_tree_lotteries")]
public class MemorialPhotoLootBoxSkillTreeLotteries : MasterRecord
{
    public int groupId;
    public int skillTreeId;

    public Position.Index Position => Manager.Master.MemorialPhotoSkillPositionMapping.GetIndexBySkillTreeId(skillTreeId);
}
