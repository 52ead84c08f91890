using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Scene.Stair;

/// Leads a new player into the chapter that she has chosen.
public sealed class ChapterDetailTutorial(Action? onStartClicked, SceneObject targetButton) : IOperatable
{
    public IEnumerator Play() => GuidedTap.On(targetButton, null, GuideFingerData.Direction.Beside, Sound.Confirm, onStartClicked, leadsOn: true);
}
