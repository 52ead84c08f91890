namespace Quorvin.GUI;

/// Opens the menu that leads everywhere. Not before the tutorial is over.
public sealed class GlobalMenuButton : Component
{
    protected override void OnCreated() => Get<Button>().OnOneClick(() =>
    {
        if (TutorialData.GetTutorialFinished()) SceneManager.I.CurrentScene!.Leave(OpenGlobalMenu);
    });

    public static void OpenGlobalMenu() => DataHidingManager.CheckUpdateModel(() => GlobalMenuDialog.Open());
}
