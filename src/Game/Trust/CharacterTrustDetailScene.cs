/*
 * Declares the trust board's scene, opened with the id of one girl's profile.
 */
namespace Quorvin.Scene;

/// A girl's trust board.
[SceneManifest("CharacterTrustDetail")]
public sealed class CharacterTrustDetailScene : SceneBase<CharacterTrustDetailScene, CharacterTrustDetailScene.Argument>
{
    public sealed record Argument(int ProfileId);
}
