namespace Quorvin.Scene;

/// Everything that makes the team stronger.
[TipsTag("common")]
[SceneManifest("CharacterMenu", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class CharacterMenuScene : SceneBase<CharacterMenuScene>;
