namespace Quorvin.Scene;

/// The announcer introduces the girls, until she has finished or the player skips the rest.
public sealed class GiftSelectAnimator : Component
{
    const string SkipTrigger = "Out", FinishState = "Finish";

    [Layout] readonly Animator animator = null!;
    [Layout] readonly Button skipButton = null!;
    [Layout] readonly SceneObject announcerView = null!, heading = null!;

    protected override void OnCreated() => skipButton.OnOneClick(() =>
    {
        animator.SetTrigger(SkipTrigger);
        skipButton.Object.Active = false;
    });

    protected override void OnFrame()
    {
        if (announcerView.Active && animator.Is(FinishState)) (announcerView.Active, heading.Active) = (false, true);
    }
}
