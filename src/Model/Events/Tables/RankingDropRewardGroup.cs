/*
 * Maps a row of ranking_drop_reward_groups: a group's weight and draw number for a match grade
 * range in a ranking.
 */
namespace Quorvin.Model.Master;

[MasterTable("ranking_drop_reward_groups")]
public class RankingDropRewardGroup : MasterRecord
{
    public int rankingId;
    public int matchGradeMax;
    public int matchGradeMin;
    public int weight;
    public int drawNum;
    public int groupId;
}
