using System.Collections;
using Quorvin.Match;
using Quorvin.Success.Data;

namespace Quorvin.SuccessCardGame;

/// Base of all presentations of the card game. Their clips are written for the speed 1 and are never played at it.
public class SuccessCardAnimationController : AnimationController
{
    public const float AnimationSkipDiameter = 5, AnimationNormalDiameter = 2;
    const float PassingSpeed = 1000;

    public static float Diameter => StorySession.AnimationSkip ? AnimationSkipDiameter : AnimationNormalDiameter;

    /// Shows a copy of a layout until its animation is over. Without that layout it is left out.
    /// <param name="fill">Puts into the copy what it is about.</param>
    /// <param name="halfway">Happens when a share of the animation has passed.</param>
    public static IEnumerator Play<T>(string layout, SceneObject parent, Action<T> fill, Action? halfway = null,
        float moment = 0.75f) where T : SuccessCardAnimationController
    {
        if (Layouts.Find(layout) is not { } template)
        {
            Log.Warning($"There is no presentation '{layout}'");
            yield break;
        }
        var copy = template.Copy<T>(parent);
        try
        {
            fill(copy);
            copy.SetSpeed(Diameter);
            yield return copy.WaitForShare(moment);
            halfway?.Invoke();
            yield return copy.WaitForShare(1);
        }
        finally { copy.Object.Destroy(); }
    }

    public static IEnumerator Play(string layout, SceneObject parent) => Play<SuccessCardAnimationController>(layout, parent, _ => { });

    /// The player has seen it. Parts without a clip of their own go along, and the next time it has its usual speed again.
    public void PassOver()
    {
        if (Get<Animator>() != null) SetSpeed(PassingSpeed);
    }

    /// Of the current state. A clip that never comes so far doesn't hold up the day.
    public IWait WaitForShare(float share) =>
        new LayoutWait(() => !this.Alive() || !Object.ActiveInTree || IsNormalizedTimeOver(share - 0.001f), $"'{Object.Name}' never came to {share}");
}
