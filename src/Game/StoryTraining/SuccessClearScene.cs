using Quorvin.Success.Data;

namespace Quorvin.Scene;

/// After a training run.
[SceneManifest("SuccessClear", IgnoreHistory = true)]
public sealed class SuccessClearScene : SceneBase<SuccessClearScene, StorySession>
{
    protected override void SceneStart(StorySession? session) => MyPageScene.ChangeScene();
}
