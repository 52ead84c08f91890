/*
 * Takes a match on the steps from its paid start to the booked result, and books skipped victories
 * by similar rules. Start checks, collects the price and hands over to Matches.Begin; Settle gets
 * the pending match back with its outcome and turns cheers into experience, budget, points and
 * rewards. Clear and Cheer update the progress of stage and chapter while the result is being
 * built, so the order of the steps matters.
 */
using Quorvin.Match;
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Matches on the steps, which are paid for at the start and settled at the end.
sealed class StairMatches : Feature
{
    /// <summary>
    /// Even a poor match counts with this many cheers, for the rewards as well as for the player's
    /// record.
    /// </summary>
    const int FewestCheers = 50;

    public StairMatches()
    {
        Post("/orivelle_stairs/game_stages/{0}/playball", c => Start(c, Stages.Of(c, c.Number(0))));
        Settles(MatchCommon.MatchType.Main, Settle);
    }

    static MatchStart Start(Call c, OrivelleStairsGameStage stage)
    {
        // Both checks come before the payment, so a refused start costs nothing.
        LineUps.Check(c);
        ChapterLimits.Check(c, stage.chapterId);
        if (stage.Price is { } price)
        {
            if (price.IsAct()) Prices.PayStamina(c, price.amount);
            else Prices.PayThing(c, price.resourceType, price.resourceId, price.amount);
        }
        // From the first start on, the stage list no longer shows the game as new.
        c.Save.Stair.stages[stage.id].starts++;
        var start = MatchStart.Of(c, Fixtures.Detail(c, stage), terms: new() { Scouted = stage.WinCondition?.tacticGroupId ?? 0 });
        return Matches.Begin(c, MatchCommon.MatchType.Main, stage.id, Fixtures.StaysOpen(c, stage) ? OpenGames.Choose(c, start) : start);
    }

    /// The price of a draw is refunded.
    static MatchGameSetContent Settle(Call c, PendingMatch match, MatchOutcome outcome)
    {
        // The id is the one that Start passed to Matches.Begin.
        var stage = Master.OrivelleStairsGameStage.Get(match.id)!;
        var rules = c.Content.Record<MatchRules>();
        var cheered = outcome.CheersOf(stage.matchGradeEvaluateGroupId);
        int cheers = Math.Max(FewestCheers, cheered.Points);
        // Scales experience and budget only. A draw counts like a loss here, while youth points
        // have a factor of their own for it.
        double share = outcome.Won ? 1 : rules.lossFactor;
        if (outcome.Drawn && stage.Price is { } price)
        {
            if (price.IsAct()) Club.Settled(c).act += price.amount;
            else Rewards.Give(c, price.resourceType, price.resourceId, price.amount);
        }
        // Looked up when the match is settled, so a bonus that ran out during the match no longer
        // counts. A rate of 1500 multiplies the youth points by 1.5; 0 means no bonus and is
        // treated as 1 below.
        int bonus = ChapterBonuses.RateOf(c, stage.chapterId);
        // Without a condition, a victory alone is enough.
        bool meetsCondition = outcome.Won
            && (Master.MatchWinCondition.Get(stage.WinCondition?.matchWinConditionId ?? 0) is not { } condition || outcome.Meets(condition, cheers));
        // Rolled once and then shared, so that collections, contests and the result all see the
        // same finds.
        List<MatchReward> finds = outcome.Won ? Drops(c, stage) : [];
        Collecting.Count(c, stage.chapterId, finds);
        Contests.CountMatch(c, stage, outcome.Won, outcome.Cheered.GetValueOrDefault(CheeredPlays.Homeruns), cheers, finds);
        // The values are set from top to bottom. The youth points have to come before Clear: once
        // a game of a main chapter is cleared, RivalStrength.Of returns the school's basic
        // strength, and the deciding victory would bring fewer points.
        return Settlement.Book(c, match, new()
        {
            gainYell = cheers,
            gainYellDetails = cheered.Details,
            gainCharacterExp = (int)(cheers * stage.matchGradeExpConversionRate / 100.0 * share),
            gainClubBudget = (int)(cheers * stage.matchGradeClubBudgetConversionRate / 100.0 * share),
            bonusRate = bonus,
            gainYouthPoint = (int)(YouthPointsOf(c, stage) * (outcome.Won ? 1 : outcome.Drawn ? rules.youthPoint.draw : rules.youthPoint.loss) * (bonus == 0
                ? 1 : bonus / 1000.0)),
            isClearWinCondition = meetsCondition,
            dropRewards = finds,
            firstWinRewards = Clear(c, stage, meetsCondition, outcome, cheers),
            yellRewards = Cheer(c, stage, cheers),
        }, stage.baseTrustPoint);
    }

