namespace Quorvin.Manager;

/// Creates the holds on the loading screen.
public sealed class ModalScreenManager : PersistentSingleton<ModalScreenManager>
{
    LoadingScreen? loadingScreen;
    ScreenWipe? wipe;
    Afterimage? afterimage;

    /// Returns a handler that observes the loading screen, and holds it after a Show.
    public LoadingScreen.Handler GetLoadingHandler()
    {
        if (!loadingScreen.Alive()) loadingScreen = World.Scenes.Find<LoadingScreen>(inactive: true);
        return new(loadingScreen);
    }

    public LoadingScreen.Handler GetLoadingHandler(LoadingScreen.ScreenType type)
    {
        var handler = GetLoadingHandler();
        handler.Show(type);
        return handler;
    }

    /// Reveals the next screen behind slanted bands.
    public void WipeToNextScreen() => Find(ref wipe)?.Hold();

    /// Fades from the last screen to the next one.
    public void FadeToNextScreen() => Find(ref afterimage)?.FadeWhenReady();

    /// Fades from the last frame to this one, for a change within a screen.
    public void FadeFromLastFrame() => Find(ref afterimage)?.Fade();

    T? Find<T>(ref T? part) where T : Component => part.Alive() ? part : part = World.Scenes.Find<T>(inactive: true);

    [StartUp(StartUp.AfterFirstScene)]
    static void InitializeLoading()
    {
        const string name = "LoadingScreen";
        if (World.Current.Scenes.Active.Name != name) World.Current.Scenes.Load(name);
    }
}
