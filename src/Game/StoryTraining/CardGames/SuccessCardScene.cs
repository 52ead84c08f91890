using Quorvin.Success;
using Quorvin.Success.Data;

namespace Quorvin.Scene;

/// The table on which the card game of a training run is played.
[SceneManifest("SuccessCard")]
public sealed class SuccessCardScene : SceneBase<SuccessCardScene, StorySession>
{
    protected override void SceneStart(StorySession? session)
    {
        if (session == null || !SuccessManager.LoadGame(session)) return;
    }
}
