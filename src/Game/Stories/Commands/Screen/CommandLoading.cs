namespace Quorvin.Dirarorev;

/// Covers the drama with a loading screen.
public sealed class CommandLoading : DramaCommand
{
    LoadingScreen.Handler? loadingHandler;

    protected override void Register()
    {
        Add("loadingShow", _ =>
        {
            loadingHandler ??= ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.OpaqueWithTips);
            Manager.HideDownloadScreen();
        });
        Add("loadingOff", _ => Hide());
    }

    // A drama may end before its script hides the loading screen.
    protected override void OnDestroyed() => Hide();

    void Hide()
    {
        loadingHandler?.Dispose();
        loadingHandler = null;
    }
}
