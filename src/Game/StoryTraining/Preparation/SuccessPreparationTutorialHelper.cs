using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Success;

/// Leads through the first training run, until it has been ended.
public static class SuccessPreparationTutorialHelper
{
    const int WayPicture = 12;

    static readonly List<TutorialTipsType> Tips = [TutorialTipsType.SuccessOverall, TutorialTipsType.SuccessOrder, TutorialTipsType.SuccessSupporter];

    public static bool IsFinished => Player.SuccessStory.GetStory(SharedConstants.I.success.tutorialStoryId) is not { finishCount: 0 };

    /// Once the stories are known.
    public static void InitializeFlags() => TutorialData.SetTipsDisplayed(Tips, IsFinished);

    public static IEnumerator ShowOverallGuide(SceneObject information, SceneObject startButton, Action next)
    {
        if (TutorialData.GetTipsDisplayed(TutorialTipsType.SuccessOverall)) yield break;
        yield return ModalScreenManager.I.GetLoadingHandler().WaitForHidden();
        yield return GuidedTap.ExplainOnce(
            CommentaryData.Picture(WayPicture), CommentaryData.Words("successOverallGuide1"), CommentaryData.Parts(information),
            CommentaryData.Words("successOverallGuide2"));
        yield return PointAt(startButton, "successOverallGuide3", next);
    }

    public static IEnumerator ShowOrderGuide(SceneObject[] cards)
    {
        yield return ModalScreenManager.I.GetLoadingHandler().WaitForHidden();
        yield return GuidedTap.ExplainOnce(CommentaryData.Parts(cards), CommentaryData.Words("successOverallGuide4"),
            CommentaryData.Words("successOverallGuide5"));
    }

    /// The cards have been swapped; now for the helper.
    public static IEnumerator ShowHelperGuide(SceneObject helper) => PointAt(helper, "successOverallGuide6");

    public static IEnumerator ShowStartGuide(SceneObject startButton) => PointAt(startButton, "successOverallGuide8");

    /// The first run needs room for another card.
    public static void EnsureRoom(Action accept)
    {
        if (!TutorialData.GetTipsDisplayed(TutorialTipsType.SuccessOrder) && Player.User.User is { } user
            && !Player.Character.CanGetCharacter(user.characterCapacity))
            CharacterCapacityWarningDialog.Open(new() { Again = () => EnsureRoom(accept) });
        else accept();
    }

    static IEnumerator PointAt(SceneObject target, string words, Action? pressed = null) =>
        GuidedTap.On(target, words, GuideFingerData.Direction.Down, Sound.Press, pressed);
}
