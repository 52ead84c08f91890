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
        const string Words = "successOverallGuide1";
        if (IsFinished || TutorialData.IsTold(Words)) yield break;
        yield return ModalScreenManager.I.GetLoadingHandler().WaitForHidden();
        aside.Active = false;
        // Nothing waits for its answer, so that a press on the screen counts there, too.
        TutorialCommentaryDialog.Open([CommentaryData.Words(Words, position: CommentaryPosition.Upside) with { Readable = readable }]);
        TutorialData.SetTold(Words);
        yield return Wait.While(() => DialogManager.FrontDialog != null);
        aside.Active = true;
    }
}
