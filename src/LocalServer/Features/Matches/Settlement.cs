using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// What a finished match on the stair brings.
static class Settlement
{
    const int FewestCheers = 50;

    /// <param name="drops">What the girls bring home from this one, and nothing that chance decides.</param>
    public static MatchGameSetContent Of(Call c, PendingMatch match, MatchOutcome outcome, List<MatchReward>? drops = null)
    {
        var stage = Master.OrivelleStairsGameStage.Get(match.stageId)!;
        var rules = c.Content.Record<MatchRules>("match-rules");
        var cheered = Cheered(stage, outcome);
        int cheers = Math.Max(FewestCheers, cheered.Sum(play => play.Row.coefficient * play.Count));
        double share = outcome.Won ? 1 : rules.lossFactor;
        int bonus = ChapterBonuses.RateOf(c, stage.chapterId);
        var result = new MatchResult
        {
            gainYell = cheers,
            gainYellDetails = [.. cheered.Select(play => new MatchYellDetail { id = play.Row.id, count = play.Count })],
            gainCharacterExp = (int)(cheers * stage.matchGradeExpConversionRate / 100.0 * share),
            gainClubBudget = (int)(cheers * stage.matchGradeClubBudgetConversionRate / 100.0 * share),
            bonusRate = bonus,
            gainYouthPoint = (int)(YouthPointsOf(c, stage) * (outcome.Won ? 1 : outcome.Drawn ? rules.youthPoint.draw : rules.youthPoint.loss) * (bonus == 0 ? 1 : bonus / 1000.0)),
            isClearWinCondition = outcome.Won && MeetsCondition(c, stage, outcome, cheers),
        };

        Club.Settled(c);
        // The team may have been changed since.
        var played = match.Own.order.characters;
        Train(c, played.Select(member => member.id), result.gainCharacterExp);
        Rewards.Give(c, "PointResource::ClubBudget", 0, result.gainClubBudget);
        Rewards.Give(c, "PointResource::PocketMoney", 0, rules.pocketMoneyPerMatch);
        result.trustPointDetails = Trust.Add(c, c.Save.Mypage.playerTrustedCharacterProfileId, stage.baseTrustPoint);
        result.dropRewards = outcome.Won ? drops ?? Drops(c, stage) : [];
        result.firstWinRewards = Clear(c, stage, result.isClearWinCondition, outcome.Won, cheers);
        result.yellRewards = Cheer(c, stage, cheers);
        result.dropRewards = [.. result.dropRewards, .. RankUp(c, result.gainYouthPoint, rules)];
        Rewards.Give(c, result.dropRewards.Concat(result.firstWinRewards).Concat(result.yellRewards));
        Stairs.Open(c.Content, c.Save, c.Now);
        return new() { User = c.Save.User, Result = result };
    }

    /// One win without a match: it brings what the stage always brings, and no bonus.
    public static void Skip(Call c, OrivelleStairsGameStage stage, int number, MatchSkipResult result)
    {
        var rules = c.Content.Record<MatchRules>("match-rules");
        int cheers = rules.skip.cheers, experience = cheers * stage.matchGradeExpConversionRate / 100, budget = cheers * stage.matchGradeClubBudgetConversionRate / 100;
        var (drops, yells) = (Drops(c, stage), Cheer(c, stage, cheers));
        Train(c, c.Save.Team.Characters.Select(member => member.id), experience);
        Rewards.Give(c, "PointResource::ClubBudget", 0, budget);
        Rewards.Give(c, "PointResource::PocketMoney", 0, rules.pocketMoneyPerMatch);
        drops.AddRange(RankUp(c, YouthPointsOf(c, stage), rules));
        Rewards.Give(c, drops.Concat(yells));
        Win(c, stage);
        result.dropRewards.Add(new() { matchNumber = number, rewards = drops });
        result.yellRewards.AddRange(yells);
        result.gainCharacterExp += (ulong)experience;
        result.gainClubBudget += budget;
        result.gainYell += cheers;
        result.gainYouthPoint += YouthPointsOf(c, stage);
        result.trustPointDetails = Trust.Add(c, c.Save.Mypage.playerTrustedCharacterProfileId, stage.baseTrustPoint);
    }

    public static int YouthPointsOf(Call c, OrivelleStairsGameStage stage) => Fixtures.SchoolOf(c.Content, stage).PointsBy(c.Content) / 100;

    static void Train(Call c, IEnumerable<ulong> members, int experience)
    {
        foreach (ulong id in members.Where(id => c.Save.Cards.Look(id) != null)) c.Save.Cards[id].AddExperience(experience);
    }

    static void Win(Call c, OrivelleStairsGameStage stage)
    {
        c.Save.Stair.stages[stage.id].wins++;
        c.Save.Stair.chapters[stage.chapterId].wins.Add(c.Today, 1);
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
        if (won) Win(c, stage);
        record.streak = metCondition ? record.streak + 1 : 0;
        record.mostCheers = Math.Max(record.mostCheers, cheers);
        int needed = Master.OrivelleStairsGameStageWinCondition.FirstOrDefault(row => row.gameStageId == stage.id)?.requireConditionClearStreak ?? 1;
        if (record.cleared || record.streak < needed) return [];
        record.cleared = true;
        return [.. Stages.FirstWinRewards(stage.id).Select(row => new MatchReward { giftableType = row.giftableType, giftableId = row.giftableId, quantity = row.quantity })];
    }

    static List<MatchReward> Cheer(Call c, OrivelleStairsGameStage stage, int cheers)
    {
        var chapter = c.Save.Stair.chapters[stage.chapterId];
        int before = chapter.cheers;
        chapter.cheers += cheers;
        bool inBonusTime = ChapterBonuses.RateOf(c, stage.chapterId) > 0;
        return
        [
            .. from row in Master.OrivelleStairsPointReward where row.chapterId == stage.chapterId && row.requireTotalPoint > before && row.requireTotalPoint <= chapter.cheers && (inBonusTime || !row.isBonus)
                select new MatchReward { giftableType = row.giftableType, giftableId = row.giftableId, quantity = row.quantity },
        ];
    }

    /// Answers with what there is for the new ranks.
    static IEnumerable<MatchReward> RankUp(Call c, int points, MatchRules rules)
    {
        var (user, ranks) = (c.Save.User, Master.ActGrowthCurve);
        int before = user.youthRank;
        int last = ranks.Max(row => row.youthRank);
        user.youthPoint += points;
        while (user.youthRank < last && ranks.First(row => row.youthRank == user.youthRank).youthPoint is var needed && user.youthPoint >= needed)
        {
            user.youthPoint -= needed;
            user.youthRank++;
            user.actMax = ranks.First(row => row.youthRank == user.youthRank).actMax;
            user.act += user.actMax;
        }
        if (user.youthRank == last) user.youthPoint = 0;
        return user.youthRank == before ? [] : [new() { giftableType = "PointResource::Star", giftableId = 1, quantity = (user.youthRank - before) * rules.rankUp.star }];
    }
}
