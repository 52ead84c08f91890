namespace Quorvin.Scene;

[SceneManifest("MatchConfirmation")]
public sealed partial class MatchConfirmationScene : SceneBase<MatchConfirmationScene, MatchConfirmationScene.Argument>
{
}
