using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("memorial_photo_loot_box_level_lotteries")]
public class MemorialPhotoLootBoxLevelLotteriesController : SOTableController<MemorialPhotoLootBoxLevelLotteries, MemorialPhotoLootBoxLevelLotteriesContainer>
{
    RowIndex<int, MemorialPhotoLootBoxLevelLotteries> Groups => field ??= new(this, row => row.groupId);

    public List<int> GetLevelsByGroupId(int groupId) => [.. Groups.All(groupId).Select(row => row.level)];
}
