/*
 * One possible reward of a practice; rows with the same groupId form the pool that a
 * PracticeRewardGroup refers to.
 */
namespace Quorvin.Model.Master;

[MasterTable("practice_rewards")]
public class PracticeReward : MasterRecord
{
    public int groupId;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
    public int weight;

    /// The amount isn't known in advance.
    public Participation.Reward ToReward() => new() { giftableId = giftableId, giftableType = giftableType };
}
