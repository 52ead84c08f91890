using R3;

namespace Quorvin.GUI;

/// Plays a sound at each click of the button beside it, even if the button does nothing.
public sealed class ButtonSound : Component
{
    [Layout] Sound seName = Sound.Press;

    protected override void OnCreated() => Own(Get<Button>()!.Clicks.Subscribe(_ => AudioManager.I.PlaySe(seName)));

    public void SetSe(Sound sound) => seName = sound;
}
