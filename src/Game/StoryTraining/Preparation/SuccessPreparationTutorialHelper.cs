using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Success;

/// Introduces the first training run. The player can start it later, because it takes a while.
public static class SuccessPreparationTutorialHelper
{
    public static bool IsFinished => Player.SuccessStory.GetStory(SharedConstants.I.success.tutorialStoryId) is not { finishCount: 0 };

    /// <param name="aside">Hidden while she speaks, because her text would cover half of it.</param>
    /// <param name="readable">Stays visible.</param>
    public static IEnumerator Guide(SceneObject aside, params SceneObject[] readable)
    {
        const string Words = "successOverallGuide1";
        if (IsFinished || TutorialData.IsTold(Words)) yield break;
        yield return ModalScreenManager.I.GetLoadingHandler().WaitForHidden();
        aside.Active = false;
        // The dialog's answer is ignored, so that a press on the screen works, too.
        TutorialCommentaryDialog.Open([CommentaryData.Words(Words, position: CommentaryPosition.Upside) with { Readable = readable }]);
        TutorialData.SetTold(Words);
        yield return Wait.While(() => DialogManager.FrontDialog != null);
        aside.Active = true;
    }
}
