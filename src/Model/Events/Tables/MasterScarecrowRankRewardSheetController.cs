/*
 * Finds the reward sheets for one ranking type of a scarecrow event through an index created at
 * the first lookup.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterScarecrowRankRewardSheetController : Table<ScarecrowRankRewardSheet>
{
    /// <summary>
    /// Both parts of the key are ints, so a lookup must pass them in this order.
    /// </summary>
    RowIndex<(int, int), ScarecrowRankRewardSheet> Boards => field ??= new(this, row => (row.scarecrowId, row.rankingType));

    public IReadOnlyList<ScarecrowRankRewardSheet> GetByIdAndType(int scarecrowId, int rankingType) => Boards.All((scarecrowId, rankingType));
}
