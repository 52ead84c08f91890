using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Scene.Stair;

/// Leads a new player to her first game.
public sealed class StageTutorial(SceneObject tutorialStage, Action? onStageClicked) : IOperatable
{
    public IEnumerator Play()
    {
        yield return GuidedTap.Explain(CommentaryData.Words("stairGuide_2_1", setBefore: false));
        yield return GuidedTap.On(tutorialStage, GuideFingerData.Direction.Up, "se_006", onStageClicked);
    }
}
