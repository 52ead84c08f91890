/*
 * Registers the "codes" place before the first scene, so that opening that place switches to this
 * scene.
 */
namespace Quorvin.Scene;

/// Exchanges codes for rewards.
[TipsTag("common")]
[SceneManifest("SerialCode", LoadingScreenType = LoadingScreen.ScreenType.Opaque)]
public sealed class SerialCodeScene : SceneBase<SerialCodeScene>
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("codes", _ => ChangeScene()));
}
