/*
 * Reports the team's strength to the server and then presents the result. Load wires the buttons
 * and the gauge's events, and Show hides everything and starts Present, which drives the rest: it
 * collects open rewards, lets the gauge rise from the old best to the new one, and ends with the
 * rewards or with the list of steps. Skip only brings the gauge to its end; Present waits for the
 * gauge and then carries on by itself. The field rewards is filled by Present and read by
 * ShowRewards and OnBackEvent.
 */
using System.Collections;

namespace Quorvin.Dialog;

/// Shows the team's best strength so far: the rank rises in an animation, and the player receives its
/// rewards, all on one page. Without new rewards, it lists those for each rank.
public sealed class TeamEvaluationMissionDialog : DialogBase<TeamEvaluationMissionDialog, TeamEvaluationMissionDialog.Argument, bool>
{
    public sealed class Argument
    {
        public required Mission bestTeamScoreMission;

        /// The best strength before.
        public required int startGaugeValue;
    }

    /// The button to close replaces the one to skip. A player who is still pressing to skip must not close the rewards unseen.
    const float SkipTime = 0.6f;

    [Layout] readonly Button closeButton = null!, skipButton = null!;
    [Layout] readonly SceneObject skyBackgroundObject = null!, mainContent = null!, header = null!, way = null!, steps = null!, received = null!;
    [Layout] readonly TeamEvaluationGauge teamEvaluationGauge = null!;
    [Layout] readonly RankupReward teamEvaluationMissionReward = null!;
    [Layout] readonly TeamEvaluation currentTeamEvaluation = null!;
    [Layout] readonly RankupCelebrate celebrateAnimation = null!;
    [Layout] readonly RewardReveal gifts = null!;
    [Layout] readonly CapacityRewardList capacities = null!;
    [Layout] readonly Sound rankupSeName;

    Argument arg = null!;
    /// <summary>
    /// Empty until the server has answered, and whenever there was nothing to receive. Show
    /// replaces it, so rewards of an earlier showing don't come back.
    /// </summary>
    List<GiftableReward> rewards = [];

    /// Null while there is no such mission.
    public static Mission? LocalTeamEvaluationMission() =>
        Player.Mission.GetMissionSheetsByCategory(MissionSheet.Category.TeamRank).FirstOrDefault()?.missions.FirstOrDefault();

    /// Reports the current strength of the team.
    public static void UpdateMissionAndShowDialog(int teamEvaluation, Action? onClose)
    {
        // Only an increase over the last known strength is shown.
        int before = LocalTeamEvaluationMission()?.progress is > 0 and var known ? known : teamEvaluation;
        // The old strength is read ahead of this request, because the mission is looked up again
        // on success and its progress may have risen by then. With a known 500 the gauge starts at
        // 500; with 0 or no mission it starts at the current strength, so it doesn't climb from
        // nothing.
        NetworkManager.I.Connect(new(new BestTeamGradeScoreTask(ApiTask.RequestMethod.Post, teamEvaluation))
        {
            OnSuccess = () =>
            {
                if (LocalTeamEvaluationMission() is { } mission)
                {
                    Ask(new() { bestTeamScoreMission = mission, startGaugeValue = before }, _ => onClose?.Invoke());
                    return;
                }
                Log.Error("[TeamEvaluationMissionDialog] There is no mission for the team's rank");
                onClose?.Invoke();
            },
        });
    }

    public override void Load()
    {
        closeButton.OnOneClick(() => Close(false));
        skipButton.OnOneClick(Skip);
        // The gauge raises this event before it moves on to the next segment, so EndSegmentValue
        // is still the rank just reached. The handlers are added, not replaced: running Load twice
        // on the same gauge would play each sound twice.
        teamEvaluationGauge.OnGaugeReachSegmentMax += () =>
        {
            teamEvaluationMissionReward.PlayStampAnimation(teamEvaluationGauge.EndSegmentValue);
            teamEvaluationMissionReward.SetSliderPosition(teamEvaluationGauge.EndSegmentValue);
        };
        teamEvaluationGauge.OnGaugeSegmentRankup += () => AudioManager.I.PlaySe(rankupSeName);
    }

