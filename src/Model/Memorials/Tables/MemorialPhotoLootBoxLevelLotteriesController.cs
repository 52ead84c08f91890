/*
 * Collects the levels of a lottery group into a new list; a level with two rows appears twice.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MemorialPhotoLootBoxLevelLotteriesController : Table<MemorialPhotoLootBoxLevelLotteries>
{
    RowIndex<int, MemorialPhotoLootBoxLevelLotteries> Groups => field ??= new(this, row => row.groupId);

    public List<int> GetLevelsByGroupId(int groupId) => [.. Groups.All(groupId).Select(row => row.level)];
}
