using Quorvin.Success.Data;

namespace Quorvin.Scene;

/// Where the points of a training run become skills.
[SceneManifest("SuccessSkillSelection")]
public sealed class SuccessSkillSelectionScene : SceneBase<SuccessSkillSelectionScene, StorySession>;
