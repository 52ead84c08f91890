namespace Quorvin.GUI;

/// Opens the main menu. Disabled during the tutorial.
public sealed class GlobalMenuButton : Component
{
    protected override void OnCreated() => Get<Button>().OnOneClick(() =>
    {
        if (TutorialData.GetTutorialFinished()) SceneManager.I.CurrentScene!.Leave(OpenGlobalMenu);
    });

    public static void OpenGlobalMenu() => DataHidingManager.CheckUpdateModel(() => GlobalMenuDialog.Open());
}
