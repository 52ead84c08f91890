/*
 * Maps a row of ranking_drop_rewards: a gift with its quantity and weight within a group.
 */
namespace Quorvin.Model.Master;

[MasterTable("ranking_drop_rewards")]
public class RankingDropReward : MasterRecord
{
    public int groupId;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
    public int weight;
}
