/*
 * Fills the tournament's main screen for one competition and starts whatever the school has
 * waiting there. Show stores the competition, which the button handlers from OnCreated read only
 * when clicked, then sets up the panels and picks a follow-up by ViewMode. After aggregation this
 * is the result dialog; while the competition is held it is the match conversion, the class
 * promotion or the visitor match dialog. The conversion ends by restarting the scene with fresh
 * data. The promotion runs as a coroutine that waits for taps through the shared tapped flag and
 * then goes on to the visitor check.
 */
using System.Collections;
using Quorvin.Scene.MatchResult;

namespace Quorvin.Scene.Competition;

/// The school's standing, the start of the next stage, and the buttons to all further screens.
public sealed class CompetitionTopBaseView : Component
{
    public enum Mode { InHolding, InAggregating, Aggregated }

    const int BgmId = 66;
    static readonly List<Reason> ConversionErrors = [Reason.ExchangeEnded];

    [Layout] readonly Text eventLabel = null!, eventDateText = null!, stageLabel = null!, advanceGameStartDateText = null!, medalCount = null!,
        todayRemainMatchCountText = null!;
    [Layout] readonly SceneObject stage = null!, holding = null!, matchingButtonBase = null!, matchingButtonOff = null!;
    [Layout] readonly Button recordButton = null!, rankingButton = null!, rewardButton = null!, itemChangeButton = null!, orderButton = null!,
        pyramidButton = null!;
    [Layout] readonly Button matchingButton = null!, matchingButtonChallenge = null!, tapArea = null!;
    [Layout] readonly CompetitionStatusBaseDisplay statusDisplay = null!;
    [Layout] readonly SameLocalRewardDisplay sameLocalRewardDisplay = null!;
    [Layout] readonly MatchCountRewardDisplay matchCountRewardDisplay = null!;
    [Layout] readonly CompetitionMapDisplay competitionMapDisplay = null!;
    [Layout] readonly CompetitionRoad road = null!;
    [Layout] readonly CompetitionClassPyramidDisplay pyramid = null!;
    [Layout] readonly CompetitionChallengeMatchSwitch challengeMatchSwitch = null!;
    [Layout] readonly ClassUpAnimationController classUpAnimation = null!;

    /// <summary>
    /// Set by tapArea and cleared by ShowClassUp before each wait, so an earlier tap doesn't count
    /// for the next one.
    /// </summary>
    bool tapped;

    public Model.Competition Competition { get; private set; } = null!;

    /// <summary>
    /// InHolding is tested first and wins if both flags are set; Aggregated is what remains when
    /// neither is.
    /// </summary>
    public Mode ViewMode => Competition.InHolding ? Mode.InHolding : Competition.InAggregating ? Mode.InAggregating : Mode.Aggregated;

    /// An animation is running that must not be interrupted.
    public bool IsBusy => classUpAnimation.Object.Active;

    protected override void OnCreated()
    {
        recordButton.OnOneClick(() => CompetitionCharacterRecordScene.ChangeScene(false));
        rankingButton.OnOneClick(() => CompetitionRankingScene.ChangeScene(Competition, SceneOption.Additive));
        rewardButton.OnOneClick(() => CompetitionRewardScene.ChangeScene(Competition, SceneOption.Additive));
        itemChangeButton.OnOneClick(() => ShopExchangeItemScene.ChangeSceneDirectly(ConstantShopCategories.ConstantShopCategoryKey.CompetitionMedal,
            null));
        orderButton.OnOneClick(() => OrderFormationScene.ChangeScene(new() { competitionId = Competition.Id }));
        matchingButton.OnOneClick(TryBeginMatch);
        matchingButtonChallenge.OnOneClick(TryBeginMatch);
        // Turning the switch to challenge starts the match at once, and TryBeginMatch reads the
        // same switch again; turning it back starts nothing.
        challengeMatchSwitch.OnSwitch = () => { if (challengeMatchSwitch.IsChallengeMatch) TryBeginMatch(); };
        pyramidButton.OnOneClick(() => pyramid.ShowPyramid(Competition.Status?.CompetitionClassId ?? 0));
        tapArea.OnClick(() => tapped = true);
        // Competition is null until the first Show, despite its declared type, hence the null
        // check.
        Watch(() => Competition?.MedalCount, held => medalCount.Value = $"{held:N0}");
    }

