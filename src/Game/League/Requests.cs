using Quorvin.Model.Master;

namespace Quorvin.Network;

/// Loads the opponents of the current set.
public class GetLeagueMatchOpponentTask() : ApiTask<LeagueMatchOpponentList>(Get, "/league_match/set_matches")
{
    public override bool Available =>
        Player.LeagueMatchOpponentListController.Data == null || Player.LeagueMatchStatusController.Data is { NeedRefreshChallenge: true };

    protected override void UpdateModel() => Player.LeagueMatchOpponentListController.Set(Answer);
}

/// Loads the player's results in each level of the league.
public class LeagueMatchCareerStatisticTask() : ApiTask<LeagueMatchCareerStatistic>(Get, "/league_match/career_statistic/histories")
{
    public LeagueMatchCareerStatistic? Response => Answer;
}

/// Draws other opponents.
public class LeagueMatchDrawSetTask() : ApiTask<LeagueMatchOpponentList>(Post, "/league_match/set_matches/draw")
{
    protected override void UpdateModel()
    {
        Player.LeagueMatchOpponentListController.Set(Answer);
        Player.LeagueMatchStatusController.IncrementDrawCount();
    }
}

/// Loads the team of an opponent of the set. Without an index, the next one.
public class LeagueMatchOpponentOrderTask(int? index = null)
    : ApiTask<OpponentOrder>(Get, $"/league_match/set_matches/{(index == null ? "next" : $"{index}")}")
{
    public OpponentOrder? Response => Answer;
}

/// Starts a league match. The match engine reads <see cref="ApiTask.ResponseText"/>.
public class LeagueMatchPlayBallTask() : ApiTask(Post, "/league_matches/matches/playball")
{
    protected override bool Parse() => true;

    protected override void UpdateModel() => MarketingService.TrackEvent(MarketingDefine.TrackEvent.PlayLeagueMatch);
}

/// Claims the reward for a promotion.
public class LeagueMatchPromotionReceiveTask(int currentLevelId)
    : ApiTask<LeaguePromotionRewards>(Post, $"/league_match/levels/{currentLevelId}/rewards")
{
    /// The number of levels gained at once.
    public int Steps => 1 + (Answer?.passedLevels ?? 0);

    /// The ids of the rewards in the present box.
    public List<ulong> Presents => Answer?.presents ?? [];

    public List<GiftableReward> Response => Answer?.leagueMatchLevelPromoteRewards.ConvertAll(gift => new GiftableReward(gift)) ?? [];
}

/// Loads the levels to which the player was promoted.
public class LeagueMatchPromotionTask() : ApiTask<LeagueMatchPromotions>(Get, "/league_match/levels/promotions")
{
    List<LeagueMatchPromotedLevel> Levels => Answer?.leagueMatchPromotedLevels ?? [];

    public bool AlreadyReceivedPromotionReward(int levelId) => Levels.Exists(level => level.leagueMatchLevelId == levelId && level.rewardReceived);

    public List<int> GetPromotedLevelIds() => Levels.ConvertAll(level => level.leagueMatchLevelId);
}

/// Claims the rewards for the player's rate in the upper league.
public class LeagueMatchReceiveRateRewardImmediateTask()
    : ApiTask<LeagueRateRewards>(Post, "/league_match/rate_rewards/receive")
{
    public override bool Available => Player.LeagueMatchStatusController.Data is { IsVip: true };

    public bool RewardExist => Answer?.leagueMatchRateRewards.Count > 0;

    public List<LeagueMatchVipRateReward> GetVipRateRewards() =>
        [.. (Answer?.leagueMatchRateRewards ?? []).Select(Manager.Master.LeagueMatchVipRateReward.Get).OfType<LeagueMatchVipRateReward>()];

    // The other rewards are in the present box.
    protected override void UpdateModel()
    {
        int medal = SharedConstants.I.leagueMatch.vipTopMedal.itemMedalId;
        int earned = GetVipRateRewards().SelectMany(row => row.Rewards).Where(reward => reward.giftableId == medal).Sum(reward => reward.amount);
        if (earned > 0)
            Player.Item.AddOrUpdateItem(new()
            {
                ItemType = ItemType.Medal, ItemId = medal, Amount = Player.Item.GetRequireItem(ItemType.Medal, medal).Amount + earned,
            });
    }
}

/// Raises this week's limit of medals, for gems.
public class LeagueMatchRecoverVipTopMedalLimitTask()
    : ApiTask<VipTopMedalRecovery>(Post, "/league_matches/recover_vip_top_medal_limit")
{
    protected override void UpdateModel()
    {
        if (Player.User.Data is { } held && Answer?.user is { } user) held.user = user;
        if (Player.LeagueMatchStatusController.Data is { } status && Answer?.vipTopMedalStatus is { } medals) status.vipTopMedalStatus = medals;
    }
}

/// Gives up the current set.
public class LeagueMatchSetMatchesRetireTask() : ApiTask<RetireResponse>(Delete, "/league_match/set_matches/retire")
{
    protected override void UpdateModel()
    {
        Player.LeagueMatchStatusController.UpdateAsSetRetire(Answer?.set, Answer?.continuousClearSetBonus);
        Player.LeagueMatchOpponentListController.Set(null);
    }
}

/// Loads the player's place in the league.
public class LeagueMatchStatusTask() : ApiTask<LeagueMatchStatus>(Get, "/league_matches/status")
{
    protected override void UpdateModel() => Player.LeagueMatchStatusController.Set(Answer);
}
