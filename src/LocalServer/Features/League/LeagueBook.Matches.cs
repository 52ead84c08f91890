using Quorvin.Match;

namespace Quorvin.LocalServer;

/// Matches are free. Victories below platinum bring rank points; everything else comes at the end of the set.
sealed partial class LeagueBook
{
    const int ClearWin = 4;

    public MatchStart PlayBall()
    {
        LineUps.Check(c);
        var start = MatchStart.Of(c, Rivals.NextMatch, seed: state.dice, terms: new() { Scouted = Set.IsBossSet ? Set.tacticGroupId : 0 });
        return Matches.Begin(c, MatchCommon.MatchType.LeagueMatch, state.setNumber,
            Set.IsBossSet ? start : OpenGames.Choose(c, start));        // a clear victory against a boss skips levels, so its course isn't changed
    }

    public MatchGameSetContent Settle(PendingMatch match, MatchOutcome outcome)
    {
        var user = Club.Settled(c);
        var (result, league) = (new MatchResult { dropRewards = [], isClearWinCondition = outcome.Won }, new Model.LeagueMatchResult());
        if (outcome.Won)
        {
            Missions.Count(c, MissionType.LeagueWin);
            // Platinum matches are unlimited, so they bring no rank points.
            if (!Level.IsVip) result.gainYouthPoint = Settlement.YouthPointsOf(c, match, outcome);
            Rewards.Give(c, result.rankRewards = Settlement.RankUp(c, result.gainYouthPoint));
        }
        // Otherwise its set has ended in the meantime, with the month or because the player gave up.
        if (match.id == state.setNumber)
        {
            records.Note(Level.id, outcome);
            result.dailyRewards = RewardDay();
            if (Set.IsBossSet) MeetBoss(outcome, result);
            else Count(match, outcome, result, league);
        }
        (league.vipRate, league.leagueMatchLevelId) = (Platinum.rate, Level.id);
        return new() { User = user, Result = result, LeagueMatchResult = league };
    }

    void Count(PendingMatch match, MatchOutcome outcome, MatchResult result, Model.LeagueMatchResult league)
    {
        state.dice = c.Random.Next();
        // Below platinum, a draw is replayed against the same school.
        if (outcome.Drawn && !Level.IsVip)
        {
            Rivals.At(state.set.matchCount + 1).isAgain = true;
            return;
        }
        if (Challenge is { } challenge && !c.Read("isSkip", false) && challenge.IsMet(match.Own.order, outcome.Lines))
            (league.isVipTopChallengeCleared, result.vipTopChallengeRewardMedalNum) = (true, medals.Give(challenge.rewardMedalNum));
        var rival = Rivals.At(++state.set.matchCount);
        (rival.isAgain, rival.lastScore) = (false, [outcome.Runs, outcome.RunsAllowed]);
        if (outcome.Won) state.set.winCount++;
        state.results.Add(new() { friendlyScore = outcome.Runs, opponentScore = outcome.RunsAllowed });
        state.challenge = Level.IsVipTop && state.set is { matchCount: LeagueMatchStatus.RequiredWinStreakNumberForChallenge, LoseOrDrawCount: 0 }
            ? DrawChallenge() : 0;
        if (!Level.IsVip && state.set.Finished) EndSet(result);
        else if (Level.IsVip && state.set.matchCount == Level.matchCount) EndPlatinumSet(result, league);
    }

    int DrawChallenge()
    {
        int[] all = [.. Master.LeagueMatchVipTopChallenge.Select(row => row.id)];
        return all[c.Random.Next(all.Length)];
    }

    // A lost set is repeated against the same schools, because the player knows them by now.
    /// <param name="result">Null without a match: then no rewards are shown.</param>
    void EndSet(MatchResult? result)
    {
        if (state.set.Cleared)
        {
            var rewards = Master.LeagueMatchRewardSet.GetFirstRewards(Set.clearRewardGroupId);
            if (result == null) Send("league-set", rewards);
            else result.setClearRewards = Give(rewards);
            Begin(Level.Sets.Where(set => set.order > Set.order).MinBy(set => set.order)!);
        }
        else
        {
            var rivals = state.rivals;
            Begin(Set);
            (state.rivals, state.set.drawCount) = ([.. rivals.Take(Level.matchCount)], 1);
        }
    }

    // Older versions had sets of five games. Victories in such a set are kept.
    void EndLongSet()
    {
        state.set.matchCount = state.set.winCount = Math.Min(state.set.winCount, Level.matchCount);
        EndSet(null);
    }

    void MeetBoss(MatchOutcome outcome, MatchResult result)
    {
        if (!outcome.Won)
        {
            bool spokeOfDraw = state is { bossDrawn: true, bossGreets: false };
            Begin(Set);
            (state.bossDrawn, state.bossGreets) = (outcome.Drawn, outcome.Drawn && spokeOfDraw);
            if (!outcome.Drawn) state.bossWon = [outcome.RunsAllowed, outcome.Runs];
            return;
        }
        var rewards = Send("league-boss", Master.LeagueMatchRewardSet.GetFirstRewards(Set.clearRewardGroupId));
        if (Level.IsVip)
        {
            result.vipBossRewards = rewards;
            Platinum.bosses.Add(Week, 1);
            Begin(FirstSetOf(Level));
        }
        else
        {
            result.careerStatistic = records.Of(Level.id);
            Enter(Climb(outcome));
            Triumphs.Begin(c, Triumph.Kind.League, Level.level);
            if (Level.IsVip) Platinum.month = Month;
        }
    }

    /// The reward for the first match of a day. At the top it includes platinum medals, within the weekly limit.
    List<MatchReward> RewardDay()
    {
        if (HasDayReward) return [];
        state.days.Add(c.Today, 1);
        var rewards = Give(Master.LeagueMatchRewardSet.GetFirstRewards(Level.MatchMaster!.dailyRewardGroupId));
        if (Level.IsVipTop && medals.Give(medals.Rules.dailyRewardMedalNum) is > 0 and var given)
            rewards.Add(new(LeagueMedals.Type, medals.Rules.itemMedalId, given));
        return rewards;
    }

    List<MatchReward> Give(List<GiftableReward> rewards)
    {
        var given = rewards.ConvertAll(Shown);
        Rewards.Give(c, given);
        return given;
    }
}
