namespace Quorvin.Manager;

/// Makes sure that the back key, the back button and a tap beside a dialog trigger exactly one action.
public sealed class BackActionManager : PersistentSingleton<BackActionManager>
{
    [StartUp(StartUp.AfterFirstScene)]
    static void Init() => I.Enabled = true;

    protected override void OnFrame()
    {
        if (World.Keys.Pressed(Key.Escape)) BackAction();
    }

    public void BackAction()
    {
        if (SceneManager.I.Requesting || NetworkManager.I.ApiRunning) return;
        bool covered = ModalScreenManager.I.GetLoadingHandler() is { Showing: true, Hidden: false };
        if (DialogManager.FrontDialog is { } dialog)
        {
            if (!covered || dialog.SystemDialog) dialog.Back();
            return;
        }
        if (covered || SceneManager.I.CurrentScene is not { } screen) return;
        if (TutorialData.GetTutorialFinished() || SceneManifest.Of(screen.GetType()).LeftInTutorial) screen.SceneBackKeyDelegate();
    }
}
