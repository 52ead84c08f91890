namespace Quorvin.GUI;

/// Plays a sound at each click on its object. What is turned off may have one of its own.
public sealed class ToggleSound : Component, IPointerClick
{
    [Layout] readonly Sound seName, seOff;

    public void OnClicked(PointerEvent e) => AudioManager.I.PlaySe(seOff != Sound.None && Object.Get<Toggle>() is { IsOn: false } ? seOff : seName);
}
