using Quorvin.Tutorial;
using R3;

namespace Quorvin.GUI;

/// Opens the menu that leads everywhere. In the tutorial only a finger does.
public sealed class GlobalMenuButton : Component
{
    protected override void OnCreated() => Get<Button>().OnOneClick(() =>
    {
        if (TutorialData.GetTutorialFinished()) SceneManager.I.CurrentScene!.Leave(OpenGlobalMenu);
    });

    public static void OpenGlobalMenu() => DataHidingManager.CheckUpdateModel(() => GlobalMenuDialog.Open());

    /// Leads a newcomer to her next lesson.
    public void Guide(string words) => TutorialGuideFingerDialog.OpenAsObservable(new()
    {
        target = Object,
        words = words,
        announcer = CommentaryPosition.Right,
        direction = GuideFingerData.Direction.Up,
        fingerScale = new(0.7f, 0.7f, 1),
        removeButtonEventListener = true,
    }).Subscribe(_ => GlobalMenuDialog.OpenAtTutorial());
}
