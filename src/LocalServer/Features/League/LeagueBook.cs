/*
 * Keeps the player's place in the league: the current set, the levels reached and the rewards for
 * them. The constructor brings the saved state up to date, so Set and Level can be used without
 * null checks afterwards. Begin starts any set, Enter also notes a new level, and Climb picks the
 * level after a boss is beaten. LeagueRivals and LeagueMedals work on the same c.Save.League, so a
 * change here shows in their answers at once.
 */
using Quorvin.Model.Master;
using LeagueMatchSet = Quorvin.Model.Master.LeagueMatchSet;

namespace Quorvin.LocalServer;

/// The school's progress in the league. Opening the book starts a new month if necessary.
sealed partial class LeagueBook
{
    const string Rise = "league-rise";

    readonly Call c;
    readonly LeagueState state;
    readonly LeagueRecords records;
    readonly LeagueMedals medals;

    public LeagueBook(Call c)
    {
        (this.c, state, medals, Rivals) = (c, c.Save.League, new(c), new(c));
        records = new(state.records);
        // This has to come first, because Level is null until the saved set is found in the data.
        // A new save starts on the lowest level.
        if (state.set.LevelMaster == null) Begin(FirstSetOf(Master.LeagueMatchLevel.MinBy(level => level.level)!));
        if (state.rivals.Count > Level.matchCount) EndLongSet();
        if (Level.IsVip) TurnMonth();
    }

    public LeagueRivals Rivals { get; }

    LeagueMatchSet Set => state.set.SetMaster!;
    LeagueMatchLevel Level => state.set.LevelMaster!;

    static LeagueMatchSet FirstSetOf(LeagueMatchLevel level) => level.Sets.MinBy(set => set.order)!;

    bool HasDayReward => state.days.On(c.Today) > 0;

    /// A goal that is nearly reached, or the reward of the day. In platinum, every match counts until the end of the set.
    public Aim Aim => Level.IsVip ? new() { kind = Aim.Kind.Platinum, place = "league", number = Level.matchCount - state.set.matchCount }
        : WinsToPromotion <= 2 ? new() { kind = Aim.Kind.Promotion, place = "league", number = WinsToPromotion }
        : !HasDayReward ? new() { kind = Aim.Kind.LeagueDay, place = "league" }
        : new() { kind = Aim.Kind.LeagueSet, place = "league", number = Level.clearBorder - state.set.winCount };

    /// The captain of the current level. Null at the top.
    public Goal? Goal
    {
        get
        {
            if (Level.IsVip) return null;
            var boss = Fixtures.Detail(c.Content, Level.Sets.First(set => set.IsBossSet).matchId);
            // The victories of the whole level. If it takes 9 and 4 are missing, 5 are shown as
            // won.
            int games = Level.WinsFrom(0);
            return new()
            {
                place = "league", school = boss.schoolName, schoolSuffix = boss.schoolSuffix, captain = Rivals.CaptainOf(Level),
                won = games - WinsToPromotion, games = games, strength = Rivals.NextStrength,
                gems = (Level.NextLevel?.LevelClearRewards ?? []).Where(reward => reward.giftableType == Goal.Gem).Sum(reward => reward.amount),
            };
        }
    }

    /// <summary>
    /// WinsFrom starts at the current set, so victories in this set are taken off, while those of
    /// earlier sets are already left out.
    /// </summary>
    int WinsToPromotion => Level.WinsFrom(Set.order) - state.set.winCount;

    public LeagueMatchStatus Status => new()
    {
        leagueMatchLevelId = Level.id,
        set = state.set,
        vipRate = Platinum.rate,
        nextVipRateRewardId = OpenRateRewards.FirstOrDefault()?.id ?? 0,
        continuousClearSetBonus = StreakBonus,
        vipTopMedalStatus = medals.Status,
    };

    public LeagueMatchCareerStatistic Statistics => records.All;

