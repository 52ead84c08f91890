namespace Quorvin.GUI;

/// Plays a sound at each click on its object, whether that turns something on or off.
public sealed class ToggleSound : Component, IPointerClick
{
    [Layout] readonly string seName = "";

    public void OnClicked(PointerEvent e) => AudioManager.I.PlaySe(seName);
}
