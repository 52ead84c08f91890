using Quorvin.Tutorial;

namespace Quorvin.Scene;

// From her first ten team-mates a newcomer goes on to their first match.
public sealed partial class GachaResultView
{
    const float WaitShowBg = 1.5f;

    [Layout] readonly SceneObject touchPrevent = null!;

    void LeadOn()
    {
        touchPrevent.Active = true;
        foreach (var (place, card) in scoutResult.RemainItems.Index()) card.Rect.Pop(place);
        After(WaitShowBg, () => Run(GuidedTap.On(okButton.Object, null, GuideFingerData.Direction.Beside, Sound.Press,
            () => TutorialManager.I.PassageCheckPoint(TutorialProgress.MatchPartBStart_1, TutorialScene.PartBGameScene))));
    }
}
