namespace Quorvin.Match.Game.NeoUi;

/// Shows its object only in the modes of the match that the layout names.
public sealed class ActiveSwitchAttachment : Component, NeoMatchUiGadget
{
    [Layout] readonly bool reload, stop, play, wildView, dramaIn, dramaOut;

    public void Reload() => Object.Active |= reload;
    public void OnStop() => Object.Active = stop;
    public void OnPlay() => Object.Active = play;
    public void OnWildView(bool on) => Object.Active = on ? wildView : stop;
    public void OnDramaMode(bool on) => Object.Active = on ? dramaIn : dramaOut;
}
