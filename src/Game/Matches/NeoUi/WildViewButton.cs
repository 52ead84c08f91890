namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Game.Ui;

/// Shows the line-ups of both sides while the match is stopped. The first match has no substitutes, and so no such button.
public sealed class WildViewButton : Component, NeoMatchUiGadget
{
    // During play, the button for the end of the match is in this place.
    protected override void OnCreated() => Get<Button>().OnOneClick(() =>
    {
        if (!Speed.HasJustStopped) NeoMatchGadgetController.WildView(true);
    });

    public void OnStop() => Show(true);
    public void OnPlay() => Show(false);
    public void OnWildView(bool on) => Show(!on);
    public void OnDramaMode(bool on) => Show(!on);

    void Show(bool on) => Object.Active = on && !Sequence.Sequence.IsTutorial;
}
