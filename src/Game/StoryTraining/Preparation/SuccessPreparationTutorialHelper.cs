using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Success;

/// Tells of the first training run. Nobody has to begin it at once: it takes a while.
public static class SuccessPreparationTutorialHelper
{
    const int WayPicture = 12;

    public static bool IsFinished => Player.SuccessStory.GetStory(SharedConstants.I.success.tutorialStoryId) is not { finishCount: 0 };

    public static IEnumerator Guide()
    {
        if (IsFinished) yield break;
        yield return ModalScreenManager.I.GetLoadingHandler().WaitForHidden();
        yield return GuidedTap.ExplainOnce(CommentaryData.Picture(WayPicture), CommentaryData.Words("successOverallGuide1"), CommentaryData.Words("successOverallGuide2"));
    }
}
