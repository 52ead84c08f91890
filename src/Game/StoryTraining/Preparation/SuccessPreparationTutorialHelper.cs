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

    public static IEnumerator ShowOverallGuide(SceneObject information, SceneObject stories, SceneObject startButton, Action next)
    {
        if (TutorialData.GetTipsDisplayed(TutorialTipsType.SuccessOverall)) yield break;
        yield return ModalScreenManager.I.GetLoadingHandler().WaitForHidden();
        yield return TutorialCommentaryDialog.Ask(
        [
            .. Alone("1-1", "1-2", "1-3", "1-4"),
            CommentaryData.Picture(WayPicture, setBefore: false), .. Beside("2-1"), .. Alone("3-1"),
            CommentaryData.Parts(information), .. Beside("3-2"),
            CommentaryData.Parts(stories), .. Beside("4-1", "4-2"),
        ]);
        yield return PointAt(startButton);
        next();
    }

    /// <param name="first">Somebody with her cards.</param>
    public static IEnumerator ShowOrderGuide(SceneObject[] girls, SceneObject[] cards, SceneObject first)
    {
        yield return ModalScreenManager.I.GetLoadingHandler().WaitForHidden();
        yield return TutorialCommentaryDialog.Ask(
        [
            .. Alone("7-1", "7-2", "7-3"),
            CommentaryData.Parts(girls), .. Beside("8-1", "8-2"),
            CommentaryData.Parts(cards), .. Beside("9-1"),
            CommentaryData.Parts(first), .. Beside("10-1"),
            .. Alone("11-1"),
        ]);
    }

    /// The cards have been swapped; now for the helper.
    public static IEnumerator ShowHelperGuide(SceneObject helper)
    {
        yield return TutorialCommentaryDialog.Ask([.. Alone("12-1", "12-2", "12-3"), CommentaryData.Parts(helper), .. Beside("13-1")]);
        yield return PointAt(helper);
    }

    public static IEnumerator ShowStartGuide(SceneObject startButton)
    {
        yield return TutorialCommentaryDialog.Ask([.. Alone("16-1")]);
        yield return PointAt(startButton);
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
        }, yes =>
        {
            if (yes) accept();
        });
    }

    static IEnumerable<CommentaryData> Alone(params string[] pages) => Say(pages, setBefore: false);
    static IEnumerable<CommentaryData> Beside(params string[] pages) => Say(pages, setBefore: true);
    static IEnumerable<CommentaryData> Say(string[] pages, bool setBefore) => pages.Select(page => CommentaryData.Words($"successOverallGuide{page}", setBefore));
    static Wait PointAt(SceneObject target) => TutorialGuideFingerDialog.Ask(new() { target = target, direction = GuideFingerData.Direction.Down, removeButtonEventListener = true });
}
