/*
 * Shows the rewards as icons while the main animator and that of the box run. Show fills the
 * dialog, and a tap on raycastBlocker goes to SkipOrClose, which decides between skipping and
 * closing by the state of both animators. The close button and the back event close at once, and
 * each way out returns false.
 */
namespace Quorvin.Dialog;

/// Opens a box with the reward for a number of sets. The first tap skips the animation, the next one closes the open box.
public sealed class SetCountRewardDialog : DialogBase<SetCountRewardDialog, SetCountRewardDialog.Argument, bool>
{
    public sealed record Argument(List<GiftableReward> rewards);

    [Layout] readonly string mainAnimatorSkipState = "Open", treasureBoxAnimatorSkipState = "Open";
    [Layout] readonly Button closeButton = null!, raycastBlocker = null!;
    [Layout] readonly SceneObject rewardsRoot = null!, rewardTemplate = null!;
    [Layout] readonly Animator animator = null!, treasureBoxAnimator = null!;

    bool mainAnimatorSkipped;

    protected override void OnCreated()
    {
        closeButton.OnOneClick(() => Close(false));
        raycastBlocker.OnOneClick(SkipOrClose);
    }

    protected override void OnBackEvent() => Close(false);

    public override void Show(Argument argument)
    {
        // Each showing starts with its skip unused and without the icons of the one before.
        mainAnimatorSkipped = false;
        rewardsRoot.DestroyChildren();
        foreach (var reward in argument.rewards)
            rewardTemplate.Copy<GiftableObjectIcon>(rewardsRoot).SetGiftItem(reward.giftableType, reward.giftableId, reward.amount);
    }

    void SkipOrClose()
    {
        if (!animator.Is(mainAnimatorSkipState) && !mainAnimatorSkipped)
        {
            // A normalized time of 1 is the end of the state that is playing. The flag is needed
            // because the animator may still be in that state at the next tap, which would then
            // skip again and not reach the test for closing.
            animator.Play(animator.State, 1);
            mainAnimatorSkipped = true;
        }
        else if (treasureBoxAnimator.Is(treasureBoxAnimatorSkipState) && treasureBoxAnimator.NormalizedTime >= 1) Close(false);
    }
}
