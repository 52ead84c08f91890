/*
 * Declares the TutorialCharacterGift scene, with ClearHistory set and a transparent loading
 * screen.
 */
namespace Quorvin.Scene;

[SceneManifest("TutorialCharacterGift", ClearHistory = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class TutorialCharacterGiftScene : SceneBase<TutorialCharacterGiftScene>;