    public void Show(Model.Competition competition)
    {
        AudioManager.I.PlayBgm(BgmId);
        // Must come before ShowStage, SetMatchButtonWithRemainMatchCount and ViewMode, which read
        // the property and not the parameter.
        Competition = competition;
        Object.Active = true;
        statusDisplay.SetStatus(competition);
        competitionMapDisplay.ShowLocal(competition);
        road.Show(competition);
        ShowStage();
        sameLocalRewardDisplay.ShowReward(competition);
        matchCountRewardDisplay.SetMatchCount(competition);
        SetMatchButtonWithRemainMatchCount();
        var mode = ViewMode;
        (eventLabel.Value, eventDateText.Value) = mode switch
        {
            Mode.InHolding => (Localize.I.Get("CompetitionTerm"), $"{competition.StartDateString} {Localize.I.Get("RangeMark")} {competition.EndDateString}"),
            Mode.InAggregating => (Localize.I.Get("CompetitionInAggregating"), Localize.I.Format("CompetitionFrom", competition.EndDateString)),
            _ => (Localize.I.Get("CompetitionEndMessage"), competition.EndDateString),
        };
        rankingButton.Object.Active = rewardButton.Object.Active = pyramidButton.Object.Active = mode != Mode.InAggregating;
        orderButton.Object.Active = mode == Mode.InHolding;
        if (mode == Mode.Aggregated) CheckUnreceivedResultRewards();
        if (mode != Mode.InHolding) return;
        // Only one of these opens per visit.
        if (competition.PointMax) MatchCountConversion();
        else if (competition.Status is { HasUnreceivedClassUpRewards: true }) CheckUnreceivedClassUpRewards();
        else CheckUnreadVisitorMatchHistory();
    }

    void ShowStage()
    {
        // Once the national games have started there is no next stage to announce, so the box is
        // hidden.
        stage.Active = Competition is { InHolding: true, NationalGameStart: false };
        // AreaGameStart moves the announcement one stage on: while it is false the label and date
        // are those of the area games, afterwards those of the national games.
        stageLabel.Value = Localize.I.Get(Competition.AreaGameStart ? "CompetitionCountryNext" : "CompetitionAreaNext");
        advanceGameStartDateText.Value = Localize.I.Format("CompetitionFrom", Competition.AreaGameStart
            ? Competition.NationalClassGameStartAtString
            : Competition.AreaClassGameStartAtString);
    }

    public void SetMatchButtonWithRemainMatchCount()
    {
        holding.Active = Competition is { InHolding: true };
        // Without a status the count and the buttons keep their last state; only the holding panel
        // has been updated by then.
        if (Competition is not { InHolding: true, Status: { } status }) return;
        todayRemainMatchCountText.Value = $"{status.TodayRemainMatchCount}";
        if (Competition.CanBeChallenger)
        {
            var state = status.ChallengeMatch;
            // && binds tighter than ||, so a national challenge is enough by itself. Otherwise
            // there must be no result yet, and either the challenge is being kept or the current
            // points call for one. With hasResult true and isNationalChallenge false, the answer
            // is false.
            challengeMatchSwitch.SetCanChallenge(state.isNationalChallenge
                || !state.hasResult && (CompetitionChallengeMatchSwitch.IsKeepingChallenge || Competition.NeedsChallenge(Competition.Point)));
            challengeMatchSwitch.IsLock = state.hasResult;
        }
        else challengeMatchSwitch.SetNonChallenge(Competition);
        // Comes after the switch is set up, because it reads back the switch's own Active and can
        // only turn it off. With 0 matches left, matchingButtonOff replaces the normal button and
        // the switch is hidden.
        bool left = status.TodayRemainMatchCount > 0;
        (matchingButtonBase.Active, matchingButtonOff.Active, challengeMatchSwitch.Object.Active) = (left, !left, left && challengeMatchSwitch.Object.Active);
    }

