/*
 * Plugs league matches into the flow shared by the match types: one instance is registered in
 * MatchModes before the first scene, and its overrides supply texts, rewards, confirmation steps,
 * requests and the result display. It keeps no state of its own and judges each case from the held
 * league status, the held opponent list and the argument passed in. On the result screen that
 * status predates the match, so a victory has to be added by hand: with a clearBorder of 3 and a
 * winCount of 1, winning leaves 3 - 1 - 1 = 1 win to go. Most patterns on the status also cover
 * null, which falls through to the plainest answer.
 */
using System.Collections;
using Quorvin.Match;
using Quorvin.Match.Records;
using Quorvin.Scene.MatchConfirmation;
using R3;

namespace Quorvin.Scene;

/// A match of a league set.
public sealed class LeagueMode() : MatchMode(MatchCommon.MatchType.LeagueMatch)
{
    /// <summary>
    /// Both are seconds. The first delays the challenge popup, the second gives the score time
    /// before the dialogs of ShowResult.
    /// </summary>
    const float ChallengeShowingDelay = 1, SecondsOfScore = 2;

    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => MatchModes.Add(new LeagueMode());

    public override string Icon => "league";
    public override bool BringsYouthPoints => true;
    public override bool ShowsYouthGauge => false;      // the remaining matches of the set are shown there
    /// <summary>
    /// A status that is not loaded fails the pattern and gets the track of an ordinary match.
    /// </summary>
    public override string Music => Player.LeagueMatchStatusController.Data is { IsBoss: true } ? "bgm_146" : "bgm_144";

    public override FilterSetting.MatchType? ListedAs(uint eventId) => FilterSetting.MatchType.League;

    public override string NothingFound(MatchResultScene.Argument result) => Localize.I.Get("LeagueMatchNothingFound");

    /// The final rewards of the set: its captain or the rating.
    public override List<GiftableReward> Ahead(MatchResultScene.Argument result) => Player.LeagueMatchStatusController.Data switch
    {
        { IsVip: false, IsBoss: true } status => status.LevelMaster?.NextLevel?.LevelClearRewards ?? [],
        { IsVip: false } status => Master.LeagueMatchRewardSet.GetFirstRewards(status.SetMaster?.clearRewardGroupId ?? 0),
        _ => NextOfRating(result)?.Rewards ?? [],
    };

    /// <summary>
    /// Null after anything but a victory, against a boss, outside the VIP levels or without a
    /// master row. Ahead then falls back to an empty list and Headway to an empty string.
    /// </summary>
    static Model.Master.LeagueMatchVipRateReward? NextOfRating(MatchResultScene.Argument result) =>
        result.IsVictory && Player.LeagueMatchStatusController.Data is { IsBoss: false, IsVip: true } status
            ? Master.LeagueMatchVipRateReward.Get(status.nextVipRateRewardId) : null;

    /// The league hands these out to a player who has beaten the boss of the level.
    public override List<GiftableReward> Coming(MatchResultScene.Argument result) => Promotes(result)
        ? Player.LeagueMatchStatusController.Data!.LevelMaster?.NextLevel?.LevelClearRewards ?? [] : [];

    /// <summary>
    /// True only if IsForPromotion has matched a loaded status, which is why Coming may use Data
    /// without a null check.
    /// </summary>
    static bool Promotes(MatchResultScene.Argument result) => result.IsVictory && IsForPromotion;

    /// <summary>
    /// A missing status or SetMaster counts as no promotion. VIP players are excluded even when
    /// their set is a promotion set.
    /// </summary>
    static bool IsForPromotion => Player.LeagueMatchStatusController.Data is { IsVip: false, SetMaster.IsPromotionSet: true };

    public override string? TriumphKey(MatchResultScene.Argument result) => IsForPromotion ? "MatchFieldPromoted" : null;

    /// Below platinum, a draw is replayed.
    public override bool ReplaysDraws(MatchResultScene.Argument result) => Player.LeagueMatchStatusController.Data is { IsVip: false };

    public override string AfterDraw => Localize.I.Get(IsForPromotion ? "LeagueMatchDrawnForPromotion" : "LeagueMatchDrawnWords");

