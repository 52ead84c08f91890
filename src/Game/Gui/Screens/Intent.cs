using System.Collections;

namespace Quorvin.GUI;

/// A request to show a screen. It stays in the history while the player is on other screens, and restores the screen with the same argument.
public class Intent(Type sceneType, SceneOption option)
{
    readonly SceneManifest manifest = SceneManifest.Of(sceneType);

    public Type SceneType => sceneType;
    public SceneOption Option { get; private set; } = option;

    /// The player came here from home, through the menu or on a detour: the back button leads there, not to the page that this screen belongs to.
    public bool IsFromHome { get; set; }

    /// Replaces the usual effect of the back button.
    public Action? Return { get; set; }

    /// Null until the screen is loaded.
    public Engine.Scene? Scene { get; private set; }

    public string SceneName => manifest.SceneName;
    public LoadingScreen.ScreenType LoadingScreenType => manifest.LoadingScreenType;
    public bool ClearHistory => manifest.ClearHistory || Option.HasFlag(SceneOption.ForceClearHistory);
    public bool IgnoreHistory => manifest.IgnoreHistory || Option.HasFlag(SceneOption.ForceIgnoreHistory) || IsAdditive;
    public bool ComesBack => manifest.ComesBack;
    public bool Fades => manifest.Fades;
    public bool IsAdditive => Option.HasFlag(SceneOption.Additive);
    public bool IsLoaded => Scene is { Loaded: true };

    /// Makes the back button of this screen lead home.
    public void ForgetWay() => Option = SceneOption.ForceClearHistory;

    /// The back button leads to the player's current screen, even if that screen is in the history already.
    public bool IsDetour { get; private set; }

    public void MakeDetour()
    {
        (IsDetour, IsFromHome) = (true, true);
        Option &= ~SceneOption.ForceClearHistory;
    }

    /// The same request as a separate screen instead of one on top of another.
    public Intent Alone()
    {
        var alone = (Intent)MemberwiseClone();
        (alone.Option, alone.Scene) = (SceneOption.None, null);
        return alone;
    }

    /// Removes this screen from the history once the player moves on.
    public void ForgetScreen() => Option |= SceneOption.ForceIgnoreHistory;

    /// Afterwards <see cref="IsLoaded"/> tells whether the screen exists.
    public IEnumerator LoadScene()
    {
        if (IsLoaded) yield break;
        var load = World.Current.Scenes.LoadOverFrames(SceneName);
        yield return load;
        if (!load.Failed) Scene = load.Scene;
    }

    public void InitializeScene()
    {
        if (IsLoaded) Scene!.Find<SceneBase>()?.Initialize(this);
    }

    /// Null when there is nothing to unload.
    public IWait? UnloadScene() => IsLoaded ? World.Current.Scenes.Unload(Scene!) : null;

    /// For the first screen of the game.
    public static Intent? CreateCurrentSceneIntent() =>
        World.Current.Scenes.Find<SceneBase>() is { } screen ? new(screen.GetType(), SceneOption.None) { Scene = screen.Object.Scene } : null;
}

public sealed class Intent<TArgument>(Type sceneType, TArgument argument, SceneOption option) : Intent(sceneType, option)
{
    public TArgument Argument { get; set; } = argument;
}
