using Quorvin.Success.Data;

namespace Quorvin.Scene;

/// The match at the end of a section.
[SceneManifest("SuccessMatch", IgnoreHistory = true)]
public sealed class SuccessMatchScene : SceneBase<SuccessMatchScene, StorySession>
{
    protected override void SceneStart(StorySession? session)
    {
        if (session == null) return;
        SuccessCardManager.I.Match();
        session.Flush();
        SuccessSectionClearScene.ChangeScene(session);
    }
}
