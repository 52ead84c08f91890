using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("memorial_photo_loot_box_skill_tree_lotteries")]
public class MemorialPhotoLootBoxSkillTreeLotteriesController
    : SOTableController<MemorialPhotoLootBoxSkillTreeLotteries, MemorialPhotoLootBoxSkillTreeLotteriesContainer>
{
    RowIndex<int, MemorialPhotoLootBoxSkillTreeLotteries> Groups => field ??= new(this, row => row.groupId);

    public List<Position.Index> GetPositionIndexListByGroupId(int groupId) => [.. Groups.All(groupId).Select(row => row.Position)];
}
