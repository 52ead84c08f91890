using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// What a finished match on the stair brings.
static class Settlement
{
    const int FewestCheers = 50;

    public static MatchGameSetContent Of(Call c, PendingMatch match, MatchOutcome outcome)
    {
        var stage = Master.OrivelleStairsGameStage.Get(match.stageId)!;
        var rules = c.Content.Record<MatchRules>("match-rules");
        var cheered = Cheered(stage, outcome);
        int cheers = Math.Max(FewestCheers, cheered.Sum(play => play.Row.coefficient * play.Count));
        double share = outcome.Won ? 1 : rules.lossFactor;
        var result = new MatchResult
        {
            gainYell = cheers,
            gainYellDetails = [.. cheered.Select(play => new MatchYellDetail { id = play.Row.id, count = play.Count })],
            gainCharacterExp = (int)(cheers * stage.matchGradeExpConversionRate / 100.0 * share),
            gainClubBudget = (int)(cheers * stage.matchGradeClubBudgetConversionRate / 100.0 * share),
            gainYouthPoint = (int)(Fixtures.SchoolOf(c.Content, stage).PointsBy(c.Content) / 100 * (outcome.Won ? 1 : outcome.Drawn ? rules.youthPoint.draw : rules.youthPoint.loss)),
            isClearWinCondition = outcome.Won && MeetsCondition(c, stage, outcome, cheers),
        };

        Club.Settled(c);
        // The team may have been changed since.
        var played = (match.start.batFirst ? match.start.batFirstTeam : match.start.fieldFirstTeam).order.characters;
        foreach (var member in played.Where(member => c.Save.Cards.Look(member.id) != null)) c.Save.Cards[member.id].AddExperience(result.gainCharacterExp);
        Rewards.Give(c, "PointResource::ClubBudget", 0, result.gainClubBudget);
        Rewards.Give(c, "PointResource::PocketMoney", 0, rules.pocketMoneyPerMatch);
        result.trustPointDetails = Trust.Add(c, c.Save.Mypage.playerTrustedCharacterProfileId, stage.baseTrustPoint);
        result.dropRewards = outcome.Won ? Drops(c, stage) : [];
        result.firstWinRewards = Clear(c, stage, result.isClearWinCondition, outcome.Won, cheers);
        result.yellRewards = Cheer(c, stage, cheers);
        RankUp(c, result.gainYouthPoint, rules);
        Rewards.Give(c, result.dropRewards.Concat(result.firstWinRewards).Concat(result.yellRewards));
        Stairs.Open(c.Content, c.Save, c.Now);
        return new() { User = c.Save.User, Result = result };
    }

    static List<(MatchGradeEvaluate Row, int Count)> Cheered(OrivelleStairsGameStage stage, MatchOutcome outcome) =>
        [.. from row in Master.MatchGradeEvaluate where row.groupId == stage.matchGradeEvaluateGroupId let count = outcome.Cheered.GetValueOrDefault(row.playType) where count > 0 select (row, count)];

    static bool MeetsCondition(Call c, OrivelleStairsGameStage stage, MatchOutcome outcome, int cheers)
    {
        var wanted = Master.OrivelleStairsGameStageWinCondition.FirstOrDefault(row => row.gameStageId == stage.id);
        return Master.MatchWinCondition.Get(wanted?.matchWinConditionId ?? 0) is not { } condition || condition.conditionType switch
        {
            0 => cheers >= condition.value1,
            1 => outcome.RunsAllowed <= condition.value1,
            2 => outcome.Runs >= condition.value1,
            _ => outcome.Runs - outcome.RunsAllowed >= condition.value1,
        };
    }

    static List<MatchReward> Drops(Call c, OrivelleStairsGameStage stage) =>
    [
        .. from drop in c.Content.Table<Drop>() where drop.stageId == stage.id && c.Random.Next(100) < drop.percent
            select new MatchReward { giftableType = drop.giftableType, giftableId = drop.giftableId, quantity = drop.quantity },
    ];

    // A stage is cleared by so many wins in a row that met its condition.
    static List<MatchReward> Clear(Call c, OrivelleStairsGameStage stage, bool metCondition, bool won, int cheers)
    {
        var record = c.Save.Stair.stages[stage.id];
        record.wins += won ? 1 : 0;
        record.streak = metCondition ? record.streak + 1 : 0;
        record.mostCheers = Math.Max(record.mostCheers, cheers);
        int needed = Master.OrivelleStairsGameStageWinCondition.FirstOrDefault(row => row.gameStageId == stage.id)?.requireConditionClearStreak ?? 1;
        if (record.cleared || record.streak < needed) return [];
        record.cleared = true;
        return [.. Stairs.FirstWinRewards(c, stage.id).Select(row => new MatchReward { giftableType = row.giftableType, giftableId = row.giftableId, quantity = row.quantity })];
    }

    static List<MatchReward> Cheer(Call c, OrivelleStairsGameStage stage, int cheers)
    {
        var chapter = c.Save.Stair.chapters[stage.chapterId];
        int before = chapter.cheers;
        chapter.cheers += cheers;
        return
        [
            .. from row in Master.OrivelleStairsPointReward where row.chapterId == stage.chapterId && row.requireTotalPoint > before && row.requireTotalPoint <= chapter.cheers
                select new MatchReward { giftableType = row.giftableType, giftableId = row.giftableId, quantity = row.quantity },
        ];
    }

    static void RankUp(Call c, int points, MatchRules rules)
    {
        var (user, ranks) = (c.Save.User, Master.ActGrowthCurve);
        int last = ranks.Max(row => row.youthRank);
        user.youthPoint += points;
        while (user.youthRank < last && ranks.First(row => row.youthRank == user.youthRank).youthPoint is var needed && user.youthPoint >= needed)
        {
            user.youthPoint -= needed;
            user.youthRank++;
            user.actMax = ranks.First(row => row.youthRank == user.youthRank).actMax;
            user.act += user.actMax;
            user.freeStar += rules.rankUp.star;
        }
        if (user.youthRank == last) user.youthPoint = 0;
    }
}