    public override string Occasion(MatchResultScene.Argument result)
    {
        // Tested first, so winning a promotion takes precedence over the words about daily
        // rewards.
        if (Promotes(result)) return Localize.I.Get("LeagueMatchPromoted");
        // A missing result and an empty list both count as no daily reward.
        bool bringsDay = result.Result is { dailyRewards.Count: > 0 };
        // In a promotion set a replay keeps the words of AfterDraw even if a daily reward came
        // with it.
        if (LeagueMatchResult.IsReplayed(result)) return bringsDay && !IsForPromotion ? Localize.I.Get("LeagueMatchRewardWordsDayAndReplay") : AfterDraw;
        return bringsDay ? WithRewardOfDay(result) : WayOn(result);
    }

    static string WithRewardOfDay(MatchResultScene.Argument result)
    {
        // A cleared set is checked before a failed one, so its words win whenever setClearRewards
        // holds anything.
        if (result.Result is { setClearRewards.Count: > 0 }) return Localize.I.Get("LeagueMatchRewardWordsSetAndDay");
        return Localize.I.Get(LeagueMatchResult.FailsSet(result) ? "LeagueMatchRewardWordsDayAndAgain" : "LeagueMatchRewardWordsParticipation");
    }

    /// <summary>
    /// Reached only without a daily reward and without a replay. The result is empty while the set
    /// simply goes on, for example after a victory that neither promotes nor fails the set.
    /// </summary>
    static string WayOn(MatchResultScene.Argument result) =>
        LeagueMatchResult.FailsSet(result) ? Localize.I.Get("LeagueMatchFailedWords")
        : !result.IsVictory && IsForPromotion ? Localize.I.Get("LeagueMatchBossStillWaits") : "";

    // The status is still that from before the match.
    public override string Headway(MatchResultScene.Argument result) => Player.LeagueMatchStatusController.Data switch
    {
        { IsVip: false, IsBoss: true } => Localize.I.Get(Promotes(result) ? "LeagueMatchPromotionWaits" : "LeagueMatchAheadPromotion"),
        { IsVip: false, LevelMaster: { } level } when LeagueMatchResult.FailsSet(result) => Localize.I.Format("LeagueMatchAheadStreak", level.clearBorder),
        { IsVip: false, LevelMaster: { } level, set: { } set } =>
            Localize.I.Format("LeagueMatchAheadWins", level.clearBorder - set.winCount - (result.IsVictory ? 1 : 0)),
        _ => NextOfRating(result) is { } next ? Localize.I.Format("LeagueMatchAheadRating", next.rate) : "",
    };

    public override string Next => Localize.I.Get("LeagueMatchBack");

    /// <summary>
    /// Returns the name of the absent argument, or null when the league part was kept in the match
    /// argument.
    /// </summary>
    public override string? Missing(MatchConfirmationScene.Argument match) => match.argLeague == null ? "arg.argLeague" : null;

    /// <summary>
    /// Null if either the league part or its order is absent.
    /// </summary>
    public override MatchDetailOrder? Opponent(MatchConfirmationScene.Argument match) => match.argLeague?.detailEnemyOrder;

    /// The challenge is shown after both teams.
    public override int ShowTerms(MatchConfirmationScene screen, MatchConfirmationScene.Argument match, MatchConfirmationUser own)
    {
        // Without an opponent list or a challenge nothing is scheduled and 0 is returned.
        // Otherwise the method returns 1 at once, while the popup follows a second later.
        if (Player.LeagueMatchOpponentListController.Data?.LeagueMatchVipTopChallenge is not { } challenge) return 0;
        screen.After(ChallengeShowingDelay, () => screen.Part<VipTopChallengePop>().Show(challenge));
        return 1;
    }

    public override void ShowPrice(MatchConfirmationScene.Argument match, MatchVsButton button) => button.SetFree();

    public override void Confirm(MatchConfirmationScene.Argument match, Action start)
    {
        // Comes before the challenge check: when this is true, neither the question nor the match
        // may follow.
        if (Player.LeagueMatchStatusController.EndsWithSeason()) return;
        var challenge = Player.LeagueMatchOpponentListController.Data?.LeagueMatchVipTopChallenge;
        // Comparing with false lets null through, so a match without a challenge starts directly.
        // Only a condition that is definitely unmet leads to the question.
        if (challenge?.CheckOrderCondition() != false)
        {
            start();
            return;
        }
        // The challenge cannot be null here, because null has already started the match above.
        string question = Localize.I.Format("LeagueMatchVipTopChallengeCheckOrderDescription", challenge.title);
        // A "no" is filtered out, so start is not called and the player stays where she is.
        OkCancelDialog.ShowYesNoDialog(Localize.I.Get("LeagueMatchVipTopChallengeCheckOrderTitle"), question).Where(yes => yes).Subscribe(_ => start());
    }

