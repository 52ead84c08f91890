/*
 * Reduces the different shapes of rewards, from table rows, server answers and item stacks, to one
 * triple of type text, id and amount. The converting constructors chain to the one with three
 * arguments. The checks interpret the type text and the id through GiftableTypeHelper, and Merge
 * returns new objects and leaves its source unchanged.
 */
namespace Quorvin.Model;

/// A reward with its amount.
public class GiftableReward
{
    public string giftableType = "";
    public int giftableId;
    public int amount;

    public GiftableReward() { }

    public GiftableReward(string giftableType, int giftableId, int amount) =>
        (this.giftableType, this.giftableId, this.amount) = (giftableType, giftableId, amount);

    public GiftableReward(MatchReward reward) : this(reward.giftableType, reward.giftableId, reward.quantity) { }
    public GiftableReward(Master.LeagueMatchReward reward) : this(reward.giftableType, reward.giftableId, reward.amount) { }
    public GiftableReward(Master.MissionReward reward) : this(reward.giftableType, reward.giftableId, reward.amount) { }
    public GiftableReward(Master.MissionIntermediateReward reward) : this(reward.giftableType, reward.giftableId, reward.amount) { }
    public GiftableReward(Master.MissionSheetReward reward) : this(reward.giftableType, reward.giftableId, reward.amount) { }
    public GiftableReward(Master.RankingRankRewardContent reward) : this(reward.giftableType, reward.giftableId, reward.amount) { }
    public GiftableReward(Master.ScarecrowRankRewardContent reward) : this(reward.giftableType, reward.giftableId, reward.amount) { }
    public GiftableReward(Master.TeamContestReward reward) : this(reward.giftableType, reward.giftableId, reward.quantity) { }
    public GiftableReward(Master.TeamContestBattleReward reward) : this(reward.giftableType, reward.giftableId, reward.quantity) { }
    public GiftableReward(GiftResponse gift) : this(gift.giftableType, gift.giftableId, gift.quantity) { }
    public GiftableReward(AdventureItemInfo item) : this(item.resourceType, item.resourceId, item.amount) { }
    /// <summary>
    /// The stack's expiry date is dropped here, so two stacks of one item that expire on different
    /// days become equal for Merge, and their amounts are added.
    /// </summary>
    public GiftableReward(Item item) : this(item.GiftableType, item.ItemId, item.Amount) { }
    public bool IsStar() => GiftableTypeHelper.IsStar(giftableType, giftableId);
    public bool IsStarPiece() => GiftableTypeHelper.IsStarPiece(giftableType, giftableId);

    /// The player keeps it after a journey. This is true for souvenirs, but not for points and tools.
    public bool OutlastsAdventure
    {
        get
        {
            // The category and the kind are compared as a pair, because the same number stands for
            // another kind in another category. Adventure resources fail at once. An
            // AdventureSupport item passes only if its row has a TreasureBox effect; a missing row
            // gives null, which doesn't match the pattern. Other rewards, such as "Item::Medal",
            // pass without a look at the tables.
            GiftableTypeHelper.Parse(giftableType, out var type, out int kind);
            return type != GiftableType.Adventure && ((type, (ItemType)kind) != (GiftableType.Item, ItemType.AdventureSupport)
                || Manager.Master.ItemAdventureSupport.Get(giftableId)?.Effect is { Type: Master.AdventureSupportEffect.EffectType.TreasureBox });
        }
    }

    /// Combines equal rewards and adds their amounts.
    public static IEnumerable<GiftableReward> Merge(IEnumerable<GiftableReward> source) =>
        source.GroupBy(reward => (reward.giftableType, reward.giftableId))
            .Select(same => new GiftableReward(same.Key.giftableType, same.Key.giftableId, same.Sum(reward => reward.amount)));
}
