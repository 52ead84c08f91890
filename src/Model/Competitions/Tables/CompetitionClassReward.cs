/*
 * Describes an item given for a class and offers it as a MatchReward too.
 */
namespace Quorvin.Model.Master;

[MasterTable("competition_class_rewards")]
public class CompetitionClassReward : ItemDataBase
{
    public enum ClassRewardType { UnDefined, Reaching, Keeping }

    public int groupId;
    public int rewardType;
    public int competitionClassId;
    public int giftableId;
    public string giftableType = "";
    public int amount;

    /// <summary>
    /// The stored number must follow the order of the enum: 1 is Reaching, 2 is Keeping. The cast
    /// accepts other numbers without an error.
    /// </summary>
    public ClassRewardType RewardType => (ClassRewardType)rewardType;
    public override int GiftableId => giftableId;
    public override string GiftableType => giftableType;
    public override int Amount => amount;

    public MatchReward ToMatchReward() => new(giftableType, giftableId, amount);
}
