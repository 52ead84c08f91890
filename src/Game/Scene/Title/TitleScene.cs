
namespace Quorvin.Scene;

[SceneManifest("Title", ClearHistory = true, LoadingScreenType = LoadingScreen.ScreenType.Opaque)]
public sealed class TitleScene : SceneBase<TitleScene>;
