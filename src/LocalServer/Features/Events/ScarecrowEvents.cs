/*
 * Runs the scarecrow event, with one ranking for all teams and one for the "feather" class. Start
 * takes a ticket, decides from the line-up in which class the match counts and hands the
 * scarecrow's growing strengths to the game. Settle adds the score to the list of that class and
 * gives rewards for the number of matches. Both rankings are computed on demand by RankingsOf,
 * which also serves the final rewards.
 */
using Quorvin.Match;

namespace Quorvin.LocalServer;

/// Matches against a scarecrow that gets stronger after every few batters. Weaker teams have a separate ranking.
sealed class ScarecrowEvents : Feature
{
    const int Id = 1; // all rounds use the same row of the table
    const int ScoreForExperience = 4;

    static Model.Master.Scarecrow Row => Master.Scarecrow.Get(Id)!;

    public ScarecrowEvents()
    {
        Get("/scarecrows", c => new Scarecrows
        {
            scarecrows = Events.RoundOf(c, WeeklyEvent.Scarecrow) is not { } round ? []
                : [new() { id = Id, gameStartAt = round.StartAt, gameEndAt = round.EndAt, isAggregated = round.IsCounted(c.Now) }],
        });
        Get("/scarecrows/{0}", c => DetailOf(c, RoundOf(c)));
        Get("/scarecrows/{0}/matches", Opponent);
        Get("/scarecrows/{0}/rankings/{1}/show", c =>
        {
            var (round, feather) = (RoundOf(c), IsFeather(c, c.Number(1)));
            return Boards.Of(c, Contenders.AtScarecrow(c, round, feather), BestOf(EntryOf(c, round), feather).Sum());
        });
        Post("/scarecrows/{0}/matches/playball", Start);
        Post("/scarecrows/{0}/rewards", c => Events.TakeRewards(c, RoundOf(c)));
        Settles(MatchCommon.MatchType.Scarecrow, Settle);
    }

    /// <summary>
    /// The number in the address is the fixed table id, not the round. The round comes from the
    /// clock alone, so a request can't choose another one.
    /// </summary>
    static EventRound RoundOf(Call c)
    {
        Refusal.Unless(c.Number(0) == Id, Reason.NoEvent);
        return Events.RoundOf(c, WeeklyEvent.Scarecrow) ?? throw new Refusal(Reason.NoEvent);
    }

    static EventBook.ScarecrowEntry EntryOf(Call c, EventRound round) => Events.EntryOf<EventBook.ScarecrowEntry>(c, round);

    static bool IsFeather(Call c, int type) => type == c.Constants.scarecrow.rankingType.feather;

    /// <summary>
    /// Returns the entry's own list, not a copy. Settle relies on this when it adds a score through
    /// Events.Keep.
    /// </summary>
    static List<int> BestOf(EventBook.ScarecrowEntry entry, bool feather) => feather ? entry.bestFeather : entry.best;

    static ScarecrowDetail DetailOf(Call c, EventRound round)
    {
        var entry = EntryOf(c, round);
        return new()
        {
            totalMatchTimes = entry.matches,
            ticketNum = FreeTickets(c) + Prices.Held(c, ItemType.RankingTicket, Row.itemRankingTicketId),
            rankings = RankingsOf(c, round, entry),
            isAggregated = round.IsCounted(c.Now),
            rankRewardReceivedAt = entry.receivedAt,
        };
    }

    static int FreeTickets(Call c) => Math.Max(0, Events.PlanOf(c).scarecrow.freeTickets - c.Save.Events.scarecrowTickets.On(c.Today));

    /// <summary>
    /// Gives the ranking of all teams first, then the feather one, each with the sum of its own
    /// best scores.
    /// </summary>
    static List<ScarecrowRanking> RankingsOf(Call c, EventRound round, EventBook.ScarecrowEntry entry) =>
    [
        .. from type in new[] { c.Constants.scarecrow.rankingType.all, c.Constants.scarecrow.rankingType.feather }
            let best = BestOf(entry, IsFeather(c, type))
            select new ScarecrowRanking
            {
                rankingType = type,
                rank = Contenders.RankOf(Contenders.AtScarecrow(c, round, IsFeather(c, type)), best.Sum()),
                highScoreRecords = best,
            },
    ];

    /// <summary>
    /// Prepares the scarecrow at its first strength, for the preview in Opponent as well as for the
    /// match in Start. The later strengths reach the game through Start.
    /// </summary>
    static MatchDetail Fixture(Call c)
    {
        var detail = Fixtures.Detail(c, Row.matchId);
        int strength = Events.PlanOf(c).scarecrow.strengths[0];
        // The cast avoids an integer division: 3000 / 2000 has to be 1.5, not 1. The old score is
        // needed here, so it is replaced only after the members are trained.
        double part = (double)strength / detail.order!.teamGradeScore;
        detail.order.characters.ForEach(member => member.Train(part));
        detail.order.teamGradeScore = strength;
        return detail;
    }

