/*
 * Hands out the tournament's rewards for reached classes, for numbers of matches and for the final
 * places. Promote and CountMatches give theirs at once and return them for display; they serve
 * requests here and also the settlement of a match. Send puts the final prizes among the presents
 * instead. The entry remembers what was given: bestClass rises with each promotion, received marks
 * the final prizes, and counted is the position in a repeating series of match rewards.
 */
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The rewards of a tournament, except for those of its matches.
sealed class CompetitionPrizes : Feature
{
    public CompetitionPrizes()
    {
        Post("/competitions/{0}/rewards/class_promotion", c =>
        {
            var book = new CompetitionBook(c);
            return new CompetitionClassPromotion { classPromotionRewards = Promote(c, book, book.Of(c.Number(0))) };
        });
        Post("/competitions/{0}/rewards/match_times_convert", c => new CompetitionMatchCountConversion { matchTimesRewards = Exchange(c, new(c)) });
        Post("/competitions/{0}/rewards/result", c =>
        {
            var book = new CompetitionBook(c);
            var entry = book.Of(c.Number(0));
            // Without final places, or when the prizes were already sent, the request does nothing
            // and isn't refused.
            if (entry is { places: not null, received: false }) Send(c, book, entry);
        });
    }

    /// Gives the rewards for classes that the school has reached for the first time.
    public static List<CompetitionClassReward> Promote(Call c, CompetitionBook book, CompetitionEntry entry)
    {
        // Starts from the best class so far, not the current one, so falling back and climbing
        // again doesn't bring the same rewards twice. A jump over several classes collects the
        // rewards of each.
        int[] reached = [.. book.Ladder.Between(Master.CompetitionClass.Get(entry.bestClass)!.borderPoint, entry.points).Select(row => row.id)];
        if (reached.Length == 0) return [];
        var (best, former) = (Master.CompetitionClass.Get(reached[^1])!, Master.CompetitionClass.Get(entry.bestClass)!);
        // The triumph needs a higher icon rank than the former best class, so this comparison
        // comes before bestClass is overwritten.
        if (best.IsNews && best.iconRank > former.iconRank) Triumphs.Begin(c, Triumph.Kind.Cup, best.iconRank);
        entry.bestClass = best.id;
        int group = Master.Competition.Get(book.Month.Id)!.competitionClassRewardGroupId;
        List<CompetitionClassReward> rewards = [.. Master.CompetitionClassReward.Where(row => row.groupId == group
            && row.RewardType == CompetitionClassReward.ClassRewardType.Reaching && reached.Contains(row.competitionClassId))];
        Rewards.Give(c, rewards.Select(reward => reward.ToMatchReward()));
        return rewards;
    }

    /// Gives the rewards for additional matches.
    public static List<MatchReward> CountMatches(Call c, CompetitionEntry entry, int matches)
    {
        var rows =
            Master.CompetitionMatchTimesReward.GetByGroupId(Master.Competition.Get(CompetitionMonth.IdOf(entry.month))!.competitionMatchTimesRewardGroupId);
        List<MatchReward> rewards = [];
        // Matches are counted one at a time, so a reward in the middle of a match that counts
        // several times isn't skipped.
        for (; matches > 0; matches--)
        {
            // The series starts again after the last row's number, which therefore has to be the
            // highest. If that is 50, the match at counted 49 is number 50, and the next one is
            // number 1 again.
            int count = entry.counted++ % rows[^1].requireTotalMatchTimes + 1;
            rewards.AddRange(rows.Where(row => row.requireTotalMatchTimes == count)
                .Select(row => new MatchReward(row.giftableType, row.giftableId, row.amount)));
        }
        Rewards.Give(c, rewards);
        return rewards;
    }

    // At the points limit of a stage, the remaining matches can be exchanged for a reward, until the day on which the next one begins.
    static List<MatchReward> Exchange(Call c, CompetitionBook book)
    {
        var entry = book.Playing(c.Number(0));
        var phase = book.Month.PhaseAt(c.Now);
        long next = phase == CompetitionRankingType.Local ? book.Month.AreaStart : book.Month.CountryStart;
        // The area stage begins at noon on the 9th, so the 8th is the last day for an exchange,
        // although the local stage still runs on the morning of the 9th. The national stage has no
        // exchange.
        Refusal.Unless(phase != CompetitionRankingType.National && entry.points >= book.Ladder.MostIn(phase) && c.Today < c.DayOf(next), Reason.ExchangeEnded);
        int left = CompetitionMatches.LeftToday(c, entry);
        // Uses up the rest of the day's matches. Another exchange on the same day finds 0 left and
        // gives an empty list.
        entry.today.Add(c.Today, left);
        return CountMatches(c, entry, left);
    }

    /// Sends the prizes for the final places as presents.
    public static void Send(Call c, CompetitionBook book, CompetitionEntry entry)
    {
        // Doesn't check the flag itself, so callers must make sure that the final places exist and
        // that nothing was sent yet.
        entry.received = true;
        var (row, own, places) = (Master.Competition.Get(CompetitionMonth.IdOf(entry.month))!, book.Ladder.At(entry.points), entry.places!);
        List<GiftableReward> prizes =
        [
            .. from reward in Master.CompetitionClassReward
                where reward.groupId == row.competitionClassRewardGroupId && reward.RewardType == CompetitionClassReward.ClassRewardType.Keeping
                    && reward.competitionClassId == own.id
                select new GiftableReward(reward.giftableType, reward.giftableId, reward.amount),
            .. from reward in Of(CompetitionRankingType.Local, places.region).Concat(Of(CompetitionRankingType.Area, places.area))
                .Concat(Of(CompetitionRankingType.National, places.country))
                select new GiftableReward(reward.giftableType, reward.giftableId, reward.amount),
            .. from school in book.Neighbors(entry)
                from reward in Master.CompetitionSameLocalReward.GetSameLocalRewardList(school.Rank, own, row.competitionSameLocalRewardGroupId)
                select new GiftableReward(reward.giftableType, reward.giftableId, reward.amount),
        ];
        foreach (var prize in prizes) Presents.Put(c, "cup-prize", prize);

        // Place 0 means no place and brings nothing. Otherwise the sheet with the highest starting
        // place not above the school's own applies: with sheets from 1, 2 and 11, place 7 gets the
        // one from 2. Every table needs a sheet from place 1, or there is none to pick for the
        // best schools.
        IEnumerable<CompetitionRankRewardContent> Of(CompetitionRankingType table, int place) => place == 0 ? [] : Master.CompetitionRankRewardSheet
            .Where(sheet => sheet.groupId == row.competitionRankRewardSheetGroupId && sheet.RankingType == table && sheet.rankingNumber <= place)
            .MaxBy(sheet => sheet.rankingNumber)!.RewardContents;
    }
}
