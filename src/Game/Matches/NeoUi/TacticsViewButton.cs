/*
 * Appears with the wild view and hides when that view ends or play resumes; a press requests that
 * end.
 */
namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;

/// Returns from the line-ups to the orders.
public sealed class TacticsViewButton : Component, NeoMatchUiGadget
{
    protected override void OnCreated() => Get<Button>().OnOneClick(() => NeoMatchGadgetController.WildView(false));

    public void OnPlay() => Object.Active = false;
    public void OnWildView(bool on) => Object.Active = on;
}
