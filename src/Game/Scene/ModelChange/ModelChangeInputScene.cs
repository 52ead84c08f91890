/*
 * Declares the ModelChangeInput scene, with ClearHistory set and a transparent loading screen.
 */
namespace Quorvin.Scene;

[SceneManifest("ModelChangeInput", ClearHistory = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class ModelChangeInputScene : SceneBase<ModelChangeInputScene>;
