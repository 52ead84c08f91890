using System.Reflection;

namespace Quorvin.GUI;

/// Names the layout of a screen class and how it behaves in the history. Every screen class carries its own.
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class SceneManifest(string sceneName) : Attribute
{
    public string SceneName => sceneName;
    public bool ClearHistory { get; init; }
    public bool IgnoreHistory { get; init; }

    /// Whoever goes on from it finds it again on the way back, even if it lay above another screen.
    public bool ComesBack { get; init; }

    /// The back key works there during the tutorial, too. Everywhere else it waits until all of the game is open.
    public bool LeftInTutorial { get; init; }

    /// It comes out of the last picture and goes into the next one, where others lie under slanted bands.
    public bool Fades { get; init; }

    public LoadingScreen.ScreenType LoadingScreenType { get; init; } = LoadingScreen.ScreenType.OpaqueWithTips;

    public static SceneManifest Of(Type screen) => screen.GetCustomAttribute<SceneManifest>(inherit: false)
        ?? throw new InvalidOperationException($"The screen {screen.Name} has no manifest");
}
