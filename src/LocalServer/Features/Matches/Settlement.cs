namespace Quorvin.LocalServer;

/// The rewards that all kinds of matches have in common, including skipped ones.
static class Settlement
{
    /// Adds what the result contains: experience, budget, rank points with the gems for new ranks, and the
    /// rewards for drops, a first victory and cheers. All other rewards are handled by the mode.
    /// <param name="trust">The trust that the partner gains from the match. The other players gain a part of it.</param>
    public static MatchGameSetContent Book(Call c, PendingMatch match, MatchResult result, int trust)
    {
        // The team may have changed in the meantime.
        Book(c, match.Own.order.characters.Select(member => member.id), result, trust);
        return new() { User = c.Save.User, Result = result };
    }

    /// <param name="members">The girls who have played.</param>
    public static void Book(Call c, IEnumerable<ulong> members, MatchResult result, int trust)
    {
        var rules = c.Content.Record<MatchRules>();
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

    /// Stronger opponents bring more points for the school rank.
    public static int YouthPointsOf(Call c, PendingMatch match, MatchOutcome outcome)
    {
        var rules = c.Content.Record<MatchRules>().youthPoint;
        return (int)(match.Rival.order.teamGradeScore / 100 * (outcome.Won ? 1 : outcome.Drawn ? rules.draw : rules.loss));
    }

    /// Returns the rewards for the new ranks.
    public static List<MatchReward> RankUp(Call c, int points)
    {
        var (user, ranks, rules) = (c.Save.User, Master.ActGrowthCurve, c.Content.Record<MatchRules>());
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
