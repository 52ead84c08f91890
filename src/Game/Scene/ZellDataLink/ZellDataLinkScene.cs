/*
 * Declares the ZellDataLink scene, with ClearHistory set and a transparent loading screen.
 */
namespace Quorvin.Scene;

[SceneManifest("ZellDataLink", ClearHistory = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class ZellDataLinkScene : SceneBase<ZellDataLinkScene>;
