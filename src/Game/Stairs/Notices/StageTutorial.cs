using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Scene.Stair;

/// Leads a new player to her first game.
public sealed class StageTutorial(SceneObject tutorialStage, Action? onStageClicked) : IOperatable
{
    public IEnumerator Play() => GuidedTap.On(tutorialStage, null, GuideFingerData.Direction.Up, Sound.Press, onStageClicked, leadsOn: true);
}
