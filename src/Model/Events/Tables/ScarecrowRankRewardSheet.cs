/*
 * Maps the rows of scarecrow_rank_reward_sheets and finds those for one ranking type of an event.
 */
namespace Quorvin.Model.Master;

[MasterTable("scarecrow_rank_reward_sheets")]
public class ScarecrowRankRewardSheet : MasterRecord
{
    public int scarecrowId;
    public int rankingType;
    /// <summary>
    /// With sheets at 1 and 11, ranks 1 to 10 belong to the first.
    /// </summary>
    public int rankingNumber; // the first rank with these rewards
}

public class MasterScarecrowRankRewardSheetController : Table<ScarecrowRankRewardSheet>
{
    RowIndex<(int, int), ScarecrowRankRewardSheet> Boards => field ??= new(this, row => (row.scarecrowId, row.rankingType));

    public IReadOnlyList<ScarecrowRankRewardSheet> GetByIdAndType(int scarecrowId, int rankingType) => Boards.All((scarecrowId, rankingType));
}
