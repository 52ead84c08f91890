/*
 * Maps the rows of scarecrow_rank_reward_contents, each a gift with its amount, and finds those on
 * a reward sheet.
 */
namespace Quorvin.Model.Master;

[MasterTable("scarecrow_rank_reward_contents")]
public class ScarecrowRankRewardContent : MasterRecord
{
    public int scarecrowRankRewardSheetId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class MasterScarecrowRankRewardContentController : Table<ScarecrowRankRewardContent>
{
    /// <summary>
    /// Created at the first lookup and reused by later ones.
    /// </summary>
    RowIndex<int, ScarecrowRankRewardContent> Sheets => field ??= new(this, row => row.scarecrowRankRewardSheetId);

    public IReadOnlyList<ScarecrowRankRewardContent> GetBySheetId(int sheetId) => Sheets.All(sheetId);
}
