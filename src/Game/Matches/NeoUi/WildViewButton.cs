namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Game.Ui;

/// Shows the line-ups of both sides while the match is stopped.
public sealed class WildViewButton : Component, NeoMatchUiGadget
{
    // During play, the button for the end of the match is in this place.
    protected override void OnCreated() => Get<Button>().OnOneClick(() =>
    {
        if (!Speed.HasJustStopped) NeoMatchGadgetController.WildView(true);
    });

    public void OnStop() => Object.Active = true;
    public void OnPlay() => Object.Active = false;
    public void OnWildView(bool on) => Object.Active = !on;
    public void OnDramaMode(bool on) => Object.Active = !on;
}