    public void TryBeginMatch()
    {
        AudioManager.I.PlaySe(Sound.TournamentGate);
        // Full points stop a new match, unless the remaining matches can be converted.
        if (!Competition.PointMax || Competition.MatchCountConvertible)
        {
            // The choice travels in the status, since the matching scene gets no argument; it must
            // be written before the change of scene, and a status must exist.
            Competition.Status!.ChallengeMatch.isNationalChallenge = challengeMatchSwitch.IsChallengeMatch;
            CompetitionMatchingScene.ChangeScene();
            return;
        }
        // Points are full and nothing can be converted, so the dialog names the stage to wait for
        // and the time of day it starts, such as 21:00:00.
        var (name, start) = Competition.AreaGameStart ? (Localize.I.Get("CompetitionStageNational"), Competition.NationalClassGameStartAt)
            : (Competition.Area?.title, Competition.AreaClassGameStartAt);
        OkCancelDialog.OpenSimpleDialog(Localize.I.Format("CompetitionMatchCountConfirmTitle", name),
            Localize.I.Format("CompetitionMatchCountConfirmMessage", name, $"{start:HH:mm:ss}"));
    }

    /// Exchanges matches that would bring no points for a reward.
    public void MatchCountConversion()
    {
        // No request is sent without a status or with 0 matches left. The count is captured here,
        // so the dialog later shows the number from before the exchange.
        if (!Competition.PointMax || !Competition.MatchCountConvertible || Competition.Status is not { TodayRemainMatchCount: > 0 and var left }) return;
        var conversion = new CompetitionMatchCountConversionTask(Competition.Id);
        NetworkManager.I.Connect(new(conversion, new ItemsTask(), new UserTask())
        {
            OnSuccess = () =>
            {
                // The dialog takes a single reward: the first after merging, or the default value
                // if the server gave none.
                CompetitionCountTradeDialog.Ask(new(Competition.AreaGameStart ? CompetitionRankingType.National : CompetitionRankingType.Area, left,
                    MatchReward.Merge(conversion.Rewards).FirstOrDefault()),
                    _ => CompetitionTopScene.SceneStartWithForceUpdateCompetition());
            },
            OnError = error => NetworkManager.ShowApiErrorDialog(error, ConversionErrors, CompetitionTopScene.SceneStartWithForceUpdateCompetition),
        });
    }

    /// Shows promotions that the player hasn't seen yet.
    public void CheckUnreceivedClassUpRewards()
    {
        var promotion = new CompetitionClassPromotionTask(Competition.Id);
        // The rewards are read only on success, when the task has its answer.
        NetworkManager.I.Connect(new(promotion, new ItemsTask(), new UserTask()) { OnSuccess = () => Run(ShowClassUp(promotion.Rewards)) });
    }

    /// <summary>
    /// Without a class there is nothing to animate, and the coroutine goes straight to the visitor
    /// check. An empty reward list is passed on as null.
    /// </summary>
    IEnumerator ShowClassUp(List<MatchReward> rewards)
    {
        if (Competition.Status?.CompetitionClass is { } reached)
        {
            tapArea.Object.Active = true;
            classUpAnimation.Show(reached, rewards.Count > 0 ? rewards : null);
            while (true)
            {
                // Waits frame by frame for a new tap. A tap during the animation completes it and
                // the loop waits again; a tap once IsCompleted is true closes it.
                for (tapped = false; !tapped;) yield return null;
                if (classUpAnimation.IsCompleted) break;
                classUpAnimation.Complete();
            }
            // Hiding the animation also ends IsBusy, which lets the back key work again.
            classUpAnimation.Object.Active = tapArea.Object.Active = false;
        }
        // Show skipped this check when it chose the promotion, so it is made up for here.
        CheckUnreadVisitorMatchHistory();
    }

    public void CheckUnreadVisitorMatchHistory()
    {
        if (Competition.Status is { HasUnreadVisitorMatchHistory: true }) VisitorGameLiquidateDialog.Open();
    }

    public void CheckUnreceivedResultRewards()
    {
        if (Competition.CanReceiveResultReward) CompetitionResultDialog.Open(Competition);
    }

    /// <summary>
    /// Tells the back key whether it has been used up: the first press closes an open pyramid and
    /// returns true, the next returns false and leaves the screen.
    /// </summary>
    public bool TryClosePyramid()
    {
        bool open = pyramid.Object.Active;
        pyramid.Object.Active = false;
        return open;
    }
}
