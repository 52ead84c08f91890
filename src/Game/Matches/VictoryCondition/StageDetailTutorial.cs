using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Scene.Stair;

/// Lets a new player take up the challenge.
public sealed class StageDetailTutorial(Action? onStartClicked, SceneObject targetButton) : IOperatable
{
    const float FingerSize = 0.8f;

    public IEnumerator Play()
    {
        yield return null;      // the button is lifted out as it is, and has its price a frame later
        yield return GuidedTap.On(targetButton, null, GuideFingerData.Direction.Beside, Sound.Confirm, onStartClicked, FingerSize);
    }
}
