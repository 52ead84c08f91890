using Quorvin.Success;
using Quorvin.Success.Data;

namespace Quorvin.Scene;

/// Between two sections of a training run, and at its end.
[SceneManifest("SuccessSectionClear", IgnoreHistory = true)]
public sealed class SuccessSectionClearScene : SceneBase<SuccessSectionClearScene, StorySession>
{
    protected override void SceneStart(StorySession? session)
    {
        if (session == null) return;
        var cards = SuccessCardManager.I;
        if (cards.GameResult != StoryResultStatus.Unfinished)
        {
            session.FinishCardGame(cards.GameScore, cards.GameResult);
            SuccessSkillSelectionScene.ChangeScene(session);
            return;
        }
        cards.StartSection();
        session.Flush();
        SuccessCardScene.ChangeScene(session);
    }
}