    /// One victory without a match: brings the usual rewards of the stage, without bonuses.
    public static void Skip(Call c, OrivelleStairsGameStage stage, int number, MatchSkipResult sum)
    {
        int cheers = c.Content.Record<MatchRules>().skip.cheers;
        // Whole numbers drop the remainder: 130 cheers at a rate of 25 give 32. The cheers are a
        // fixed number from the rules, because nothing was played.
        var result = new MatchResult
        {
            gainCharacterExp = cheers * stage.matchGradeExpConversionRate / 100,
            gainClubBudget = cheers * stage.matchGradeClubBudgetConversionRate / 100,
            gainYouthPoint = YouthPointsOf(c, stage),
            dropRewards = Drops(c, stage),
            yellRewards = Cheer(c, stage, cheers),
        };
        // Only the victories are counted. Streak and best cheers stay as they are, since Clear
        // isn't involved.
        Win(c, stage);
        Collecting.Count(c, stage.chapterId, result.dropRewards);
        Contests.CountMatch(c, stage, won: true, homeruns: 0, cheers, result.dropRewards);
        // The whole team takes part. Book has to run before the sums, because rankRewards and
        // trustPointDetails aren't filled in above.
        Settlement.Book(c, c.Save.Team.Characters.Select(member => member.id), result, stage.baseTrustPoint);
        sum.dropRewards.Add(new() { matchNumber = number, rewards = [.. result.dropRewards, .. result.rankRewards] });
        sum.yellRewards.AddRange(result.yellRewards);
        sum.gainCharacterExp += (ulong)result.gainCharacterExp;
        sum.gainClubBudget += result.gainClubBudget;
        sum.gainYell += cheers;
        sum.gainYouthPoint += result.gainYouthPoint;
        // Replaced each time, so after several skips the details of the last one remain.
        sum.trustPointDetails = result.trustPointDetails;
    }

    /// <summary>
    /// Whole hundreds of the opponent's current strength: 2345 gives 23.
    /// </summary>
    public static int YouthPointsOf(Call c, OrivelleStairsGameStage stage) => RivalStrength.Of(c, stage) / 100;

    /// <summary>
    /// The chapter's counter is kept by day and is what ChapterLimits reads, so matches and skips
    /// use up the same daily limit.
    /// </summary>
    static void Win(Call c, OrivelleStairsGameStage stage)
    {
        c.Save.Stair.stages[stage.id].wins++;
        c.Save.Stair.chapters[stage.chapterId].wins.Add(c.Today, 1);
    }

    /// <summary>
    /// Each drop is rolled on its own. At 30 percent a roll of 29.9 brings it and 30 doesn't; 100
    /// always succeeds and 0 never does.
    /// </summary>
    static List<MatchReward> Drops(Call c, OrivelleStairsGameStage stage) =>
    [
        .. from drop in c.Content.Table<Drop>() where drop.stageId == stage.id && c.Random.NextDouble() * 100 < drop.percent
            select new MatchReward(drop.giftableType, drop.giftableId, drop.quantity),
    ];

    // A stage is cleared after a number of consecutive victories that meet its condition.
    static List<MatchReward> Clear(Call c, OrivelleStairsGameStage stage, bool metCondition, MatchOutcome outcome, int cheers)
    {
        var record = c.Save.Stair.stages[stage.id];
        if (outcome.Won) Win(c, stage);
        record.drawn = outcome.Drawn;
        // A victory that misses the condition also ends the streak. If 3 are needed, two good ones
        // and a miss start again at 0.
        record.streak = metCondition ? record.streak + 1 : 0;
        record.mostCheers = Math.Max(record.mostCheers, cheers);
        int needed = stage.WinCondition?.requireConditionClearStreak ?? 1;
        // The record above is updated even for a cleared stage, but the first win rewards are
        // given only once.
        if (record.cleared || record.streak < needed) return [];
        record.cleared = true;
        if (Stairs.IsMain(stage.chapterId))
        {
            if (stage.EndsChapter) Triumphs.Begin(c, Triumph.Kind.Chapter, stage.chapterId);
            else Triumphs.EndChapter(c);
        }
        return [.. Stages.FirstWinRewards(stage.id).Select(row => new MatchReward(row.giftableType, row.giftableId, row.quantity))];
    }

    /// <summary>
    /// Gives the rewards whose threshold lies above the old total and up to the new one. From 180
    /// to 230 cheers, those at 200 and 230 are due, but not one at 180. A bonus reward passed
    /// outside the bonus time is left behind, because the total is then beyond it.
    /// </summary>
    static List<MatchReward> Cheer(Call c, OrivelleStairsGameStage stage, int cheers)
    {
        var chapter = c.Save.Stair.chapters[stage.chapterId];
        int before = chapter.cheers;
        chapter.cheers += cheers;
        bool inBonusTime = ChapterBonuses.RateOf(c, stage.chapterId) > 0;
        return
        [
            .. from row in Master.OrivelleStairsPointReward where row.chapterId == stage.chapterId && row.requireTotalPoint > before
                && row.requireTotalPoint <= chapter.cheers && (inBonusTime || !row.isBonus)
                select new MatchReward(row.giftableType, row.giftableId, row.quantity),
        ];
    }
}
