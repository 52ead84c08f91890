/*
 * Runs the platinum levels, where a rate decides the player's level. EndPlatinumSet follows the
 * last match of a set: it counts the results into the rate, pays the rewards that the rate has
 * reached and picks the next set. TurnMonth runs when the book is opened, and GiveUp ends a set
 * early. They share the saved PlatinumState, and the results must be counted before Begin replaces
 * the set.
 */
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The upper levels depend on a rate, which is halved every month.
sealed partial class LeagueBook
{
    const int RateOfMatch = 15, RateOfStreak = 10, MostRateOfStreak = 50;

    PlatinumState Platinum => state.platinum;
    int Week => Renewal.Week.FirstDay(c.Today);
    int Month => Renewal.Month.FirstDay(c.Today);

    LeagueMatchVipTopChallenge? Challenge => Master.LeagueMatchVipTopChallenge.Get(state.challenge);

    ContinuousClearSetBonus StreakBonus => new() { setCount = Platinum.streak, nextRate = BonusOf(Platinum.streak + 1) };

    /// <summary>
    /// The first cleared set brings nothing, the second 10, the third 20, and from the sixth on it
    /// stays at 50. The clamp also turns the -10 of a streak of 0 into 0.
    /// </summary>
    static int BonusOf(int streak) => Math.Clamp((streak - 1) * RateOfStreak, 0, MostRateOfStreak);

    // Reset every month, sorted by rate.
    IEnumerable<LeagueMatchVipRateReward> OpenRateRewards =>
        Master.LeagueMatchVipRateReward.GetVipRateRewards(Level.leagueMatchId).Where(row => row.rate > Platinum.paidRate).OrderBy(row => row.rate);

    /// <summary>
    /// The highest platinum level whose requirement the rate meets. The callers use it unchecked,
    /// so the data needs a level that even the lowest rate reaches.
    /// </summary>
    LeagueMatchLevel LevelOfRate => Master.LeagueMatchLevel.GetLeagueLevels(Level.leagueMatchId)
        .Where(level => level.IsVip && level.requireVipRate <= Platinum.rate).MaxBy(level => level.level)!;

    // If the clock was ahead, the next month has already begun. The months after it start normally.
    void TurnMonth()
    {
        Platinum.month = Math.Min(Platinum.month, Renewal.Month.NextFirstDay(c.Today));
        if (Month <= Platinum.month) return;
        // The present needs the rate from before it is halved. The halving drops fractions, so 45
        // becomes 22, and it happens once however many months the player was away.
        Presents.Send(c, "league-month", Rivals.CaptainOf(Level), Platinum.rate);
        (Platinum.month, Platinum.rate, Platinum.paidRate, Platinum.streak) = (Month, Platinum.rate / 2, 0, 0);
        Begin(FirstSetOf(LevelOfRate));
    }

    /// All matches of the set are played, and each one counts.
    void EndPlatinumSet(MatchResult result, Model.LeagueMatchResult league)
    {
        bool cleared = state.set.Cleared;
        Platinum.streak = cleared ? Platinum.streak + 1 : 0;
        // The order matters: the streak sets the bonus, and the bonus must be in the rate before
        // PayRate and LevelOfRate read it.
        CountRate();
        if (cleared)
        {
            int before = Platinum.rate;
            AddRate(BonusOf(Platinum.streak));
            // Measured instead of taken from BonusOf, because the maximum rate may cut the bonus.
            league.continuousClearSetBonusRate = Platinum.rate - before;
            RewardCleared(result);
        }
        result.vipRateRewards = [.. PayRate().SelectMany(row => row.Rewards).Select(Shown)];
        var reached = LevelOfRate;
        // The records are read before Enter, which changes Level. On the same level, a cleared set
        // leads to the boss unless she was beaten this week; otherwise the set is repeated.
        if (reached != Level)
        {
            result.careerStatistic = records.Of(Level.id);
            Enter(reached);
        }
        else Begin(cleared && Platinum.bosses.On(Week) == 0 ? Level.Sets.First(set => set.IsBossSet) : Set);
    }

    /// <summary>
    /// Each loss or draw takes away what a victory brings: two victories and one loss add 15.
    /// </summary>
    void CountRate() => AddRate(RateOfMatch * (state.set.winCount - state.set.LoseOrDrawCount));

    void AddRate(int more) => Platinum.rate = Math.Clamp(Platinum.rate + more, 0, Level.MatchMaster!.maxVipRate);

    void RewardCleared(MatchResult result)
    {
        // Only the first cleared set of a day is rewarded, so the day is looked up before this set
        // is added to it.
        if (Platinum.cleared.On(c.Today) == 0) result.vipSetRewards = Send("league-set", Master.LeagueMatchRewardSet.GetFirstRewards(Set.clearRewardGroupId));
        Platinum.cleared.Add(c.Today, 1);
        if (!Level.IsVipTop) return;
        Missions.Count(c, MissionType.LeagueTopSet);
        int total = new MissionBook(c).Total(MissionType.LeagueTopSet, 0);
        result.vipTopCountRewardEpithetIds = [.. c.Content.Table<EpithetGoal>().Where(goal => goal.Counter == MissionType.LeagueTopSet && goal.number == total)
            .Select(goal => goal.id)];
    }

    /// The medals are added at once, all other rewards are sent as presents.
    List<LeagueMatchVipRateReward> PayRate()
    {
        // The list is made before paidRate moves, because OpenRateRewards filters by it. With rows
        // at 100, 200 and 300, a paidRate of 100 and a rate of 250, only 200 is paid and becomes
        // the new paidRate.
        var reached = OpenRateRewards.Where(row => row.rate <= Platinum.rate).ToList();
        // Medals from here go past LeagueMedals.Give, so they don't use up the weekly limit.
        foreach (var reward in reached.SelectMany(row => row.Rewards))
            if ((reward.giftableType, reward.giftableId) == (LeagueMedals.Type, medals.Rules.itemMedalId))
                Rewards.Give(c, reward.giftableType, reward.giftableId, reward.amount);
            else Presents.Put(c, "league-rate", reward);
        if (reached.Count > 0) Platinum.paidRate = reached[^1].rate;
        return reached;
    }

    public LeagueRateRewards ReceiveRateRewards()
    {
        // GiveUp can raise the rate without paying, so rewards may still be open here. A second
        // request finds none.
        Refusal.Unless(Level.IsVip, Reason.NotPossible);
        return new() { leagueMatchRateRewards = PayRate().ConvertAll(row => row.id) };
    }

    /// Counts the matches so far. Only allowed when the set can no longer be won completely.
    public RetireResponse GiveUp()
    {
        Refusal.Unless(Level.IsVipTop && !Set.IsBossSet && state.set.LoseOrDrawCount > 0, Reason.NotPossible);
        Platinum.streak = 0;
        CountRate();
        Begin(FirstSetOf(LevelOfRate));
        return new() { set = state.set, continuousClearSetBonus = StreakBonus };
    }

    public VipTopMedalRecovery RaiseMedalLimit()
    {
        Refusal.Unless(Level.IsVipTop, Reason.NotPossible);
        medals.RaiseLimit();
        return new() { user = Club.Settled(c), vipTopMedalStatus = medals.Status };
    }
}
