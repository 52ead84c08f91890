using Quorvin.Tutorial;

namespace Quorvin.Scene;

// How a new player continues after her first ten teammates.
public sealed partial class GachaResultView
{
    const float WaitShowBg = 1.5f;

    [Layout] readonly SceneObject touchPrevent = null!, newcomers = null!, orderButton = null!;

    /// The girls introduce themselves before they play together.
    void Introduce()
    {
        Layouts.Get("Tutorial/Newcomers").Copy(newcomers);
        shareResultButton.Object.Active = orderButton.Active = false;
    }

    void LeadOn()
    {
        touchPrevent.Active = true;
        After(WaitShowBg, () => Run(GuidedTap.On(new() { target = okButton.Object, direction = GuideFingerData.Direction.Beside },
            TutorialManager.I.ChooseLast)));
    }
}