    /// <summary>
    /// Passing false keeps the league screen from animating a result, as no match was played.
    /// </summary>
    public override void GoBack(MatchConfirmationScene.Argument match) => LeagueMatchScene.Return(afterMatch: false);

    public override ApiTask PlayBall(MatchConfirmationScene.Argument match) => new LeagueMatchPlayBallTask();

    /// The result continues from the state of the set before the match.
    public override void Resume(MatchRestoreInformation stored) =>
        NetworkManager.I.Connect(new(new LeagueMatchStatusTask(), new GetLeagueMatchOpponentTask())
        {
            OnSuccess = () =>
            {
                // Both lists of data must have arrived before this runs, since the name of the
                // opponent is looked up in them. An id of 0 means the boss, matching the default
                // of Match.
                var (rivals, id) = (Player.LeagueMatchOpponentListController.Data, stored.Argument?.argLeague?.opponentUserId);
                // If the stored argument is absent, the id is null. That equals neither 0 nor the
                // id of a rival, so the name passed on is null too.
                MatchRestoreManager.CallOpponent(id == 0 ? rivals?.boss?.schoolName : rivals?.opponents.Find(rival => rival.opponentUserId == id)?.schoolName);
                // Called last, so the match goes on only after both requests succeeded and the
                // opponent was named.
                base.Resume(stored);
            },
        });

    public override void Take(MatchGameSetContent answer, MatchResultScene.Argument result)
    {
        // Without a league part nothing is stored. The getter of LeagueMatchParam then creates an
        // empty one when ShowResult reads it, and the challenge counts as not cleared.
        if (answer.LeagueMatchResult is not { } league) return;
        result.LeagueMatchParam = new()
        {
            vipRate = league.vipRate,
            leagueMatchLevelId = league.leagueMatchLevelId,
            continuousClearSetBonusRate = league.continuousClearSetBonusRate,
            isVipTopChallengeCleared = league.isVipTopChallengeCleared,
        };
    }

    public override IEnumerator ShowResult(MatchResultScene screen, MatchResultScene.Argument result)
    {
        screen.Part<LeagueSetMatches>().Show(result);
        var challenge = screen.Part<VipTopChallengeResultDisplay>();
        // Only hands the outcome over. It is made visible by ShowChallengeStatus at the end, once
        // the dialogs are done.
        challenge.SetChallengeStatus(result.LeagueMatchParam.isVipTopChallengeCleared);
        // A dialog about the end of the set would cover the score, and a tap may still be meant for the previous object.
        if (LeagueMatchResult.EndsSet) yield return Wait.Seconds(SecondsOfScore);
        else if (!result.IsVictory) yield return screen.Taps(() => true, () => { }, SecondsOfScore);
        // Waits for the league's own result steps, so the challenge display does not appear
        // beneath them.
        yield return LeagueMatchResult.ShowResult(result);
        challenge.ShowChallengeStatus();
    }

    /// After a draw against a boss, she speaks first.
    public override bool OffersRematch(MatchResultScene.Argument result) =>
        LeagueMatchResult.IsReplayed(result) && Player.LeagueMatchStatusController.Data is { IsBoss: false };

    public override void Rematch(MatchResultScene.Argument result) => LeagueMatchOpponentListPart.TransitMatchConfirmationScene();

    /// <summary>
    /// Passing true permits the animation of the last result, but LeagueMatchScene.Return plays it
    /// only if the status also requires it.
    /// </summary>
    public override void GoOn(MatchResultScene.Argument result) => LeagueMatchScene.Return(afterMatch: true);

    /// The argument for the screen that shows both teams. A boss is not another player.
    public static MatchConfirmationScene.Argument Match(MatchConfirmationUser opponent, int stadiumId, int weather,
        MatchDetailOrder? order, ulong opponentUserId = 0) => new()
    {
        opponent = opponent,
        stadiumId = stadiumId,
        weather = weather,
        matchType = MatchCommon.MatchType.LeagueMatch,
        isPvp = order?.isPvp == true,
        argLeague = new() { opponentUserId = opponentUserId, detailEnemyOrder = order },
    };
}
