using Quorvin.Tutorial;

namespace Quorvin.Scene;

// From her first ten team-mates a newcomer goes on to those who have heard of them.
public sealed partial class GachaResultView
{
    const float WaitShowBg = 1.5f;

    [Layout] readonly SceneObject touchPrevent = null!, newcomers = null!, orderButton = null!;

    /// Nobody is a stranger to the player when they play together.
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
