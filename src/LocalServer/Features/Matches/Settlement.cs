namespace Quorvin.LocalServer;

/// What matches of all kinds bring, and a match that is skipped.
static class Settlement
{
    /// Books what the result says: experience, budget, youth points with the gems for new ranks, and the rewards for
    /// drops, a first win and cheers. Whatever else a mode gives, it books itself.
    /// <param name="trust">What the partner at home thinks of the match. The others think a little of it.</param>
    public static MatchGameSetContent Book(Call c, PendingMatch match, MatchResult result, int trust)
    {
        // The team may have been changed since.
        Book(c, match.Own.order.characters.Select(member => member.id), result, trust);
        return new() { User = c.Save.User, Result = result };
    }

    /// <param name="members">Who has played.</param>
    public static void Book(Call c, IEnumerable<ulong> members, MatchResult result, int trust)
    {
        var rules = c.Content.Record<MatchRules>("match-rules");
        Club.Settled(c);
        foreach (ulong id in members.Where(id => c.Save.Cards.Look(id) != null)) c.Save.Cards[id].AddExperience(result.gainCharacterExp);
        Rewards.Give(c, "PointResource::ClubBudget", 0, result.gainClubBudget);
        Rewards.Give(c, "PointResource::PocketMoney", 0, rules.pocketMoneyPerMatch);
        result.trustPointDetails = Trust.AddForMatch(c, members, trust);
        result.dropRewards ??= [];
        result.rankRewards = RankUp(c, result.gainYouthPoint);
        Rewards.Give(c, result.dropRewards.Concat(result.rankRewards).Concat(result.firstWinRewards).Concat(result.yellRewards));
        Stairs.Open(c.Content, c.Save, c.Now);
    }

    /// A school learns most from strong rivals.
    public static int YouthPointsOf(Call c, PendingMatch match, MatchOutcome outcome)
    {
        var rules = c.Content.Record<MatchRules>("match-rules").youthPoint;
        return (int)(match.Rival.order.teamGradeScore / 100 * (outcome.Won ? 1 : outcome.Drawn ? rules.draw : rules.loss));
    }

    /// Answers with what there is for the new ranks.
    public static List<MatchReward> RankUp(Call c, int points)
    {
        var (user, ranks, rules) = (c.Save.User, Master.ActGrowthCurve, c.Content.Record<MatchRules>("match-rules"));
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
        Contests.Count(c, Model.Master.TeamContestBattleType.YouthRankUp, user.youthRank - before);
        if (user.youthRank == last) user.youthPoint = 0;
        return user.youthRank == before ? [] : [new("PointResource::Star", 1, (user.youthRank - before) * rules.rankUp.star)];
    }
}
