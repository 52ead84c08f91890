/*
 * Declares the tutorial scene, with ClearHistory set and a transparent loading screen.
 */
namespace Quorvin.Scene;

[SceneManifest("Tutorial", ClearHistory = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class TutorialScene : SceneBase<TutorialScene>;
