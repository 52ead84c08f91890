using System.Collections;
using Quorvin.Dialog;
using Quorvin.Tutorial;

namespace Quorvin.Success;

/// Leads through the first training run, until it has been ended.
public static class SuccessPreparationTutorialHelper
{
    static readonly List<TutorialTipsType> Tips = [TutorialTipsType.SuccessOverall, TutorialTipsType.SuccessOrder, TutorialTipsType.SuccessSupporter];

    public static bool IsFinished => Player.SuccessStory.GetStory(SharedConstants.I.success.tutorialStoryId) is not { finishCount: 0 };

    /// Once the stories are known.
    public static void InitializeFlags() => TutorialData.SetTipsDisplayed(Tips, IsFinished);

    public static IEnumerator ShowOverallGuide(SceneObject information, SceneObject stories, SceneObject startButton, Action next)
    {
        if (TutorialData.GetTipsDisplayed(TutorialTipsType.SuccessOverall)) yield break;
        yield return ModalScreenManager.I.GetLoadingHandler().WaitForHidden();
        yield return TutorialCommentaryDialog.Ask(
        [
            .. Enumerable.Range(1, 4).Select(page => CommentaryData.Words($"successOverallGuide1-{page}", setBefore: false)),
            CommentaryData.Parts(information), CommentaryData.Words("successOverallGuide3-2"),
            CommentaryData.Parts(stories), CommentaryData.Words("successOverallGuide4-1"), CommentaryData.Words("successOverallGuide4-2"),
        ]);
        yield return TutorialGuideFingerDialog.Ask(new() { target = startButton, direction = GuideFingerData.Direction.Down, removeButtonEventListener = true });
        next();
    }

    public static IEnumerator ShowOrderGuide(SceneObject members)
    {
        yield return ModalScreenManager.I.GetLoadingHandler().WaitForHidden();
        yield return TutorialCommentaryDialog.Ask(
        [
            CommentaryData.Words("successOverallGuide7-1", setBefore: false), CommentaryData.Words("successOverallGuide7-2", setBefore: false),
            CommentaryData.Parts(members), CommentaryData.Words("successOverallGuide8-1"), CommentaryData.Words("successOverallGuide8-2"),
            CommentaryData.Words("successOverallGuide9-1"), CommentaryData.Words("successOverallGuide10-1"),
            CommentaryData.Words("successOverallGuide14-1"), CommentaryData.Words("successOverallGuide14-2"),
        ]);
    }

    /// Before the first run the player hears how long it takes.
    public static void ShowPlayTimeWarning(Action accept)
    {
        if (TutorialData.GetTipsDisplayed(TutorialTipsType.SuccessOrder)) accept();
        else if (Player.User.User is { } user && !Player.Character.CanGetCharacter(user.characterCapacity)) CharacterCapacityWarningDialog.Open(null);
        else OkCancelDialog.Ask(new()
        {
            title = LocalizeTutorial.I.Get("successStartWarningDialogTitle").Text,
            description = LocalizeTutorial.I.Get("successStartWarningDialogDescription").Text,
            okButton = OkCancelDialog.ButtonParameter.Submit(),
            cancelButton = OkCancelDialog.ButtonParameter.Cancel(),
        }, yes =>
        {
            if (yes) accept();
        });
    }
}
