using System.Collections;
using Quorvin.Match;
using Quorvin.Success.Data;

namespace Quorvin.SuccessCardGame;

/// Base of all animations of the card game. Their clips are designed for speed 1, but are always played faster or slower.
public class SuccessCardAnimationController : AnimationController
{
    public const float AnimationSkipDiameter = 5, AnimationNormalDiameter = 2;
    const float PassingSpeed = 1000;

    public static float Diameter => StorySession.AnimationSkip ? AnimationSkipDiameter : AnimationNormalDiameter;

    /// Shows a copy of a layout until its animation ends. Without the layout, nothing is shown.
    /// <param name="fill">Sets the contents of the copy.</param>
    /// <param name="halfway">Runs after a fraction of the animation.</param>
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

    /// Skips the animation, including parts without a clip. The next time it has its normal speed again.
    public void PassOver()
    {
        if (Get<Animator>() != null) SetSpeed(PassingSpeed);
    }

    /// The fraction refers to the current state. Also ends if the clip never reaches it.
    public IWait WaitForShare(float share) =>
        new LayoutWait(() => !this.Alive() || !Object.ActiveInTree || IsNormalizedTimeOver(share - 0.001f), $"'{Object.Name}' never came to {share}");
}
