using Quorvin.Model.Master;
using LeagueMatchSet = Quorvin.Model.Master.LeagueMatchSet;

namespace Quorvin.LocalServer;

/// The school's way through the league. Opened at any time, it begins the month whose turn it is.
sealed partial class LeagueBook
{
    const int Epithets = 20, StrengthARank = 500;

    // Parts of the player's best team: who orders well beats the weakest in seven of ten games, the strongest and a captain in six.
    const double Least = 0.98, Most = 1.02, Captain = 1.06;

    const string Rise = "league-rise";

    static readonly int[] Stadiums = [1, 2, 3];

    readonly Call c;
    readonly LeagueState state;
    readonly LeagueRecords records;
    readonly LeagueMedals medals;

    public LeagueBook(Call c)
    {
        (this.c, state, medals) = (c, c.Save.League, new(c));
        records = new(state.records);
        if (state.set.LevelMaster == null) Begin(FirstSetOf(Master.LeagueMatchLevel.MinBy(level => level.level)!));
        if (state.rivals.Count > Level.matchCount) EndLongSet();
        if (Level.IsVip) TurnMonth();
    }

    LeagueMatchSet Set => state.set.SetMaster!;
    LeagueMatchLevel Level => state.set.LevelMaster!;

    static LeagueMatchSet FirstSetOf(LeagueMatchLevel level) => level.Sets.MinBy(set => set.order)!;

    bool HasDayReward => state.days.On(c.Today) > 0;

    /// What is nearly reached, or the reward of the day. In platinum every match counts until the set is over.
    public Aim Aim => Level.IsVip ? new() { kind = Aim.Kind.Platinum, place = "league", number = Level.matchCount - state.set.matchCount }
        : WinsToPromotion <= 2 ? new() { kind = Aim.Kind.Promotion, place = "league", number = WinsToPromotion }
        : !HasDayReward ? new() { kind = Aim.Kind.LeagueDay, place = "league" }
        : new() { kind = Aim.Kind.LeagueSet, place = "league", number = Level.clearBorder - state.set.winCount };

    /// Who leads the level that the school is on. Null where nothing is above it.
    public Goal? Goal
    {
        get
        {
            if (Level.IsVip) return null;
            var boss = Fixtures.Detail(c.Content, Level.Sets.First(set => set.IsBossSet).matchId);
            int games = Level.WinsFrom(0);
            return new()
            {
                place = "league", school = boss.schoolName, schoolSuffix = boss.schoolSuffix, captain = CaptainOf(Level),
                won = games - WinsToPromotion, games = games,
                gems = (Level.NextLevel?.LevelClearRewards ?? []).Where(reward => reward.giftableType == Goal.Gem).Sum(reward => reward.amount),
            };
        }
    }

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

    public LeagueMatchOpponentList Opponents => Set.IsBossSet ? new() { boss = Boss } : new()
    {
        opponents = state.rivals.ConvertAll(Information),
        results = state.results,
        leagueMatchVipTopChallengeId = state.challenge,
    };

    LeagueMatchBossMatchInformation Boss
    {
        get
        {
            var match = BossMatch;
            return new()
            {
                schoolName = match.schoolName,
                schoolSuffix = match.schoolSuffix,
                captainMasterId = match.order!.GetCaptain()!.skinCharacterId,
                uniform = match.order.GetCaptain()!.uniform,
                teamGradeScore = match.order.teamGradeScore,
                bossClearRewardId = Set.clearRewardGroupId,
            };
        }
    }

    // Whoever comes late finds her stronger, but she waits no longer than until then.
    MatchDetail BossMatch
    {
        get
        {
            var (match, schools, worthy) = (Fixtures.Detail(c.Content, Set.matchId), c.Content.OtherSchools, Part(Captain));
            if (match.order!.teamGradeScore < worthy)
                match.order = schools.TeamOf(schools.All.First(school => school.HasStory && school.Roster.Captain == CaptainOf(Level)), worthy);
            return match;
        }
    }

    int CaptainOf(LeagueMatchLevel level) =>
        Fixtures.Detail(c.Content, level.Sets.First(set => set.IsBossSet).matchId).order!.GetCaptain()!.Character.CharacterProfileId;

