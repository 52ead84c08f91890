namespace Quorvin.Scene;

/// All girls, side by side.
[SceneManifest("CharacterPortalTop")]
public sealed class CharacterPortalTopScene : SceneBase<CharacterPortalTopScene, CharacterPortalTopScene.Argument>
{
    /// Who stands in the middle.
    public sealed record Argument(int ProfileId);
}
