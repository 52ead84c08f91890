/*
 * Declares the maintenance scene, with ClearHistory set and a transparent loading screen.
 */
namespace Quorvin.Scene;

[SceneManifest("Maintenance", ClearHistory = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class MaintenanceScene : SceneBase<MaintenanceScene>;