    public override void Show(Argument argument)
    {
        (arg, rewards) = (argument, []);
        // Nothing is shown until Present knows whether there are rewards, since that decides which
        // parts appear.
        MaskObject?.Active = skyBackgroundObject.Active = mainContent.Active = celebrateAnimation.Object.Active = false;
        skipButton.Object.Active = closeButton.Object.Active = false;
        Run(Present());
    }

    /// The player already has the rewards, so they are shown in any case.
    protected override void OnBackEvent()
    {
        Close(false);
        // ShowRewards activates received, so this condition holds only if the rewards were
        // collected but their page hasn't come up yet.
        if (rewards.Count > 0 && !received.Active) MissionRewardWithCapacityDialog.Open(rewards);
    }

    IEnumerator Present()
    {
        var mission = arg.bestTeamScoreMission;
        if (mission.GetMissionSteps().Exists(step => step.RewardReceivable))
        {
            var request = new ReceiveAllMissionRewardsTask([mission.id]);
            yield return NetworkManager.I.RequestSerialAsync(new(request));
            if (request.Answer is not { } answer) yield break;
            // Sorting by type puts equal types side by side, and the ordinal comparison keeps the
            // order the same in every language setting.
            rewards = [.. answer.receivedGifts.Select(gift => new GiftableReward(gift)).OrderBy(reward => reward.giftableType, StringComparer.Ordinal)];
        }
        skyBackgroundObject.Active = skipButton.Object.Active = mainContent.Active = true;
        bool brings = rewards.Count > 0;
        (header.Active, steps.Active, celebrateAnimation.Object.Active) = (!brings, !brings, brings);
        if (brings)
        {
            // With steps at 100, 200 and 300 and a progress of 250, reached is 200. A start value
            // of 200 or more means the rank was known before; 150 makes it new. Max throws on an
            // empty sequence, so received rewards have to imply at least one reached step.
            int reached = mission.GetMissionSteps().Where(step => step.TargetValue <= mission.progress).Max(step => step.TargetValue);
            celebrateAnimation.Name(reached, hadBefore: reached <= arg.startGaugeValue);
            celebrateAnimation.PlayCelebrateAnimation();
        }
        else teamEvaluationMissionReward.SetMissionReward(mission, arg.startGaugeValue);
        // The segment has to be set first: the animation starts from the value set here and
        // derives its speed from the start of this segment.
        teamEvaluationGauge.SetGaugeWithSegment(arg.startGaugeValue);
        teamEvaluationGauge.PlayLightAnimation(mission.progress);
        // The loop also ends after Skip, because a stopped gauge counts as finished.
        while (!teamEvaluationGauge.IsAnimationEnd)
        {
            currentTeamEvaluation.SetImage(teamEvaluationGauge.CurrentGaugeValue);
            yield return null;
        }
        // The loop can end before it has displayed the last value, so the final one is set
        // explicitly.
        currentTeamEvaluation.SetImage(mission.progress);
        skipButton.Object.Active = false;
        if (brings)
        {
            ShowRewards();
            yield return Wait.Seconds(SkipTime);
        }
        closeButton.Object.Active = true;
    }

    void ShowRewards()
    {
        // A lookup gives an empty sequence for a missing key, so either group may be absent.
        var all = GiftableReward.Merge(rewards).ToLookup(CapacityRewardList.IsMeant);
        (way.Active, received.Active) = (false, true);      // the player came here through the list
        gifts.Show(all[false]);
        capacities.Object.Active = all[true].Any();
        capacities.Show(all[true]);
    }

    void Skip()
    {
        // The celebration is stopped even when the gauge has already finished, as the two run
        // independently.
        celebrateAnimation.StopCelebrateAnimation();
        if (teamEvaluationGauge.IsAnimationEnd) return;
        int best = arg.bestTeamScoreMission.progress;
        // The gauge must stop before it is set, or its coroutine would go on from the new value.
        teamEvaluationGauge.StopLightAnimation();
        teamEvaluationGauge.SetGaugeWithSegment(best);
        // Stamps come before scrolling, which looks for the last pressed one.
        teamEvaluationMissionReward.SetStampPressedToTarget(best);
        teamEvaluationMissionReward.FocusSliderToTopStampPressed();
    }
}
