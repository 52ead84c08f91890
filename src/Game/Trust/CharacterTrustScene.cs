namespace Quorvin.Scene;

/// How much each girl trusts the player.
[SceneManifest("CharacterTrust")]
public sealed class CharacterTrustScene : SceneBase<CharacterTrustScene>;
