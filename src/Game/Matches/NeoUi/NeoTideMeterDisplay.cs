namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Game.Ui;

public sealed class NeoTideMeterDisplay : TideMeterDisplay, NeoMatchUiGadget
{
    public ReloadType ReloadType => ReloadType.Delay;

    public void OnStop() => ShowDetail();
    public void OnPlay() => HideDetail();
    public void OnWildView(bool on) => Object.Active = !on;

    /// A duel may end while the whole field is shown.
    public void OnDramaMode(bool on) => Object.Active = true;
}