    void Begin(LeagueMatchSet set)
    {
        // Must run before the set is replaced. A set that is repeated without being cleared keeps
        // the measured strength, so its opponents don't grow with the player; 0 makes LeagueRivals
        // measure again.
        if (set.id != state.set.leagueMatchSetId || state.set.Cleared) state.clubStrength = 0;
        // A boss set has no rivals and leaves the older list alone. The next draw uses it to
        // prefer other schools.
        if (state.rivals.Count > 0) state.lastRivals = state.rivals.ConvertAll(rival => rival.school);
        state.set = new() { leagueMatchSetId = set.id };
        (state.rivals, state.results, state.challenge, state.bossDrawn, state.bossGreets, state.bossWon) = ([], [], 0, false, false, []);
        // Settle compares this number with the match, so a match begun in an earlier set no longer
        // counts.
        state.setNumber++;
        // The seed of the next match. It stays the same until a match is counted or another set
        // begins.
        state.dice = c.Random.Next();
    }

    void Enter(LeagueMatchLevel level)
    {
        // Celebrate only accepts levels on this list. A platinum level can be reached repeatedly,
        // but is listed once.
        if (!state.levels.Contains(level.id)) state.levels.Add(level.id);
        Begin(FirstSetOf(level));
    }

    // A clear victory skips levels that are far too easy if their captains were beaten before. Their rewards are given, too.
    LeagueMatchLevel Climb(MatchOutcome outcome)
    {
        var level = Level.NextLevel!;
        // Cleared before the early return, so that a narrow victory doesn't show levels skipped
        // earlier. A lead of 4 runs is enough: 7 to 3 may skip, 6 to 3 may not.
        state.passed.Clear();
        if (outcome.Runs - outcome.RunsAllowed < ClearWin) return level;
        // Includes the level just won, because it lies below the next one.
        var beaten = Master.LeagueMatchLevel.GetLeagueLevels(level.leagueMatchId).Where(below => below.level < level.level)
            .Select(Rivals.CaptainOf).ToHashSet();
        int worthy = (int)(LeagueRivals.Captain * Townspeople.BestTeamOf(c));
        // Stops at the last level before platinum, so that one is never skipped. A level is passed
        // only if its strongest teams are weaker than a captain made for the player's best team.
        while (level is { IsVip: false, NextLevel.IsVip: false } && level.MaxTeamGradeScore < worthy && beaten.Contains(Rivals.CaptainOf(level)))
        {
            // The level must be listed before Celebrate, which refuses others.
            state.levels.Add(level.id);
            Celebrate(level.id);
            state.passed.Add(level.id);
            level = level.NextLevel!;
        }
        return level;
    }

    public LeagueMatchPromotions Promotions => new()
    {
        leagueMatchPromotedLevels = state.levels.ConvertAll(level =>
            new LeagueMatchPromotedLevel { leagueMatchLevelId = level, rewardReceived = state.celebrated.Contains(level) }),
    };

    /// Sends the rewards for a new level, including skipped ones. A repeated request only returns their list.
    public LeaguePromotionRewards Celebrate(int level)
    {
        Refusal.Unless(state.levels.Contains(level), Reason.NotPossible);
        var rewards = Master.LeagueMatchLevel.Get(level)!.LevelClearRewards;
        if (!state.celebrated.Contains(level))
        {
            state.celebrated.Add(level);
            Send(Rise, rewards);
        }
        // Only the current level shows the skipped ones. Climb has already sent their rewards, so
        // here they are just added to the list.
        int[] passed = level == Level.id ? [.. state.passed] : [];
        var all = passed.SelectMany(below => Master.LeagueMatchLevel.Get(below)!.LevelClearRewards).Concat(rewards);
        return new() { passedLevels = passed.Length, leagueMatchLevelPromoteRewards = [.. all.Select(GiftResponse.Of)], presents = Presents.Waiting(c, Rise) };
    }

    // Rewards that the game can't add directly are sent as presents.
    List<MatchReward> Send(string letter, List<GiftableReward> rewards)
    {
        foreach (var reward in rewards) Presents.Put(c, letter, reward);
        return rewards.ConvertAll(Shown);
    }

    static MatchReward Shown(GiftableReward reward) => new(reward.giftableType, reward.giftableId, reward.amount);
}
