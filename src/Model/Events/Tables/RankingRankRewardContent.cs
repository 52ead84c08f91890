/*
 * Maps the rows of ranking_rank_reward_contents, each a gift with its amount, and finds those on a
 * reward sheet.
 */
namespace Quorvin.Model.Master;

[MasterTable("ranking_rank_reward_contents")]
public class RankingRankRewardContent : MasterRecord
{
    public int rankingRankRewardSheetId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class MasterRankingRankRewardContentController : Table<RankingRankRewardContent>
{
    /// <summary>
    /// Keyed by sheet, as several gifts can share one.
    /// </summary>
    RowIndex<int, RankingRankRewardContent> Sheets => field ??= new(this, row => row.rankingRankRewardSheetId);

    public IReadOnlyList<RankingRankRewardContent> GetBySheetId(int sheetId) => Sheets.All(sheetId);
}
