using Quorvin.Scene;

namespace Quorvin.GUI;

/// Opens the menu that leads everywhere. In the tutorial only a finger does.
public sealed class GlobalMenuButton : Component
{
    protected override void OnCreated() => Get<Button>().OnOneClick(() =>
    {
        if (TutorialData.GetTutorialFinished()) SceneManager.I.CurrentScene!.Leave(OpenGlobalMenu);
    });

    public static void OpenGlobalMenu() => DataHidingManager.CheckUpdateModel(() => GlobalMenuDialog.Open());
}
