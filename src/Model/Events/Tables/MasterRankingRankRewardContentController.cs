/*
 * Finds the gifts on a reward sheet through an index by sheet id, created at the first lookup and
 * then reused.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterRankingRankRewardContentController : Table<RankingRankRewardContent>
{
    RowIndex<int, RankingRankRewardContent> Sheets => field ??= new(this, row => row.rankingRankRewardSheetId);

    public IReadOnlyList<RankingRankRewardContent> GetBySheetId(int sheetId) => Sheets.All(sheetId);
}
