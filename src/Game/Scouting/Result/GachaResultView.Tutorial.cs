namespace Quorvin.Scene;

// From her first ten team-mates a newcomer goes on to the menu.
public sealed partial class GachaResultView
{
    const float WaitShowBg = 1.5f;

    [Layout] readonly SceneObject touchPrevent = null!;

    void LeadOn()
    {
        touchPrevent.Active = true;
        After(WaitShowBg, () => CommonHeader.CurrentHeader!.GlobalMenuButton.Guide("scoutResult1"));
    }
}
