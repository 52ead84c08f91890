using System.Collections;
using static Quorvin.Dialog.LeagueMatchRewardDialog;

namespace Quorvin.Scene;

/// The league's dialogs after a match, one after another. The gains are listed beside the score. The status is still that from before the match.
public static class LeagueMatchResult
{
    static LeagueMatchStatus Status => Player.LeagueMatchStatusController.Data!;

    public static IEnumerator ShowResult(MatchResultScene.Argument argument)
    {
        if (Player.LeagueMatchStatusController.Data?.LevelMaster == null || argument.Result is not { } won) yield break;
        // The set has ended with the month.
        if (Player.LeagueMatchStatusController.IsSeasonSwitchedFromSeasonEnd())
        {
            ForgetSet();
            yield break;
        }
        if (IsReplayed(argument))
        {
            Player.LeagueMatchOpponentListController.Data?.opponents.ElementAtOrDefault(Status.set!.matchCount)?.isAgain = true;
            yield return ShowDailyReward(won);
            yield break;
        }
        // The boss of a level is met only once.
        if (!Status.IsBoss) Player.LeagueMatchOpponentListController.IncrementResult(argument);
        yield return Status.IsVip ? PlayVipLeagueSequence(argument, won) : PlayNormalLeagueSequence(argument, won);
        if (Status.IsBoss || IsLastMatchAtThisSet() || !Status.IsVip && IsSetClearFailed(argument.IsVictory)) ForgetSet();
    }

    /// The next set has other opponents.
    static void ForgetSet()
    {
        Player.LeagueMatchOpponentListController.Set(null);
        LeagueMatchCrowd.Delete();
    }

    static IEnumerator PlayNormalLeagueSequence(MatchResultScene.Argument argument, Model.MatchResult won)
    {
        if (!Status.IsBoss && IsSetClearSucceeded(argument.IsVictory)) PassingNote.Show(Localize.I.Get("LeagueMatchClearedWords"));
        yield return ShowDailyReward(won);      // the most valuable player is in the records; the promotion is celebrated enough
        yield return ShowEpisode(argument);
    }

    static IEnumerator PlayVipLeagueSequence(MatchResultScene.Argument argument, Model.MatchResult won)
    {
        var league = argument.LeagueMatchParam;
        if (Status.IsBoss) yield return ShowReward(LeagueMatchRewardType.BackBossWinning, won.vipBossRewards);
        else
        {
            if (IsLastMatchAtThisSet()) yield return ShowRateGained(league);
            if (won.vipTopCountRewardEpithetIds.Count > 0) yield return LeagueMatchHonoraryEpithetDialog.Ask(won.vipTopCountRewardEpithetIds);
            yield return ShowRateAccumulationReword(won);
            if (league.isVipTopChallengeCleared) yield return VipTopChallengeRewardDialog.Ask(won.vipTopChallengeRewardMedalNum);
        }
        yield return ShowDailyReward(won);
        if (won.vipSetRewards.Count > 0) yield return SetCountRewardDialog.Ask(new(Converted(won.vipSetRewards)));
        yield return ShowTotalResult(won);
        yield return ShowEpisode(argument);
    }

    /// The match is played again against the same school.
    public static bool IsReplayed(MatchResultScene.Argument result) => result.IsDraw && result.Mode.ReplaysDraws(result);

    /// A dialog follows that would cover the score.
    public static bool EndsSet =>
        Player.LeagueMatchStatusController.Data is { LevelMaster: not null, set: not null } status && (status.IsBoss ? status.IsVip : IsLastMatchAtThisSet());

    /// The remaining matches of the set are no longer played.
    public static bool FailsSet(MatchResultScene.Argument result) => !IsReplayed(result) &&
        Player.LeagueMatchStatusController.Data is { IsBoss: false, IsVip: false, LevelMaster: not null, set: not null } && IsSetClearFailed(result.IsVictory);

    static bool IsLastMatchAtThisSet() => Status.LevelMaster!.matchCount == Status.set!.matchCount + 1;

    /// Also true after losing the last match, if there were enough victories before.
    static bool IsSetClearSucceeded(bool isVictory) => IsLastMatchAtThisSet() && Status.set!.winCount + (isVictory ? 1 : 0) >= Status.LevelMaster!.clearBorder;

    static bool IsSetClearFailed(bool isVictory) =>
        !isVictory && Status.LevelMaster!.matchCount - Status.LevelMaster.clearBorder < Status.set!.LoseOrDrawCount + 1;

    static List<GiftableReward> Converted(List<MatchReward> rewards) => rewards.ConvertAll(reward => new GiftableReward(reward));

    static IEnumerator ShowReward(LeagueMatchRewardType type, List<MatchReward> rewards, string? description = null)
    {
        if (rewards.Count > 0) yield return LeagueMatchRewardDialog.Ask(new(type, Converted(rewards), description));
    }

    static bool IsPlatinumMedal(MatchReward reward) => reward.giftableId == SharedConstants.I.leagueMatch.vipTopMedal.itemMedalId;

    static IEnumerator ShowDailyReward(Model.MatchResult won)
    {
        if (won.dailyRewards.Count == 0) yield break;
        if (Player.Mypage.Data?.mypage is { } home) home.icon.isReceivedLeagueMatchDailyReward = true;
        bool limited = Status.IsVipTop
            && (won.dailyRewards.Find(IsPlatinumMedal)?.quantity ?? 0) < SharedConstants.I.leagueMatch.vipTopMedal.dailyRewardMedalNum;
        if (limited) yield return ShowReward(LeagueMatchRewardType.Participation, won.dailyRewards, Localize.I.Get("LeagueMatchVipTopMedalLimitDescription"));
    }

    static IEnumerator ShowRateAccumulationReword(Model.MatchResult won)
    {
        bool mixed = won.vipRateRewards.Exists(IsPlatinumMedal) && !won.vipRateRewards.TrueForAll(IsPlatinumMedal);
        return ShowReward(LeagueMatchRewardType.RateGained, won.vipRateRewards, mixed ? Localize.I.Get("LeagueMatchVipTopMedalDirectDescription") : null);
    }

    static IEnumerator ShowRateGained(LeagueParts.LeagueMatchPart league)
    {
        yield return LeagueMatchRateGainedDialog.Ask(new(Status.vipRate, league.vipRate, league.continuousClearSetBonusRate));
        if (league.leagueMatchLevelId == Status.leagueMatchLevelId || Master.LeagueMatchLevel.Get(league.leagueMatchLevelId) is not { } reached) yield break;
        if (reached.level > Status.LevelMaster!.level) yield return LeagueMatchPromotionDialog.Ask(reached.level);
        else yield return LeagueMatchClassDownDialog.Ask(reached.level);
    }

    // Shows the result of the level that was played, when the school leaves it.
    static IEnumerator ShowTotalResult(Model.MatchResult won)
    {
        if (won.careerStatistic is not { leagueMatchLevelId: > 0 } statistic) yield break;
        statistic.leagueMatchLevelId = Status.leagueMatchLevelId;
        yield return LeagueMatchMVPDialog.Ask(new([statistic], IsLevelEndTiming: true));
    }

    static IEnumerator ShowEpisode(MatchResultScene.Argument argument)
    {
        // The story about a boss is only added to the list.
        if (!Status.IsBoss && IsSetClearSucceeded(argument.IsVictory)) yield return LeagueMatchEpisodes.PlayOnce(Status.SetMaster?.ClearEpisode);
    }
}
