/*
 * Describes the rewards from a certain rank on in one kind of ranking; the items themselves are
 * looked up by this row's id.
 */
namespace Quorvin.Model.Master;

[MasterTable("competition_rank_reward_sheets")]
public class CompetitionRankRewardSheet : MasterRecord
{
    public int groupId;
    public int rankingType;
    public int rankingNumber; // the first rank with these rewards

    public CompetitionRankingType RankingType => (CompetitionRankingType)rankingType;
    public IReadOnlyList<CompetitionRankRewardContent> RewardContents => Manager.Master.CompetitionRankRewardContent.GetBySheetId(id);
}
