using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Scene.Stair;

/// Lets a new player take up the challenge.
public sealed class StageDetailTutorial(Action? onStartClicked, SceneObject targetButton, SceneObject notes) : IOperatable
{
    const float FingerSize = 0.8f;

    public IEnumerator Play() =>
        GuidedTap.On(targetButton, "stairGuide4", GuideFingerData.Direction.Beside, Sound.Confirm, onStartClicked, FingerSize, notes);
}
