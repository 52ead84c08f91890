/*
 * Finds the gifts on a scarecrow reward sheet through an index by sheet id, created at the first
 * lookup and then reused.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterScarecrowRankRewardContentController : Table<ScarecrowRankRewardContent>
{
    RowIndex<int, ScarecrowRankRewardContent> Sheets => field ??= new(this, row => row.scarecrowRankRewardSheetId);

    public IReadOnlyList<ScarecrowRankRewardContent> GetBySheetId(int sheetId) => Sheets.All(sheetId);
}
