using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Success;

/// Tells of the first training run. Nobody has to begin it at once: it takes a while.
public static class SuccessPreparationTutorialHelper
{
    public static bool IsFinished => Player.SuccessStory.GetStory(SharedConstants.I.success.tutorialStoryId) is not { finishCount: 0 };

    /// <param name="aside">Her words would cut it in half, so it comes after them.</param>
    /// <param name="readable">What she leaves in sight.</param>
    public static IEnumerator Guide(SceneObject aside, params SceneObject[] readable)
    {
        if (IsFinished) yield break;
        yield return ModalScreenManager.I.GetLoadingHandler().WaitForHidden();
        aside.Active = false;
        yield return GuidedTap.ExplainOnce(CommentaryData.Words("successOverallGuide1", position: CommentaryPosition.Upside) with { Readable = readable });
        aside.Active = true;
    }
}
