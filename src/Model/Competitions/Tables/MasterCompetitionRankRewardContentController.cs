/*
 * Finds the items of a reward sheet through an index by sheet id, built on first use.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCompetitionRankRewardContentController : Table<CompetitionRankRewardContent>
{
    RowIndex<int, CompetitionRankRewardContent> Sheets => field ??= new(this, row => row.competitionRankRewardSheetId);

    public IReadOnlyList<CompetitionRankRewardContent> GetBySheetId(int sheetId) => Sheets.All(sheetId);
}
