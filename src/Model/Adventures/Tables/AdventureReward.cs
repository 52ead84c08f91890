/*
 * Describes one reward of a set; AdventureRewardSet groups these rows by adventureRewardSetId.
 */
namespace Quorvin.Model.Master;

[MasterTable("adventure_rewards")]
public class AdventureReward : MasterRecord
{
    public int adventureRewardSetId;
    public string resourceType = "";
    public int resourceId;
    public int amount;

    public GiftableReward ToGiftable() => new(resourceType, resourceId, amount);
}
