/*
 * Runs the ranking event from the offer of opponents to the rewards for the final place. Offer
 * draws opponents and keeps them in the entry, Start takes payment, fixes bonus and score limit
 * for the match and clears the offer, and Settle turns the outcome into a score with the help of
 * these values. The entry holds two results: points is the sum of all scores and brings point
 * rewards, while best holds the highest scores, whose sum decides the place.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Quorvin.Match;
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The ranking event: matches against other schools, of which the best scores count.
sealed class RankingEvents : Feature
{
    /// <summary>
    /// Conversion rates are in percent, score bonuses in per mille.
    /// </summary>
    const int Percent = 100, PerMille = 1000;

    public RankingEvents()
    {
        Get("/rankings", c => new Rankings { rankings = [.. Shown(c)] });
        Get("/rankings/{0}", c => StandingOf(c, RoundOf(c)));
        Get("/rankings/{0}/matches", Offer);
        // The school takes its place on the board with the sum of its best scores, as in RankOf,
        // not with its total points.
        Get("/rankings/{0}/records", c => Boards.Of(c, Contenders.InRanking(c, RoundOf(c)), EntryOf(c, RoundOf(c)).best.Sum()));
        Post("/rankings/{0}/matches/{1}/playball", Start);
        Post("/rankings/{0}/rewards", c => Events.TakeRewards(c, RoundOf(c)));
        Settles(MatchCommon.MatchType.RankingMatch, Settle);
    }

    /// The data for the home screen, from the first match until the result expires.
    public static MypageRanking? AtHome(Call c) => Events.RoundOf(c, WeeklyEvent.Ranking) is { } round && round.StartAt <= c.Now
        ? new() { rankingId = (uint)round.Number, isAggregated = round.IsCounted(c.Now), receivedAt = (int)EntryOf(c, round).receivedAt } : null;

    /// The current ranking, and the school's progress in it.
    public static RankingState? NowOn(Call c) => Events.RoundOf(c, WeeklyEvent.Ranking) is { } round && round.IsOn(c.Now)
        ? new() { rankingId = round.Number, endAt = (int)round.EndAt, totalPoint = EntryOf(c, round).points } : null;

    /// All types of rewards from a ranking's matches, points and places.
    public static IEnumerable<(string Type, int Id)> ThingsIn(int ranking) =>
    [
        .. Master.RankingPointReward.GetByRankingId(ranking).Select(row => (row.giftableType, row.giftableId)),
        .. from row in Master.RankingDropRewardGroup
            where row.rankingId == ranking
            join reward in Master.RankingDropReward on row.groupId equals reward.groupId
            select (reward.giftableType, reward.giftableId),
        .. Master.RankingRankRewardSheet.GetByRankingId(ranking).SelectMany(sheet => Master.RankingRankRewardContent.GetBySheetId(sheet.id))
            .Select(row => (row.giftableType, row.giftableId)),
    ];

    /// <summary>
    /// Yields one element or none, so that the list is empty while no round is available.
    /// </summary>
    static IEnumerable<RankingStatus> Shown(Call c)
    {
        if (Events.RoundOf(c, WeeklyEvent.Ranking) is { } round) yield return new() { id = (uint)round.Number, isAggregated = round.IsCounted(c.Now) };
    }

    static EventRound RoundOf(Call c) => Events.RoundOf(c, WeeklyEvent.Ranking, c.Number(0));

    static EventBook.RankingEntry EntryOf(Call c, EventRound round) => Events.EntryOf<EventBook.RankingEntry>(c, round);

    /// <summary>
    /// A round also needs its own row in the table. Without one the event counts as not running.
    /// </summary>
    static Model.Master.Ranking RowOf(EventRound round) => Master.Ranking.Get(round.Number) ?? throw new Refusal(Reason.NoEvent);

    /// <summary>
    /// Reports both results: the rank follows from the best scores, totalScore from all points.
    /// What is left of the daily allowances is never shown below 0, and tickets held are listed
    /// apart from free matches.
    /// </summary>
    static UserRanking StandingOf(Call c, EventRound round)
    {
        var (entry, row) = (EntryOf(c, round), RowOf(round));
        return new()
        {
            rankingId = (uint)round.Number,
            ranked = RankOf(c, round, entry),
            totalScore = entry.points,
            remainFreeTickets = Math.Max(0, row.freeChallengePerDay - c.Save.Events.rankingTickets.On(c.Today)),
            remainTickets = Prices.Held(c, ItemType.RankingTicket, row.rankingTicketId),
            remainChallengeAmount = Math.Max(0, row.limitPerDay - c.Save.Events.rankingMatches.On(c.Today)),
            highScoreRecords = entry.best,
            isAggregated = round.IsCounted(c.Now),
            receivedAt = (int)entry.receivedAt,
        };
    }

    static int RankOf(Call c, EventRound round, EventBook.RankingEntry entry) => Contenders.RankOf(Contenders.InRanking(c, round), entry.best.Sum());

    // The opponents stay until one of them was played. After a while the player can request others.
    static RankingMatches Offer(Call c)
    {
        var round = RoundOf(c);
        Refusal.Unless(round.IsOn(c.Now), Reason.NoEvent);
        var entry = EntryOf(c, round);
        if (c.Now < entry.matchMadeAt) entry.matchMadeAt = 0;       // after the clock was set back, the player doesn't have to wait
        // Draws when no opponents are left, as after Start, or when the player asks for others and
        // the waiting time is over. With a rematchMakingTtl of 300 and a draw at 1000, that is
        // from 1300 on. An early wish isn't refused but gets the same opponents again.
        if (entry.opponents.Count == 0 || c.Read("isRematchMaking", false) && c.Now >= entry.matchMadeAt + c.Constants.ranking.rematchMakingTtl)
            (entry.opponents, entry.matchMadeAt) = (DrawOpponents(c), c.Now);
        return new()
        {
            // The strongest opponent is unknown before the match.
            rankingMatches = [.. entry.opponents.Take(c.Constants.ranking.strongOpponentSlot).Select((opponent, slot) => MatchOf(c, round, opponent, slot))],
            matchMadeAt = entry.matchMadeAt,
            pointScoreBonus = PointBonus(c, entry),
        };
    }

    /// All opponents are from different schools.
    static List<EventBook.Opponent> DrawOpponents(Call c)
    {
        // Opponents are measured against the player's current team. The plan has one factor for
        // each slot, so its order decides which slot is the strong one.
        int strength = Orders.Of(c).teamGradeScore;
        var opponents = new List<EventBook.Opponent>();
        foreach (double part in Events.PlanOf(c).ranking.opponents)
        {
            // Schools already drawn are left out before each draw. GetItems throws on an empty
            // list, so there must be at least as many schools as factors in the plan.
            var school = c.Random.GetItems([.. c.Content.OtherSchools.All.Where(school => !opponents.Exists(other => other.school == school.Id))], 1)[0];
            opponents.Add(new()
            {
                school = school.Id,
                strength = (int)(strength * part),
                batFirst = c.Random.Next(2) == 0,
                weather = Skies.Draw(c, c.Random, sunny: 1),
            });
        }
        return opponents;
    }

    /// <summary>
    /// Each full step of pointsForBonus brings 10 per mille, which is 1 percent. With steps of
    /// 1000, 2500 points give 2500 / 1000 * 10 = 20, since the division drops the rest. The result
    /// is capped at mostBonus.
    /// </summary>
    static int PointBonus(Call c, EventBook.RankingEntry entry) =>
        Math.Min(Events.PlanOf(c).ranking.mostBonus, entry.points / Events.PlanOf(c).ranking.pointsForBonus * (PerMille / Percent));

    /// <summary>
    /// The entry keeps only the school, strength, batting order and weather of an opponent. The
    /// team is built from them here, both for the offer and for the start of the match. A slot
    /// without a configured bonus gets the default value.
    /// </summary>
    static RankingMatch MatchOf(Call c, EventRound round, EventBook.Opponent opponent, int slot)
    {
        var school = c.Content.OtherSchools.Get(opponent.school) ?? throw new Refusal(Reason.UnknownSchool);
        var order = c.Content.OtherSchools.TeamOf(school, opponent.strength);
        return new()
        {
            slot = slot, opponentUserId = (ulong)school.Id, schoolName = school.Name, schoolSuffix = school.Suffix,
            captainMasterId = order.GetCaptain()?.skinCharacterId ?? 0,
            batFirst = opponent.batFirst, stadiumId = RowOf(round).stadiumId, weather = opponent.weather, order = order,
            opponentRankingScoreBonus = c.Constants.ranking.opponentScoreBonuses.ElementAtOrDefault(slot),
        };
    }

    /// The answer contains the opponent, even if she was unknown before.
    static JsonNode Start(Call c)
    {
        var (round, slot) = (RoundOf(c), c.Number(1));
        Refusal.Unless(round.IsOn(c.Now), Reason.NoEvent);
        LineUps.Check(c);
        var (entry, row, rules) = (EntryOf(c, round), RowOf(round), c.Constants.ranking);
        var level = RankingLevels.After(entry.best).FirstOrDefault(level => level.Level.id == c.Number("difficulty_id"));
        // A level with a score limit can be played against any offered opponent, one without a
        // limit only against the strong one. An empty offer fails the first test, so each offer
        // serves for one match.
        Refusal.Unless(slot < entry.opponents.Count && level.Open && (level.Level.scoreLimit > 0 || slot == rules.strongOpponentSlot), Reason.NotPossible);
        // Comes after the checks above, so that a request refused by them costs nothing.
        PayMatch(c, row);

        // Has to be built before the opponents are cleared below.
        var match = MatchOf(c, round, entry.opponents[slot], slot);
        var own = Orders.Of(c);
        // Adds the per mille bonuses of the team, the level with the points so far, and the
        // opponent. The sum is stored because Settle needs it after the match, when the offer is
        // gone: 50 + 20 + 100 = 170 raises the score by 17 percent.
        entry.bonus = own.characters.Sum(girl => Master.RankingScoreBonus.GetCoefficient((uint)round.Number, girl.characterId, girl.skills))
            + RankingLevels.BonusOf(level.Level, PointBonus(c, entry)) + rules.opponentScoreBonuses.ElementAtOrDefault(slot);
        // Also kept for Settle, where 0 means no limit.
        entry.scoreLimit = level.Level.scoreLimit;
        entry.opponents = [];
        // The game receives a copy, because the match changes the team.
        var shown = JsonSerializer.SerializeToNode(match, GameJson.Options);
        // The round number is passed as the match's id, by which Settle finds the round and the
        // entry again.
        var start = Matches.Begin(c, MatchCommon.MatchType.RankingMatch, round.Number,
            MatchStart.Of(c, DetailOf(match), own, terms: new() { Energy = (level.Level.operationCostMax, level.Level.operationCostRecoveryPreInning) }));
        var answer = JsonSerializer.SerializeToNode(start, GameJson.Options)!;
        answer[nameof(RankingMatchStart.rankingMatch)] = shown;
        return answer;
    }

    // Some matches per day are free, the others cost a ticket.
    static void PayMatch(Call c, Ranking row)
    {
        var book = c.Save.Events;
        // The daily limit covers free and paid matches alike. With 3 free matches and a limit of
        // 10, matches 1 to 3 are free, 4 to 10 cost a ticket each, and the next is refused.
        Refusal.Unless(book.rankingMatches.On(c.Today) < row.limitPerDay, Reason.NoTicket);
        if (book.rankingTickets.On(c.Today) < row.freeChallengePerDay) book.rankingTickets.Add(c.Today, 1);
        else Prices.Pay(c, ItemType.RankingTicket, row.rankingTicketId, 1, Reason.NoTicket);
        // Counted last, so a match that couldn't be paid for doesn't use up the daily limit.
        book.rankingMatches.Add(c.Today, 1);
    }

    static MatchDetail DetailOf(RankingMatch match) => new()
    {
        batFirst = match.batFirst,
        stadiumId = match.stadiumId,
        weather = match.weather,
        calledInning = MatchCommon.CalledStartInning,
        schoolName = match.schoolName,
        order = match.order,
    };

    // A match that ends after the event only brings the usual rewards.
    static MatchGameSetContent Settle(Call c, PendingMatch match, MatchOutcome outcome)
    {
        var round = new EventRound(WeeklyEvent.Ranking, match.id);
        // Null if the school has begun another round since. The match is still settled then, but
        // without bonus, score limit, points or rank.
        var entry = Events.EntryOf<EventBook.RankingEntry>(c, WeeklyEvent.Ranking, match.id);
        var row = RowOf(round);
        var cheered = outcome.CheersOf(row.matchGradeEvaluateGroupId);
        // Negative points count as 0. Multiplying before dividing keeps the precision: 1000 points
        // with a bonus of 150 give 1000 * 1150 / 1000 = 1150.
        int score = Math.Max(0, cheered.Points) * (PerMille + (entry?.bonus ?? 0)) / PerMille;
        // The limit applies after the bonus, so a bonus can't lift a score above it.
        if (entry is { scoreLimit: > 0 and var most }) score = Math.Min(score, most);
        List<MatchReward> rewards = [];
        if (entry != null && round.Takes(match.startedAt, c.Now))
        {
            // Takes the rewards whose threshold this score crosses. From 900 points, a score of
            // 200 brings those for 1000 and 1100, but not the one for 900, which an earlier match
            // brought. The list must be complete before the points are raised, or the lower bound
            // would already include this score.
            rewards = [.. from reward in Master.RankingPointReward.GetByRankingId(round.Number) where reward.requireTotalRankingPoint > entry.points
                && reward.requireTotalRankingPoint <= entry.points + score
                select new MatchReward(reward.giftableType, reward.giftableId, reward.quantity)];
            entry.points += score;
            Events.Keep(entry.best, score, row.highRecordNumber);
        }
        var content = Settlement.Book(c, match, new()
        {
            gainYell = score,
            gainYellDetails = cheered.Details,
            gainCharacterExp = score * row.matchGradeExpConversionRate / Percent,
            gainClubBudget = score * row.matchGradeClubBudgetConversionRate / Percent,
            dropRewards = Drops(c, round, score),
            yellRewards = rewards,
        }, trust: 0);
        // Determined after Keep, so the rank already includes this match.
        content.RankingResult = new() { ranked = entry == null ? 0 : RankOf(c, round, entry) };
        return content;
    }

    static List<MatchReward> Drops(Call c, EventRound round, int score)
    {
        // Both bounds are inclusive. A score outside all groups of the round brings no drops.
        if (Master.RankingDropRewardGroup.FirstOrDefault(row => row.rankingId == round.Number && row.matchGradeMin <= score
            && score <= row.matchGradeMax) is not { } group) return [];
        // Each reward is repeated by its weight, so an even draw respects the weights: with 3 and
        // 1, the first has a chance of 3 in 4.
        RankingDropReward[] rewards = [.. Master.RankingDropReward.Where(row => row.groupId == group.groupId)
            .SelectMany(row => Enumerable.Repeat(row, row.weight))];
        // GetItems draws with replacement, so the same reward can come up more than once.
        return [.. c.Random.GetItems(rewards, group.drawNum).Select(row => new MatchReward(row.giftableType, row.giftableId, row.quantity))];
    }

    public static IEnumerable<GiftableReward> RewardsFor(Call c, EventBook.RankingEntry entry)
    {
        // Uses the entry's own round, which may be over by the time Events pays. A rank of 0 finds
        // no sheet and brings nothing.
        int rank = RankOf(c, new(WeeklyEvent.Ranking, entry.round), entry);
        return Events.SheetFor(Master.RankingRankRewardSheet.GetByRankingId(entry.round), sheet => sheet.rankingNumber, rank) is { } sheet
            ? Master.RankingRankRewardContent.GetBySheetId(sheet.id).Select(row => new GiftableReward(row)) : [];
    }
}
