/*
 * Shows one mission step as a rank icon, a reward icon and a stamp. SetMissionStep keeps the step,
 * and a tap on either the info button or the reward icon opens the details from it. Whether the
 * stamp is pressed is stored nowhere but in the active state of getIcon, which both stamp methods
 * change and RankupReward reads to find where to scroll.
 */
namespace Quorvin.GUI;

/// A rank of the team and its reward. Of several rewards only the first is shown; a tap lists all.
public sealed class RankupRewardElement : Component
{
    const string StampAnimationName = "Ani_RankupRewardGetin";

    [Layout] readonly TeamEvaluation requiredTeamGradeIcon = null!;
    [Layout] readonly GiftableObjectIcon rewardIcon = null!;
    [Layout] readonly SceneObject getIcon = null!;
    [Layout] readonly Animator stampAnimation = null!;
    [Layout] readonly Button missionInfoButton = null!;

    MissionStep? missionStep;

    public bool IsStampPressed => getIcon.Active;

    protected override void OnCreated()
    {
        missionInfoButton.OnOneClick(ShowInfo);
        rewardIcon.RegisterItemDetailPopup();
        rewardIcon.Get<Button>().OnOneClick(ShowInfo);
    }

    void ShowInfo()
    {
        // A tap before SetMissionStep has no step to describe and does nothing.
        if (missionStep is { } step)
            MissionInfoWithCapacityDialog.Open(new() { Description = step.Description, Cleared = step.Cleared, Link = step.LinkPath, Rewards = step.Rewards });
    }

    public void SetMissionStep(MissionStep missionStep)
    {
        this.missionStep = missionStep;
        requiredTeamGradeIcon.SetImage(missionStep.TargetValue);
        // A step without rewards passes on the default value here.
        rewardIcon.SetGiftItem(missionStep.Rewards.FirstOrDefault());
    }

    /// Shows the stamp without an animation.
    public void SetStampPressed(bool pressed)
    {
        getIcon.Active = pressed;
        if (pressed) stampAnimation.Play(StampAnimationName, 1);
    }

    public void PlayStampAnimation()
    {
        getIcon.Active = true;
        stampAnimation.Play(StampAnimationName);
    }
}
