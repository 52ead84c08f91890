namespace Quorvin.GUI;

/// Plays a sound at each click on its object. Turning off can have a different sound.
public sealed class ToggleSound : Component, IPointerClick
{
    [Layout] readonly Sound seName, seOff;

    public void OnClicked(PointerEvent e) => AudioManager.I.PlaySe(seOff != Sound.None && Object.Get<Toggle>() is { IsOn: false } ? seOff : seName);
}
