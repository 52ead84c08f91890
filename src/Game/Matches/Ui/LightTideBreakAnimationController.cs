/*
 * Runs one card from its set-up to its own destruction. SetTideBreak fills it and starts Play,
 * which counts down, triggers the exit animation and then destroys the object. Pause and Leave
 * change only what that countdown reads.
 */
namespace Quorvin.Match.Game.Ui;

using System.Collections;
using Quorvin.Match.Animation.NeoStage;

/// One of the small cards. It leaves by itself.
public sealed class LightTideBreakAnimationController : Component
{
    const string OutState = "Out";

    [Layout] readonly Image character = null!;
    [Layout] readonly Text title = null!;
    [Layout] readonly Button button = null!;
    [Layout] readonly float waitSecond = 2, slideUpDurationSecond = 0.3f;

    Animator Animator => Get<Animator>()!;

    float remaining;

    public bool IsPause => Animator.Speed == 0;
    public bool IsOutState => Animator.Is(OutState);

    public void SetTideBreak(TideBreaker breaker, Action onClick)
    {
        button.OnOneClick(() =>
        {
            button.Interactable = false;
            onClick();
        });
        (title.Value, character.Picture) = (breaker.Title, breaker.Picture);
        Run(Play());
    }

    /// Slides from its current position to the new parent.
    public void SetParent(SceneObject newParent)
    {
        if (Object.Parent == newParent) return;
        var place = Rect.ScreenPosition;
        Object.MoveTo(newParent);
        // Restores the place on screen that the change of parent may have shifted, so the slide
        // starts where the card was seen.
        Rect.ScreenPosition = place;
        Rect.MoveTo(System.Numerics.Vector2.Zero, slideUpDurationSecond);
    }

    public void Pause(bool isPause) => Animator.Speed = isPause ? 0 : 1;

    public void Leave() => remaining = 0;

    IEnumerator Play()
    {
        // A paused card subtracts 0: if 1.5 of 2 seconds are left, they are still left after the
        // pause. Leave ends the loop at its next check.
        for (remaining = waitSecond; remaining > 0; remaining -= IsPause ? 0 : World.Delta) yield return null;
        Animator.SetTrigger(OutState);
        yield return Animator.WaitFor(OutState, 1);
        Object.Destroy();
    }
}
