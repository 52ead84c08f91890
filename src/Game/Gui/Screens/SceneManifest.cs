using System.Reflection;

namespace Quorvin.GUI;

/// Sets the layout of a screen class and its behavior in the history. Every screen class needs one.
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class SceneManifest(string sceneName) : Attribute
{
    public string SceneName => sceneName;
    public bool ClearHistory { get; init; }
    public bool IgnoreHistory { get; init; }

    /// The back button of a later screen leads here again, even if this one was additive or the history was cleared.
    public bool ComesBack { get; init; }

    /// The back key works on this screen even during the tutorial.
    public bool LeftInTutorial { get; init; }

    /// Fades in and out instead of using slanted bands.
    public bool Fades { get; init; }

    public LoadingScreen.ScreenType LoadingScreenType { get; init; } = LoadingScreen.ScreenType.OpaqueWithTips;

    public static SceneManifest Of(Type screen) => screen.GetCustomAttribute<SceneManifest>(inherit: false)
        ?? throw new InvalidOperationException($"The screen {screen.Name} has no manifest");
}