    // Whoever trains between two tries gets ahead of those who wait.
    int Part(double share)
    {
        if (state.clubStrength == 0) state.clubStrength = Townspeople.BestTeamOf(c);
        return (int)(share * state.clubStrength);
    }

    /// Who is met next, with the whole team.
    public OpponentOrder Next => Set.IsBossSet ? new() { boss = BossOpponent } : Opponent(state.set.matchCount + 1);

    LeagueMatchBossOpponent BossOpponent
    {
        get
        {
            var match = BossMatch;
            return new()
            {
                batFirst = match.batFirst,
                stadiumId = match.stadiumId,
                weather = match.weather,
                schoolName = match.schoolName,
                schoolSuffix = match.schoolSuffix,
                order = match.order,
                bossWord = state is { bossDrawn: true, bossGreets: false } ? Set.drawWord
                    : state.bossWon is [var hers, var own] ? string.Format(Set.wonWord, hers, own) : Set.bossWord,
                isAgain = state.bossDrawn || state.bossWon.Length > 0,
                userHint = Set.userHint,
            };
        }
    }

    /// <param name="number">Of the match in its set, from 1 on.</param>
    public OpponentOrder Opponent(int number)
    {
        var rival = RivalAt(number);
        var (school, order) = (SchoolOf(rival), TeamOf(rival));
        return new()
        {
            opponent = new()
            {
                opponentUserId = (ulong)school.Id,
                batFirst = rival.batFirst,
                stadiumId = rival.stadiumId,
                weather = rival.weather,
                captainMasterId = order.GetCaptain()!.skinCharacterId,
                youthRank = rival.strength / StrengthARank,
                schoolName = school.Name,
                schoolSuffix = school.Suffix,
                order = order,
                epithetId = EpithetOf(school),
            },
        };
    }

    LeagueMatchPvpMatchInformation Information(LeagueRival rival)
    {
        var (school, order) = (SchoolOf(rival), TeamOf(rival));
        return new()
        {
            opponentUserId = (ulong)school.Id,
            captainMasterId = order.GetCaptain()!.skinCharacterId,
            uniform = school.Roster.Uniform,
            youthRank = rival.strength / StrengthARank,
            schoolName = school.Name,
            schoolSuffix = school.Suffix,
            teamGradeScore = order.teamGradeScore,
            epithetId = EpithetOf(school),
            isAgain = rival.isAgain,
            lastScore = rival.lastScore,
        };
    }

    LeagueRival RivalAt(int number) => state.rivals.ElementAtOrDefault(number - 1) ?? throw new Refusal(Reason.NotPossible);

    // A later game may have other schools.
    OtherSchool SchoolOf(LeagueRival rival) =>
        c.Content.OtherSchools.Get(rival.school) ?? c.Content.OtherSchools.All.MinBy(school => Math.Abs(school.Strength - rival.strength))!;

    MatchDetailOrder TeamOf(LeagueRival rival) => c.Content.OtherSchools.TeamOf(SchoolOf(rival), rival.strength);

    int EpithetOf(OtherSchool school) => c.Content.Table<Sister>().Get(school.Id)?.epithetId ?? 1 + school.Id % Epithets;

    /// Draws the opponents of the set. Asked for again, they are the same.
    public LeagueMatchOpponentList Draw()
    {
        Refusal.Unless(!Set.IsBossSet, Reason.NotPossible);
        if (state.rivals.Count > 0) return Opponents;
        var (range, titles) = (Set.EnemyRange!, c.Save.Competitions.TitlesBefore(int.MaxValue));
        var (least, most) = (Math.Max(range.minTeamGradeScore, Part(Least)), Math.Max(range.maxTeamGradeScore, Part(Most)));
        // The captains of the stories are bosses. Whoever was met in the last set comes only when there is nobody else.
        // Schools without girls of their own share some: nobody meets the same girl twice in a set.
        // Those that wait in the tournament have a strength of their own there.
        var offered = c.Save.Competitions.Offered;
        var regulars = Master.CompetitionClass.Select(row => c.Content.Table<School>()
            .Get(c.Content.Table<Fixture>().Get(row.matchId)!.schoolId)!.name).ToHashSet();
        var drawn = new List<OtherSchool>();
        while (drawn.Count < Level.matchCount)
            drawn.Add(c.Content.OtherSchools.All.Where(school => !school.HasStory && !regulars.Contains(school.Name) && !offered.Contains(school.Id)
                && !drawn.Contains(school))
                .OrderBy(school => Math.Abs(school.StrengthAfter(titles) - Fitting(school)))
                .ThenBy(school => drawn.Exists(other => other.Roster.Girls.Intersect(school.Roster.Girls).Any()))
                .ThenBy(school => state.lastRivals.Contains(school.Id)).ThenBy(_ => c.Random.Next()).First());
        state.rivals.AddRange(drawn.Select(school => new LeagueRival
        {
            school = school.Id,
            strength = Fitting(school),
            stadiumId = Level.IsVip ? NationalStadium : Any(Stadiums),
            weather = Skies.Draw(c, c.Random, sunny: 3),
            batFirst = c.Random.Next(2) == 0,
        }));
        state.set.drawCount++;
        return Opponents;

        int Fitting(OtherSchool school) => Math.Clamp(school.StrengthAfter(titles), least, most);
    }

