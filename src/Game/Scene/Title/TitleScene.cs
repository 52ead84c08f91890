/*
 * Declares the title scene, and offers a way to it that clears the player's data before the
 * change.
 */
namespace Quorvin.Scene;

[TipsTag("common")]
[SceneManifest("Title", ClearHistory = true, LoadingScreenType = LoadingScreen.ScreenType.Opaque)]
public sealed class TitleScene : SceneBase<TitleScene>
{
    public static void ChangeTitleWithClearPlayerModel()
    {
        Player.Clear();
        ChangeScene();
    }
}
