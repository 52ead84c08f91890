/*
 * Lists the positions for a lottery group, one entry for each row, so trees with the same position
 * repeat it.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MemorialPhotoLootBoxSkillTreeLotteriesController : Table<MemorialPhotoLootBoxSkillTreeLotteries>
{
    RowIndex<int, MemorialPhotoLootBoxSkillTreeLotteries> Groups => field ??= new(this, row => row.groupId);

    public List<Position.Index> GetPositionIndexListByGroupId(int groupId) => [.. Groups.All(groupId).Select(row => row.Position)];
}
