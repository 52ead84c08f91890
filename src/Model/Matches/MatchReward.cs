namespace Quorvin.Model;

public class MatchReward
{
    public string giftableType = "";
    public int giftableId;
    public int quantity;

    public MatchReward() { }

    public MatchReward(string giftableType, int giftableId, int quantity) =>
        (this.giftableType, this.giftableId, this.quantity) = (giftableType, giftableId, quantity);

    public bool IsCharacter => GiftableTypeHelper.IsCharacter(giftableType);

    /// Combines equal rewards and adds their amounts.
    public static IEnumerable<MatchReward> Merge(IEnumerable<MatchReward> rewards) =>
        rewards.GroupBy(reward => (reward.giftableType, reward.giftableId),
            (kind, same) => new MatchReward(kind.giftableType, kind.giftableId, same.Sum(reward => reward.quantity)));
}
