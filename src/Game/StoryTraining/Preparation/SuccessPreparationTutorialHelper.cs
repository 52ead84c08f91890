using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Success;

/// Leads into the first training run, until it has been ended.
public static class SuccessPreparationTutorialHelper
{
    const int WayPicture = 12;

    public static bool IsFinished => Player.SuccessStory.GetStory(SharedConstants.I.success.tutorialStoryId) is not { finishCount: 0 };

    public static IEnumerator Guide(SceneObject startButton, Action start)
    {
        if (IsFinished) yield break;
        yield return ModalScreenManager.I.GetLoadingHandler().WaitForHidden();
        yield return GuidedTap.ExplainOnce(CommentaryData.Picture(WayPicture), CommentaryData.Words("successOverallGuide1"));
        yield return GuidedTap.On(startButton, "successOverallGuide2", GuideFingerData.Direction.Down, Sound.Press, start);
    }
}
