/*
 * Claims the rate rewards of a VIP player. The answer holds only ids, which GetVipRateRewards
 * resolves to master rows, and UpdateModel uses those rows to add the medal to the held items.
 */
using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.Network;

/// Takes the rewards that the player's rate in the upper league has earned.
public class LeagueMatchReceiveRateRewardImmediateTask()
    : ApiTask<LeagueMatchReceiveRateRewardImmediateTask.Response>(Post, "/league_match/rate_rewards/receive")
{
    public sealed class Response
    {
        public List<int> leagueMatchRateRewards = [];
    }

    public override bool Available => Player.LeagueMatchStatusController.Data is { IsVip: true };

    public bool RewardExist => Answer?.leagueMatchRateRewards.Count > 0;

    /// <summary>
    /// OfType drops the nulls of ids without a master row, so the list can be shorter than the
    /// answer.
    /// </summary>
    public List<LeagueMatchVipRateReward> GetVipRateRewards() =>
        [.. (Answer?.leagueMatchRateRewards ?? []).Select(Manager.Master.LeagueMatchVipRateReward.Get).OfType<LeagueMatchVipRateReward>()];

    // The other rewards lie in the present box.
    protected override void UpdateModel()
    {
        int medal = SharedConstants.I.leagueMatch.vipTopMedal.itemMedalId;
        // Without the medal among the rewards, the held items stay as they are.
        if (GetVipRateRewards().SelectMany(row => row.Rewards).FirstOrDefault(reward => reward.giftableId == medal) is not { } reward) return;
        var kind = Item.GetItemType(reward.giftableType);
        int held = Player.Item.GetRequireItem(kind, medal).Amount;
        // Takes the new total, not the gain: 120 held and 30 earned are stored as 150.
        Player.Item.AddOrUpdateItem(new() { ItemType = kind, ItemId = medal, Amount = held + reward.amount });
    }
}
