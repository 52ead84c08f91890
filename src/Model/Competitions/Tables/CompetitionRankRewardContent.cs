/*
 * Lists the items that belong to a reward sheet, several rows per sheet being possible. The
 * controller finds them by the sheet's id through an index that is built on first use.
 */
namespace Quorvin.Model.Master;

[MasterTable("competition_rank_reward_contents")]
public class CompetitionRankRewardContent : ItemDataBase
{
    public int competitionRankRewardSheetId;
    public int giftableId;
    public string giftableType = "";
    public int amount;

    public override int GiftableId => giftableId;
    public override string GiftableType => giftableType;
    public override int Amount => amount;
}

public class MasterCompetitionRankRewardContentController : Table<CompetitionRankRewardContent>
{
    RowIndex<int, CompetitionRankRewardContent> Sheets => field ??= new(this, row => row.competitionRankRewardSheetId);

    public IReadOnlyList<CompetitionRankRewardContent> GetBySheetId(int sheetId) => Sheets.All(sheetId);
}