    static ScarecrowMatch Opponent(Call c)
    {
        Refusal.Unless(RoundOf(c).IsOn(c.Now), Reason.NoEvent);
        var detail = Fixture(c);
        return new()
        {
            order = detail.order, schoolName = detail.schoolName, schoolSuffix = detail.schoolSuffix,
            batFirst = detail.batFirst, stadiumId = detail.stadiumId, weather = detail.weather,
        };
    }

    static MatchStart Start(Call c)
    {
        var round = RoundOf(c);
        Refusal.Unless(round.IsOn(c.Now), Reason.NoEvent);
        // Checked before the ticket is taken, so a line-up that is refused costs nothing.
        LineUps.Check(c);
        // Free tickets go first, and a held one is used only when today's are gone.
        if (FreeTickets(c) > 0) c.Save.Events.scarecrowTickets.Add(c.Today, 1);
        else Prices.Pay(c, ItemType.RankingTicket, Row.itemRankingTicketId, 1, Reason.NoTicket);
        var (own, plan, entry) = (Orders.Of(c), Events.PlanOf(c).scarecrow, EntryOf(c, round));
        // The class is fixed from the line-up at the start and kept in the entry, because Settle
        // chooses the list by it. Changes to the team during the match don't move the score to the
        // other ranking.
        entry.isFeather = IsFeather(c, new ScarecrowRegulationLogic().GetCurrentRegulation(new(
            own.characters.Count(girl => girl.IsBenchMember), LineUpRules.OpenBench(LineUps.SeatsOf(c.Save)),
            [.. own.characters.Select(girl => girl.EvaluationScore)], own.teamGradeScore)));
        var start = MatchStart.Of(c, Fixture(c), own);
        // The game needs the whole course of the match in advance: the strengths, the batters for
        // each level and the points for each type of play. ToDictionary throws if a group lists a
        // play type twice.
        start.scarecrow = new()
        {
            battersALevel = plan.battersALevel, strengths = plan.strengths, effects = Events.PlanOf(c).scarecrowEffects,
            plays = Master.MatchGradeEvaluate.Where(row => row.groupId == Row.matchGradeEvaluateGroupId)
                .ToDictionary(row => row.playType, row => row.coefficient),
        };
        // Passes the round number rather than Id, because Settle looks up the entry by the round.
        return Matches.Begin(c, MatchCommon.MatchType.Scarecrow, round.Number, start);
    }

    static MatchGameSetContent Settle(Call c, PendingMatch match, MatchOutcome outcome)
    {
        var round = new EventRound(WeeklyEvent.Scarecrow, match.id);
        var entry = Events.EntryOf<EventBook.ScarecrowEntry>(c, WeeklyEvent.Scarecrow, match.id);
        var cheered = outcome.CheersOf(Row.matchGradeEvaluateGroupId);
        int score = cheered.Points;
        List<MatchReward> rewards = [];
        // A match outside the round, or from one that the school has since replaced, still gives
        // experience but isn't counted or ranked.
        if (entry != null && round.Takes(match.startedAt, c.Now))
        {
            entry.matches++;
            Events.Keep(BestOf(entry, entry.isFeather), score, Row.highRecordNumber);
            // The number of matches rises by exactly one, so comparing for equality brings each
            // reward once. The increment has to come first: the reward for 5 matches belongs to
            // the fifth, not the sixth.
            rewards = [.. from reward in Master.ScarecrowMatchTimesReward.GetByGroupId(Row.matchTimesRewardGroupId)
                where reward.requireTotalMatchTimes == entry.matches
                select new MatchReward(reward.giftableType, reward.giftableId, reward.amount)];
            Rewards.Give(c, rewards);
        }
        var content = Settlement.Book(c, match, new()
        {
            gainYell = score,
            gainYellDetails = cheered.Details,
            gainCharacterExp = score / ScoreForExperience,
            dropRewards = [],
            matchTimesRewards = rewards,
        }, trust: 0);
        // Computed after Keep, so the ranks include this match. Without an entry the list is
        // empty.
        content.ScarecrowResult = new() { rankings = entry == null ? [] : RankingsOf(c, round, entry) };
        return content;
    }

    /// <summary>
    /// A school with scores in both classes can be rewarded twice, once for each ranking. A ranking
    /// with rank 0 has no sheet and is skipped.
    /// </summary>
    public static IEnumerable<GiftableReward> RewardsFor(Call c, EventBook.ScarecrowEntry entry) =>
        from ranking in RankingsOf(c, new(WeeklyEvent.Scarecrow, entry.round), entry)
        let sheet = Events.SheetFor(Master.ScarecrowRankRewardSheet.GetByIdAndType(Id, ranking.rankingType), sheet => sheet.rankingNumber, ranking.rank)
        where sheet != null
        from row in Master.ScarecrowRankRewardContent.GetBySheetId(sheet.id)
        select new GiftableReward(row);
}