    int Any(int[] choices) => choices[c.Random.Next(choices.Length)];

    void Begin(LeagueMatchSet set)
    {
        if (set.id != state.set.leagueMatchSetId || state.set.Cleared) state.clubStrength = 0;
        if (state.rivals.Count > 0) state.lastRivals = state.rivals.ConvertAll(rival => rival.school);
        state.set = new() { leagueMatchSetId = set.id };
        (state.rivals, state.results, state.challenge, state.bossDrawn, state.bossGreets, state.bossWon) = ([], [], 0, false, false, []);
        state.setNumber++;
        state.dice = c.Random.Next();
    }

    void Enter(LeagueMatchLevel level)
    {
        if (!state.levels.Contains(level.id)) state.levels.Add(level.id);
        Begin(FirstSetOf(level));
    }

    // A clear win passes over what lies far below the school when its captain was beaten before. The reward comes all the same.
    LeagueMatchLevel Climb(MatchOutcome outcome)
    {
        var level = Level.NextLevel!;
        state.passed.Clear();
        if (outcome.Runs - outcome.RunsAllowed < ClearWin) return level;
        int[] beaten = [.. Master.LeagueMatchLevel.GetLeagueLevels(level.leagueMatchId).Where(below => below.level < level.level).Select(CaptainOf)];
        for (int worthy = (int)(Captain * Townspeople.BestTeamOf(c)); level is { IsVip: false, NextLevel.IsVip: false } && level.MaxTeamGradeScore < worthy
            && beaten.Contains(CaptainOf(level)); level = level.NextLevel!)
        {
            state.levels.Add(level.id);
            Celebrate(level.id);
            state.passed.Add(level.id);
        }
        return level;
    }

    public LeagueMatchPromotions Promotions => new()
    {
        leagueMatchPromotedLevels = state.levels.ConvertAll(level =>
            new LeagueMatchPromotedLevel { leagueMatchLevelId = level, rewardReceived = state.celebrated.Contains(level) }),
    };

    /// Sends what there is for rising to a level. Asked for again, it only tells once more what that was. Levels passed over on the way count with it.
    public LeaguePromotionRewards Celebrate(int level)
    {
        Refusal.Unless(state.levels.Contains(level), Reason.NotPossible);
        var rewards = Master.LeagueMatchLevel.Get(level)!.LevelClearRewards;
        if (!state.celebrated.Contains(level))
        {
            state.celebrated.Add(level);
            Send(Rise, rewards);
        }
        int[] passed = level == Level.id ? [.. state.passed] : [];
        var all = passed.SelectMany(below => Master.LeagueMatchLevel.Get(below)!.LevelClearRewards).Concat(rewards);
        return new() { passedLevels = passed.Length, leagueMatchLevelPromoteRewards = [.. all.Select(GiftResponse.Of)], presents = Presents.Waiting(c, Rise) };
    }

    // What the game doesn't book at once waits among the presents.
    List<MatchReward> Send(string letter, List<GiftableReward> rewards)
    {
        foreach (var reward in rewards) Presents.Put(c, letter, reward);
        return rewards.ConvertAll(Shown);
    }

    static MatchReward Shown(GiftableReward reward) => new(reward.giftableType, reward.giftableId, reward.amount);
}
